/*
 * Gathers the calls about the user's own account: the invitation, personal and identification
 * details, registered devices, biometric keys, relatives, custom fields and email settings.
 * Onboarding puts `invitationCode` into the path, and changes to a record put its `id` there. Some
 * routes also appear in other action tables, but under other operations, so an answer reaches only
 * the reducers that listen for the operation used here.
 */
import { createController } from '../api/createController'

/** Every answer hands `email` and `token` to the store: an invitation needs them to set the first password. */
export const userActionExecute = createController(
  'v1/users/',
  {
    get_userOnboarding: ['USER_ONBOARDING', 'GET validate/{{invitationCode}}'],
    get_userIdentification: ['USER_GET_IDENTIFICATION', 'GET user-identification'],
    get_userIdentification_type: ['USER_GET_IDENTIFICATION_TYPE', 'GET types/identification-types'],
    get_userPersonalInfo: ['USER_GET_PERSONAL_INFO', 'GET user-personal-info'],
    put_userPersonalInfo: ['USER_PUT_PERSONAL_INFO', 'PUT user-personal-info/{{id}}'],
    get_userEmploymentInfo: ['USER_GET_EMPLOYMENT_INFO', 'GET employment-info'],
    post_userIdentification: ['USER_POST_IDENTIFICATION', 'POST user-identification/'],
    put_userIdentification: ['USER_UPDATE_IDENTIFICATION', 'PUT user-identification/{{id}}'],
    delete_identification: ['USER_DELETE_IDENTIFICATION', 'DELETE user-identification/{{id}}'],
    post_device_id: ['USER_POST_DEVICE_ID', 'POST user-devices'],
    post_biometric_key: ['USER_POST_BIOMETRIC_KEY', 'POST user-devices/update-public-key'],
    post_remove_biometric_key: ['USER_POST_REMOVE_BIOMETRIC_KEY', 'DELETE user-devices/remove-public-key'],
    get_direct_report: ['USER_GET_DIRECT_REPORTS', 'GET direct-reports?{{queryString}}'],
    get_user_spouse_details: ['BENEFICIARIES_GET_SPOUSE_DETAILS', 'GET user-spouses'],
    get_user_dependents_details: ['BENEFICIARIES_GET_DEPENDANT_DETAILS', 'GET user-dependents'],
    get_user_beneficiaries_details: ['BENEFICIARIES_GET_BENEFICIARIES_DETAILS', 'GET user-beneficiaries'],
    put_userPutCustomFields: ['USER_PUT_CUSTOM_FIELDS', 'PUT custom-fields'],
    get_userCustomFields: ['USER_GET_CUSTOM_FIELDS', 'GET custom-fields'],
    get_userBeneficiaryRelationshipType: [
      'USER_GET_BENEFICIARY_RELATIONSHIP_TYPE',
      'GET beneficiary-relationship-types',
    ],
    get_userEmailSettings: ['USER_GET_EMAIL_SETTINGS', 'GET notification/email/settings'],
    put_userEmailSettings: ['USER_PUT_EMAIL_SETTINGS', 'PUT notification/email/settings'],
  },
  {
    reasonIn: 'data',
    // `data` can be an object, a list or plain text. `Object()` wraps text, so reading a field of
    // it gives undefined instead of a type error; a missing or empty `data` gives null for both
    // fields. For `{ email: 'a' }` the result is `email` 'a' and `token` undefined.
    extra: ({ data }) => ({ email: data ? Object(data).email : null, token: data ? Object(data).token : null }),
  },
)
