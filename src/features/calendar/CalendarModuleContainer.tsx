import dayjs from 'dayjs'
import { useEffect, useEffectEvent, useState } from 'react'

import { calendarActionExecute } from '../../actions/calendar'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { colors } from '../../ui/colors'
import type { CalendarEntry } from './CalendarEntry'
import { type CalendarEvent, calendarMonth, companyEntries } from './companyEvents'
import { EventCalendar } from './EventCalendar'

const dotsOf = (entries: CalendarEntry[]) => (entries.length > 0 ? [colors.velmoraOrange] : [])

/** What goes on in the company: holidays, events, birthdays, anniversaries, and who of the team is on leave. */
export default function CalendarModuleContainer() {
  const { busy, call } = useCall()
  const [month, setMonth] = useState(() => dayjs().format('YYYY-MM'))
  /** The events of each month that has come. */
  const [loaded, setLoaded] = useState<Record<string, CalendarEvent[]>>({})
  const [failure, setFailure] = useState<string>()

  async function loadMonth(first: dayjs.Dayjs): Promise<string | undefined> {
    const queryString = `year=${first.year()}&month=${first.month() + 1}`
    const reply = await call(calendarActionExecute, 'get_teamCalendar', { queryString }).then(as(calendarMonth))
    if (!reply.ok) return reply.message
    setLoaded((before) => ({ ...before, [first.format('YYYY-MM')]: reply.data.dates }))
  }

  /** Asks for a month and its neighbours, as far as they haven't come yet. */
  async function loadAround(middle: string) {
    const months = [-1, 0, 1].map((step) => dayjs(`${middle}-01`).add(step, 'month'))
    const missing = months.filter((first) => !loaded[first.format('YYYY-MM')])
    const failures = await Promise.all(missing.map(loadMonth))
    setFailure(failures.find(Boolean))
  }

  const start = useEffectEvent(() => void loadAround(month))
  useEffect(() => {
    start()
  }, [month])

  return (
    <EventCalendar
      kind="team"
      entries={loaded[month] && companyEntries(Object.values(loaded).flat())}
      dotsOf={dotsOf}
      onMonthChange={setMonth}
      // The months beside it come quietly: whoever goes on tapping the arrows gets on.
      busy={busy && !loaded[month]}
      failure={loaded[month] ? undefined : failure}
      reload={() => void loadAround(month)}
    />
  )
}
