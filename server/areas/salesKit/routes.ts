/*
 * Serves the sales kit in two shapes: as records for the application, and as plain pages for
 * customers. Both get a folder through contentsOf, which finds it together with the folders and
 * files directly inside it, or refuses. A form that is sent in goes through readLead, and then
 * joins the leads of the company.
 */
import { extname } from 'node:path'

import { escape, page } from '../../pages/page'
import { anyone, ok, refuse, type Routes } from '../../routes'
import { FILES, type Folder, FOLDERS, type SalesFile } from './kit'
import { readLead } from './leads'

/** How the application knows the kinds of files. It has no view for the others. */
const ATTACHMENT_TYPES = new Map([
  ['.png', 1],
  ['.pdf', 2],
  ['.mp4', 3],
])
const OTHER = 4
/**
 * A file_type, not an attachment_type: the 2 that stands for ".pdf" above has nothing to do with
 * it.
 */
const VIDEO_LINK = 2

const folderRecord = ({ id, name }: Folder) => ({ company_saleskit_folder_id: id, name })

/**
 * A file of its own has a name and an attachment_type, found by its ending: "catalogue.pdf" gives
 * 2, and "order-form.csv", which is not in the map, gives 4. The endings must be in small letters
 * to be found. A video that lies elsewhere has a title and a file_type instead.
 */
const fileRecord = ({ id, name, file }: SalesFile) => ({
  company_saleskit_file_id: id,
  ...(file
    ? { name, attachment: file, attachment_type: ATTACHMENT_TYPES.get(extname(file)) ?? OTHER }
    : { title: name, attachment: '', file_type: VIDEO_LINK }),
})

/**
 * An id that is missing or is no number becomes 0 or NaN, and neither fits a folder. The refusal
 * is thrown, so callers can take the result apart at once.
 */
function contentsOf(id: string | null | undefined) {
  const folder = FOLDERS.find((one) => one.id === Number(id))
  if (!folder) throw refuse('This folder does not exist any more.', 404)
  return {
    folder,
    folders: FOLDERS.filter(({ parent }) => parent === folder.id),
    files: FILES.filter((file) => file.folder === folder.id),
  }
}

export const salesKit: Routes = {
  'GET v1/saleskits/company-saleskit-folder': ({ query }) => {
    // Asks whether the parameter is there, not what it holds: without it the top folders are
    // listed, while a wrong one ends in a 404.
    if (!query.has('company_saleskit_folder_id')) {
      return ok({ folders: FOLDERS.filter(({ parent }) => !parent).map(folderRecord) })
    }
    const { folder, folders, files } = contentsOf(query.get('company_saleskit_folder_id'))
    const { form } = folder
    // The form comes as a list of one. A form or public_link that is undefined drops out of the
    // JSON altogether.
    return ok({
      // A folder inside another has a title in place of a name.
      folders: folders.map(({ id, name }) => ({ company_saleskit_folder_id: id, title: name })),
      files: files.map(fileRecord),
      form: form && [{ saleskit_form_id: form.id, title: form.title, fields: form.fields }],
      public_link: query.has('is_share') ? `/pages/sales-kit/folders/${folder.id}` : undefined,
    })
  },
  'GET v1/saleskits/company-saleskit-file/link': ({ query }) => {
    const file = FILES.find(({ id }) => id === Number(query.get('company_saleskit_file_id')))
    if (!file) return refuse('This file does not exist any more.', 404)
    // The ending sets the shared link apart from the employee's own, and both lead to the same
    // file. The bare word is_share in the query is enough.
    return ok({ link: query.has('is_share') ? `${file.address}?for=customers` : file.address })
  },
  'POST v1/saleskits/form/submit/:id': ({ company, person, params, body }) => {
    // readLead throws when an answer is missing, before anything is pushed, so only complete leads
    // are kept.
    company.leads.push(readLead(person, Number(params.id), body.fields))
    return ok()
  },
}

/**
 * Takes names as plain text and escapes them here. Names escaped beforehand would show their codes
 * to the reader.
 */
const list = (links: [address: string, name: string][]) =>
  `<ul>${links.map(([address, name]) => `<li><a href="${address}">${escape(name)}</a></li>`).join('')}</ul>`

/** What customers open. */
export const salesKitPages: Routes = {
  'GET pages/sales-kit/folders/:id': anyone(({ params }) => {
    // The links to inner folders lead back to this route, so a customer can walk down from a
    // shared folder to those below it.
    const { folder, folders, files } = contentsOf(params.id)
    return page(
      folder.name,
      list([
        ...folders.map(({ id, name }): [string, string] => [`/pages/sales-kit/folders/${id}`, name]),
        ...files.map(({ address, name }): [string, string] => [address, name]),
      ]),
    )
  }),
  'GET pages/sales-kit/plant-tour': anyone(() =>
    page(
      'Our plant in a minute',
      '<video src="/pages/files/plant-tour.mp4" controls playsinline loop style="width: 100%"></video>',
    ),
  ),
}
