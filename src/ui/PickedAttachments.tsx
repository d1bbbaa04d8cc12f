/*
 * Draws a tile for each attachment and sends a press on it one of two ways: documents go to
 * `onPreview`, pictures to a viewer that all tiles share. The list itself belongs to the parent,
 * which gets a function that changes it.
 */
import { useState } from 'react'

import type { PickedAttachment } from './attachments'
import { AttachmentTile } from './AttachmentTile'
import { ImageViewerModal } from './ImageViewerModal'
import { previewLocalDocument } from './openDocument'

interface Props {
  attachments: PickedAttachment[]
  /** Takes a state setter. */
  onChange: (change: (held: PickedAttachment[]) => PickedAttachment[]) => void
  /** Opens a document, where something has to be closed first. */
  onPreview?: (attachment: PickedAttachment) => void
}

/** What the user has attached, to be looked at or taken back. */
export function PickedAttachments({ attachments, onChange, onPreview = previewLocalDocument }: Props) {
  // The address of the picture in the viewer; undefined while none is looked at.
  const [viewed, setViewed] = useState<string>()
  // Removal goes by position in the list held at that moment, so of a file attached twice only one
  // copy goes: taking index 1 from a, b, b leaves a, b.
  return (
    <>
      {attachments.map((attachment, index) => (
        <PickedTile
          key={`${index} ${attachment.uri}`}
          attachment={attachment}
          onView={setViewed}
          onPreview={onPreview}
          onRemove={() => onChange((held) => held.filter((_, position) => position !== index))}
        />
      ))}
      <ImageViewerModal uri={viewed} onClose={() => setViewed(undefined)} />
    </>
  )
}

interface PickedTileProps {
  attachment: PickedAttachment
  onView: (uri: string) => void
  onPreview: (attachment: PickedAttachment) => void
  onRemove: () => void
}

function PickedTile({ attachment, onView, onPreview, onRemove }: PickedTileProps) {
  const { name, file_type, content, uri } = attachment
  // Everything that isn't 'attachment' is drawn as a picture, with `file_type` as its media type
  // below.
  if (file_type === 'attachment')
    return <AttachmentTile name={name} onPress={() => onPreview(attachment)} onRemove={onRemove} />

  // An empty `uri` falls back to the content too: 'image/png' gives an address that begins with
  // "data:image/png;base64,".
  const pictureUri = uri || `data:${file_type};base64,${content}`
  return <AttachmentTile name={name} pictureUri={pictureUri} onPress={() => onView(pictureUri)} onRemove={onRemove} />
}
