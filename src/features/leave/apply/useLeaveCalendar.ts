import { useState } from 'react'

import { leaveActionExecute } from '../../../actions/leave'
import { useRecordChanges } from '../../../api/recordChanges'
import { as, atHand, ifRefused, type Reply } from '../../../api/reply'
import { type Call, useCall } from '../../../api/useCall'
import { managerQuery } from '../../../requests/ManagerDetails'
import { yearOf } from '../../../ui/calendarDates'
import { fetchPolicies } from '../balances/useBalances'
import type { LeaveDay } from '../LeaveDay'
import { findPolicy, policyKey } from '../LeavePolicy'
import type { LeaveApplication } from './LeaveApplication'
import { type LeaveCalendar, leaveCalendar, workdaysAndHolidays, type Years } from './leaveCalendar'

/**
 * What an application for leave is held against: the balance of its policy, and the days of the employee, which are asked
 * of the server year by year, when a year is first needed. A request that was sent, perhaps this one without a reply,
 * changes both, so they are read anew then.
 */
export function useLeaveCalendar(application: LeaveApplication) {
  const { leave_request_type, incomplete } = application
  const manager = leave_request_type.manager_details
  const { busy, call, callQuietly } = useCall()
  const [policy, setPolicy] = useState(application.selected_leave_type)
  const [years, setYears] = useState(application.years ?? {})

  async function fetchYear(send: Call, year: number | string) {
    const queryString = `year=${year}${managerQuery(manager)}`
    const reply = await send(leaveActionExecute, 'get_workdaysAndHolidays', { queryString }).then(
      as(workdaysAndHolidays),
    )
    if (reply.ok) setYears((before) => ({ ...before, [year]: reply.data }))
    return reply
  }

  /** All years from the first to the last date, which may also be given as "2024-03" or "2024". */
  async function load(dates: string[], known = years): Promise<Reply<Years>> {
    const touched = dates.map(yearOf)
    for (let year = Math.min(...touched); year <= Math.max(...touched); year++) {
      if (known[year]) continue
      const reply = await fetchYear(call, year).then(ifRefused(years[year] ?? workdaysAndHolidays({})))
      if (!reply.ok) return reply
      known = { ...known, [year]: reply.data }
    }
    return atHand(known)
  }

  async function loadBalance() {
    const reply = await fetchPolicies(callQuietly, manager, Boolean(incomplete))
    const found = reply.ok && findPolicy(reply.data, policyKey(policy))
    if (!found) return
    // The rules by which the days were chosen stay.
    const { balance, replacement_credit_balance, subLeaves } = found
    setPolicy((before) => ({ ...before, balance, replacement_credit_balance, subLeaves }))
  }

  // What has changed comes unasked, and stays as it was if it doesn't come.
  useRecordChanges(() => {
    for (const year of Object.keys(years)) void fetchYear(callQuietly, year)
    void loadBalance()
  })

  /** The days that a rule finds in the calendar from the given dates on, once every year that they touch is known. */
  async function find(
    dates: string[],
    rule: (calendar: LeaveCalendar) => LeaveDay[],
    known = years,
  ): Promise<Reply<{ days: LeaveDay[]; years: Years }>> {
    let loaded = await load(dates, known)
    while (loaded.ok) {
      const days = rule(leaveCalendar(policy, loaded.data))
      // What the leave skips may push its end into a further year.
      const last = days.at(-1)
      if (!last || loaded.data[yearOf(last.date)]) return atHand({ days, years: loaded.data })
      loaded = await load([...dates, last.date], loaded.data)
    }
    return loaded
  }

  return { busy, policy, calendar: leaveCalendar(policy, years), load, find }
}
