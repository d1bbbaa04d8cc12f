/*
 * Keeps what the onboarding reply brings, the lists around identification and direct reports, and
 * the outcome of changes.
 */
import { fromData } from './replyFields'
import { data, noOutcome, outcome } from './rules'
import { slice } from './slice'

const initial = {
  ...noOutcome,
  token: null as unknown,
  email: '' as unknown,
  validInvitation: false,
  identificationTypes: [] as unknown,
  directReportList: [] as unknown,
  customFieldData: {} as unknown,
  beneficiaryRelationshipType: [] as unknown,
}

export const userReducer = slice(initial, {
  USER_ONBOARDING: {
    // Token and e-mail address stand on the action itself, not in its `response`.
    success: ({ token, email }) => ({ token, email, validInvitation: true, error: false }),
    // Takes the reply's `data` as the message, where `refused` takes `replyText`. An earlier token
    // stays.
    fail: (action) => ({ validInvitation: false, error: true, errorMsg: fromData(action) }),
  },
  USER_GET_IDENTIFICATION_TYPE: data('identificationTypes'),
  USER_DELETE_IDENTIFICATION: { fail: () => ({ error: true, errorMsg: 'Could not delete' }) },
  USER_GET_DIRECT_REPORTS: data('directReportList'),
  USER_PUT_CUSTOM_FIELDS: outcome,
  USER_GET_CUSTOM_FIELDS: data('customFieldData'),
  USER_GET_BENEFICIARY_RELATIONSHIP_TYPE: data('beneficiaryRelationshipType'),
})
