import { isOn } from '../../../api/byValue'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { RequestStatus } from '../../../ui/requestStatus'
import type { ExpenseClaim } from './ExpenseClaim'

/** What the user can do with a claim, which depends on the list that it belongs to. */
export function claimAction(
  { status, is_editable, is_child }: Pick<ExpenseClaim, 'status' | 'is_editable' | 'is_child'>,
  { request_type_id }: Pick<RequestListContext, 'request_type_id'>,
): 'decide' | 'withdraw' | 'resubmit' | undefined {
  // A claim of a group is decided with the group. Where the server doesn't say, it may be one.
  if (request_type_id === 2) return isOn(is_editable) && !isOn(is_child ?? true) ? 'decide' : undefined
  if (request_type_id === 3 || status === RequestStatus.rejected) return 'resubmit'
  return status === RequestStatus.pending ? 'withdraw' : undefined
}
