import { randomUUID } from 'node:crypto'
import { basename, extname } from 'node:path'

import type { Company } from './company'
import { anyone, refuse, Reply, type Routes, text } from './routes'

/** A file that came with a request. */
export interface Upload {
  id: string
  name: string
  content: Buffer
}

const TYPES = new Map([
  ['csv', 'text/csv'],
  ['gif', 'image/gif'],
  ['jpeg', 'image/jpeg'],
  ['jpg', 'image/jpeg'],
  ['mp4', 'video/mp4'],
  ['pdf', 'application/pdf'],
  ['png', 'image/png'],
])
const LARGEST = 15_000_000

const extensionOf = (file: string) => extname(file).slice(1).toLowerCase()

export const contentType = (file: string) => TYPES.get(extensionOf(file)) ?? 'application/octet-stream'

/** The files of a request, each of which comes as a `name` and as `content` in base64. */
export function readUploads(files: unknown): Upload[] {
  const uploads = (Array.isArray(files) ? files : []).map((file) => ({
    id: randomUUID(),
    name: text(file?.name) || 'attachment',
    content: Buffer.from(text(file?.content), 'base64'),
  }))
  if (uploads.some(({ content }) => content.length === 0)) throw refuse('An attachment arrived empty.')
  if (uploads.reduce((total, { content }) => total + content.length, 0) > LARGEST) {
    throw refuse('The attachments are larger than 15 MB.')
  }
  return uploads
}

/** What a file was called when it came, by its address on this server. */
export const fileNameOf = (address: string) => decodeURIComponent(basename(address))

/** How a request names a file that this server holds. */
export function fileRecord(file: string) {
  const file_extension = extensionOf(file)
  const isPicture = TYPES.get(file_extension)?.startsWith('image/')
  return { type: isPicture ? 'IMAGE' : 'DOCUMENT', file, file_extension, thumbnail: isPicture ? file : null }
}

export type FileRecord = ReturnType<typeof fileRecord>

/** Where a file of a request will be found once it is kept. */
export const fileOf = ({ id, name }: Upload): FileRecord =>
  fileRecord(`/pages/uploads/${id}/${encodeURIComponent(name)}`)

/** Keeps the files of a request that was accepted. */
export function keepUploads(company: Company, uploads: Upload[]): FileRecord[] {
  company.uploads.push(...uploads)
  return uploads.map(fileOf)
}

/** Like the real ones they can be read without signing in, by those who know the address. */
export const uploadedFiles: Routes = {
  'GET pages/uploads/:id/:name': anyone(({ company, params }) => {
    const upload = company.uploads.find(({ id }) => id === params.id)
    if (!upload) return refuse('This file does not exist.', 404)
    return new Reply(upload.content, { 'Content-Type': contentType(upload.name) })
  }),
}
