/*
 * Serves the document library: folders, their documents, signatures and the plain PDF behind a
 * document without an address. Requests for a folder's contents pass through contentsOf, which
 * finds the folder, checks that the person may see it and picks the shape of the records. Signing
 * is left to the library, whose refusals are thrown and not returned.
 */
import { pdf } from '../../pages/pdf'
import type { Person } from '../../people'
import { anyone, ok, pageOf, refuse, type Routes } from '../../routes'
import { type CompanyDocument, type Folder, isSeenBy, type Library, sign } from './library'

const folderRecord = ({ id, name, isActive, isCustom }: Folder) => ({
  id,
  name,
  is_active: Number(isActive),
  is_custom: Number(isCustom),
})

/**
 * Without an address the link leads to the route at the end, which writes a PDF from the
 * document's name.
 */
const fileRecord = ({ id, name, file, address }: CompanyDocument) => ({
  name,
  attachment: file,
  attachment_link: address ?? `/pages/documents/${id}`,
})

/** What has an `id` in a custom folder is a folder. */
const customRecord = (document: CompanyDocument) => ({ ...fileRecord(document), folder_document_id: document.id })

/**
 * The signature fields depend on who asks: without an entry for this person in the map, is_signed
 * is 0 and signed_at is null.
 */
const documentRecord = (document: CompanyDocument, person: Person) => ({
  ...fileRecord(document),
  id: document.id,
  company_folder_id: document.folder.id,
  is_required: Number(!!document.needsSignature),
  is_signed: Number(document.signatures.has(person)),
  signed_at: document.signatures.get(person) ?? null,
  for_new_hire: Number(!!document.isForNewHires),
  shared_to_employee: Number(!document.isHidden),
  disable_download: Number(!!document.staysOnline),
})

/**
 * A folder that belongs to another employer gets the same 404 as one that does not exist. The
 * folder's own isCustom, not its parent's, decides between the short and the full records.
 */
function contentsOf({ folders, documents }: Library, id: number, person: Person) {
  const folder = folders.find((one) => one.id === id && isSeenBy(person, one))
  if (!folder) throw refuse('This folder does not exist any more.', 404)
  return {
    folders: folders.filter(({ parent }) => parent === folder).map(folderRecord),
    documents: documents
      .filter((one) => one.folder === folder)
      .map((document) => (folder.isCustom ? customRecord(document) : documentRecord(document, person))),
  }
}

export const documents: Routes = {
  'GET v1/company/company-folders': ({ company, person, query }) =>
    query.has('company_folder_id')
      ? ok(contentsOf(company.documents, Number(query.get('company_folder_id')), person))
      : ok(company.documents.folders.filter((folder) => !folder.parent && isSeenBy(person, folder)).map(folderRecord)),
  'GET v1/company/company-folders/:id': ({ company, person, params, query }) => {
    // Only the documents are paged. Folders inside this one are left out and come with the
    // company_folder_id query instead.
    const { rows, paging } = pageOf(
      contentsOf(company.documents, Number(params.id), person).documents,
      query,
      'pagination',
    )
    return ok(rows, paging)
  },
  'PUT v1/company/sign-off-documents/:id': ({ company, person, body }) => {
    // sign throws when it refuses, so the thanks go out only if a signature is stored, be it new
    // or from an earlier call.
    const { name } = sign(company.documents, Number(body.sign_off_document_id), person)
    return ok(`Thank you. You have signed "${name}".`)
  },
}

/** The documents that say little more than their name. */
export const documentFiles: Routes = {
  'GET pages/documents/:id': anyone(({ company, params }) => {
    // A path that is no number becomes NaN, which equals no id, and ends in the 404 too.
    const document = company.documents.documents.find(({ id }) => id === Number(params.id))
    if (!document) return refuse('This file does not exist.', 404)
    return pdf(document.name, [
      'Please read this document with care.',
      'If a question stays open, the HR team will gladly help.',
    ])
  }),
}
