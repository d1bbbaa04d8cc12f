/*
 * Keeps the spouses, dependants and beneficiaries, each with whether they can be edited, a message
 * and custom fields. A load fills the fields of its own group and leaves the other two alone. The
 * saving requests all report through the same shared fields, so the outcome of one save replaces
 * that of the one before.
 */
import { fromData, fromReply } from './replyFields'
import { noOutcome, saved } from './rules'
import { slice } from './slice'

const initial = {
  ...noOutcome,
  successMsg: '' as unknown,
  spousesInfo: [] as unknown,
  spousesIsEditable: false as unknown,
  spousesErrorMessage: '' as unknown,
  spouseCustomFields: [] as unknown,
  dependantsInfo: [] as unknown,
  dependantsIsEditable: false as unknown,
  dependantsErrorMessage: '' as unknown,
  dependentsCustomFields: [] as unknown,
  beneficiariesInfo: [] as unknown,
  beneficiariesIsEditable: false as unknown,
  beneficiariesErrorMessage: '' as unknown,
  beneficiariesCustomFields: [] as unknown,
}

export const myBeneficiariesReducer = slice(initial, {
  MY_BENEFICIARIES_GET_SPOUSE_INFO: {
    // The message is stored on success as well, in spite of the field's name, so a text there
    // doesn't mean that the load failed.
    success: (action) => ({
      spousesInfo: fromData(action),
      spousesIsEditable: fromReply(action, 'is_editable'),
      spousesErrorMessage: fromReply(action, 'message'),
      spouseCustomFields: fromReply(action, 'custom_fields'),
    }),
    // A refusal still tells whether editing is allowed; spouses, message and custom fields stay as
    // the last load left them.
    fail: (action) => ({ spousesIsEditable: fromReply(action, 'is_editable') }),
  },
  MY_BENEFICIARIES_GET_DEPENDANTS_INFO: {
    // Mind the two spellings: the custom fields are under "dependents", the others under
    // "dependants".
    success: (action) => ({
      dependantsInfo: fromData(action),
      dependantsIsEditable: fromReply(action, 'is_editable'),
      dependantsErrorMessage: fromReply(action, 'message'),
      dependentsCustomFields: fromReply(action, 'custom_fields'),
    }),
  },
  MY_BENEFICIARIES_GET_BENEFICIARIES_INFO: {
    success: (action) => ({
      beneficiariesInfo: fromData(action),
      beneficiariesIsEditable: fromReply(action, 'is_editable'),
      beneficiariesErrorMessage: fromReply(action, 'message'),
      beneficiariesCustomFields: fromReply(action, 'custom_fields'),
    }),
  },
  MY_BENEFICIARIES_POST_SPOUSES_INFO: saved(fromData),
  MY_BENEFICIARIES_PUT_SPOUSES_INFO: saved(fromData),
  MY_BENEFICIARIES_POST_DEPENDANTS_INFO: saved(fromData),
  MY_BENEFICIARIES_PUT_DEPENDANTS_INFO: saved(fromData),
  MY_BENEFICIARIES_POST_BENEFICIARY_INFO: saved(fromData),
  MY_BENEFICIARIES_PUT_BENEFICIARY_INFO: saved(fromData),
})
