import { useState } from 'react'
import { View } from 'react-native'

import { firebaseLogEvent } from '../../platform/analytics'
import { extensionOf, fileKindOf, fileNameAt } from '../../platform/fileKindOf'
import { InertView } from '../../platform/InertView'
import { useHeldInput } from '../../platform/heldInput'
import { useScene } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { CloseCross } from '../../ui/CloseCross'
import { confirm } from '../../ui/dialogs'
import { EmbeddedWebView } from '../../ui/EmbeddedWebView'
import { LoadingOverlay } from '../../ui/LoadingOverlay'
import { nameFromTitle } from '../../ui/fileNames'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { useGuardedBack } from '../../ui/useGuardedBack'
import MediaViewContainer from './MediaViewContainer'
import { useViewerEvents } from './useViewerEvents'

interface Props {
  source: string
  headerText?: string
  /** Covers the page until it has loaded. */
  isLoading?: boolean
  /** What analytics calls the page. */
  event?: string
  /** Takes what the page posts, and may close it. */
  cb?: (message: unknown, page: { close: () => void }) => void
  /** The page takes a payment. Leaving it gives a purchase up: the back arrow asks first. */
  checkOnBack?: boolean
  /** The page fills the screen, with a cross over it. */
  disableHeader?: boolean
}

/** What lies at an address: a page, or a file, which a web view might only save. */
export default function WebViewContainer(props: Props) {
  const { source, headerText, event, checkOnBack } = props
  const file = fileNameAt(source)
  const kind = fileKindOf(file)
  if (!kind || kind === 'web' || checkOnBack) return <WebPage {...props} />
  const fileName = nameFromTitle(headerText || file, extensionOf(file))
  return <MediaViewContainer media_type={kind} media_link={source} {...{ headerText, fileName, event }} />
}

/** One web page with a title. */
function WebPage(props: Props) {
  const scene = useScene()
  const { source, headerText, event, cb, checkOnBack, disableHeader } = props
  const [isLoading, setIsLoading] = useState(props.isLoading)
  const backEvent = useViewerEvents(event)

  async function leave() {
    if (backEvent) firebaseLogEvent(backEvent)
    if (!checkOnBack || (await confirm(t('store.payment.back_alert'), { confirmText: t('common.ok') }))) scene.close()
  }
  const goBack = useGuardedBack(false, () => void leave())
  useHeldInput(Boolean(checkOnBack))

  return (
    <ScreenLayout headerText={headerText} onBack={goBack} disableHeader={disableHeader}>
      <View style={{ flex: 1 }}>
        <InertView inert={isLoading} style={{ flex: 1 }}>
          <EmbeddedWebView
            webViewSource={source}
            cb={cb && ((message) => cb(message, scene))}
            purpose={checkOnBack ? 'payment' : 'reading'}
            onLoadEnd={() => setIsLoading(false)}
          />
        </InertView>
        {isLoading ? <LoadingOverlay /> : null}
      </View>
      {disableHeader ? <CloseCross onPress={scene.close} /> : null}
    </ScreenLayout>
  )
}
