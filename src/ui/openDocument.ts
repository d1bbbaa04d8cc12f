import { renewAddresses } from '../api/recordChanges'
import { rememberSession } from '../api/session'
import { extensionOf } from '../platform/fileKindOf'
import { downloadAndOpen, openContent } from '../platform/files'
import { current } from '../platform/navigation'
import { downloadAndShare } from '../platform/sharing'
import { type PickedAttachment, plainName } from './attachments'
import { notify } from './dialogs'
import type { StoredAttachment } from './StoredAttachment'

/** A file that the server keeps. */
type StoredDocument = Pick<StoredAttachment, 'file'> & Partial<StoredAttachment>

/** A name from outside never leaves the folder that it is saved in. Raises when nothing of it can be used. */
export function safeFileName(name: string): string {
  const last = plainName(name).split(/[/\\]/).at(-1) ?? ''
  if (['', '.', '..'].includes(last)) throw new Error('A file without a name')
  return last
}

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

/** Two endings say the same of a photo. */
const plainEnding = (ending: string): string => ending.toLowerCase().replace('jpeg', 'jpg')

/** What a file is called, with its ending, which the server may keep apart: a phone finds the viewer by it. */
export function nameOf({ file_extension = '', ...file }: Partial<StoredAttachment>): string {
  const name = file.file_name || file.name || 'File'
  // "Prices v1.2" has no ending yet.
  const hasEnding = plainEnding(extensionOf(name)) === plainEnding(file_extension)
  return hasEnding || !file_extension ? name : `${name}.${file_extension}`
}

/** The name for a file that has a title. "Prices 2024/25" would lead into another folder. */
export const nameFor = (title: string, file_extension: string): string =>
  nameOf({ name: title.replace(/[/\\]/g, '-'), file_extension })

/** Hands a document to the phone's own viewer; resolves when that has opened, or has failed and the user is told. */
export async function openDocument(document: StoredDocument): Promise<void> {
  await openHere((isWanted) => downloadAndOpen(document.file, safeFileName(nameOf(document)), isWanted))
}

/** Fetches a file and offers to keep it or to send it on. Resolves with whether the user has got it. */
export const shareDocument = (address: string, name: string): Promise<boolean> =>
  openHere((isWanted) => downloadAndShare(address, safeFileName(name), isWanted))

/** Opens a document that has been picked and not been sent yet. */
export async function previewLocalDocument({ content, name }: PickedAttachment): Promise<void> {
  await openHere(() => openContent(content, safeFileName(name)))
}
