import dayjs from 'dayjs'

import { managerQuery } from '../../requests/ManagerDetails'
import type { FormDay, LeaveForm } from './initialForm'
import type { LeaveApplication } from './LeaveApplication'

/** The server wants every date from the first to the last, also those that the leave skips. */
function withSkippedDates(days: FormDay[]): object[] {
  const last = days.at(-1)?.date ?? ''
  const details: object[] = []
  for (let date = days[0]?.date; date && date <= last; date = dayjs(date).add(1, 'day').format('YYYY-MM-DD')) {
    const day = days.find((one) => one.date === date)
    details.push(day ?? { date, leave_type: 'Full Day', time_type: 0, start_time: null, end_time: null })
  }
  return details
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
    ...(policy.is_replacement_policy === 1 ? { company_leave_replacement_policy_id } : { company_leave_policy_id }),
  }
}
