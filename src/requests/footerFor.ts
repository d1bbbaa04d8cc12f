import { RequestStatus } from '../ui/requestStatus'
import type { RequestListContext } from './RequestListContext'

interface Shown {
  request_type_id: RequestListContext['request_type_id']
  status?: number
  is_editable?: boolean | number
}

/** What the user may do with a request: at most one thing. */
export function footerFor({ request_type_id, status, is_editable }: Shown): 'decide' | 'withdraw' | 'resubmit' | null {
  if (request_type_id === 2) return is_editable ? 'decide' : null
  if (request_type_id === 3 || status === RequestStatus.rejected) return 'resubmit'
  return status === RequestStatus.pending ? 'withdraw' : null
}
