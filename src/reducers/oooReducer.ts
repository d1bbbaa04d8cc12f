/*
 * Keeps the delegations and how creating or deleting one went. Neither changes delegationInfo, so
 * the list has to be loaded again to show the result.
 */
import { asItCame, list } from '../api/readers'
import { fromData, replyText } from './replyFields'
import { noOutcome, refused, saved } from './rules'
import { slice } from './slice'

export const oooReducer = slice(
  { ...noOutcome, successMsg: '' as unknown, delegationInfo: [] as unknown },
  {
    OOO_GET_DELEGATION: {
      success: (action) => ({ error: false, delegationInfo: list(asItCame)(fromData(action)) }),
      fail: refused,
    },
    OOO_CREATE_DELEGATION: saved(replyText),
    OOO_DELETE_DELEGATION: saved(replyText),
  },
)
