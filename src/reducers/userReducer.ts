import { replyText, fromData } from './replyFields'
import { slice } from './slice'

const initial = {
  token: null as string | null,
  email: '' as string | null,
  validInvitation: false,
  identificationTypes: [] as unknown[],
  directReportList: [] as unknown[],
  customFieldData: {} as unknown,
  beneficiaryRelationshipType: [] as unknown[],
  error: false,
  errorMsg: '' as unknown,
}

export const userReducer = slice(initial, {
  USER_ONBOARDING: {
    success: ({ token, email }) => ({
      token: token as string | null,
      email: email as string | null,
      validInvitation: true,
      error: false,
    }),
    fail: (action) => ({ validInvitation: false, error: true, errorMsg: fromData(action) }),
  },
  USER_GET_IDENTIFICATION_TYPE: { success: (action) => ({ identificationTypes: fromData(action) }) },
  USER_DELETE_IDENTIFICATION: {
    success: () => ({}),
    fail: () => ({ error: true, errorMsg: 'Could not delete' }),
  },
  USER_GET_DIRECT_REPORTS: { success: (action) => ({ directReportList: fromData(action) }) },
  USER_PUT_CUSTOM_FIELDS: {
    success: () => ({ error: false }),
    fail: (action) => ({ error: true, errorMsg: replyText(action) }),
  },
  USER_GET_CUSTOM_FIELDS: { success: (action) => ({ customFieldData: fromData(action) }) },
  USER_GET_BENEFICIARY_RELATIONSHIP_TYPE: { success: (action) => ({ beneficiaryRelationshipType: fromData(action) }) },
})
