import type { Id } from '../../../api/byValue'
import { managerQuery } from '../../../requests/ManagerDetails'
import type { PickedAttachment } from '../../../ui/attachments'
import { datesBetween } from '../../../ui/calendarDates'
import type { EnteredLeave, LeaveApplication } from './LeaveApplication'
import type { LeaveCalendar } from './leaveCalendar'
import { rangeOf } from './nextRange'

/**
 * The server wants every date from the first to the last, also those that the leave skips. It may count what it gets, so a
 * date of which more is free than the user has seen is left out.
 */
function detailsOf(days: EnteredLeave['days'], calendar: LeaveCalendar): object[] {
  const { start, end } = rangeOf(days)
  return datesBetween(start, end).flatMap((date) => {
    const day = days.find((one) => one.date === date)
    const mark = calendar(date)
    const skipped = { date, leave_type: 'Full Day', time_type: 0, start_time: null, end_time: null }
    if (!day) return mark.time_type === undefined ? skipped : []
    return {
      ...mark,
      date,
      time_type: day.time_type,
      start_time: day.start_time || null,
      end_time: day.end_time || null,
      /** Only this part of the day could be asked for. */
      disableModal: mark.time_type !== 0,
    }
  })
}

/** All that the form holds. The days have another name, and a file goes by its name and content. */
interface ApplicationBody extends Omit<EnteredLeave, 'days' | 'attachments' | 'isChanged'> {
  details: object[]
  attachments: Pick<PickedAttachment, 'content' | 'name'>[]
  queryString: string
  user_external_leave_request_id: Id
  company_leave_policy_id?: Id
  company_leave_replacement_policy_id?: Id
}

/** What is sent to apply for leave, or for replacement credit. */
export function applicationBody(
  { selected_leave_type: policy, leave_request_type, incomplete }: LeaveApplication,
  { days, description, attachments }: EnteredLeave,
  calendar: LeaveCalendar,
): ApplicationBody {
  const { company_leave_policy_id, company_leave_replacement_policy_id } = policy
  return {
    details: detailsOf(days, calendar),
    description,
    attachments: attachments.map(({ content, name }) => ({ content, name })),
    queryString: managerQuery(leave_request_type.manager_details),
    user_external_leave_request_id: incomplete?.id ?? '',
    ...(policy.is_replacement_policy ? { company_leave_replacement_policy_id } : { company_leave_policy_id }),
  }
}
