import { documentManagerExecute } from '../../actions/documentManager'
import { type Flag, type Id, isOn, isSame } from '../../api/byValue'
import { asWhole, recordsFrom } from '../../api/replyShapes'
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

const documentsFrom = (value: unknown): FolderEntry[] =>
  recordsFrom<CompanyDocument>(value, 'name', 'attachment').map((document) => ({ document }))

/** A page of what a folder holds. */
export async function fetchFolder(call: Call, { id, is_custom }: Folder, page: number): Promise<Reply<FolderEntry[]>> {
  if (!isOn(is_custom)) {
    const reply = await call(documentManagerExecute, 'get_documents', {
      id: `${encodeURIComponent(id)}?pagination=${page}`,
    })
    return reply.ok ? { ...reply, data: documentsFrom(reply.data) } : reply
  }
  const reply = await call(documentManagerExecute, 'get_customFolderList', {
    queryString: `company_folder_id=${encodeURIComponent(id)}`,
  })
  if (!reply.ok) return reply
  const { folders, documents } = Object(reply.data)
  const entries = recordsFrom<Folder>(folders, 'name').map((folder) => ({ folder }))
  return asWhole({ ...reply, data: [...entries, ...documentsFrom(documents)] })
}

/**
 * Looks for a document on every page of its folder, for as long as somebody waits for it. There is none when it has been
 * taken away.
 */
export async function findDocument(
  call: Call,
  folder: Folder,
  documentId: Id,
  isWanted: () => boolean,
): Promise<Reply<CompanyDocument | undefined>> {
  const seen = new Set<string>()
  for (let page = 1; ; page++) {
    const reply = await fetchFolder(call, folder, page)
    if (!reply.ok) return reply
    const documents = reply.data.flatMap((entry) => (isFolder(entry) ? [] : [entry.document]))
    const found = documents.find((document) => isSame(identifierOf(document), documentId))
    const count = seen.size
    documents.forEach((document) => seen.add(String(identifierOf(document))))
    // A server may give the same page again and again.
    if (found || !hasMoreAfter(reply) || seen.size === count || !isWanted()) return { ...reply, data: found }
  }
}
