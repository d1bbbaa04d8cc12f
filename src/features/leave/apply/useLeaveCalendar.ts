import { useState } from 'react'

import { leaveActionExecute } from '../../../actions/leave'
import { useRecordChanges } from '../../../api/recordChanges'
import { as } from '../../../api/reply'
import { type Call, useCall } from '../../../api/useCall'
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
export function useLeaveCalendar(application: LeaveApplication) {
  const { leave_request_type, incomplete } = application
  const manager = leave_request_type.manager_details
  const { isOnTop } = useScene()
  const { busy, call } = useCall()
  const { call: callQuietly } = useCall()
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

  /**
   * Everything that is known once all years from the first to the last date are, which may also be given as "2024-03" or
   * "2024"; nothing after a failure, of which the user is told, nor when the user has gone elsewhere in the meantime.
   */
  async function load(dates: string[], known = years): Promise<Years | undefined> {
    const touched = dates.map(yearOf)
    for (let year = Math.min(...touched); year <= Math.max(...touched); year++) {
      if (known[year]) continue
      const reply = await fetchYear(call, year)
      if (!isOnTop()) return undefined
      if (!reply.ok) return void (await notify(t('common.oops'), reply.message))
      known = { ...known, [year]: reply.data }
    }
    return known
  }

  async function loadBalance() {
    const reply = await fetchPolicies(callQuietly, manager, Boolean(incomplete))
    const found = reply.ok && findPolicy(reply.data, policyKey(policy))
    if (!found) return
    // The rules by which the days were chosen stay.
    const { balance, replacement_credit_balance, subLeaves } = found
    setPolicy((before) => ({ ...before, balance, replacement_credit_balance, subLeaves }))
  }

  // What others have changed comes unasked, and stays as it was if it doesn't come. What the user has sent, perhaps
  // without a reply, may have taken days: the year has to be known anew before any more are chosen.
  useRecordChanges((by) => {
    if (by === 'user') setYears({})
    for (const year of Object.keys(years)) void fetchYear(callQuietly, year)
    void loadBalance()
  })

  /** The days of a selection, once every year that they touch is known. */
  async function choose({ start, end }: DayRange): Promise<{ days: LeaveDay[]; years: Years } | undefined> {
    let known = await load([start, end])
    while (known) {
      const days = chooseDays(policy, leaveCalendar(policy, known), { start, end })
      // What the leave skips may push its end into a further year.
      const last = days.at(-1)?.date ?? end
      if (known[yearOf(last)]) return { days, years: known }
      known = await load([start, last], known)
    }
  }

  return { busy, policy, calendar: leaveCalendar(policy, years), load, choose }
}
