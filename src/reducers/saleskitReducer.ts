/*
 * Keeps the sales kit's folders, files, form and links as the replies bring them.
 */
import { fromData } from './replyFields'
import { data, noOutcome, outcome } from './rules'
import { slice } from './slice'

const initial = {
  ...noOutcome,
  saleskitRootFolder: [] as unknown,
  saleskitSubFolder: [] as unknown,
  saleskitSubFolderFiles: [] as unknown,
  saleskitForm: [] as unknown,
  saleskitShareLink: null as unknown,
  saleskitFileLink: null as unknown,
}

export const saleskitReducer = slice(initial, {
  SALESKIT_GET_ROOT_FOLDER_LIST: data('saleskitRootFolder', 'folders'),
  SALESKIT_GET_SUB_FOLDER_LIST: {
    // One reply replaces all four fields together, so that nothing of the folder opened before
    // stays beside the new one. A missing link becomes null, as at the start.
    success: (action) => ({
      saleskitSubFolder: fromData(action, 'folders'),
      saleskitSubFolderFiles: fromData(action, 'files'),
      saleskitForm: fromData(action, 'form'),
      saleskitShareLink: fromData(action, 'public_link') || null,
    }),
  },
  SALESKIT_GET_FILE_LINK: data('saleskitFileLink', 'link'),
  SALESKIT_POST_SALESKIT_FORM: outcome,
})
