import { expect } from '@playwright/test'

import { inZone } from '../server/zones'
import { personNamed } from '../server/people'
import { journey } from './journey'
import { openScene } from './openScene'
import { press } from './press'
import { signIn } from './signIn'

journey('decides on the overtime of the team', async ({ page, company, control }) => {
  await page.goto('/')
  await signIn(page, 'farid')
  await expect(page.getByRole('button', { name: 'Time Tracker' })).toBeVisible()
  await openScene(page, 'OvertimeTeamRequestList', {})
  const claims = page.getByRole('button', { name: /Total overtime hours/ })
  await expect(claims).toHaveCount(6)
  await page.getByRole('tab', { name: 'Pending' }).click()
  await expect(claims).toHaveCount(2)

  await claims.filter({ hasText: 'Joshua' }).click()
  await expect(page.getByText('06h : 30m : 00s')).toBeVisible()
  // It counts, though nobody hears of it: the list tells.
  control.loseReply('POST v1/rostering/overtime-claim-requests/approve-reject/:id')
  await press(page, 'Approve')
  await press(page, 'OK')
  await expect(claims.filter({ hasText: 'Approved' })).toHaveCount(2)

  await claims.filter({ hasText: 'Nur Aina' }).click()
  await press(page, 'Reject')
  await press(page, 'OK')
  await expect(claims.filter({ hasText: 'Rejected' })).toHaveCount(2)
  expect(company.timeTracking.claims.map(({ status }) => status)).toEqual([2, 3, 1, -1, 1, -1])
})

journey('clocks into a shift, and says where and why so late', async ({ page, company, control }) => {
  // The phone has to look for its position.
  await page.addInitScript(() => {
    navigator.geolocation.getCurrentPosition = (tell) => {
      const coords = { latitude: 3.1, longitude: 101.64 }
      const position = { coords: { ...coords, toJSON: () => coords }, timestamp: Date.now() } as GeolocationPosition
      setTimeout(tell, 2000, position)
    }
  })
  const { shifts, sessions } = company.timeTracking
  const aina = personNamed(company.people, 'aina')
  const [, shift] = shifts.filter(({ person, team }) => person === aina && team.isRostered).slice(-4)
  const { id, team } = shift!
  const [start, end] = [shift!.start, shift!.end].map((moment) => inZone(moment, 'Asia/Kuala_Lumpur'))
  const shiftData = {
    id,
    team_id: team.id,
    team_name: team.name,
    date: start!.format('YYYY-MM-DD'),
    start_time: start!.format('hh:mm:ss A'),
    end_date: end!.format('YYYY-MM-DD'),
    end_time: end!.format('hh:mm:ss A'),
  }
  await page.goto('/')
  await signIn(page, 'aina')
  await expect(page.getByRole('button', { name: 'Time Tracker' })).toBeVisible()
  await openScene(page, 'TimeTrackingRosteringShiftContainer', { rosteringShiftList: [shiftData] })
  await expect(page.getByText('8 Hrs 0 Mins')).toBeVisible()
  await openScene(page, 'LateClockInContainer', { shiftData })
  await press(page, 'Confirm')
  await press(page, 'OK')
  await page.getByPlaceholder('I was working on...').fill('The bus broke down')
  await press(page, 'Confirm')
  await expect(page.getByText('Your shift is in progress')).toBeVisible()
  expect(sessions.at(-1)).toMatchObject({ shift: { id }, lateReason: 'The bus broke down' })
  expect(control.calls.findLast(({ body }) => body.process_flag === 1)?.body.latitude).toBe(3.1)
})
