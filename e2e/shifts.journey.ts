/*
 * Takes rostered shifts from the clock-in to the decision on overtime, with an eye on bad timing:
 * records that change while they are read, replies that are lost or late, a position found after
 * the user has left, and fingers that go on tapping. The journeys open scenes directly, steer the
 * server through `control` and alter or read the records in `company`. Most look beyond the screen
 * at the stored claims and sessions or at the `process_flag` of the calls sent.
 */
import { expect, type Page } from '@playwright/test'

import type { Company } from '../server/company'
import { personNamed } from '../server/people'
import { inZone } from '../server/zones'
import { journey } from './journey'
import { openModule } from './openModule'
import { openScene } from './openScene'
import { press } from './press'
import { signIn } from './signIn'

/** A shift that Aina can clock into, as the application knows it. */
function shiftOfAina({ people, timeTracking }: Company) {
  const aina = personNamed(people, 'aina')
  // Takes the second of her last four rostered shifts: of ten, numbered from 0, that is number 7.
  // The comparison is by identity, so person and shifts must come from the same company.
  const [, shift] = timeTracking.shifts.filter(({ person, team }) => person === aina && team.isRostered).slice(-4)
  const { id, team } = shift!
  // Times are written in the zone of the workplace, whatever that of the machine. A shift from
  // nine to five there gives "09:00:00 AM" and "05:00:00 PM".
  const [start, end] = [shift!.start, shift!.end].map((moment) => inZone(moment, 'Asia/Kuala_Lumpur'))
  return {
    id,
    team_id: team.id,
    team_name: team.name,
    date: start!.format('YYYY-MM-DD'),
    start_time: start!.format('hh:mm:ss A'),
    end_date: end!.format('YYYY-MM-DD'),
    end_time: end!.format('hh:mm:ss A'),
  }
}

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
  // This is the server's own object, so the changes below hold at once, while the open page still
  // shows the old claim.
  const claim = company.timeTracking.claims.find(({ session }) => session.person.username === 'joshua')!
  claim.description = 'Stocktaking'
  // One hour in milliseconds, which turns 06h : 30m into 07h : 30m. An approval of the old figure
  // has to be turned down, and the new one shown first.
  claim.session.end! += 3_600_000
  await press(page, 'Approve')
  await expect(page.getByText('There have been changes.')).toBeVisible()
  await press(page, 'OK')
  await expect(page.getByText('Stocktaking')).toBeVisible()
  await expect(page.getByText('07h : 30m : 00s')).toBeVisible()
  // It counts, though nobody hears of it: the list tells.
  control.loseReply('POST v1/rostering/overtime-claim-requests/approve-reject/:id')
  await press(page, 'Approve')
  await press(page, 'OK')
  await expect(claims.filter({ hasText: 'Approved' })).toHaveCount(2)

  // So it does to whoever has gone back before the answer came.
  await claims.filter({ hasText: 'Nur Aina' }).click()
  // `arrived` settles once the request has reached the server, and the answer waits for `release`.
  // Going back any earlier might come before the request was sent at all.
  const { arrived, release } = control.hold('POST v1/rostering/overtime-claim-requests/approve-reject/:id')
  await press(page, 'Reject')
  await arrived
  await page.keyboard.press('Escape')
  release()
  await press(page, 'OK')
  await expect(claims.filter({ hasText: 'Rejected' })).toHaveCount(2)
  // The stored claims have the last word: both decisions count, though one reply was lost and the
  // other came after the user had gone back.
  expect(company.timeTracking.claims.map(({ status }) => status)).toEqual([2, 3, 1, -1, 1, -1])
})

journey('clocks into a shift, and says where and why so late', async ({ page, company, control }) => {
  // The phone has to look for its position.
  await page.addInitScript(() => {
    // Put in place before the page's own scripts run, so the application finds this version when
    // it asks. It answers after seven seconds, and `setTimeout` hands the position on to `tell`.
    navigator.geolocation.getCurrentPosition = (tell) => {
      const coords = { latitude: 3.1, longitude: 101.64 }
      const position = { coords: { ...coords, toJSON: () => coords }, timestamp: Date.now() } as GeolocationPosition
      setTimeout(tell, 7000, position)
    }
  })
  const shiftData = shiftOfAina(company)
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
  expect(company.timeTracking.sessions.at(-1)).toMatchObject({
    shift: { id: shiftData.id },
    lateReason: 'The bus broke down',
  })
  // The clock-in carries the late position, so it has waited for the phone instead of going out
  // without one.
  expect(control.calls.findLast(({ body }) => body.process_flag === 1)?.body.latitude).toBe(3.1)
})

journey(
  'leaves before the phone knows where it is, and whoever comes next can clock',
  async ({ page, company, control }) => {
    await page.addInitScript(() => {
      const coords = { latitude: 3.1, longitude: 101.64, toJSON: () => coords }
      // Answers only when the page gets a "found" event, so the test decides when the position is
      // known.
      navigator.geolocation.getCurrentPosition = (tell) =>
        addEventListener('found', () => tell({ coords, timestamp: 0 } as unknown as GeolocationPosition))
    })
    await page.goto('/')
    await signIn(page, 'aina')
    await expect(page.getByRole('button', { name: 'Time Tracker' })).toBeVisible()
    await openScene(page, 'RosteringShiftClockInContainer', { shiftData: shiftOfAina(company) })
    await press(page, 'Confirm')
    await page.keyboard.press('Escape')
    await press(page, 'Menu', 'Log out', 'Yes')
    await signIn(page, 'joshua')
    await expect(page.getByRole('button', { name: 'Time Tracker' })).toBeVisible()
    // The position asked for by the first user arrives while the second is signed in. It must
    // neither clock anybody in nor keep the second user from clocking.
    await page.evaluate(() => dispatchEvent(new Event('found')))
    await press(page, 'Time Tracker', 'Start Break', 'Yes')
    await expect(page.getByText("You're on your break")).toBeVisible()
    expect(control.calls.filter(({ body }) => body.process_flag === 1)).toEqual([])
  },
)

/** Goes on tapping at one place, whatever comes there. */
async function tapOnAndOn(page: Page, name: string) {
  const button = page.getByRole('button', { name, exact: true })
  await button.click({ trial: true })
  const { x, y, width, height } = (await button.boundingBox())!
  for (let tap = 0; tap < 10; tap++) {
    // Aims at three quarters of the width: a button from 20 to 340 is hit at 260. Ten taps, 250 ms
    // apart, go on for about two and a half seconds, long enough for the next screen to come under
    // them.
    await page.mouse.click(x + width * 0.75, y + height / 2)
    await page.waitForTimeout(250)
  }
}

journey('goes on tapping after the clock-in, and stays in the shift', async ({ page, context, company, control }) => {
  await context.grantPermissions(['geolocation'])
  await context.setGeolocation({ latitude: 3.1, longitude: 101.64 })
  await page.goto('/')
  await signIn(page, 'aina')
  await expect(page.getByRole('button', { name: 'Time Tracker' })).toBeVisible()
  await openScene(page, 'RosteringShiftClockInContainer', { shiftData: shiftOfAina(company) })
  await tapOnAndOn(page, 'Confirm')
  const steps = () => control.calls.flatMap(({ body }) => body.process_flag ?? [])
  // One clock-in and nothing after it: the nine further taps have neither repeated it nor ended
  // the shift.
  expect(steps()).toEqual([1])
  // A pause sets the next press apart from the run of taps, so that it counts as meant.
  await page.waitForTimeout(400)
  await press(page, 'Clock Out')
  // Polls, because the call goes out some time after the press.
  await expect.poll(steps).toEqual([1, 4])
})

journey('goes on tapping "Clock Out" after the shift, and can still claim the overtime', async ({ page, company }) => {
  await openModule(page, 'bijay', 'Time Tracker')
  await tapOnAndOn(page, 'Clock Out')
  // The question about overtime is still open, so the taps that went on have not answered it or
  // sent the form.
  await page.getByRole('radio', { name: 'Yes' }).click()
  await page.getByPlaceholder('I was working on...').fill('A late lorry')
  await press(page, 'Confirm')
  await expect(page.getByText('Clocked Out')).toBeVisible()
  expect(company.timeTracking.claims.at(-1)).toMatchObject({ description: 'A late lorry' })
})
