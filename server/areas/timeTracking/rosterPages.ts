/*
 * Serves the small web pages on which people see their shifts and clock in to them. rostersAddress
 * stores a random key for a person; opening that address puts the key into a cookie and leads on
 * to the rosters, and visitorOf finds the person by it from then on. The clock-in button asks the
 * browser for its position and posts it here, where the ordinary clock function does the work.
 */
import { randomUUID } from 'node:crypto'

import type { Company } from '../../company'
import { escape, page } from '../../pages/page'
import type { Person } from '../../people'
import { anyone, ok, type OpenCall, refuse, Reply, type Routes } from '../../routes'
import { clock } from './clock'
import { Flag, type Shift } from './sessions'
import { inZone } from '../../zones'

/**
 * These pages show times in this one zone, whereas the application's routes ask zoneOf for the
 * caller's.
 */
const ZONE = 'Asia/Kuala_Lumpur'
const COOKIE = 'rosters'

/** Where somebody's rosters start. The address signs them in. */
export function rostersAddress({ timeTracking }: Company, person: Person): string {
  const key = randomUUID()
  timeTracking.visitors.set(key, person)
  return `/pages/rostering/sign-in/${key}`
}

/**
 * Without the cookie the lookup is for an empty key, and as keys are UUIDs it finds nobody.
 */
const visitorOf = ({ company, headers }: OpenCall) =>
  company.timeTracking.visitors.get(headers.cookie?.match(new RegExp(`${COOKIE}=([^;]*)`))?.[1] ?? '')

const navigation = `
<nav><a href="/pages/rostering/my-rosters">My rosters</a> · <a href="/pages/rostering/open-shifts">Open shifts</a></nav>`

/**
 * Cells go in as HTML, since one of them may hold a button. Callers must escape any text
 * themselves.
 */
const table = (rows: string[][]) =>
  `<table>${rows.map((cells) => `<tr>${cells.map((cell) => `<td>${cell}</td>`).join('')}</tr>`).join('')}</table>`

/**
 * The end shows no date, so a night shift reads like "Mon, 3 Mar, 22:00 to 06:00" though it ends a
 * day later.
 */
const hours = ({ start, end }: Pick<Shift, 'start' | 'end'>) =>
  `${inZone(start, ZONE).format('ddd, D MMM, HH:mm')} to ${inZone(end, ZONE).format('HH:mm')}`

/** Asks for the position as any page would; inside the application it is the application that answers. */
const CLOCK_IN = `
<p><output id="result"></output></p>
<script>
  function clockIn(shift) {
    result.value = 'Looking for your position…'
    navigator.geolocation.getCurrentPosition(
      async ({ coords: { latitude, longitude } }) => {
        const body = new URLSearchParams({ ...shift, latitude, longitude })
        const { status, message } = await (await fetch('/pages/rostering/clock-in', { method: 'POST', body })).json()
        result.value = status === 200 ? 'Clocked in at ' + latitude + ', ' + longitude : message
      },
      ({ message }) => { result.value = message },
    )
  }
</script>`

function shiftRow(shift: Shift): string[] {
  const { id, team, start, end } = shift
  const isNow = start <= Date.now() && Date.now() <= end
  // The JSON stands inside a double-quoted onclick attribute, which its own quotes would end. The
  // browser undoes the escaping before it runs the script.
  const fields = escape(JSON.stringify({ rostering_shift_time_id: id, rostering_team_id: team.id }))
  // The button appears from the first to the last moment of the shift; before and after, the cell
  // is empty.
  return [hours(shift), escape(team.name), isNow ? `<button onclick="clockIn(${fields})">Clock in</button>` : '']
}

/** The web application in which people see their shifts and clock into them. */
export const rosterPages: Routes = {
  'GET pages/rostering/sign-in/:key': anyone(
    ({ params }) =>
      new Reply(
        '',
        {
          Location: '/pages/rostering/my-rosters',
          'Set-Cookie': `${COOKIE}=${params.key}; path=/pages/rostering; HttpOnly; SameSite=Strict`,
        },
        303,
      ),
  ),
  'GET pages/rostering/my-rosters': anyone((call) => {
    const visitor = visitorOf(call)
    if (!visitor) return page('My rosters', '<p>Please open your rosters from the application.</p>')
    const shifts = call.company.timeTracking.shifts.filter(({ person }) => person === visitor)
    // The buttons call the function that CLOCK_IN defines, so a page with shift rows needs both.
    return page('My rosters', navigation + table(shifts.map(shiftRow)) + CLOCK_IN)
  }),
  'GET pages/rostering/open-shifts': anyone(() => {
    // Made-up rows, four and six days from now and the same for everybody, so no visitor is looked
    // up.
    const rows = [4, 6].map((days) => [
      inZone(Date.now(), ZONE).add(days, 'days').format('ddd, D MMM'),
      '16:00 to 24:00',
    ])
    return page('Open shifts', navigation + table(rows))
  }),
  'POST pages/rostering/clock-in': anyone((call) => {
    const visitor = visitorOf(call)
    if (!visitor) return refuse('Please open your rosters from the application.', 401)
    // process_flag comes after the body's fields and wins over one sent along, so this route can
    // do nothing but clock in.
    clock(call.company, visitor, { ...call.body, process_flag: Flag.clockIn })
    return ok()
  }),
}
