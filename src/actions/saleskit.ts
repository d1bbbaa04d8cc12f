/*
 * Reads sales-kit folders and file links and submits a form. The root and its subfolders share a
 * path, and the query string tells them apart.
 */
import { createController } from '../api/createController'

export const saleskitActionExecute = createController('v1/saleskits/', {
  get_saleskitFolder: ['SALESKIT_GET_ROOT_FOLDER_LIST', 'GET company-saleskit-folder'],
  get_saleskitSubFolder: ['SALESKIT_GET_SUB_FOLDER_LIST', 'GET company-saleskit-folder?{{queryString}}'],
  get_saleskitFileLink: ['SALESKIT_GET_FILE_LINK', 'GET company-saleskit-file/link?{{queryString}}'],
  post_saleskitForm: ['SALESKIT_POST_SALESKIT_FORM', 'POST form/submit/{{id}}', 'data'],
})
