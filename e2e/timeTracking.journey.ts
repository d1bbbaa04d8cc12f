import { expect, type Page } from '@playwright/test'
import dayjs, { type Dayjs } from 'dayjs'

import type { Control } from '../server/control'
import { personNamed } from '../server/people'
import { choose } from './choose'
import { choosePlace } from './choosePlace'
import { holdAnswer } from './holdAnswer'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { sendMessage } from './sendMessage'
import { signIn, signInAgain } from './signIn'
import { tapTwice } from './tapTwice'
import { waitUntilDrawn } from './waitUntilDrawn'

const HOUR = 60 * 60 * 1000
const CLOCK = 'POST v1/timetracker/timesheet'
const SESSION = 'GET v1/timetracker/timesheet'
const LOG = 'POST v1/timetracker/manual-timesheet'
const HISTORY = 'POST v1/timetracker/timesheet-history'

const see = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).last()).toBeVisible()

/** Chooses one of the ways to begin. */
async function begin(page: Page, way: string) {
  await press(page, 'Clock In')
  await page.getByRole('dialog').getByRole('button', { name: way, exact: true }).click()
}

/** Has the history show the month of a day. */
async function openMonth(page: Page, day: Dayjs) {
  if (day.year() !== dayjs().year()) await press(page, /^Year/, day.format('YYYY'))
  await page.getByRole('tab', { name: day.format('MMM') }).click()
}

/** What is sent counts, but nobody hears of it: the question that was answered before it was sent isn't after it. */
function loseTrack(control: Control, sent: string, question: string) {
  control.loseReply(sent)
  control.hold(question).release()
  control.disconnect(question)
}

/** Has the phone find out where it is only when the journey says so, by a latitude. */
async function steerPosition(page: Page) {
  await page.addInitScript(() => {
    navigator.geolocation.getCurrentPosition = function find(tell) {
      const latitude: unknown = Reflect.get(window, 'found')
      const coords = { latitude, longitude: 101.64 }
      if (latitude) tell({ coords: { ...coords, toJSON: () => coords }, timestamp: Date.now() } as GeolocationPosition)
      else setTimeout(find, 50, tell)
    }
  })
  return (latitude: number | null) => page.evaluate((found) => Object.assign(window, { found }), latitude)
}

/** Agrees to clock out of an office, which the phone has yet to find once more. */
async function agreeToClockOut(page: Page, setLatitude: (latitude: number | null) => Promise<unknown>) {
  await setLatitude(3.1)
  await press(page, 'Clock Out')
  await expect(page.getByLabel('Description')).toBeVisible()
  await setLatitude(null)
  await press(page, 'Done')
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible()
}

journey('clocks in at the office, takes a break and clocks out', async ({ page, context, company, control }) => {
  await context.grantPermissions(['geolocation'])
  await context.setGeolocation({ latitude: 3.12, longitude: 101.64 })
  await openModule(page, 'aina', 'Time Tracker')
  await begin(page, 'Clock In')
  await press(page, 'Head office')
  await see(page, 'Distance to geofence area: 2224m')
  await context.setGeolocation({ latitude: 3.1, longitude: 101.64 })
  control.refuse(CLOCK, 'The office is closed.')
  await press(page, 'Retry')
  await see(page, 'The office is closed.')
  await press(page, 'OK')
  await tapTwice(page.getByRole('button', { name: 'Head office' }))
  await see(page, 'Your shift is in progress')
  const session = company.timeTracking.sessions.at(-1)!
  session.steps[0]!.at = session.start -= 2.5 * HOUR

  // The break has begun, though nobody hears of it.
  control.loseReply(CLOCK)
  await press(page, 'Start Break')
  await press(page, 'Yes')
  await see(page, "You're on your break")

  await page.reload()
  await signInAgain(page)
  await press(page, 'Time Tracker')
  await see(page, /^02h : 30m : \d\ds$/)
  // Nor does an error of the server say that it hasn't ended.
  await page.route(/timesheet\?/, async (route) => {
    if (route.request().method() === 'GET') return route.continue()
    await route.fetch()
    await route.fulfill({ status: 500, json: { status: 500, message: 'The system is busy.' } })
  })
  await press(page, 'End Break')
  await press(page, 'Yes')
  await see(page, /^\d+:\d\d [AP]M - 00h : 00m : \d\ds$/)
  await page.unrouteAll()

  await press(page, 'Clock Out')
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).press('Enter')
  // "Done" comes next in the question, which is still fading.
  for (const key of ['Tab', 'Enter']) await page.keyboard.press(key)
  await expect(page.getByRole('dialog')).toBeHidden()
  await press(page, 'Clock Out')
  await page.getByLabel('Description').fill('Wrote the menu')
  await press(page, /^Project/)
  await press(page, 'catalogue 2027')
  await expect(page.getByRole('button', { name: 'Project, catalogue 2027' })).toBeVisible()
  // Whoever reads that there was no reply sees then what has come of it.
  loseTrack(control, CLOCK, SESSION)
  await press(page, 'Done')
  await press(page, 'OK')
  await see(page, 'Clocked Out')
  await see(page, 'Wrote the menu')
  expect(session.steps.map(({ flag }) => flag)).toEqual([1, 2, 3, 4])
  await press(page, 'Done')
  await see(page, 'Session Log History')
  await see(page, 'catalogue 2027')
})

journey('hears what counts, whatever they choose or write meanwhile', async ({ page, context, company, control }) => {
  await openModule(page, 'aina', 'Time Tracker')
  await begin(page, 'Clock In')
  await see(page, 'Marketing')
  // What can't have left the phone changes nothing.
  await context.setOffline(true)
  await press(page, 'Marketing', 'OK', 'Back')
  await see(page, 'Session Log History')
  await context.setOffline(false)
  await begin(page, 'Clock In')
  const { arrived, release } = control.hold(CLOCK)
  await press(page, 'Marketing')
  await arrived
  await page.keyboard.press('Escape')
  await begin(page, 'Clock In')
  await press(page, 'Client visits')
  release()
  await see(page, 'You are already clocked in to Marketing.')
  await press(page, 'OK')
  await see(page, 'Your shift is in progress')
  await see(page, 'Marketing')

  const clockOut = async (description: string) => {
    await press(page, 'Clock Out')
    await page.getByLabel('Description').fill(description)
    await press(page, 'Done')
  }
  loseTrack(control, CLOCK, SESSION)
  // Nor can anybody see it then.
  control.disconnect(SESSION)
  await clockOut('Wrote the menu')
  await press(page, 'OK')
  await clockOut('Wrote the menu, and called the printer')
  await see(page, 'This has been recorded already, without what you have changed since.')
  await press(page, 'OK')
  await see(page, 'Wrote the menu')
  expect(company.timeTracking.sessions.at(-1)).toMatchObject({ team: { name: 'Marketing' }, steps: [{}, {}] })
})

journey('has one session in two tabs', async ({ page: one, context, company }) => {
  const { steps } = company.timeTracking.sessions.findLast(({ person }) => person.username === 'joshua')!
  await context.grantPermissions(['geolocation'])
  await context.setGeolocation({ latitude: 3.1, longitude: 101.64 })
  await openModule(one, 'joshua', 'Time Tracker')
  // What is still being asked for would be refused as soon as the other tab has signed in.
  await see(one, 'Your shift is in progress')
  const other = await context.newPage()
  await other.goto('/')
  await signInAgain(other)
  await press(other, 'Time Tracker')
  await see(other, 'Your shift is in progress')
  for (const [step, state] of [
    ['Start Break', "You're on your break"],
    ['End Break', 'Your shift is in progress'],
  ] as const) {
    for (const page of [one, other]) {
      await page.bringToFront()
      await press(page, step, 'Yes')
      await see(page, state)
    }
  }
  for (const page of [one, other]) {
    await page.bringToFront()
    await press(page, 'Clock Out')
    await page.getByLabel('Description').fill(page === one ? 'Wrote the menu' : 'Went home')
    await press(page, 'Done')
    if (page === other) await press(page, 'OK')
    await see(page, 'Clocked Out')
    await see(page, 'Wrote the menu')
  }
  expect(steps.map(({ flag }) => flag)).toEqual([1, 2, 3, 2, 3, 4])
})

journey('goes back while the phone looks for its position', async ({ page, company, control }) => {
  const setLatitude = await steerPosition(page)
  const session = company.timeTracking.sessions.findLast(({ person }) => person.username === 'xinyi')!
  await openModule(page, 'xinyi', 'Time Tracker')
  const takeBreak = async () => {
    await tapTwice(page.getByRole('button', { name: 'Start Break' }))
    await press(page, 'Yes')
    await see(page, "You're on your break")
    await press(page, 'End Break', 'Yes')
    await see(page, 'Your shift is in progress')
  }
  // A break doesn't wait for it, but for a moment.
  await takeBreak()

  await agreeToClockOut(page, setLatitude)
  await page.keyboard.press('Escape')
  await see(page, 'Time Tracker')
  await press(page, 'Time Tracker')
  // Nor does one wait for ever for what the user has left.
  await takeBreak()
  expect(session.end).toBeUndefined()

  await agreeToClockOut(page, setLatitude)
  await setLatitude(3.105)
  await see(page, 'Clocked Out')
  expect(control.calls.findLast(({ body }) => body.process_flag === 4)?.body.latitude).toBe(3.105)

  // Whoever goes back before a clock-in is sent, and then wants it after all, is clocked in once.
  await press(page, 'Done')
  await begin(page, 'Clock In')
  const { arrived, release } = control.hold(SESSION)
  await press(page, 'Marketing')
  await arrived
  await page.keyboard.press('Escape')
  await begin(page, 'Clock In')
  await press(page, 'Marketing')
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible()
  release()
  await see(page, 'Your shift is in progress')
  expect(control.calls.filter(({ body }) => body.process_flag === 1)).toHaveLength(1)
})

journey('clocks out as agreed, whatever comes before the position is known', async ({ page, company, control }) => {
  const setLatitude = await steerPosition(page)
  const session = company.timeTracking.sessions.findLast(({ person }) => person.username === 'xinyi')!
  await openModule(page, 'xinyi', 'Time Tracker')
  await agreeToClockOut(page, setLatitude)
  await sendMessage(company, 'xinyi', '')
  await see(page, 'Notifications')
  await setLatitude(3.2)
  const unrecorded = page.getByRole('alertdialog', { name: /^Not recorded/ })
  await expect(unrecorded).toBeVisible()
  await press(page, 'OK', 'Back')
  expect(session.end).toBeUndefined()

  let hours = 0
  /** The phone was in a pocket, and asks who is there. */
  const lock = async () => {
    hours += 1
    await page.clock.setSystemTime(Date.now() + hours * HOUR)
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    await expect(page.getByText('Welcome Back')).toBeVisible()
  }
  await agreeToClockOut(page, setLatitude)
  await setLatitude(3.2)
  await see(page, 'Not in range!')
  await lock()
  await expect(unrecorded).toBeVisible()
  await press(page, 'OK')
  await signInAgain(page)
  expect(session.end).toBeUndefined()

  await press(page, 'Time Tracker')
  await agreeToClockOut(page, setLatitude)
  await lock()
  await signInAgain(page)
  await see(page, 'Leave')
  await setLatitude(3.1)
  await expect(page.getByRole('status').getByText('Clocked Out')).toBeVisible()
  expect(session.steps.map(({ flag }) => flag)).toEqual([1, 4])

  // Who clocks in and puts the phone away doesn't begin to work hours later.
  await press(page, 'Time Tracker')
  await begin(page, 'Clock In')
  const { arrived, release } = control.hold(SESSION)
  await press(page, 'Marketing')
  await arrived
  await lock()
  release()
  await expect(unrecorded).toBeVisible()
  const comeBackTo = async (team: string) => {
    await press(page, 'OK')
    await signInAgain(page)
    await setLatitude(null)
    await press(page, 'Time Tracker')
    await begin(page, 'Clock In')
    await press(page, team)
  }
  // Nor at an office, which the phone finds only then.
  await comeBackTo('Head office')
  await lock()
  await setLatitude(3.1)
  await expect(unrecorded).toBeVisible()
  // Nor does anybody wait long for a position that the team doesn't need.
  await comeBackTo('Marketing')
  await see(page, 'Your shift is in progress')
  expect(control.calls.filter(({ body }) => body.process_flag === 1)).toHaveLength(1)
})

journey('takes each step once, though the server tells of it only later', async ({ page, company, control }) => {
  const clockIn = async () => {
    await begin(page, 'Clock In')
    await press(page, 'Marketing')
    await see(page, /^You are clocked in/)
    await press(page, 'Back', 'Time Tracker')
    await see(page, /^You are clocked in/)
    control.lag = 0
    await press(page, 'Try again')
    await see(page, 'Your shift is in progress')
    control.lag = HOUR
  }
  await openModule(page, 'aina', 'Time Tracker')
  await see(page, 'Session Log History')
  control.lag = HOUR
  await clockIn()
  const takeBreak = async () => {
    await press(page, 'Start Break', 'Yes')
    await see(page, "You're on your break")
    await press(page, 'Back', 'Time Tracker')
    await see(page, "You're on your break")
    await press(page, 'End Break', 'Yes')
    await see(page, 'Your shift is in progress')
  }
  await takeBreak()
  await takeBreak()
  await press(page, 'Clock Out', 'Done')
  await see(page, 'Clocked Out')
  await press(page, 'Done')
  await clockIn()
  const flags = company.timeTracking.sessions.slice(-2).map(({ steps }) => steps.map(({ flag }) => flag))
  expect(flags).toEqual([[1, 2, 3, 2, 3, 4], [1]])
})

journey('clocks out after leaving the last team, while the server fails', async ({ page, company, control }) => {
  const joshua = personNamed(company.people, 'joshua')
  joshua.manager = undefined
  await openModule(page, 'joshua', 'Time Tracker')
  await press(page, 'Clock Out')
  for (let look = 0; look < 2; look++) control.refuse(SESSION, 'Too many people clock out now.', 500)
  await press(page, 'Done')
  await see(page, 'Too many people clock out now.')
  await see(page, 'Clocked Out')
  expect(company.timeTracking.sessions.findLast(({ person }) => person === joshua)?.end).toBeDefined()
})

journey('is led away from a session that the company has deleted', async ({ page, company }) => {
  await openModule(page, 'joshua', 'Time Tracker')
  await see(page, 'Your shift is in progress')
  company.timeTracking.sessions = company.timeTracking.sessions.filter(({ end }) => end)
  await sendMessage(company, 'joshua', '', false)
  await see(page, 'There have been changes.')
  await press(page, 'OK')
  await see(page, 'Session Log History')
})

journey('stays on a break that has just begun, though an older answer comes late', async ({ page, company }) => {
  await openModule(page, 'melissa', 'Time Tracker')
  await press(page, 'Start Break')
  const answers = await holdAnswer(page, /timetracker\/timesheet/)
  await sendMessage(company, 'melissa', '', false)
  await answers.arrived
  await press(page, 'Yes')
  await see(page, "You're on your break")
  await answers.release()
  await see(page, "You're on your break")
})

journey('clocks in and out with the code at the gate', async ({ page, company, control }) => {
  const scan = async (code: string) => {
    await page.getByLabel('QR code').fill(code)
    await press(page, 'Read')
  }
  await openModule(page, 'aina', 'Time Tracker')
  await begin(page, 'QR Clock In')
  await press(page, 'Warehouse gate')
  await scan('CEF-COLD-6')
  await press(page, 'OK')
  await press(page, 'Warehouse gate')
  // The user is clocked in, though nobody hears of it, and goes back.
  loseTrack(control, CLOCK, SESSION)
  await scan('CEF-GATE-5')
  await expect(page.getByRole('alertdialog', { name: 'No reply' })).toBeVisible()
  await press(page, 'OK')
  await press(page, 'Back')
  await see(page, 'Your shift is in progress')
  // The server does what it is asked, and then fails.
  await page.route(/timetracker\/timesheet/, async (route) => {
    if (route.request().method() === 'GET') return route.fallback()
    await route.fetch()
    await route.fulfill({ status: 500, json: { status: 500, message: 'The system is busy.' } })
  })
  await press(page, 'Clock Out')
  await press(page, 'Done')
  await scan('CEF-GATE-5')
  await see(page, 'Clocked Out')
  await expect(page.getByRole('alertdialog')).toBeHidden()
  expect(company.timeTracking.sessions.at(-1)).toMatchObject({
    team: { name: 'Warehouse gate' },
    end: expect.any(Number),
  })
})

journey('clocks out, and leaves before the answer comes', async ({ page, control }) => {
  await openModule(page, 'melissa', 'Time Tracker')
  await press(page, 'Clock Out')
  await page.getByLabel('Description').fill('Visited Selera')
  await press(page, /^Project/)
  await expect(page.getByRole('button', { name: /^(Road show|Festive campaign)$/ })).toContainText([
    'Festive campaign',
    'Road show',
  ])
  await press(page, 'Road show')
  await expect(page.getByRole('button', { name: 'Project, Road show' })).toBeVisible()
  const { arrived, release } = control.hold(CLOCK)
  await press(page, 'Done')
  await arrived
  await expect(page.getByRole('dialog')).toBeHidden()
  await page.keyboard.press('Escape')
  await press(page, 'Leave')
  await see(page, 'Manage Leaves')
  release()
  await expect(page.getByRole('status').getByText('Clocked Out')).toBeVisible()
  await see(page, 'Manage Leaves')
})

journey('claims overtime at the end of a shift', async ({ page, company }) => {
  await openModule(page, 'bijay', 'Time Tracker')
  await press(page, 'Clock Out')
  await see(page, /^You are clocking out past the shift end time of/)
  await page.getByRole('radio', { name: 'Yes' }).click()
  await page.getByPlaceholder('I was working on...').fill('The oven was late')
  // It counts, though the server answers with an error.
  await page.route(/timetracker\/timesheet\?/, async (route) => {
    if (route.request().method() !== 'POST') return route.fallback()
    await route.fetch()
    await route.fulfill({ json: { status: 500, message: 'The system is busy.' } })
  })
  await press(page, 'Confirm')
  await see(page, 'Clocked Out')
  expect(company.timeTracking.claims.at(-1)).toMatchObject({ description: 'The oven was late', status: 0 })
  await page.keyboard.press('Escape')
  await see(page, 'Session Log History')
})

journey('hears that their hours were recorded without the overtime', async ({ page, control }) => {
  await openModule(page, 'bijay', 'Time Tracker')
  await press(page, 'Clock Out')
  const { arrived, release } = control.hold(CLOCK)
  await press(page, 'Confirm')
  await arrived
  await page.keyboard.press('Escape')
  await press(page, 'Clock Out')
  await page.getByRole('radio', { name: 'Yes' }).click()
  await page.getByPlaceholder('I was working on...').fill('The oven was late')
  await press(page, 'Confirm')
  release()
  await see(page, 'This has been recorded already, without what you have changed since.')
  expect(control.calls.filter(({ body }) => body.process_flag === 4)).toHaveLength(1)
})

journey('logs a session of their own, and describes one that was clocked', async ({ page, company, control }) => {
  const aina = personNamed(company.people, 'aina')
  const own = () => company.timeTracking.sessions.filter(({ person }) => person === aina)
  const count = own().length
  const chooseTime = async (box: RegExp, time: string) => {
    await press(page, box)
    await page.locator('input[type=datetime-local]').fill(time)
    await press(page, 'Confirm')
    await expect(page.locator('input[type=datetime-local]')).toBeHidden()
  }
  await openModule(page, 'aina', 'Time Tracker')
  const fill = async (end: string) => {
    await begin(page, 'Log Your Own Session')
    await chooseTime(/^Start Time/, dayjs().subtract(1, 'day').format('YYYY-MM-DDT09:00'))
    await chooseTime(/^End Time/, end)
    await choose(page, page.getByRole('button', { name: /^Team/ }), 'Marketing')
  }
  await fill(dayjs().add(1, 'day').format('YYYY-MM-DDT10:00'))
  await press(page, 'Save')
  await see(page, 'You are not allowed to create a manual timesheet for a future date and time')
  await press(page, 'OK')
  await chooseTime(/^End Time/, dayjs().subtract(1, 'day').format('YYYY-MM-DDT10:30'))
  await see(page, '01h : 30m : 00s')
  control.refuse(LOG, 'This month is closed.')
  await press(page, 'Save')
  await see(page, 'This month is closed.')
  await press(page, 'OK')
  // It has arrived, but nobody can say so. What is sent next corrects it.
  loseTrack(control, LOG, HISTORY)
  await page.getByRole('button', { name: 'Save' }).evaluate((save: HTMLElement) => {
    save.click()
    setTimeout(() => save.click())
  })
  await press(page, 'OK')
  await chooseTime(/^End Time/, dayjs().subtract(1, 'day').format('YYYY-MM-DDT11:00'))
  await press(page, 'Save')
  await expect(page.getByRole('alertdialog', { name: 'Success!. Your session was changed.' })).toBeVisible()
  await press(page, 'OK')
  await see(page, 'Session Log History')
  // Who doesn't know that it is there, and logs it once more, has worked once.
  await fill(dayjs().subtract(1, 'day').format('YYYY-MM-DDT11:00'))
  await press(page, 'Save', 'OK')
  await see(page, 'Session Log History')
  expect(own()).toHaveLength(count + 1)
  const { start, end = 0 } = own().at(-1)!
  expect(end - start).toBe(2 * HOUR)

  const mistake = own().find(({ description }) => description === 'By mistake')!
  await openMonth(page, dayjs(mistake.start))
  await press(page, /00h : 00m : 20s$/)
  await page.getByLabel('Description').fill('Opened the door')
  await press(page, 'Save')
  await press(page, 'OK')
  await see(page, /^00h : 00m : 20s$/)
  expect(mistake.description).toBe('Opened the door')
})

journey('logs the last night of a month, and where it was', async ({ page, control }) => {
  const midnight = dayjs().startOf('month')
  control.refusesEmptyLists = true
  await openModule(page, 'priya', 'Time Tracker')
  await begin(page, 'Log Your Own Session')
  for (const [box, time] of [
    [/^Start Time/, midnight.subtract(2, 'hours')],
    [/^End Time/, midnight],
  ] as const) {
    await press(page, box)
    await page.locator('input[type=datetime-local]').fill(time.format('YYYY-MM-DDTHH:mm'))
    await press(page, 'Confirm')
    await expect(page.locator('input[type=datetime-local]')).toBeHidden()
  }
  await choose(page, page.getByRole('button', { name: /^Team/ }), 'Marketing')
  const location = page.getByRole('button', { name: /^Location/ })
  await location.click()
  await choosePlace(page, 'Ipoh', 'Ipoh, Perak, Malaysia')
  await see(page, '4.5975, 101.0901')
  await location.click()
  await press(page, 'Done')
  await expect(location).toHaveAccessibleName('Location, Ipoh, Perak, Malaysia')
  await see(page, '4.5975, 101.0901')
  await press(page, 'Save', 'OK')
  // It belongs to the day on which it began.
  await see(page, 'No record found.')
  await openMonth(page, midnight.subtract(1, 'day'))
  await see(page, midnight.subtract(1, 'day').format('ddd, DD/MM/YYYY'))
})

journey('corrects a session that the company has corrected meanwhile', async ({ page, company }) => {
  const aina = personNamed(company.people, 'aina')
  const session = company.timeTracking.sessions.findLast((one) => one.person === aina && !one.steps.length)!
  await openModule(page, 'aina', 'Time Tracker')
  await openMonth(page, dayjs(session.start))
  await press(page, /^Manual Log Session.*01h : 54m : 30s$/)
  const end = (session.end! -= HOUR)
  await page.getByLabel('Description').fill('Tasted the menu')
  await press(page, 'Save', 'OK')
  await see(page, /^00h : 54m : 30s$/)
  expect(session).toMatchObject({ end, description: 'Tasted the menu' })
})

journey('finds the time tracker though the server fails', async ({ page, company, control }) => {
  const tile = page.getByRole('button', { name: 'Time Tracker' })
  const fail = (status = 500) =>
    page.route(/timetracker\/timesheet/, (route) => route.fulfill({ json: { status, message: 'Busy' } }))
  await page.clock.install()
  await page.goto('/')
  await fail()
  await signIn(page, 'aina')
  await expect(page.getByRole('button', { name: 'Leave' })).toBeVisible()
  await expect(tile).toBeHidden()
  // The inbox has the main screen start anew, which doesn't ask more often for that.
  await sendMessage(company, 'aina', '')
  await page.getByRole('tab', { name: 'Home' }).click()
  await expect(page.getByRole('button', { name: 'Leave' })).toBeVisible()
  await page.unrouteAll()
  control.calls.length = 0
  await expect(async () => {
    await page.clock.runFor(10_000)
    await expect(tile).toBeVisible({ timeout: 1000 })
  }).toPass()
  expect(control.calls.filter(({ path }) => path.endsWith('module-lists'))).toHaveLength(1)
  // Nor does a refusal say that there is none any more.
  for (const status of [500, 400]) {
    await fail(status)
    const answered = page.waitForResponse(/timetracker\/timesheet/)
    await page.reload()
    await signInAgain(page)
    await (await answered).finished()
    await waitUntilDrawn(page)
    await expect(tile).toBeVisible()
  }
})
