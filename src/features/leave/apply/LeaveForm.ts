import type { EnteredDay } from '../EnteredDay'
import type { EnteredLeave } from './LeaveApplication'
import type { SelectedLeaveDay } from './pickDays'

export interface FormDay extends SelectedLeaveDay, EnteredDay {}

/** What the form of an application holds. */
export interface LeaveForm extends EnteredLeave {
  days: FormDay[]
}
