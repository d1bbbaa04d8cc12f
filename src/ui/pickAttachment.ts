import { announce } from '../platform/announce'
import { chooseFile, choosePicture, mayUseCamera, takePicture } from '../platform/pickers'
import { t } from '../texts/translator'
import { attachmentObject } from './attachmentObject'
import { areTooLarge, type PickedAttachment } from './attachments'
import { shownName } from './fileNames'

const sources = { camera: takePicture, library: choosePicture, files: chooseFile }

export type AttachmentSource = keyof typeof sources

/** Lets the user pick one; gives a text where they have to know why there is none, and nothing when they changed their mind. */
export async function pickAttachment(
  source: AttachmentSource,
  isLimited = true,
): Promise<PickedAttachment | string | undefined> {
  if (source === 'camera' && !(await mayUseCamera())) return t('common.permission_camera')
  const file = await sources[source]()
  if (!file) return
  if (isLimited && areTooLarge([{ file_size: file.size }])) return t('alert.leaves.file_size_limit')
  const attachment = await attachmentObject(file)
  return attachment.content ? attachment : t('common.attachment_empty', { name: attachment.name })
}

/** For whoever can't see the new file in the form. */
export function announceAdded({ name }: PickedAttachment): void {
  announce(t('accessibility.added', { name: shownName(name) }))
}
