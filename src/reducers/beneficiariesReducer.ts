/*
 * Keeps the records of spouse, dependants and beneficiaries, each filled by a request of its own.
 */
import { fromData, fromReply } from './replyFields'
import { data } from './rules'
import { slice } from './slice'

const initial = {
  spouseData: [] as unknown,
  spouseDetailsEditable: null as unknown,
  dependentData: [] as unknown,
  beneficiaryData: [] as unknown,
}

export const beneficiariesReducer = slice(initial, {
  BENEFICIARIES_GET_SPOUSE_DETAILS: {
    // Whether the spouse may be edited stands beside `data` in the reply, hence fromReply.
    success: (action) => ({
      spouseData: fromData(action),
      spouseDetailsEditable: fromReply(action, 'is_editable'),
    }),
  },
  BENEFICIARIES_GET_DEPENDANT_DETAILS: data('dependentData'),
  BENEFICIARIES_GET_BENEFICIARIES_DETAILS: data('beneficiaryData'),
})
