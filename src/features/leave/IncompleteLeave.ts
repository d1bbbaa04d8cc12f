/** A day off that the company noticed, but the user never asked for. Nothing else can be asked for until it is. */
export interface IncompleteLeave {
  incompleteLeaveId: number | string
  /** "YYYY-MM-DD" */
  incompleteLeaveDate: string
  /** 0 the full day, 1 the morning, 2 the afternoon. */
  incompleteLeaveTimeType: 0 | 1 | 2
  /** "HH:mm", or empty when the company doesn't know. */
  incompleteLeaveStartTime: string
  incompleteLeaveEndTime: string
}
