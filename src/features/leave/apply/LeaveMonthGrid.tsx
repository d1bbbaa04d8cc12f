/*
 * Turns a policy, its calendar and the chosen range into the limits and day marks of a MonthGrid.
 * The shown month is its only state; the range belongs to the owner, who hears of each month
 * change and each tap.
 */
import { useState } from 'react'

import { t } from '../../../texts/translator'
import { yearOf } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { type DayMark, MonthGrid } from '../../../ui/MonthGrid'
import type { LeavePolicy } from '../LeavePolicy'
import type { LeaveCalendar, LeaveDayMark } from './leaveCalendar'
import type { DayRange } from './nextRange'

const DAY_OFF = '#FFC0CB'

/**
 * With a today of 2024-05-10, emergency leave reaches back to 2024-01-01, whatever
 * start_apply_date says. Other leave begins at that date or, if it is missing or empty, at
 * 2023-01-01.
 */
function earliestDay({ emergency_leave, start_apply_date }: LeavePolicy, today: string): string {
  if (emergency_leave) return `${yearOf(today)}-01-01`
  return start_apply_date || `${yearOf(today) - 1}-01-01`
}

/**
 * The order of the checks matters: a holiday that is also a day off gets the holiday's dot but the
 * label of a day off, and an applied day is labelled as such before either.
 */
function lookOf({ name, isHoliday, isOffRestDay, isAppliedDay, isWorkDay }: LeaveDayMark): DayMark {
  return {
    dots: isHoliday ? [colors.velmoraTavloGreen] : isOffRestDay ? [DAY_OFF] : [],
    isDisabled: isAppliedDay || isWorkDay,
    label: isAppliedDay ? t('accessibility.day_applied') : isOffRestDay ? t('accessibility.day_off') : name,
  }
}

/** The chosen days form a band. One that still lacks its end is a single day. */
function bandOf({ start, end }: DayRange, date: string): DayMark['band'] {
  // Dates are compared as text, which works as long as they are written like 2024-03-04.
  const last = end || start
  return start && date >= start && date <= last ? { isFirst: date === start, isLast: date === last } : undefined
}

interface Props {
  policy: LeavePolicy
  calendar: LeaveCalendar
  range: DayRange
  today: string
  /** Another month shows: "2024-03". */
  onShowMonth: (month: string) => void
  onPressDay: (date: string) => void
}

/** The month on which the days of a leave are tapped. It begins with that of the first chosen day. */
export function LeaveMonthGrid({ policy, calendar, range, today, onShowMonth, onPressDay }: Props) {
  // Read once, so a later tap doesn't turn the page.
  const [month, setMonth] = useState((range.start || today).slice(0, 7))

  function showMonth(next: string) {
    setMonth(next)
    onShowMonth(next)
  }

  return (
    <MonthGrid
      month={month}
      onMonthChange={showMonth}
      earliest={earliestDay(policy, today)}
      latest={`${yearOf(today) + 1}-12-31`}
      markOf={(date) => ({ ...lookOf(calendar(date)), band: bandOf(range, date) })}
      onPressDay={onPressDay}
      arrowColor={colors.velmoraOrange}
    />
  )
}
