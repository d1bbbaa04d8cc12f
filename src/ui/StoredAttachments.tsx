import { useState } from 'react'

import { renewAddresses } from '../api/recordChanges'
import { AttachmentTile } from './AttachmentTile'
import { AttachmentTiles } from './AttachmentTiles'
import { ImageViewerModal } from './ImageViewerModal'
import { attachmentName } from './fileNames'
import { openDocument } from './openDocument'
import type { StoredAttachment } from './StoredAttachment'

interface Props {
  attachments: StoredAttachment[]
  /** Where documents open, unless in the phone's own viewer. */
  onOpenDocument?: (attachment: StoredAttachment) => void | Promise<void>
  /** A picture without a small copy is fetched only when it is wanted. */
  onlyThumbnails?: boolean
  /** For a form that can give one up. */
  onRemove?: () => void
}

/** The files that belong to a record on the server; a tap opens one. */
export function StoredAttachments({ attachments, onOpenDocument = openDocument, onlyThumbnails, onRemove }: Props) {
  const [opening, setOpening] = useState<StoredAttachment>()
  const [viewed, setViewed] = useState(-1)

  async function openAttachment(attachment: StoredAttachment) {
    setOpening(attachment)
    await onOpenDocument(attachment)
    setOpening(undefined)
  }

  return (
    <AttachmentTiles>
      {attachments.map((attachment, index) => {
        const { file, type, file_type, thumbnail } = attachment
        const isDocument = type === 'DOCUMENT' || file_type === 2
        return (
          <AttachmentTile
            key={`${index} ${file}`}
            name={attachmentName(attachment)}
            pictureUri={isDocument ? undefined : thumbnail || (onlyThumbnails ? undefined : file)}
            mayBeLate
            busy={attachment === opening}
            onPress={() => (isDocument ? void openAttachment(attachment) : setViewed(index))}
            onRemove={onRemove}
          />
        )
      })}
      <ImageViewerModal uri={attachments[viewed]?.file} onRetry={renewAddresses} onClose={() => setViewed(-1)} />
    </AttachmentTiles>
  )
}
