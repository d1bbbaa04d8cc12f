/*
 * Reads a picked file whole as base64 and works out its size from that text, without its padding:
 * "TQ==" leaves 2 characters, and 2 × 3 / 4 rounds down to 1 byte.
 */
import { readAsBase64 } from '../platform/files'
import type { PickedFile } from '../platform/pickers'
import type { PickedAttachment } from './attachments'
import { processFileName } from './fileNames'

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
