import { dateOf } from '../../../ui/calendarDates'
import type { LeaveApplication } from '../apply/LeaveApplication'
import type { LeavePolicy } from '../LeavePolicy'
import type { LeaveRequestDay } from './LeaveRequest'

/** As much of a request's summary as it takes to send it again. */
interface SentRequest extends LeavePolicy {
  /** 3 for replacement credit. */
  request_type?: number
  description?: string | null
  details: LeaveRequestDay[]
  leave_policy_details?: LeavePolicy
}

/** What the calendar is opened with to send a rejected or withdrawn request again. */
export function resubmission(request: SentRequest): Pick<LeaveApplication, 'selected_leave_type' | 'entered'> {
  const { request_type, description, details, leave_policy_details } = request
  // What the request leaves out, or gives as 0, is taken from the policy's own record.
  const own = Object.fromEntries(Object.entries(request).filter(([, value]) => value))
  const policy: LeavePolicy = { ...request, ...leave_policy_details, ...own }
  return {
    selected_leave_type: request_type === 3 ? { ...policy, is_replacement_policy: 1 } : policy,
    entered: {
      days: details.map(({ taken_date, ...day }) => ({ ...day, date: dateOf(taken_date) })),
      description: description ?? '',
      attachments: [],
    },
  }
}
