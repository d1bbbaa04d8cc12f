import { extensionOf } from '../platform/fileKindOf'
import type { StoredAttachment } from './StoredAttachment'

/** Some phones repeat the ending of a picked file: "scan.pdf.pdf". */
export function processFileName(name: string): string {
  const [last, before] = name.split('.').reverse()
  return before !== undefined && last === before ? name.slice(0, -1 - last.length) : name
}

/** What turns the direction of a text, and could hide the ending of a name, or isn't written at all. */
const HIDDEN = /[\u0000-\u001f\u200e\u200f\u202a-\u202e\u2066-\u2069]/g

/** A name from outside as it is shown and read aloud. */
export const shownName = (name: string): string => name.replace(HIDDEN, '')

/** A name from outside as a file is saved: it never leads out of the folder. Raises when nothing of it can be used. */
export function safeFileName(name: string): string {
  const last = shownName(name).split(/[/\\]/).at(-1) ?? ''
  if (['', '.', '..'].includes(last)) throw new Error('A file without a name')
  return last
}

/** Two endings say the same of a photo. */
const plainEnding = (ending: string): string => ending.toLowerCase().replace('jpeg', 'jpg')

/** What a record's file is called, with its ending, which the server may keep apart: a phone finds the viewer by it. */
export function attachmentName({ file_extension = '', ...file }: Partial<StoredAttachment>): string {
  const name = file.file_name || file.name || 'File'
  // "Prices v1.2" has no ending yet.
  const hasEnding = plainEnding(extensionOf(name)) === plainEnding(file_extension)
  return hasEnding || !file_extension ? name : `${name}.${file_extension}`
}

/** What a file is called that has a title. "Prices 2024/25" would lead into another folder. */
export const nameFromTitle = (title: string, file_extension: string): string =>
  attachmentName({ name: title.replace(/[/\\]/g, '-'), file_extension })
