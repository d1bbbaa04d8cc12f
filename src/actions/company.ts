/*
 * Pairs each action under `v1/company/` with its operation and its method and path.
 */
import { createController } from '../api/createController'

/**
 * Rows may share a path: `custom-fields` is read by GET and changed by PUT, and `company-folders`
 * lists folders without an id and documents with one. Their operations must still differ, as
 * slices tell them apart by these.
 */
export const companyActionExecute = createController('v1/company/', {
  get_companyFolderList: ['COMPANY_GET_FOLDER_LIST', 'GET company-folders'],
  get_companyDocumentList: ['COMPANY_GET_DOCUMENT_LIST', 'GET company-folders/{{id}}'],
  put_companySignOffDocument: ['COMPANY_PUT_SIGN_OFF_DOCUMENT', 'PUT sign-off-documents/{{id}}', 'data'],
  get_companyCustomField: ['COMPANY_GET_CUSTOM_FIELDS', 'GET custom-fields'],
  put_companyCustomField: ['COMPANY_PUT_CUSTOM_FIELDS', 'PUT custom-fields'],
  get_companyGetModuleList: ['COMPANY_GET_MODULE_LIST', 'GET module-lists'],
  get_companyToolsList: ['COMPANY_GET_TOOLS_LIST', 'GET tools'],
  get_companyChecklistList: ['COMPANY_GET_CHECKLIST', 'GET checklists'],
  post_companyChecklistCheckbox: ['COMPANY_POST_CHECKBOX_CHECKLIST', 'POST checklists/submit-checklist'],
  get_companyCustomDesign: ['COMPANY_GET_CUSTOM_DESIGN', 'GET custom-design'],
  get_profileQR: ['COMPANY_GET_PROFILE_QR', 'GET profile-qr'],
})
