import { documentManagerExecute } from '../../actions/documentManager'
import { type Id, isSame } from '../../api/byValue'
import { day, flag, id, list, type Read, record, text, type ValueOf } from '../../api/readers'
import { hasMoreAfter } from '../../api/pagedRows'
import { as, notSent, type Reply } from '../../api/reply'
import type { Call } from '../../api/useCall'
import { extensionOf, type FileKind, fileKindOf, fileNameAt } from '../../platform/fileKindOf'

export const folder = record({
  id,
  name: text,
  is_active: flag,
  /** It may hold further folders, and comes as a whole. */
  is_custom: flag,
})
export type Folder = ValueOf<typeof folder>

export const companyDocument = record({
  id,
  /** Takes the place of `id` in a custom folder. */
  folder_document_id: id,
  name: text,
  /** The name of the file. */
  attachment: text,
  /** Where the file lies. */
  attachment_link: text,
  /** The employee has to sign that they have read it. */
  is_required: flag,
  is_signed: flag,
  signed_at: day,
  for_new_hire: flag,
  shared_to_employee: flag,
  disable_download: flag,
})
export type CompanyDocument = ValueOf<typeof companyDocument>

export const identifierOf = ({ id, folder_document_id }: CompanyDocument): Id => id || folder_document_id

/** Where neither the name nor the address has an ending, there is a web page. */
export function kindOf({ attachment, attachment_link }: CompanyDocument): FileKind | undefined {
  const name = extensionOf(attachment) ? attachment : fileNameAt(attachment_link)
  return extensionOf(name) ? fileKindOf(name) : 'web'
}

/** What a folder holds. */
export type FolderEntry = { folder: Folder } | { document: CompanyDocument }

export const isFolder = (entry: FolderEntry): entry is { folder: Folder } => 'folder' in entry

const folderEntry: Read<FolderEntry> = (value) => ({ folder: folder(value) })
const documentEntry: Read<FolderEntry> = (value) => ({ document: companyDocument(value) })
const customFolder = record({ folders: list(folderEntry), documents: list(documentEntry) })

function customEntries(value: unknown): FolderEntry[] {
  const { folders, documents } = customFolder(value)
  return [...folders, ...documents]
}

/** A custom folder holds only what is meant for the employee. */
export const isShared = (entry: FolderEntry, { is_custom }: Folder): boolean =>
  is_custom || isFolder(entry) || entry.document.shared_to_employee

export const fetchFolders = (call: Call): Promise<Reply<Folder[]>> =>
  call(documentManagerExecute, 'get_documentFolders').then(as(list(folder)))

/** A page of what a folder holds. */
export async function fetchFolder(call: Call, { id, is_custom }: Folder, page: number): Promise<Reply<FolderEntry[]>> {
  const address = encodeURIComponent(id)
  if (!is_custom) {
    return call(documentManagerExecute, 'get_documents', { id: `${address}?pagination=${page}` }).then(
      as(list(documentEntry)),
    )
  }
  const reply = await call(documentManagerExecute, 'get_customFolderList', {
    queryString: `company_folder_id=${address}`,
  }).then(as(customEntries))
  // It comes as a whole, whatever its length.
  return reply.ok ? { ...reply, body: { ...reply.body, pagination: { has_more: 0 } } } : reply
}

/**
 * Looks for a document on every page of its folder, for as long as somebody waits for it. There is none when it has been
 * taken away, or is hidden from the employee, as may be its whole folder.
 */
export async function findDocument(
  call: Call,
  folder: Folder,
  documentId: Id,
  isWanted: () => boolean,
): Promise<Reply<CompanyDocument | undefined>> {
  const folders = await fetchFolders(call)
  if (folders.ok && folders.data.some(({ id, is_active }) => isSame(id, folder.id) && !is_active)) {
    return { ...folders, data: undefined }
  }

  const seen = new Set<string>()
  for (let page = 1; ; page++) {
    const reply = await fetchFolder(call, folder, page)
    if (!reply.ok) return reply
    const documents = reply.data.flatMap((entry) => (isFolder(entry) ? [] : [entry]))
    const found = documents.find(({ document }) => isSame(identifierOf(document), documentId))
    const count = seen.size
    documents.forEach(({ document }) => seen.add(String(identifierOf(document))))
    // A server may give the same page again and again.
    if (found || !hasMoreAfter(reply) || seen.size === count) {
      return { ...reply, data: found && isShared(found, folder) ? found.document : undefined }
    }
    if (!isWanted()) return notSent()
  }
}
