import { saleskitActionExecute } from '../../actions/saleskit'
import type { Id } from '../../api/byValue'
import { id, list, number, oneOf, record, text, type ValueOf } from '../../api/readers'
import { as, type Reply } from '../../api/reply'
import type { Call } from '../../api/useCall'
import { extensionOf, fileKindOf } from '../../platform/fileKindOf'
import { t } from '../../texts/translator'
import type { Glyph } from '../../ui/glyphs'
import { nameFromTitle } from '../../ui/fileNames'

export const salesKitFolder = record({ company_saleskit_folder_id: id, name: text, title: text })
export type SalesKitFolder = ValueOf<typeof salesKitFolder>

export const salesKitFile = record({
  company_saleskit_file_id: id,
  name: text,
  title: text,
  /** The name of the file; empty for one that is only a link, such as a video elsewhere. */
  attachment: text,
  /** 1 a picture, 2 a PDF file, 3 a video. */
  attachment_type: oneOf(0, 1, 2, 3),
  /** 2 a video; says what a link leads to. */
  file_type: number,
})
export type SalesKitFile = ValueOf<typeof salesKitFile>

/** Asks a customer for the named things. */
export const salesKitForm = record({ saleskit_form_id: id, title: text, fields: list(text) })

export const salesKitContent = record({
  folders: list(salesKitFolder),
  files: list(salesKitFile),
  /** The first one counts. */
  form: list(salesKitForm),
})

export const titleOf = ({ name, title }: SalesKitFolder | SalesKitFile): string => name || title

export const fileNameOf = (file: SalesKitFile): string =>
  nameFromTitle(titleOf(file) || file.attachment, extensionOf(file.attachment))

type AttachmentType = SalesKitFile['attachment_type']

const GLYPHS: Partial<Record<AttachmentType, Glyph>> = {
  1: 'icon-sales-kit-photo',
  2: 'icon-sales-kit-pdf',
  3: 'icon-sales-kit-video',
}
const MEDIA: Partial<Record<AttachmentType, string>> = { 1: 'image', 2: 'pdf', 3: 'video' }

export const displayAttachmentType = (type: AttachmentType) => GLYPHS[type]
export const displayFileType = (type: number | undefined) => (type === 2 ? GLYPHS[3] : undefined)

/**
 * What a file is: by the ending of its name, or as the company says where that tells nothing. What is only a link plays a
 * video, as a file or on a page.
 */
const mediaType = ({ attachment, attachment_type }: SalesKitFile): string | undefined =>
  attachment ? (fileKindOf(attachment) ?? MEDIA[attachment_type]) : 'video'

/** What the viewer needs. */
export const mediaOf = (call: Call, file: SalesKitFile, link: string) => ({
  media_type: mediaType(file),
  media_link: link,
  fetchLink: () => fetchFileLink(call, file.company_saleskit_file_id),
  headerText: titleOf(file),
  fileName: fileNameOf(file),
})

const folderQuery = (id: Id) => `company_saleskit_folder_id=${encodeURIComponent(id)}`

export const fetchSalesKit = (call: Call, folderId: Id) =>
  call(saleskitActionExecute, 'get_saleskitSubFolder', { queryString: folderQuery(folderId) }).then(as(salesKitContent))

/** `call(…).then(asLink('url'))`: the reply of a call that brings an address. Without it the call has failed. */
const asLink =
  (field: string) =>
  (reply: Reply): Reply<string> => {
    if (!reply.ok) return reply
    const link = text(Object(reply.data)[field])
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
