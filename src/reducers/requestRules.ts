/*
 * Gives expense claims and workflow requests the same fields and rules, under keys made from the
 * area: 'EXPENSES' gives EXPENSES_GET_REQUESTS. The caller supplies the page rule, which decides
 * where a list and its message go.
 */
import { fromData } from './replyFields'
import { noOutcome, noPage, outcome, refused } from './rules'
import type { Change, Rule } from './slice'

/** What expense claims and workflow requests have in common. */
export const requestFields = {
  ...noPage,
  ...noOutcome,
  /** The own, the team's or the withdrawn requests: the list that was loaded last. */
  requests: [] as unknown,
  requestDetail: null as unknown,
  success: false,
  isReset: false,
}

type RequestState = typeof requestFields

export function requestRules(
  area: 'EXPENSES' | 'WORKFLOW',
  page: Change<RequestState>,
): Record<string, Rule<RequestState>> {
  const summary: Rule<RequestState> = {
    // The old detail goes as soon as a new one is asked for, so that it isn't taken for the new
    // one meanwhile.
    request: () => ({ requestDetail: null }),
    success: (action) => ({ requestDetail: fromData(action), success: true }),
  }
  return {
    [`${area}_GET_REQUESTS`]: {
      success: (action) => ({ ...page(action), error: false }),
      // errorMsg holds the whole reply here, such as { message: 'Down' }, not just its text.
      fail: ({ response }) => ({ error: true, errorMsg: response }),
    },
    [`${area}_GET_APPROVAL_REQUESTS`]: { success: page },
    [`${area}_GET_WITHDRAWN_REQUESTS`]: { success: page },
    [`${area}_GET_REQUEST_DETAIL`]: { ...summary, request: () => ({ requestDetail: null, success: true }) },
    [`${area}_GET_APPROVAL_REQUEST_SUMMARY`]: summary,
    [`${area}_GET_WITHDRAWN_REQUEST_SUMMARY`]: summary,
    [`${area}_POST_CREATE_REQUEST`]: outcome,
    [`${area}_POST_APPROVE_REJECT_REQUEST`]: outcome,
    [`${area}_DELETE_REQUEST`]: {
      // The reply's `data` becomes the new list: [8] gives `requests` [8].
      success: (action) => ({ error: false, requests: fromData(action) }),
      fail: refused,
    },
    [`${area}_CLEAR_APPROVAL_REQUESTS`]: { plain: () => ({ isReset: true }) },
  }
}
