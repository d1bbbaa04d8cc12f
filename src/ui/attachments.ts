import { readAsBase64 } from '../platform/files'
import type { PickedFile } from '../platform/pickers'

/** A file that the user attaches to a form. Requests carry `content` and `name`. */
export interface PickedAttachment {
  uri: string
  /** A picture's own type, such as "image/jpeg"; "attachment" for any other file. */
  file_type: string
  /** The whole file as base64. */
  content: string
  name: string
  /** In bytes. */
  file_size: number
}

const LARGEST = 15_000_000

/** The server takes no more than 15 MB with one request. */
export const areTooLarge = (files: { file_size: number }[]): boolean =>
  files.reduce((total, file) => total + file.file_size, 0) > LARGEST

/** Some phones repeat the ending of a picked file: "scan.pdf.pdf". */
export function processFileName(name: string): string {
  const [last, before] = name.split('.').reverse()
  return before !== undefined && last === before ? name.slice(0, -1 - last.length) : name
}

/** The number of bytes that a base64 text stands for. */
const bytesOf = (base64: string) => Math.floor((base64.replace(/=+$/, '').length * 3) / 4)

export async function attachmentObject({ uri, name, type }: PickedFile): Promise<PickedAttachment> {
  const content = await readAsBase64(uri)
  return {
    uri,
    file_type: type.startsWith('image/') ? type : 'attachment',
    content,
    name: processFileName(name),
    file_size: bytesOf(content),
  }
}

/** The ending of a file's name without the dot, in small letters. */
export const extensionOf = (name: string): string => name.split('.').slice(1).at(-1)?.toLowerCase() ?? ''
