import { documentManagerExecute } from '../../actions/documentManager'
import { type Flag, type Id, isOn, isSame } from '../../api/byValue'
import { asList, asRecord, asWhole } from '../../api/replyShapes'
import type { Call, Reply } from '../../api/useCall'
import { hasMoreAfter } from '../../api/usePagedList'

export interface Folder {
  id: Id
  name?: string
  is_active?: Flag
  /** It may hold further folders, and comes as a whole. */
  is_custom?: Flag
}

export interface CompanyDocument {
  id?: Id
  /** Takes the place of `id` in a custom folder. */
  folder_document_id?: Id
  name: string
  /** The name of the file. */
  attachment?: string | null
  /** Where the file lies. */
  attachment_link?: string | null
  /** The employee has to sign that they have read it. */
  is_required?: Flag
  is_signed?: Flag
  signed_at?: string | null
  for_new_hire?: Flag
  shared_to_employee?: Flag
  disable_download?: Flag
}

export const identifierOf = ({ id, folder_document_id }: CompanyDocument): Id => id ?? folder_document_id ?? ''

/** What a folder holds. */
export type FolderEntry = { folder: Folder } | { document: CompanyDocument }

export const isFolder = (entry: FolderEntry): entry is { folder: Folder } => 'folder' in entry

const asDocument = (document: CompanyDocument): FolderEntry => ({ document })

async function fetchCustomFolder(call: Call, { id }: Folder): Promise<Reply<FolderEntry[]>> {
  const reply = await call(documentManagerExecute, 'get_customFolderList', {
    queryString: `company_folder_id=${encodeURIComponent(id)}`,
  }).then(asRecord<{ folders: Folder[]; documents: CompanyDocument[] }>({ folders: [], documents: [] }))
  if (!reply.ok) return reply
  const { folders, documents } = reply.data
  return asWhole({ ...reply, data: [...folders.map((folder) => ({ folder })), ...documents.map(asDocument)] })
}

/** A page of what a folder holds. */
export async function fetchFolder(call: Call, folder: Folder, page: number): Promise<Reply<FolderEntry[]>> {
  if (isOn(folder.is_custom)) return fetchCustomFolder(call, folder)
  const reply = await call(documentManagerExecute, 'get_documents', {
    id: `${encodeURIComponent(folder.id)}?pagination=${page}`,
  }).then(asList<CompanyDocument>)
  return reply.ok ? { ...reply, data: reply.data.map(asDocument) } : reply
}

/** Looks for a document on every page of its folder. There is none when it has been taken away. */
export async function findDocument(
  call: Call,
  folder: Folder,
  documentId: Id,
  page = 1,
): Promise<Reply<CompanyDocument | undefined>> {
  const reply = await fetchFolder(call, folder, page)
  if (!reply.ok) return reply
  const documents = reply.data.flatMap((entry) => (isFolder(entry) ? [] : [entry.document]))
  const found = documents.find((document) => isSame(identifierOf(document), documentId))
  return found || !hasMoreAfter(reply) ? { ...reply, data: found } : findDocument(call, folder, documentId, page + 1)
}
