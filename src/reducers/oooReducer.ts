import type { Id } from '../api/byValue'
import { fromData, replyText } from './replyFields'
import { noOutcome, refused, saved } from './rules'
import { slice } from './slice'

/** A colleague who acts for the user while the user is away. */
export interface Delegation {
  id: Id
  /** "0" pending, "1" accepted, "2" active. */
  status: string
  start_date: string
  end_date: string
  delegated_to_name: string
}

export const oooReducer = slice(
  { ...noOutcome, successMsg: '' as unknown, delegationInfo: [] as Delegation[] },
  {
    OOO_GET_DELEGATION: {
      success: (action) => ({ error: false, delegationInfo: fromData(action) }),
      fail: refused,
    },
    OOO_CREATE_DELEGATION: saved(replyText),
    OOO_DELETE_DELEGATION: saved(replyText),
  },
)
