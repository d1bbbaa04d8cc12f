/*
 * Turns the steps of a session into props for list rows, one per step and in the same order.
 */
import { writeInWords } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { formatDuration } from '../../../ui/formatDuration'
import type { Glyph } from '../../../ui/glyphs'
import { momentOf, secondsBetween, writeTime } from '../times'
import { Step, type TimelineEntry } from '../Timesheet'

/**
 * A code that isn't listed gives its row no icon and no colour.
 */
const looks = new Map<number | undefined, { icon: Glyph; color: string }>([
  [Step.clockIn, { icon: 'clock-in', color: colors.velmoraOrange }],
  [Step.startBreak, { icon: 'break', color: colors.velmoraFontBlue }],
  [Step.endBreak, { icon: 'break', color: colors.velmoraFontBlue }],
  [Step.clockOut, { icon: 'clock-out', color: colors.velmoraFontRed }],
])

/** The steps of a session as rows. The end of a break also says how long the break was. */
export const timelineRows = (summary: TimelineEntry[]) =>
  summary.map(({ status, status_code, time, date }, index) => {
    // The step just before has to be the start of the break: 12:00:00 and then 12:45:30 give
    // "12:45 PM - 00h : 45m : 30s".
    const start = summary[index - 1]?.time
    const hasBreak = status_code === Step.endBreak && start && time
    // Only the time is written, so the date is arbitrary.
    const at = writeTime(momentOf('2000-01-01', time))
    return {
      ...looks.get(status_code),
      title: status,
      subtitle: hasBreak ? `${at} - ${formatDuration(secondsBetween(start, time))}` : at,
      date: writeInWords(date, 'D MMM YYYY'),
    }
  })
