import { day, flag, record } from '../../../api/readers'
import { requestContext } from '../../../requests/RequestListContext'
import type { LeaveApplication } from '../apply/LeaveApplication'
import { leaveDay } from '../LeaveDay'
import { requestedPolicy } from '../LeavePolicy'
import { leaveRequest } from '../requests/LeaveRequest'
import { resubmission } from '../requests/resubmission'

/** What an earlier calendar is opened with. */
export interface EarlierApplication extends Partial<Omit<LeaveApplication, 'selected_leave_type'>> {
  /** The policy; or a request that is sent again. */
  selected_leave_type: unknown
  isReplacementCredit?: unknown
  isResubmitLeaves?: boolean
}

const withEnds = record({ startDate: day, endDate: day })

/** A request may name no more than its first and its last day. */
function sentAgain(value: unknown): Partial<LeaveApplication> {
  const request = leaveRequest(value)
  if (request.details.length > 0) return resubmission(request)
  const { startDate, endDate } = withEnds(value)
  const ends = [startDate, endDate].filter(Boolean).map((date) => leaveDay({ date }))
  return resubmission({ ...request, details: ends })
}

/** The same as the current calendar takes it. */
export function earlierApplication(opened: EarlierApplication): LeaveApplication {
  const { selected_leave_type, isReplacementCredit, isResubmitLeaves, ...application } = opened
  const policy = requestedPolicy(selected_leave_type)
  return {
    leave_request_type: requestContext('leaves', 'my_requests'),
    ...application,
    ...(isResubmitLeaves && sentAgain(selected_leave_type)),
    selected_leave_type: flag(isReplacementCredit) ? { ...policy, is_replacement_policy: true } : policy,
  }
}
