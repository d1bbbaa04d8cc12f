import type { Id } from '../../api/byValue'
import { id, list, type Read, record } from '../../api/readers'
import { type LeaveDay, leaveDay } from './LeaveDay'

/**
 * An absence that the company has recorded though the user never applied for leave. It has to be applied for before any
 * other leave.
 */
export interface IncompleteLeave {
  id: Id
  day: LeaveDay
}

const leavesInProgress = list(record({ user_external_leave_request_id: id, details: list(leaveDay) }))

/** The first of those that the server lists, if there is one. */
export const firstIncomplete: Read<IncompleteLeave | undefined> = (value) => {
  const [leave] = leavesInProgress(value)
  const day = leave?.details[0]
  return day && { id: leave.user_external_leave_request_id, day }
}
