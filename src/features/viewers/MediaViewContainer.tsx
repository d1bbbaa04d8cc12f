import { useState } from 'react'

import type { Reply } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { fileKindOf, viewerOf } from '../../platform/fileKindOf'
import { t } from '../../texts/translator'
import { EmptyState } from '../../ui/EmptyState'
import { shareDocument } from '../../ui/openDocument'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { ServerFile } from '../../ui/ServerFile'
import { useViewerEvents } from './useViewerEvents'

interface Props {
  /** What the file is: a kind, such as "web" or "image", or the ending of its name. */
  media_type?: string
  media_link: string
  /** Asks where it lies now: an address is valid for a time only. */
  fetchLink?: () => Promise<Reply<string>>
  headerText?: string
  /** Under which the user may keep a file that can't be shown. */
  fileName?: string
  /** What analytics calls the page. */
  event?: string
}

/** A file or a page of one of several kinds. */
export default function MediaViewContainer({ media_type = '', headerText, fileName, event, ...media }: Props) {
  const { busy, track } = useCall()
  const backEvent = useViewerEvents(event)
  const [link, setLink] = useState(media.media_link)

  const viewer = viewerOf(fileKindOf(`.${media_type}`) ?? media_type)

  async function renewLink() {
    const reply = await media.fetchLink?.()
    if (reply?.ok) setLink(reply.data)
  }

  async function download(name: string) {
    if (!(await track(shareDocument(link, name)))) await renewLink()
  }

  return (
    <ScreenLayout
      headerText={headerText}
      backEvent={backEvent}
      busy={busy}
      actions={
        fileName && !viewer
          ? [
              {
                label: t('accessibility.download'),
                iconName: 'download',
                onPress: () => void download(fileName),
              },
            ]
          : []
      }
    >
      {viewer ? (
        <ServerFile viewer={viewer} source={link} label={headerText} onRetry={() => void renewLink()} />
      ) : (
        <EmptyState headingText={headerText} emptyStateText={t('helpdesk.no_preview')} />
      )}
    </ScreenLayout>
  )
}
