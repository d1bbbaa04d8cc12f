import dayjs from 'dayjs'

import { rememberSession } from '../../api/session'
import { t } from '../../texts/translator'
import { todaysDate } from '../../ui/calendarDates'
import { type ProcessFlag, Step, timelineEntry, type Timesheet, timesheetFrom } from './Timesheet'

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

/** What a step says of a session that the server hasn't described: a break could be that of any. */
export const knownAfter = (step: ProcessFlag): Timesheet | undefined =>
  step === Step.clockIn || step === Step.clockOut
    ? timesheetFrom({ data: { is_clock_in: step === Step.clockIn } })
    : undefined

/** Tells a session from all others. */
export const beginningOf = ({ summary: [clockIn] }: Timesheet) => `${clockIn?.date} ${clockIn?.time}`

/** Milliseconds for which the server may go on telling what was before a step. */
const LONGEST_LAG = 10_000

/** The last step that the server has confirmed: the session before it and, as far as it is known, after it. */
let confirmed: { isSameUser: () => boolean; at: number; before: Timesheet; after?: Timesheet } | undefined

const STATUS = {
  [Step.startBreak]: 'timetracking.started_break',
  [Step.endBreak]: 'timetracking.ended_break',
  [Step.clockOut]: 'timetracking.clocked_out',
} as const

/** Notes a step that the server has confirmed. Yields the session after it, which holds against older answers. */
export function noteStep(before: Timesheet, step: ProcessFlag, time = dayjs().format('HH:mm:ss')): Timesheet {
  confirmed = { isSameUser: rememberSession(), at: Date.now(), before }
  // Only the server knows the new session.
  if (step === Step.clockIn) return { ...before, is_clock_in: true }
  const entry = timelineEntry({ status: t(STATUS[step]), status_code: step, time, date: todaysDate() })
  return (confirmed.after = { ...before, is_clock_in: step !== Step.clockOut, summary: [...before.summary, entry] })
}

/** The newer of what the server tells and what it has confirmed. Nothing while it doesn't tell of a session that has begun. */
export function newest(told: Timesheet): Timesheet | undefined {
  if (!confirmed?.isSameUser() || Date.now() - confirmed.at > LONGEST_LAG) return told
  const { before, after } = confirmed
  // Steps only ever come to a session.
  if (beginningOf(told) === beginningOf(before) && told.summary.length <= before.summary.length) return after
  return (confirmed.after = told)
}
