/*
 * Keeps the travel settings, the request lists, one request in detail and the outcome of what the
 * user sent. Operations that load the same kind of thing share a rule and a field, so the reply
 * that comes last decides what the field holds.
 */
import type { StoreAction } from '../api/createController'
import { fromData } from './replyFields'
import { data, noOutcome, noPage, outcome, page, refused } from './rules'
import { slice } from './slice'

const initial = {
  ...noPage,
  ...noOutcome,
  modeOfTransport: [] as unknown,
  travelRegions: [] as unknown,
  travelHotels: [] as unknown,
  travelPurpose: [] as unknown,
  travelTrainingCodes: [] as unknown,
  /** The own, the team's or the withdrawn requests: the list that was loaded last. */
  travelRequestList: [] as unknown,
  paginationMessage: '',
  travelRequestDetail: {} as unknown,
  approvedTravelRequestList: [] as unknown,
  // No reply fills this.
  travelApprovalRequestList: [] as unknown,
}

/**
 * It has no `fail`: a list that can't be loaded leaves the former page and its pagination
 * standing.
 */
const requestList = { success: page<typeof initial>('travelRequestList', 'paginationMessage') }

/**
 * Shares `error` with what the user sends, so a detail that loads clears an earlier refusal. Its
 * `errorMsg` stays, and counts only while `error` is true.
 */
const detail = {
  success: (action: StoreAction) => ({ error: false, travelRequestDetail: fromData(action) }),
  fail: refused,
}

export const travelReducer = slice(initial, {
  TRAVEL_GET_TRAVEL_SETTINGS: {
    success: (action) => ({
      modeOfTransport: fromData(action, 'travel_mode_of_transports'),
      travelRegions: fromData(action, 'travel_regions'),
      travelHotels: fromData(action, 'travel_hotels'),
      travelPurpose: fromData(action, 'travel_purposes'),
      travelTrainingCodes: fromData(action, 'travel_training_codes'),
    }),
  },
  TRAVEL_GET_REQUEST_LIST: requestList,
  TRAVEL_GET_APPROVAL_REQUEST_LIST: requestList,
  TRAVEL_GET_WITHDRAWN_TRAVEL_REQUEST_LIST: requestList,
  TRAVEL_GET_APPROVED_REQUEST_LIST: data('approvedTravelRequestList'),
  TRAVEL_GET_REQUEST_DETAIL: detail,
  TRAVEL_GET_APPROVAL_REQUEST_DETAIL: detail,
  TRAVEL_POST_TRAVEL_REQUEST: outcome,
  TRAVEL_POST_APPROVE_REJECT_REQUEST: outcome,
  TRAVEL_DELETE_TRAVEL_REQUEST: outcome,
})
