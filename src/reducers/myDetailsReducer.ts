/*
 * Keeps the user's personal, employment and identification details and the vehicles. Personal info
 * is read through a record, because other features use it; the employment and identification
 * replies are stored unread. Vehicles follow the `section` rule, and all saves share one outcome.
 */
import { id, maybe, record, text } from '../api/readers'
import { replyText } from './replyFields'
import { noOutcome, saved, section } from './rules'
import { slice } from './slice'

/** What other features show of the user. */
export const personalInfo = record({
  id,
  preferred_name: text,
  /** The address of the profile photo. */
  attachment: text,
})
/**
 * `data` may be missing, which the initial state relies on: it comes from reading the empty reply
 * {}.
 */
const personalInfoReply = record({ data: maybe(personalInfo) })

const initial = {
  ...noOutcome,
  successMsg: '' as unknown,
  // These three hold the whole reply.
  personalInfo: personalInfoReply({}),
  employmentInfo: {} as unknown,
  identificationInfo: {} as unknown,
  vehicleInfo: [] as unknown,
  vehicleInfoEditable: null as unknown,
  vehicleInfoCustomFields: [] as unknown,
  vehicleInfoError: false,
  vehicleInfoErrorMsg: '' as unknown,
}

/**
 * A refused vehicle load keeps the vehicles already there: it changes the error flag, the message
 * and whether they can be edited.
 */
export const myDetailsReducer = slice(initial, {
  MY_DETAILS_GET_PERSONAL_INFO: {
    success: ({ response }) => ({ error: false, personalInfo: personalInfoReply(response) }),
  },
  MY_DETAILS_GET_EMPLOYMENT_INFO: { success: ({ response }) => ({ error: false, employmentInfo: response }) },
  MY_DETAILS_GET_IDENTIFICATION_INFO: { success: ({ response }) => ({ error: false, identificationInfo: response }) },
  MY_DETAILS_GET_VEHICLE_INFO: section({
    data: 'vehicleInfo',
    isEditable: 'vehicleInfoEditable',
    customFields: 'vehicleInfoCustomFields',
    failed: 'vehicleInfoError',
    message: 'vehicleInfoErrorMsg',
  }),
  MY_DETAILS_PUT_PERSONAL_INFO: saved(replyText),
  MY_DETAILS_POST_IDENTIFICATION_INFO: saved(replyText),
  MY_DETAILS_PUT_IDENTFICATION_INFO: saved(replyText),
  MY_DETAILS_POST_VEHICLE_INFO: saved(replyText),
  MY_DETAILS_PUT_VEHICLE_INFO: saved(replyText),
})
