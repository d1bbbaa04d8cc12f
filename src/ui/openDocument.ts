import { renewAddresses } from '../api/recordChanges'
import { rememberSession } from '../api/session'
import { downloadAndOpen, openContent } from '../platform/files'
import { current } from '../platform/navigation'
import { downloadAndShare } from '../platform/sharing'
import type { PickedAttachment } from './attachments'
import { notify } from './dialogs'
import { attachmentName, safeFileName } from './fileNames'
import type { StoredAttachment } from './StoredAttachment'

/** A file that the server keeps. */
type StoredDocument = Pick<StoredAttachment, 'file'> & Partial<StoredAttachment>

/** Has a file opened, for as long as the user stays where they asked for it. Resolves with whether they have got it. */
async function openHere(opening: (isWanted: () => boolean) => Promise<void>): Promise<boolean> {
  const isSameUser = rememberSession()
  const scene = current()?.key
  const isWanted = () => isSameUser() && current()?.key === scene
  try {
    await opening(isWanted)
    return isWanted()
  } catch {
    if (!isWanted()) return false
    renewAddresses()
    void notify('', 'Failed to open file')
    return false
  }
}

/** Hands a document to the phone's own viewer; resolves when that has opened, or has failed and the user is told. */
export async function openDocument(document: StoredDocument): Promise<void> {
  await openHere((isWanted) => downloadAndOpen(document.file, safeFileName(attachmentName(document)), isWanted))
}

/** Fetches a file and offers to keep it or to send it on. Resolves with whether the user has got it. */
export const shareDocument = (address: string, name: string): Promise<boolean> =>
  openHere((isWanted) => downloadAndShare(address, safeFileName(name), isWanted))

/** Opens a document that has been picked and not been sent yet. */
export async function previewLocalDocument({ content, name }: PickedAttachment): Promise<void> {
  await openHere(() => openContent(content, safeFileName(name)))
}
