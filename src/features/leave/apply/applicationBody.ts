import { managerQuery } from '../../../requests/ManagerDetails'
import { datesBetween } from '../../../ui/calendarDates'
import type { LeaveApplication } from './LeaveApplication'
import type { FormDay, LeaveForm } from './LeaveForm'

/** The server wants every date from the first to the last, also those that the leave skips. */
function withSkippedDates(days: FormDay[]): object[] {
  const [first, last] = [days[0], days.at(-1)]
  if (!first || !last) return []
  const skipped = { leave_type: 'Full Day', time_type: 0, start_time: '', end_time: '' }
  return datesBetween(first.date, last.date)
    .map((date) => days.find((day) => day.date === date) ?? { ...skipped, date })
    .map((day) => ({ ...day, start_time: day.start_time || null, end_time: day.end_time || null }))
}

/** What is sent to apply for leave, or for replacement credit. */
export function applicationBody(application: LeaveApplication, { days, description, attachments }: LeaveForm) {
  const { selected_leave_type: policy, leave_request_type, incomplete } = application
  const { company_leave_policy_id, company_leave_replacement_policy_id } = policy
  return {
    details: withSkippedDates(days),
    description,
    attachments: attachments.map(({ content, name }) => ({ content, name })),
    queryString: managerQuery(leave_request_type.manager_details),
    user_external_leave_request_id: incomplete?.incompleteLeaveId ?? '',
    ...(policy.is_replacement_policy ? { company_leave_replacement_policy_id } : { company_leave_policy_id }),
  }
}
