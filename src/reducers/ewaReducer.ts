/*
 * Keeps the `data` of the last reply about consent, whether fetched or posted, and whether it
 * succeeded or failed.
 */
import type { StoreAction } from '../api/createController'
import { fromData } from './replyFields'
import { slice } from './slice'

const answer = (action: StoreAction) => ({ data: fromData(action) })

export const ewaReducer = slice(
  { data: {} as unknown },
  { EWA_GET_CONSENT_DETAILS: { success: answer, fail: answer }, EWA_POST_CONSENT: { success: answer, fail: answer } },
)
