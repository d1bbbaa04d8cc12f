/*
 * Keeps four sections of the user's pay: compensation, bank, statutory and previous employment
 * details. Each has its own error flag and message, so that one refused section doesn't mark the
 * others as failed. `section` is told which state fields to fill and, as its second argument, what
 * a refusal puts in place of the data. Saving reports through the fields that all sections share.
 */
import { fromData } from './replyFields'
import { noOutcome, saved, section } from './rules'
import { slice } from './slice'

/**
 * Each section's data starts as the same value that its refusal restores below: an empty list for
 * compensation and bank, null for the other two. Change both together.
 */
const initial = {
  ...noOutcome,
  successMsg: '' as unknown,
  compensationInfo: [] as unknown,
  compensationInfoErr: false,
  compensationInfoMsg: '' as unknown,
  compensationCustomFields: [] as unknown,
  bankInfo: [] as unknown,
  bankInfoErr: false,
  bankInfoMsg: '' as unknown,
  bankInfoEditable: null as unknown,
  bankInfoCustomFields: [] as unknown,
  statutoryInfo: null as unknown,
  statutoryInfoErr: false,
  statutoryInfoMsg: '' as unknown,
  statutoryInfoEditable: null as unknown,
  statutoryInfoCustomFields: [] as unknown,
  previousEmploymentInfo: null as unknown,
  previousEmploymentInfoErr: false,
  previousEmploymentInfoMsg: '' as unknown,
  previousEmploymentInfoEditable: null as unknown,
  previousEmploymentInfoCustomFields: [] as unknown,
}

/**
 * A refused compensation load with the message 'Hidden' gives compensationInfo [],
 * compensationInfoErr true and compensationInfoMsg 'Hidden'; its is_editable goes nowhere, since
 * that section names no field for it. Saves take `data` even when it is empty: '' beside the
 * message 'Saved' leaves successMsg ''.
 */
export const myCompensationsReducer = slice(initial, {
  MY_COMPENSATIONS_GET_COMPENSATION_INFO: section(
    {
      data: 'compensationInfo',
      customFields: 'compensationCustomFields',
      failed: 'compensationInfoErr',
      message: 'compensationInfoMsg',
    },
    { compensationInfo: [] },
  ),
  MY_COMPENSATIONS_GET_BANK_INFO: section(
    {
      data: 'bankInfo',
      isEditable: 'bankInfoEditable',
      customFields: 'bankInfoCustomFields',
      failed: 'bankInfoErr',
      message: 'bankInfoMsg',
    },
    { bankInfo: [] },
  ),
  MY_COMPENSATIONS_GET_STATUTORY_INFO: section(
    {
      data: 'statutoryInfo',
      isEditable: 'statutoryInfoEditable',
      customFields: 'statutoryInfoCustomFields',
      failed: 'statutoryInfoErr',
      message: 'statutoryInfoMsg',
    },
    { statutoryInfo: null },
  ),
  MY_COMPENSATIONS_GET_PREVIOUS_EMPLOYMENT_INFO: section(
    {
      data: 'previousEmploymentInfo',
      isEditable: 'previousEmploymentInfoEditable',
      customFields: 'previousEmploymentInfoCustomFields',
      failed: 'previousEmploymentInfoErr',
      message: 'previousEmploymentInfoMsg',
    },
    { previousEmploymentInfo: null },
  ),
  MY_COMPENSATIONS_POST_BANK_INFO: saved(fromData),
  MY_COMPENSATIONS_PUT_BANK_INFO: saved(fromData),
  MY_COMPENSATIONS_POST_STATUTORY_INFO: saved(fromData),
  MY_COMPENSATIONS_PUT_STATUTORY_INFO: saved(fromData),
  MY_COMPENSATIONS_POST_PREVIOUS_EMPLOYMENT_INFO: saved(fromData),
  MY_COMPENSATIONS_PUT_PREVIOUS_EMPLOYMENT_INFO: saved(fromData),
})
