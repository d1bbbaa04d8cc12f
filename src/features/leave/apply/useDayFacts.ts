import { useState } from 'react'

import { leaveActionExecute } from '../../../actions/leave'
import { useRecordChanges } from '../../../api/recordChanges'
import { as } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { useScene } from '../../../platform/navigation'
import { type ManagerDetails, managerQuery } from '../../../requests/ManagerDetails'
import { t } from '../../../texts/translator'
import { yearOf } from '../../../ui/calendarDates'
import { notify } from '../../../ui/dialogs'
import type { LeavePolicy } from '../LeavePolicy'
import { dayFacts, workdaysAndHolidays, type Years } from './dayFacts'
import { type SelectedLeaveDay, selectedDays } from './pickDays'

/** What is known of the days of an employee. It is asked of the server year by year, when a year is first needed. */
export function useDayFacts(policy: LeavePolicy, manager?: ManagerDetails) {
  const { isOnTop } = useScene()
  const { busy, call } = useCall()
  const [years, setYears] = useState<Years>({})

  /**
   * Everything that is known once the years are; nothing after a failure, of which the user is told, nor when the user
   * has gone elsewhere in the meantime.
   */
  async function load(first: number, last = first, known = years): Promise<Years | undefined> {
    for (let year = first; year <= last; year++) {
      if (known[year]) continue
      const queryString = `year=${year}${managerQuery(manager)}`
      const reply = await call(leaveActionExecute, 'get_workdaysAndHolidays', { queryString }).then(
        as(workdaysAndHolidays),
      )
      if (reply.ok) {
        const loaded = { [year]: reply.data }
        known = { ...known, ...loaded }
        setYears((before) => ({ ...before, ...loaded }))
      }
      if (!isOnTop()) return undefined
      if (!reply.ok) return void (await notify(t('common.oops'), reply.message))
    }
    return known
  }

  useRecordChanges(() => {
    const outdated = Object.keys(years).map(Number)
    setYears({})
    if (outdated.length > 0) void load(Math.min(...outdated), Math.max(...outdated), {})
  })

  /** The days of a selection, once every year that they touch is known. */
  async function daysOf(start: string, end: string): Promise<SelectedLeaveDay[] | undefined> {
    const [first, last] = [yearOf(start), yearOf(end)]
    let known = await load(first, last)
    while (known) {
      const days = selectedDays(policy, dayFacts(known, policy), start, end)
      // What the leave skips may push its end into a further year.
      const reached = Math.max(last, ...days.map(({ date }) => yearOf(date)))
      if (known[reached]) return days
      known = await load(first, reached, known)
    }
  }

  return { busy, facts: dayFacts(years, policy), loadYear: load, daysOf }
}
