import dayjs from 'dayjs'

import { t } from '../../texts/translator'
import { todaysDate } from '../../ui/calendarDates'
import { type ProcessFlag, Step, timelineEntry, type Timesheet } from './Timesheet'

/** Whether the session stands as it does after a step, whoever took it. */
export function hasTaken({ is_clock_in, summary }: Timesheet, step: ProcessFlag): boolean {
  if (step === Step.clockIn) return is_clock_in
  if (step === Step.clockOut) return !is_clock_in
  return summary.at(-1)?.status_code === step
}

/** What the user has to hear when a step was taken before. A break is the same, whoever began it. */
export function wordsForTaken({ team }: Timesheet, step: ProcessFlag): string | undefined {
  if (step === Step.clockIn && team) return t('timetracking.already_clocked_in', { team: team.name })
  return step === Step.clockIn || step === Step.clockOut ? t('timetracking.already_recorded') : undefined
}

/** The session after a step that counts, without asking for it. The screens after a clock-in and a clock-out do ask. */
export function afterStep(timesheet: Timesheet, step: ProcessFlag, time = dayjs().format('HH:mm:ss')): Timesheet {
  if (step === Step.clockIn || step === Step.clockOut) return { ...timesheet, is_clock_in: step === Step.clockIn }
  const status = t(step === Step.startBreak ? 'timetracking.started_break' : 'timetracking.ended_break')
  const entry = timelineEntry({ status, status_code: step, time, date: todaysDate() })
  return { ...timesheet, summary: [...timesheet.summary, entry] }
}
