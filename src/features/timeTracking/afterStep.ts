import dayjs from 'dayjs'

import { t } from '../../texts/translator'
import { todaysDate } from '../../ui/calendarDates'
import { type ProcessFlag, Step, timelineEntry, type Timesheet } from './Timesheet'

/** The session after a step that counts, without asking for it. The screens after a clock-in and a clock-out do ask. */
export function afterStep(timesheet: Timesheet, step: ProcessFlag, time = dayjs().format('HH:mm:ss')): Timesheet {
  if (step === Step.clockIn || step === Step.clockOut) return { ...timesheet, is_clock_in: step === Step.clockIn }
  const status = t(step === Step.startBreak ? 'timetracking.started_break' : 'timetracking.ended_break')
  const entry = timelineEntry({ status, status_code: step, time, date: todaysDate() })
  return { ...timesheet, summary: [...timesheet.summary, entry] }
}
