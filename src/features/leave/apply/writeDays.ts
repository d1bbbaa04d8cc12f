/*
 * Joins neighbouring dates with the same part of the day into runs and writes each as one date or
 * a range; the days must come in order of date.
 */
import { t } from '../../../texts/translator'
import { addDays, writeInWords } from '../../../ui/calendarDates'
import type { LeaveDay } from '../LeaveDay'
import { rangeOf } from './nextRange'

const write = (date: string) => writeInWords(date, 'D MMM YYYY')

/** "7 Jun 2026 - 9 Jun 2026, 12 Jun 2026 (AM)" */
export function writeDays(days: LeaveDay[]): string {
  const runs: LeaveDay[][] = []
  for (const day of days) {
    const before = runs.at(-1)?.at(-1)
    // Whole days on 7, 8 and 9 June make one run; a morning on the 10th would start another.
    const isNext = before && before.time_type === day.time_type && addDays(before.date, 1) === day.date
    if (isNext) runs.at(-1)?.push(day)
    else runs.push([day])
  }
  return runs
    .map((run) => {
      const { start, end } = rangeOf(run)
      const part = run[0]?.time_type
      const half = part ? ` (${t(part === 1 ? 'common.am' : 'common.pm')})` : ''
      return (start === end ? write(start) : `${write(start)} - ${write(end)}`) + half
    })
    .join(', ')
}
