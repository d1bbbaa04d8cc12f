/*
 * Follows the calendar through the requests it makes as well as the months it shows. Distances
 * count from the current month, with 0 for this one and -1 for the one before, so the journeys
 * hold on whatever day they run. The first journey depends on the order of its steps, because
 * months loaded earlier are expected not to be asked for again.
 */
import { expect } from '@playwright/test'

import { now, today } from '../server/clock'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { signIn } from './signIn'

journey('browses the company calendar from month to month', async ({ page, control }) => {
  const route = 'GET v1/calendar/team-calendar'
  const month = (distance: number) => now().startOf('month').add(distance, 'months')
  const asked = () =>
    control.calls
      .filter(({ path }) => route.endsWith(path))
      .map(({ query }) => `${query.get('year')}-${query.get('month')}`)
  // Writes months as the query does, without a leading zero: March 2026 is "2026-3".
  const named = (...distances: number[]) => distances.map((distance) => month(distance).format('YYYY-M'))
  const shows = (distance: number) =>
    expect(page.getByRole('heading', { name: month(distance).format('MMMM YYYY') })).toBeVisible()

  await page.goto('/')
  await signIn(page, 'aina')
  await press(page, 'Calendar')
  await shows(0)
  await press(page, 'Next month')
  await shows(1)
  // Two months list it, and the first of the month is chosen.
  await expect(page.getByText('Stocktake')).toHaveCount(1)
  await expect(page.getByText('(Day 3/4)')).toBeVisible()
  // Two months have been shown, 0 and 1, and their neighbours -1 and 2 were loaded along with
  // them. Both sides are sorted because the order of the requests doesn't matter; a month asked
  // for twice would fail.
  await expect.poll(() => asked().sort()).toEqual(named(-1, 0, 1, 2).sort())

  control.disconnect(route)
  await press(page, 'Next month')
  await shows(2)
  await expect(page.getByText('(Day 3/4)')).toBeVisible()
  control.disconnect(route)
  control.disconnect(route)
  await press(page, 'Next month')
  await shows(3)
  await press(page, 'Try again')
  await page.getByRole('button', { name: /Town hall/ }).click()
  await expect(page.getByText('Town hall')).toBeVisible()

  const before = asked().length
  await press(page, 'Previous month')
  await press(page, 'Previous month')
  await shows(1)
  // Going back from 3 to 1 passes through months already loaded, so the number of requests stays
  // the same.
  expect(asked()).toHaveLength(before)

  const { arrived } = control.hold(route)
  for (const name of ['Next month', 'Next month', 'Next month']) await press(page, name)
  await arrived
  await press(page, 'Previous month')
  // From 1, three steps forward and one back lead to 3, though a request is still unanswered.
  await shows(3)
})

journey('sees who of the team is away', async ({ page, company, control }) => {
  const [leave] = company.leave.requests
  // Part 1 of a day is shown as "(AM)". Today's date puts the leave where the calendar opens.
  leave!.days = [{ date: today(), part: 1 }]
  await openModule(page, 'farid', 'Leave')
  await press(page, 'Calendar')
  await expect(page.getByText(`${leave!.person.name} (AM)`)).toBeVisible()
  const asked = control.calls.find(({ path }) => path.endsWith('team/leave-requests'))
  // Without such a request this would be undefined, and the check would fail as well.
  expect(asked?.query.get('pa_manager_employment_id')).toBe('')
})
