import type { Id } from '../../api/byValue'
import { id, list, type Read, record } from '../../api/readers'
import { enteredDay, type TimeType } from './EnteredDay'

/**
 * An absence that the company has recorded though the user never applied for leave. It has to be applied for before any
 * other leave.
 */
export interface IncompleteLeave {
  incompleteLeaveId: Id
  /** "YYYY-MM-DD" */
  incompleteLeaveDate: string
  incompleteLeaveTimeType: TimeType
  /** "HH:mm", or empty when the company doesn't know. */
  incompleteLeaveStartTime: string
  incompleteLeaveEndTime: string
}

const leavesInProgress = list(record({ user_external_leave_request_id: id, details: list(enteredDay) }))

/** The first of those that the server lists, if there is one. */
export const firstIncomplete: Read<IncompleteLeave | undefined> = (value) => {
  const [leave] = leavesInProgress(value)
  const day = leave?.details[0]
  return (
    day && {
      incompleteLeaveId: leave.user_external_leave_request_id,
      incompleteLeaveDate: day.date,
      incompleteLeaveTimeType: day.time_type,
      incompleteLeaveStartTime: day.start_time,
      incompleteLeaveEndTime: day.end_time,
    }
  )
}
