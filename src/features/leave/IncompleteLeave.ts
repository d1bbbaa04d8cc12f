import type { Id } from '../../api/byValue'
import type { TimeType } from './apply/LeaveApplication'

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
