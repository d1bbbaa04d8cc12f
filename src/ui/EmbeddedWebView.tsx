import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'

import { firebaseLogEvent } from '../platform/analytics'
import { bugsnagNotify } from '../platform/crashReports'
import { openLink } from '../platform/links'
import { type Sender, WebView, type WebViewProps } from '../platform/WebView'
import { t } from '../texts/translator'
import { colors } from './colors'
import { notify } from './dialogs'
import { LoadFailure } from './LoadFailure'
import { type Purpose, pageRules } from './pageRules'
import { pageViewOf } from './pageViews'

interface Props extends Pick<WebViewProps, 'onShown' | 'onFail'> {
  /** The page to begin with. */
  webViewSource: string
  purpose?: Purpose
  /** Takes what pages post that may: JSON text, already read. */
  cb?: (message: unknown, sender: Sender) => void
  injectedJavaScript?: string
  /** Takes the place of another try at the same address. */
  onRetry?: () => void
  /** Also called when a page can't be shown. */
  onLoadEnd?: (address: string) => void
}

let isTelling = false

/** A page that tries again and again would bury the application under its notices. */
async function tell(text: string): Promise<void> {
  if (isTelling) return
  isTelling = true
  await notify(text)
  isTelling = false
}

const refuse = () => tell('Could not open insecure link')

async function writeMail(address: string) {
  if (!(await openLink(address))) await tell('Failed to open')
}

/** Shows web pages inside a screen. */
export function EmbeddedWebView(props: Props) {
  const { webViewSource, purpose = 'reading', cb, injectedJavaScript, onShown, onFail, onRetry, onLoadEnd } = props
  const rules = pageRules(purpose)
  const isAllowed = rules.mayBegin(webViewSource)
  const reportRefusal = useEffectEvent(() => {
    void refuse()
    onFail?.()
    onLoadEnd?.(webViewSource)
  })
  useEffect(() => {
    if (!isAllowed) reportRefusal()
  }, [isAllowed, webViewSource])

  function mayLoad(address: string): boolean {
    const fate = rules.fateOf(address)
    if (fate === 'open outside') void openLink(address)
    if (fate === 'write mail') void writeMail(address)
    if (fate === 'unsupported') void tell('Could not open , unsupport link')
    if (fate === 'insecure') void refuse()
    return fate === 'load'
  }

  function receive(text: string, sender: Sender) {
    if (!rules.mayPost(sender.origin)) return
    try {
      cb?.(JSON.parse(text), sender)
    } catch (error) {
      bugsnagNotify(error)
    }
  }

  if (!isAllowed) return null
  return (
    <WebView
      source={webViewSource}
      mayLoad={mayLoad}
      script={injectedJavaScript}
      trusted={rules.trusted}
      onMessage={cb && receive}
      renderFailure={(reload) => (
        <View style={styles.failure}>
          <LoadFailure message={t('common.please_retry')} onRetry={onRetry ?? reload} />
        </View>
      )}
      onShown={onShown}
      onFail={onFail}
      onLoadEnd={(address) => {
        const event = pageViewOf(address)
        if (event) firebaseLogEvent(event)
        onLoadEnd?.(address)
      }}
    />
  )
}

/** Lies over the page, as the library has it. */
const styles = StyleSheet.create({
  failure: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: colors.velmoraWhite },
})
