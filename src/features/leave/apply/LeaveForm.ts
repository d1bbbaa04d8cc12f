import type { EnteredLeave } from './LeaveApplication'
import type { SelectedLeaveDay } from './pickDays'

export interface FormDay extends SelectedLeaveDay {
  start_time: string | null
  end_time: string | null
}

/** What the form of an application holds. */
export interface LeaveForm extends EnteredLeave {
  days: FormDay[]
}

/** In days: a morning or an afternoon counts as 0.5. */
export const lengthOf = (days: { time_type: number }[]): number =>
  days.reduce((total, { time_type }) => total + (time_type === 0 ? 1 : 0.5), 0)
