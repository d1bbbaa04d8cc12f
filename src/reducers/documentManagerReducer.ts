/*
 * Keeps the root folders, and the folders and documents of the opened one.
 */
import { fromData } from './replyFields'
import { data, noPage, page } from './rules'
import { slice } from './slice'

const initial = {
  ...noPage,
  rootFolderList: [] as unknown,
  folderList: [] as unknown,
  documentList: [] as unknown,
  paginationMessage: '' as unknown,
}

const documents = page<typeof initial>('documentList', 'paginationMessage')
/**
 * The root folders aren't among these: they stay even when loading them anew fails.
 */
const emptied = () => ({ folderList: [], documentList: [] })

export const documentManagerReducer = slice(initial, {
  DOCUMENTMANAGER_GET_FOLDERS: { ...data('rootFolderList'), fail: emptied },
  DOCUMENTMANAGER_GET_DOCUMENTS: {
    // The message comes after the spread and so wins over the one from `page`; without one it is
    // undefined.
    success: (action) => ({ ...documents(action), paginationMessage: action.response?.message }),
    fail: emptied,
  },
  DOCUMENTMANAGER_GET_CUSTOM_FOLDER: {
    success: (action) => ({ folderList: fromData(action, 'folders'), documentList: fromData(action, 'documents') }),
    fail: emptied,
  },
})
