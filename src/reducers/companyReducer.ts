/*
 * Keeps what the company's requests bring: modules, folders, documents, custom fields, tools and
 * the checklist. Only the modules are read into typed entries; the others stay `unknown`, so
 * whoever uses them has to read them first.
 */
import { flag, list, record, text, type ValueOf } from '../api/readers'
import { fromData } from './replyFields'
import { data, noOutcome, refused } from './rules'
import { slice } from './slice'

/** A module that the server knows; `active` says whether the company has it. */
export const moduleListEntry = record({ active: flag, config_name: text, display_name: text })
type ModuleListEntry = ValueOf<typeof moduleListEntry>

const initial = {
  ...noOutcome,
  companyModules: [] as ModuleListEntry[],
  companyFolderList: [] as unknown,
  companyDocumentList: [] as unknown,
  companyCustomFields: [] as unknown,
  companyToolsList: [] as unknown,
  companyChecklistList: null as unknown,
  responseMsg: '' as unknown,
}

export const companyReducer = slice(initial, {
  COMPANY_GET_FOLDER_LIST: data('companyFolderList'),
  COMPANY_GET_DOCUMENT_LIST: { ...data('companyDocumentList'), fail: () => ({ companyDocumentList: [] }) },
  COMPANY_GET_CUSTOM_FIELDS: {
    success: (action) => ({ error: false, companyCustomFields: fromData(action) }),
    // The fields are emptied as well, so that those of an earlier load don't stand beside the new
    // error.
    fail: (action) => ({ error: true, errorMsg: fromData(action), companyCustomFields: [] }),
  },
  COMPANY_GET_MODULE_LIST: {
    // Each entry goes through moduleListEntry, which is what gives companyModules its type.
    success: (action) => ({ companyModules: list(moduleListEntry)(fromData(action)) }),
  },
  COMPANY_PUT_SIGN_OFF_DOCUMENT: {
    success: (action) => ({ error: false, responseMsg: fromData(action) }),
    fail: refused,
  },
  COMPANY_GET_TOOLS_LIST: data('companyToolsList'),
  COMPANY_GET_CHECKLIST: {
    success: (action) => ({ companyChecklistList: fromData(action), error: false }),
    // Null is also the initial value, so a user of the checklist must expect it before a load and
    // after a failed one.
    fail: () => ({ companyChecklistList: null }),
  },
  COMPANY_POST_CHECKBOX_CHECKLIST: { success: () => ({ error: false }), fail: () => ({ error: true }) },
})
