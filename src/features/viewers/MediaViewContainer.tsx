import { useCall } from '../../api/useCall'
import { fileKindOf, viewerOf } from '../../platform/fileKindOf'
import { useScene } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { AutoSizeImageView } from '../../ui/AutoSizeImageView'
import { EmbeddedWebView } from '../../ui/EmbeddedWebView'
import { EmptyState } from '../../ui/EmptyState'
import { shareDocument } from '../../ui/openDocument'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { PdfDocument } from '../../ui/PdfDocument'
import { useViewerEvents } from './useViewerEvents'

interface Props {
  /** What the file is: a kind, such as "web" or "image", or the ending of its name. */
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

  const viewer = viewerOf(fileKindOf(`.${media_type}`) ?? media_type)

  function media() {
    if (viewer === 'pdf') return <PdfDocument source={media_link} />
    if (viewer === 'web') return <EmbeddedWebView webViewSource={media_link} />
    if (viewer === 'image') return <AutoSizeImageView source={media_link} label={headerText} />
    return <EmptyState headingText={headerText} emptyStateText={t('helpdesk.no_preview')} />
  }

  return (
    <ScreenLayout
      headerText={headerText}
      onBack={goBack}
      busy={busy}
      actions={
        fileName && !viewer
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
