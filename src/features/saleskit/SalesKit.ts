import { saleskitActionExecute } from '../../actions/saleskit'
import type { Flag, Id } from '../../api/byValue'
import { recordsFrom, textFrom } from '../../api/replyShapes'
import type { Call, Reply } from '../../api/useCall'
import { t } from '../../texts/translator'
import { extensionOf } from '../../ui/attachments'
import type { Glyph } from '../../ui/glyphs'

export interface SalesKitFolder {
  company_saleskit_folder_id: Id
  name?: string
  title?: string
}

export interface SalesKitFile {
  company_saleskit_file_id: Id
  name?: string
  title?: string
  /** The name of the file; empty for one that is only a link, such as a video elsewhere. */
  attachment?: string | null
  /** 1 a picture, 2 a PDF file, 3 a video. */
  attachment_type?: Flag
  /** 2 a video; says what a link leads to. */
  file_type?: Flag
}

/** Asks a customer for the named things. */
export interface SalesKitForm {
  saleskit_form_id: Id
  title: string
  fields?: string[] | null
}

export interface SalesKitContent {
  folders: SalesKitFolder[]
  files: SalesKitFile[]
  /** The first one counts. */
  form: SalesKitForm[]
}

export const titleOf = ({ name, title }: SalesKitFolder | SalesKitFile): string => name || title || ''

/** A title may hold what would lead into another folder: "Prices 2024/25". */
export function fileNameOf(file: SalesKitFile): string {
  const extension = extensionOf(file.attachment ?? '')
  const title = titleOf(file).replace(/[/\\]/g, '-')
  return extension && extensionOf(title) !== extension ? `${title}.${extension}` : title
}

const GLYPHS: Partial<Record<string, Glyph>> = {
  1: 'icon-sales-kit-photo',
  2: 'icon-sales-kit-pdf',
  3: 'icon-sales-kit-video',
}
const MEDIA: Partial<Record<string, string>> = { 1: 'image', 2: 'pdf', 3: 'video' }

export const displayAttachmentType = (type: Flag) => GLYPHS[String(type)]
export const displayFileType = (type: Flag) => (String(type) === '2' ? GLYPHS[3] : undefined)

/** How the viewer shows a file; nothing for one that it can't. What is only a link plays a video. */
export const mediaType = ({ attachment, attachment_type }: Pick<SalesKitFile, 'attachment' | 'attachment_type'>) =>
  attachment ? MEDIA[String(attachment_type)] : 'video'

export const foldersFrom = (value: unknown) => recordsFrom<SalesKitFolder>(value, 'name', 'title')

const folderQuery = (id: Id) => `company_saleskit_folder_id=${encodeURIComponent(id)}`

export async function fetchSalesKit(call: Call, folderId: Id): Promise<Reply<SalesKitContent>> {
  const reply = await call(saleskitActionExecute, 'get_saleskitSubFolder', { queryString: folderQuery(folderId) })
  if (!reply.ok) return reply
  const { folders, files, form } = Object(reply.data)
  return {
    ...reply,
    data: {
      folders: foldersFrom(folders),
      files: recordsFrom<SalesKitFile>(files, 'name', 'title', 'attachment'),
      form: recordsFrom<SalesKitForm>(form, 'title'),
    },
  }
}

/** `call(…).then(asLink('url'))`: the reply of a call that brings an address. Without it the call has failed. */
const asLink =
  (field: string) =>
  (reply: Reply): Reply<string> => {
    if (!reply.ok) return reply
    const link = textFrom(Object(reply.data)[field])
    return link ? { ...reply, data: link } : { ok: false, message: t('common.please_retry') }
  }

/** Shows a whole folder to others. */
export const fetchPublicLink = (call: Call, folderId: Id): Promise<Reply<string>> =>
  call(saleskitActionExecute, 'get_saleskitSubFolder', { queryString: `${folderQuery(folderId)}&is_share` }).then(
    asLink('public_link'),
  )

/** Where a file lies; with `isShared`, where others may see it. */
export const fetchFileLink = (call: Call, fileId: Id, isShared = false): Promise<Reply<string>> =>
  call(saleskitActionExecute, 'get_saleskitFileLink', {
    queryString: `company_saleskit_file_id=${encodeURIComponent(fileId)}${isShared ? '&is_share' : ''}`,
  }).then(asLink('link'))
