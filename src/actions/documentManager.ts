/*
 * Reads the company folders, the documents of one folder by its `id`, and a folder list that takes
 * a query string.
 */
import { createController } from '../api/createController'

export const documentManagerExecute = createController('v1/company/', {
  get_documentFolders: ['DOCUMENTMANAGER_GET_FOLDERS', 'GET company-folders'],
  get_documents: ['DOCUMENTMANAGER_GET_DOCUMENTS', 'GET company-folders/{{id}}'],
  get_customFolderList: ['DOCUMENTMANAGER_GET_CUSTOM_FOLDER', 'GET company-folders?{{queryString}}'],
})
