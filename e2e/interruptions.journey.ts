/*
 * These journeys let something arrive at an awkward moment: a message while a question, form or
 * sheet is open, an answer after the user has left, or a second tap on a screen that has just
 * changed. They follow one pattern. A call is held or the page's clock is stopped, the
 * interruption comes, and then the call is released or the clock moved on to see whether the late
 * event still does harm. Changes are made directly to the company's objects, and a message then
 * tells the page to look again.
 */
import { expect, type Page } from '@playwright/test'

import { approvalId, decide, Status } from '../server/requests/approvals'
import { fillLeave } from './fillLeave'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { sendMessage } from './sendMessage'
import { signIn } from './signIn'

/** From now on time passes only as the journey says. */
async function stopClock(page: Page) {
  // The clock has to be installed before it can be paused. Once paused, timers in the page fire
  // only when a journey calls runFor.
  await page.clock.install()
  // Later than now, however long a busy browser takes to hear of it.
  await page.clock.pauseAt(Date.now() + 10_000)
}

journey(
  'a message takes an open question away, and what goes on below closes itself alone',
  async ({ page, company, control }) => {
    await openModule(page, 'farid', 'Leave')
    // The second Approve brings up the question, and nothing is sent until somebody says Yes to
    // it.
    await press(page, 'Team Requests', /Nur Aina.*-00004/, 'Approve', 'Approve')
    const question = page.getByText(/^Approve .* leaves\?$/)
    await expect(question).toBeVisible()

    // A link ends in the number of the approval, not of the request: 510 opens request 00010, and
    // 504 further down opens 00004.
    await sendMessage(company, 'farid', 'leave/3/510')
    // Screens further down stay in the document, so a number may match hidden text as well; the
    // filter keeps to what is in view.
    await expect(page.getByText(/-00010/).filter({ visible: true })).toBeVisible()
    await expect(question).toBeHidden()
    await press(page, 'Back')
    await expect(page.getByText(/-00004/).filter({ visible: true })).toBeVisible()
    // The question must be gone for good, not merely covered while the other summary lay on top.
    await expect(question).toBeHidden()
    expect(control.calls.filter(({ path }) => path.endsWith('/approve-or-reject'))).toEqual([])

    // What was typed stays when the message is about the very request.
    const remarks = page.getByPlaceholder('Enter your remarks here')
    await press(page, 'Reject')
    await remarks.fill('The fair is on that day')
    await sendMessage(company, 'farid', 'leave/3/504')
    await expect(remarks).toBeHidden()
    await press(page, 'Reject')
    await expect(remarks).toHaveValue('The fair is on that day')
    await press(page, 'Cancel')
    await expect(remarks).toBeHidden()

    // A decision that ends below another summary closes its own.
    const { arrived, release } = control.hold('POST v1/users/leaves/approval-requests/:id/approve-or-reject')
    await press(page, 'Approve', 'Approve', 'Yes')
    // The decision has to be under way before the message comes, or the summary that opens next
    // would not lie above a pending call.
    await arrived
    await sendMessage(company, 'farid', 'leave/3/510')
    await expect(page.getByText(/-00010/).filter({ visible: true })).toBeVisible()
    release()
    await press(page, 'OK')
    await expect(page.getByText(/-00010/).filter({ visible: true })).toBeVisible()
    // One step back leads to the list and not to request 00004, whose summary closed itself when
    // its decision ended.
    await press(page, 'Back')
    await expect(page.getByRole('heading', { name: 'Team Requests' })).toBeVisible()

    // Neither does what was chosen open above the message while the sheet still fades.
    await press(page, 'Options')
    // Stopped before the press, so the sheet can't finish fading, and what was chosen can't open,
    // until the messages are there.
    await stopClock(page)
    await press(page, 'Generate Report')
    // A second message at once isn't taken for a double tap.
    for (const id of [10, 14]) {
      await sendMessage(company, 'farid', `leave/3/${approvalId({ id })}`)
      await expect(page.getByText(`-000${id}`).filter({ visible: true })).toBeVisible()
    }
    // Whatever was put off by up to a second now gets its chance to open above the summary.
    await page.clock.runFor(1000)
    await expect(page.getByRole('heading', { name: 'Leave Summary' }).filter({ visible: true })).toBeVisible()

    // Nor does the second question about a request that is no longer on screen.
    await press(page, 'Approve', 'Approve')
    await sendMessage(company, 'farid', 'leave/3/510')
    await expect(page.getByText(/-00010/).filter({ visible: true })).toBeVisible()
    await page.clock.runFor(1000)
    await expect(question).toBeHidden()
  },
)

journey('a day off that was never asked for waits until a message is read', async ({ page, company }) => {
  // The server's data decide who has such a day off, so the name is read from there.
  const username = company.leave.incomplete[0]?.person.username ?? ''
  const submit = page.getByRole('button', { name: 'Submit Now' })
  await openModule(page, username, 'Leave')
  await expect(submit).toBeVisible()
  await stopClock(page)
  // With the clock stopped, what this tap is about to open is still pending when the message takes
  // the user to the inbox. The second that runs afterwards must not put it on top.
  await submit.click()
  await sendMessage(company, username, '')
  const inbox = page.getByRole('heading', { name: 'Notifications' }).filter({ visible: true })
  await expect(inbox).toBeVisible()
  await page.clock.runFor(1000)
  await expect(inbox).toBeVisible()
  await press(page, 'Back')
  await expect(submit).toBeVisible()
})

journey('a message that leads to the inbox leaves a way back to a half-filled form', async ({ page, company }) => {
  await openModule(page, 'aina', 'Leave')
  await press(page, 'Apply for Leaves')
  await fillLeave(page)
  await press(page, /^Select attachment type/)
  const sheet = page.getByRole('heading', { name: 'Select attachment type' })
  await expect(sheet).toBeVisible()

  await sendMessage(company, 'aina', '')
  await expect(page.getByRole('heading', { name: 'Notifications' })).toBeVisible()
  await expect(sheet).toBeHidden()
  await press(page, 'Back')
  // This is the text that fillLeave typed. The form survives below the inbox, while the sheet that
  // lay over it does not come back.
  await expect(page.getByLabel('Description')).toHaveValue('Visiting my aunt')
  await expect(sheet).toBeHidden()
})

journey('a request shows what a message says of it, on screen and in the list below', async ({ page, company }) => {
  await openModule(page, 'aina', 'Leave')
  await press(page, 'My Requests')
  await press(page, /-00004/)
  const withdraw = page.getByRole('button', { name: 'Withdraw Leave' })
  await expect(withdraw).toBeVisible()
  // This is the server's own object. Setting its status tells the page nothing; a message or a
  // return to the application makes it fetch the request again.
  const request = company.leave.requests.find(({ id }) => id === 4)!
  request.status = Status.rejected
  // False means that the message arrives without being tapped, so the user stays where they are
  // and the screen has to refresh in place. Without it the message is tapped and opened, as
  // happens below.
  await sendMessage(company, 'aina', 'leave/1/4', false)
  await expect(withdraw).toBeHidden()
  request.status = Status.pending
  await sendMessage(company, 'aina', 'leave/1/4')
  await expect(withdraw).toBeVisible()
  await press(page, 'Back')

  const row = page.getByRole('button', { name: /-00004/ })
  await page.getByRole('tab', { name: 'Pending' }).click()
  await expect(row).toContainText('Pending')
  request.status = Status.approved
  await sendMessage(company, 'aina', 'leave/1/4')
  await expect(page.getByRole('heading', { name: 'Leave Summary' })).toBeVisible()
  await press(page, 'Back')
  // The tab lists pending requests, so an approved one must drop out although the change was seen
  // on the screen above.
  await expect(row).toHaveCount(0)
  request.status = Status.pending
  await sendMessage(company, 'aina', 'leave/1/4', false)
  await expect(row).toContainText('Pending')

  // Nobody has sent word of it, and the user returns to the application by its icon.
  request.status = Status.approved
  // The page was not really hidden; the event alone has to make the application ask again.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await expect(row).toHaveCount(0)
  request.status = Status.pending
  await sendMessage(company, 'aina', 'leave/1/4', false)
  await expect(row).toContainText('Pending')

  // A message that the inbox doesn't hold any more opens the inbox instead.
  request.status = Status.approved
  // The first page of the inbox is now empty, so the tapped message can't be found there. The list
  // below must still learn of the approval.
  await page.route('**/notification-lists?page=1', (route) =>
    route.fulfill({ json: { status: 200, data: { lists: [], unread_notification_count: 0 } } }),
  )
  await sendMessage(company, 'aina', 'leave/1/4')
  await expect(page.getByRole('heading', { name: 'Notifications' })).toBeVisible()
  await press(page, 'Back')
  await expect(row).toHaveCount(0)
})

journey('a trip on screen shows the files that a message speaks of', async ({ page, company }) => {
  const trip = company.travel.trips.find(({ id }) => id === 4)!
  await openModule(page, 'aina', 'Travel')
  await press(page, 'My Requests')
  await press(page, /TR-00004/)
  await expect(page.getByRole('button', { name: 'Withdraw Request' })).toBeVisible()
  // The first message only arrives and the second is also tapped. The files are replaced each
  // time, so a screen that kept its old data would lack the new name.
  for (const [name, tapped] of [
    ['Ticket.pdf', false],
    ['Visa.pdf', true],
  ] as const) {
    trip.files = [{ name, url: '/pages/files/flight-ticket.pdf' }]
    await sendMessage(company, 'aina', 'travel/1/4', tapped)
    await expect(page.getByRole('button', { name })).toBeVisible()
  }
  // A single step back reaches the list, so the tapped message did not stack a second copy of the
  // trip on the first.
  await press(page, 'Back')
  await expect(page.getByRole('heading', { name: 'My Requests' })).toBeVisible()
})

journey('a timeline on screen shows the decision that a message speaks of', async ({ page, company }) => {
  const { leave, expenses, workflow } = company
  await page.goto('/')
  await signIn(page, 'aina')
  for (const [module, requests, number] of [
    ['Leave', leave.requests, 4],
    ['Expenses', expenses.claims, 3],
    ['Workflow', workflow.requests, 2],
  ] as const) {
    const request = requests.find(({ id }) => id === number)!
    // The word boundary keeps -00004 from matching a longer number such as -000042.
    await press(page, module, 'My Requests', new RegExp(`-0000${number}\\b`), 'View Approval Status')
    await expect(page.getByText('Request is Pending')).toBeVisible()
    decide(request, true, 'Well done', request.approvals[0]!.approver)
    // The link speaks of leave request 4 in all three rounds, so the timelines of Expenses and
    // Workflow must refresh on a message about something else.
    await sendMessage(company, 'aina', 'leave/1/4', false)
    await expect(page.getByText('Remarks: Well done')).toBeVisible()
    // Four screens were opened, from the module to the timeline, so four steps lead home, where
    // the next round starts.
    await press(page, 'Back', 'Back', 'Back', 'Back')
  }
})

journey('nothing below the overlay can be reached by keyboard', async ({ page, control }) => {
  await openModule(page, 'aina', 'Leave')
  await press(page, 'My Requests')
  await press(page, /-00004/)
  const withdraw = page.getByRole('button', { name: 'Withdraw Leave' })
  control.refuse('GET v1/users/leaves/requests/:id/withdraw', 'Not today')
  // Pressing a key on a locator focuses it first, so the whole exchange runs by keyboard. When the
  // refusal is dismissed, focus must return to the button that began it.
  for (const name of ['Withdraw Leave', 'Yes', 'OK']) await page.getByRole('button', { name }).press('Enter')
  await expect(withdraw).toBeFocused()

  const { arrived, release } = control.hold('GET v1/users/leaves/requests/:id/withdraw')
  await withdraw.press('Enter')
  await page.getByRole('button', { name: 'Yes' }).press('Enter')
  await arrived
  await expect(page.getByRole('dialog')).toBeHidden()
  // The script asks for focus directly, without the checks that a click would make. While the call
  // is pending the button must not take it.
  await withdraw.evaluate((button: HTMLElement) => button.focus())
  await expect(withdraw).not.toBeFocused()
  await expect(page.getByRole('status').getByText('Loading')).toBeAttached()
  release()
  await press(page, 'OK')
  await expect(page.getByRole('heading', { name: 'My Requests' })).toBeVisible()
})

journey('a lost connection is said aloud once, not by every screen', async ({ page, context }) => {
  // The last thing that the application fetches by itself.
  const messages = page.waitForResponse('**/development/messages?*')
  await openModule(page, 'aina', 'Leave')
  await messages
  await expect(page.getByRole('heading', { name: 'Leaves', exact: true })).toBeVisible()
  await context.setOffline(true)
  await expect(page.getByRole('status')).toContainText('No Internet Connection')
  await press(page, 'Back')
  await expect(page.getByRole('main', { name: 'Home' }).getByText('No Internet Connection')).toBeVisible()
  // The home screen shows the notice as plain text; the status has already announced it, so no
  // alert may repeat it.
  await expect(page.getByRole('alert')).toHaveCount(0)
})

journey('a late answer closes the form that asked, and no other', async ({ page, control }) => {
  await page.goto('/')
  const ask = async () => {
    await page.getByTestId('login_forgot_password_button').click()
    await page.getByTestId('reset_password_username_input').fill('aina')
  }
  await ask()
  const { arrived, release } = control.hold('POST auth/password/email')
  await page.getByTestId('reset_password_submit_button').click()
  // The server has the first request before its form is closed and a new one filled in. The answer
  // then opens its dialog, but the name in the second form must stay.
  await arrived
  await page.keyboard.press('Escape')
  await ask()
  release()
  await page.getByRole('alertdialog').getByRole('button').click()
  await expect(page.getByTestId('reset_password_username_input')).toHaveValue('aina')
})

journey('a position that comes after the user has gone back clocks nobody in', async ({ page, context, control }) => {
  await context.grantPermissions(['geolocation'])
  // The replacement must be in place before the application's scripts run. It answers when the
  // page receives the "found" event, so the journey chooses the moment at which the position
  // becomes known.
  await page.addInitScript(() => {
    const coords = { latitude: 3.1, longitude: 101.64, toJSON: () => coords }
    navigator.geolocation.getCurrentPosition = (tell) =>
      addEventListener('found', () => tell({ coords, timestamp: 0 } as unknown as GeolocationPosition))
  })
  await openModule(page, 'aina', 'Time Tracker')
  await press(page, 'Clock In')
  await press(page, 'Clock In')
  await press(page, 'Head office')
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible()
  await page.keyboard.press('Escape')
  await page.evaluate(() => dispatchEvent(new Event('found')))
  await press(page, 'Clock In')
  await expect(page.getByRole('dialog')).toBeVisible()
  // The dialog shows that the user can start afresh, and the list of calls shows that the late
  // position sent nothing.
  expect(control.calls.filter(({ method, path }) => method === 'POST' && path.endsWith('/timesheet'))).toEqual([])
})

journey(
  'a message that comes before a running session has opened is read first',
  async ({ page, company, control }) => {
    await page.goto('/')
    await signIn(page, 'melissa')
    await expect(page.getByRole('button', { name: 'Time Tracker' })).toBeVisible()
    const { arrived, release } = control.hold('GET v1/timetracker/timesheet')
    await press(page, 'Time Tracker')
    await arrived
    await sendMessage(company, 'melissa', '')
    const inbox = page.getByRole('heading', { name: 'Notifications' })
    await expect(inbox).toBeVisible()
    // The wait is set up before the release, so that the answer can't slip by unnoticed.
    const answered = page.waitForResponse(/timetracker\/timesheet/)
    release()
    await answered
    // That a screen does not open can't be waited for, so the late answer gets a moment to do its
    // harm.
    await page.waitForTimeout(300)
    await expect(inbox).toBeVisible()
    await press(page, 'Back')
    await expect(page.getByRole('button', { name: 'Clock Out' })).toBeVisible()
  },
)

journey('the second of two quick taps hits nothing on the screen that the first has brought', async ({ page }) => {
  const tile = page.getByRole('button', { name: 'Expenses', exact: true })
  // There the application lies in the middle.
  await page.setViewportSize({ width: 1024, height: 844 })
  await page.goto('/')
  await signIn(page, 'farid')
  // Once its code has come, the screen opens at once.
  await press(page, 'Expenses', 'Back')
  // The second click lands on the same spot, where the new screen now lies. Team Requests in view
  // means that it opened nothing further.
  await tile.dblclick()
  await expect(page.getByRole('button', { name: 'Team Requests' })).toBeVisible()
  await page.getByRole('button', { name: 'Back', exact: true }).dblclick()
  await expect(tile).toBeVisible()
  // The taps were swallowed only briefly: the menu must respond as usual afterwards.
  await press(page, 'Menu', 'About')
  await expect(page.getByRole('heading', { name: 'About' })).toBeVisible()

  await press(page, 'Back', 'Leave', 'Apply for Leaves')
  // The search field has to outlast the second tap, or there would be nothing to fill in; the
  // double tap on Cancel likewise must not leave the screen.
  await page.getByRole('button', { name: 'Search' }).dblclick()
  await page.getByRole('searchbox').fill('Annual')
  await page.getByRole('button', { name: 'Cancel' }).dblclick()
  await expect(page.getByRole('heading', { name: 'My Leaves' })).toBeVisible()
})
