import type { LeaveApplication, TimeType } from './LeaveApplication'
import type { LeavePolicy } from './LeavePolicy'

/** As much of a request's summary as it takes to send it again. */
interface SentRequest extends LeavePolicy {
  /** 3 for replacement credit. */
  request_type?: number
  description?: string | null
  details: { taken_date: string; time_type: TimeType; start_time?: string | null; end_time?: string | null }[]
  leave_policy_details?: LeavePolicy
}

/** What the calendar is opened with to send a rejected or withdrawn request again. */
export function resubmission(request: SentRequest): Pick<LeaveApplication, 'selected_leave_type' | 'entered'> {
  const { request_type, description, details, leave_policy_details } = request
  // What the request doesn't say of its policy, or says with 0, may stand in the policy's own record.
  const own = Object.fromEntries(Object.entries(request).filter(([, value]) => value))
  const policy: LeavePolicy = { ...request, ...leave_policy_details, ...own }
  return {
    selected_leave_type: request_type === 3 ? { ...policy, is_replacement_policy: 1 } : policy,
    entered: {
      days: details.map(({ taken_date, ...day }) => ({ ...day, date: taken_date.slice(0, 10) })),
      description: description ?? '',
      attachments: [],
    },
  }
}
