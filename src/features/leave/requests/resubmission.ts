import type { LeaveApplication } from '../apply/LeaveApplication'
import { leaveDay } from '../LeaveDay'
import { requestedPolicy } from '../LeavePolicy'
import type { LeaveRequest } from './LeaveRequest'

/** What the calendar is opened with to send a rejected or withdrawn request again. */
export const resubmission = (
  request: LeaveRequest,
): Required<Pick<LeaveApplication, 'selected_leave_type' | 'entered'>> => ({
  selected_leave_type: requestedPolicy(request),
  entered: {
    days: request.details.map(leaveDay),
    description: request.description,
    attachments: [],
  },
})
