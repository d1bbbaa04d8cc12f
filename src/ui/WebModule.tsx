import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { firebaseLogEvent } from '../platform/analytics'
import { InertView } from '../platform/InertView'
import { useHeldInput } from '../platform/heldInput'
import { useScene } from '../platform/navigation'
import { originOf } from '../platform/originOf'
import type { Sender } from '../platform/WebView'
import { t } from '../texts/translator'
import { CloseCross } from './CloseCross'
import { warn } from './dialogs'
import { EmbeddedWebView } from './EmbeddedWebView'
import { LoadFailure } from './LoadFailure'
import { LoadingOverlay } from './LoadingOverlay'
import { ScreenLayout } from './ScreenLayout'
import { useGuardedBack } from './useGuardedBack'
import type { ScreenView } from './useScreenView'

interface Props {
  /** Names the module for those who can't see it. */
  title: string
  /** The module's own page, as `useLoad` brings its address. It signs the user in for a short time, or once only. */
  start: { data?: { url?: string }; isCurrent: boolean; failure?: string; reload: () => void }
  /** A page of the module that a push message names. It follows the first one. */
  linkedUrl?: string
  /** Takes no touches before that page has come. */
  isShutUntilLinked?: boolean
  /** What analytics is told when the module opens and when its cross is tapped. */
  firebase: ScreenView
  closeEvent: string
  onExit?: () => void
  injectedJavaScript?: string
  /** Hears only the module's own pages, wherever a link may have led. */
  onMessage?: (message: unknown, sender: Sender) => void
}

/** Milliseconds after which the user may touch whatever has come. */
const PATIENCE = 10_000

/** Without the place on it, to which a browser only scrolls. */
const pageOf = (address: string) => address.replace(/#.*/, '')

/** A part of the application that is a web application: its pages fill the screen, and a cross leaves it. */
export function WebModule({ title, start, linkedUrl, firebase, closeEvent, onExit, ...page }: Props) {
  const { isShutUntilLinked, injectedJavaScript, onMessage } = page
  const scene = useScene()
  /** Where the first page, which signs the user in, has led. */
  const [firstPage, setFirstPage] = useState<string>()
  const home = firstPage && originOf(firstPage)
  /** The page that was asked for last and is no longer awaited, and where it has led. */
  const [settled, setSettled] = useState<string[]>([])
  const [isPatient, setIsPatient] = useState(true)
  const { data, isCurrent, failure, reload } = start

  // Nobody knows what has been entered in its pages. Who taps a message wants the page that it names.
  useHeldInput(!linkedUrl)

  useEffect(() => {
    const timer = setTimeout(() => setIsPatient(false), PATIENCE)
    return () => clearTimeout(timer)
  }, [])

  async function close() {
    firebaseLogEvent(closeEvent)
    if (await warn(t('common.close_module_modal'))) (onExit ?? scene.close)()
  }

  function content() {
    if (failure || (data && !data.url)) {
      return (
        <View style={styles.failure}>
          <LoadFailure message={failure ?? t('common.please_retry')} onRetry={reload} />
        </View>
      )
    }
    if (!data?.url || !isCurrent) return <LoadingOverlay />
    const source = linkedUrl && originOf(linkedUrl) === home ? linkedUrl : data.url
    return (
      <InertView inert={isShutUntilLinked && isPatient && !settled.includes(pageOf(source))} style={{ flex: 1 }}>
        <EmbeddedWebView
          webViewSource={source}
          injectedJavaScript={injectedJavaScript}
          cb={onMessage}
          purpose={{ module: home ?? originOf(data.url) }}
          onShown={(address) => setFirstPage((known) => known ?? address)}
          onRetry={firstPage ? undefined : reload}
          onLoadEnd={(address) => setSettled([source, address].map(pageOf))}
        />
      </InertView>
    )
  }

  const goBack = useGuardedBack(false, () => void close())

  return (
    <ScreenLayout disableHeader title={title} firebase={firebase}>
      {content()}
      <CloseCross onPress={goBack} />
    </ScreenLayout>
  )
}

/** Away from the cross. */
const styles = StyleSheet.create({ failure: { flex: 1, justifyContent: 'center' } })
