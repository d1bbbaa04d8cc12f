import { useState } from 'react'

import { leaveActionExecute } from '../../../actions/leave'
import { useRecordChanges } from '../../../api/recordChanges'
import { as } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { useScene } from '../../../platform/navigation'
import { managerQuery } from '../../../requests/ManagerDetails'
import { t } from '../../../texts/translator'
import { yearOf } from '../../../ui/calendarDates'
import { notify } from '../../../ui/dialogs'
import { fetchPolicies } from '../balances/useBalances'
import type { LeaveDay } from '../LeaveDay'
import { findPolicy, policyKey } from '../LeavePolicy'
import { chooseDays } from './chooseDays'
import type { LeaveApplication } from './LeaveApplication'
import { leaveCalendar, workdaysAndHolidays, type Years } from './leaveCalendar'
import type { DayRange } from './nextRange'

/**
 * What an application for leave is held against: the balance of its policy, and the days of the employee, which are asked
 * of the server year by year, when a year is first needed. A request that was sent, perhaps this one without a reply,
 * changes both, so they are read anew then.
 */
export function useLeaveCalendar(application: LeaveApplication, known: Years = {}) {
  const { leave_request_type, incomplete } = application
  const manager = leave_request_type.manager_details
  const { isOnTop } = useScene()
  const { busy, call } = useCall()
  const [policy, setPolicy] = useState(application.selected_leave_type)
  const [years, setYears] = useState(known)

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

  async function loadBalance() {
    const reply = await fetchPolicies(call, manager, Boolean(incomplete))
    const found = reply.ok && findPolicy(reply.data, policyKey(policy))
    if (!found) return
    // The rules by which the days were chosen stay.
    const { balance, replacement_credit_balance, subLeaves } = found
    setPolicy((before) => ({ ...before, balance, replacement_credit_balance, subLeaves }))
  }

  useRecordChanges(() => {
    const outdated = Object.keys(years).map(Number)
    setYears({})
    if (outdated.length > 0) void load(Math.min(...outdated), Math.max(...outdated), {})
    void loadBalance()
  })

  /** Everything that is known once all years of the days are. */
  function loadFor(days: LeaveDay[], known?: Years) {
    const touched = days.map(({ date }) => yearOf(date))
    return load(Math.min(...touched), Math.max(...touched), known)
  }

  /** The days of a selection, once every year that they touch is known. */
  async function choose({ start, end }: DayRange): Promise<{ days: LeaveDay[]; years: Years } | undefined> {
    const [first, last] = [yearOf(start), yearOf(end)]
    let known = await load(first, last)
    while (known) {
      const days = chooseDays(policy, leaveCalendar(policy, known), { start, end })
      // What the leave skips may push its end into a further year.
      const reached = Math.max(last, ...days.map(({ date }) => yearOf(date)))
      if (known[reached]) return { days, years: known }
      known = await load(first, reached, known)
    }
  }

  return { busy, policy, calendar: leaveCalendar(policy, years), loadYear: load, loadFor, choose }
}
