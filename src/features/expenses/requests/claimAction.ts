import { isTeam, isWithdrawn, type RequestListContext } from '../../../requests/RequestListContext'
import { RequestStatus } from '../../../ui/requestStatus'
import type { ExpenseClaim } from './ExpenseClaim'

/** What the user can do with a claim, which depends on the list that it belongs to. */
export function claimAction(
  { status, is_editable, is_child }: Pick<ExpenseClaim, 'status' | 'is_editable' | 'is_child'>,
  context: Pick<RequestListContext, 'request_type_id'>,
): 'decide' | 'withdraw' | 'resubmit' | undefined {
  if (isTeam(context)) return is_editable && !is_child ? 'decide' : undefined
  if (isWithdrawn(context) || status === RequestStatus.rejected) return 'resubmit'
  return status === RequestStatus.pending ? 'withdraw' : undefined
}
