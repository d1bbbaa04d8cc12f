import { recordsFrom } from '../../../api/replyShapes'
import { requestContext } from '../../../requests/RequestListContext'
import { convertApiDateTime } from '../../../ui/convertApiDateTime'
import type { LeaveApplication } from '../apply/LeaveApplication'
import type { LeavePolicy } from '../LeavePolicy'
import type { LeaveRequestDay } from '../requests/LeaveRequest'
import { resubmission } from '../requests/resubmission'

/** What an earlier calendar is opened with. */
export interface EarlierApplication extends Partial<LeaveApplication> {
  /** The policy; or a request that is sent again, with its first and its last day. */
  selected_leave_type: LeavePolicy & {
    startDate?: string
    endDate?: string
    request_type?: number
    details?: LeaveRequestDay[]
  }
  isResubmitLeaves?: boolean
}

/** The same as the current calendar takes it. */
export function earlierApplication({ isResubmitLeaves, ...application }: EarlierApplication): LeaveApplication {
  const { selected_leave_type: policy } = application
  const base = {
    ...application,
    leave_request_type: application.leave_request_type ?? requestContext('leaves', 'my_requests'),
  }
  if (!isResubmitLeaves) return base
  const known = recordsFrom<LeaveRequestDay>(policy.details, 'taken_date')
  const ends = [policy.startDate, policy.endDate].map((day) => convertApiDateTime(day, 'YYYY-MM-DD')).filter(Boolean)
  const details = known.length > 0 ? known : ends.map((taken_date) => ({ taken_date, time_type: 0 as const }))
  return { ...base, ...resubmission({ ...policy, details }) }
}
