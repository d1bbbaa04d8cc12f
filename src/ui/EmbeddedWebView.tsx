import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'

import { firebaseLogEvent } from '../platform/analytics'
import { AppConfig } from '../platform/configuration'
import { bugsnagNotify } from '../platform/crashReports'
import { openLink } from '../platform/links'
import { originOf } from '../platform/originOf'
import { type Sender, WebView } from '../platform/WebView'
import { t } from '../texts/translator'
import { colors } from './colors'
import { notify } from './dialogs'
import { isSecure, linkPolicy } from './linkPolicy'
import { LoadFailure } from './LoadFailure'
import { pageViewOf } from './pageViews'

interface Props {
  /** The page to begin with. */
  webViewSource: string
  /** Takes what pages post: JSON text, already read. Any page can post, so look at the sender before giving anything away. */
  cb?: (message: unknown, sender: Sender) => void
  injectedJavaScript?: string
  /** Of a module that the company server names: its pages may read the position, as may the server's own. */
  moduleOrigin?: string
  /** Whatever its pages lead to belongs to a payment, and stays inside. */
  isPayment?: boolean
  onShown?: () => void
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

function mayLoad(address: string, isPayment?: boolean): boolean {
  const fate = linkPolicy(address, isPayment)
  if (fate === 'open outside') void openLink(address)
  if (fate === 'write mail') void writeMail(address)
  if (fate === 'unsupported') void tell('Could not open , unsupport link')
  if (fate === 'insecure') void refuse()
  return fate === 'load'
}

/** Shows web pages inside a screen. */
export function EmbeddedWebView(props: Props) {
  const { webViewSource, cb, injectedJavaScript, moduleOrigin, isPayment, onShown, onLoadEnd } = props
  const isAllowed = isSecure(webViewSource)
  const reportRefusal = useEffectEvent(() => {
    void refuse()
    onLoadEnd?.(webViewSource)
  })
  useEffect(() => {
    if (!isAllowed) reportRefusal()
  }, [isAllowed, webViewSource])

  function receive(text: string, sender: Sender) {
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
      mayLoad={(address) => mayLoad(address, isPayment)}
      script={injectedJavaScript}
      locatable={[originOf(AppConfig.API_URL), ...(moduleOrigin ? [moduleOrigin] : [])]}
      onMessage={cb && receive}
      renderFailure={(reload) => (
        <View style={styles.failure}>
          <LoadFailure message={t('common.please_retry')} onRetry={reload} />
        </View>
      )}
      onShown={onShown}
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
