import { useCall } from '../../api/useCall'
import { useScene } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { AutoSizeImageView } from '../../ui/AutoSizeImageView'
import { EmbeddedWebView } from '../../ui/EmbeddedWebView'
import { EmptyState } from '../../ui/EmptyState'
import { shareDocument } from '../../ui/openDocument'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { PdfDocument } from '../../ui/PdfDocument'
import { useViewerEvents } from './useViewerEvents'

const PICTURES = ['image', 'jpeg', 'png', 'jpg', 'bmp', 'gif', 'webp']

interface Props {
  /** "pdf", "web", "video" or a kind of picture. Nothing else can be shown. */
  media_type?: string
  media_link: string
  headerText?: string
  /** Under which the user may keep a file that can't be shown. */
  fileName?: string
  /** What analytics calls the page. */
  event?: string
}

/** A file or a page of one of several kinds. */
export default function MediaViewContainer({ media_type = '', media_link, headerText, fileName, event }: Props) {
  const scene = useScene()
  const { busy, track } = useCall()
  const logBack = useViewerEvents(event)

  function goBack() {
    logBack()
    scene.close()
  }

  const isShown = ['pdf', 'web', 'video', ...PICTURES].includes(media_type)

  function media() {
    if (media_type === 'pdf') return <PdfDocument source={media_link} />
    // Some videos are files and some are pages that play them. The web view shows both.
    if (media_type === 'web' || media_type === 'video') return <EmbeddedWebView webViewSource={media_link} />
    if (PICTURES.includes(media_type)) return <AutoSizeImageView source={media_link} label={headerText} />
    return <EmptyState headingText={headerText} emptyStateText={t('helpdesk.no_preview')} />
  }

  return (
    <ScreenLayout
      headerText={headerText}
      onBack={goBack}
      busy={busy}
      actions={
        fileName && !isShown
          ? [
              {
                label: t('accessibility.download'),
                iconName: 'download',
                onPress: () => void track(shareDocument(media_link, fileName)),
              },
            ]
          : []
      }
    >
      {media()}
    </ScreenLayout>
  )
}
