/*
 * Takes leave requests through their life in the app: asked for, approved, rejected, withdrawn,
 * cancelled and sent again, by the employee and the manager. The journeys act on the screen and
 * then look at company, the server's own data, to see what was really stored; some change that
 * data behind the page's back. With control they refuse calls, hold them or lose the reply, mostly
 * to see what the user is told when the outcome is in doubt. openList is the usual way in, and
 * requests are found by the number at the end of their code.
 */
import { expect, type Page } from '@playwright/test'
import dayjs from 'dayjs'

import { Status } from '../server/requests/approvals'
import { personNamed } from '../server/people'
import { chooseDate } from './chooseDate'
import { fillLeave } from './fillLeave'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { sendMessage } from './sendMessage'
import { signIn, signInAgain } from './signIn'
import { waitUntilDrawn } from './waitUntilDrawn'

async function openList(page: Page, username: string, list: string) {
  await openModule(page, username, 'Leave')
  await press(page, list)
}

/**
 * The fields for approving, rejecting and cancelling share this placeholder.
 */
const remarks = (page: Page) => page.getByPlaceholder('Enter your remarks here')

journey('asks for leave, and sees what the manager says', async ({ page, browser, company }) => {
  await openList(page, 'aina', 'Apply for Leaves')
  await fillLeave(page)
  await press(page, 'Submit')
  await press(page, 'Yes')
  await press(page, 'OK')
  // New requests are added at the end, so the last one is that just sent. It may be read only
  // after OK, when the server has answered.
  const { id, days } = company.leave.requests.at(-1)!
  // The code ends in the padded id: 23 finds '-00023', while the hyphen keeps out '-00123' and the
  // word boundary '-00230'.
  const request = new RegExp(`LV\\d+-0*${id}\\b.*Pending`)
  await press(page, request)
  await expect(page.getByText('Visiting my aunt')).toBeVisible()

  // A context of its own has its own storage, so the manager can be signed in while Aina's session
  // goes on.
  const manager = await (await browser.newContext()).newPage()
  await openList(manager, 'farid', 'Team Requests')
  await press(manager, 'Options')
  // The second of two quick taps doesn't open the request that lies below.
  await manager.getByRole('button', { name: 'Filter by Dates' }).dblclick()
  // Both ends get the first day of the leave, which narrows the list to requests that touch it.
  for (const field of ['Start Date', 'End Date']) {
    await press(manager, new RegExp(field))
    await chooseDate(manager, days[0]!.date)
  }
  await press(manager, 'Done')
  await manager.getByRole('tab', { name: 'Pending' }).click()
  await press(manager, 'Search')
  await manager.getByRole('searchbox').fill('nur aina')
  await expect(manager.getByRole('button', { name: /LV/ })).toHaveCount(1)
  await press(manager, request)
  // The first Approve opens the remarks, the second sends them and asks for a Yes.
  await press(manager, 'Approve')
  await remarks(manager).fill('Greetings to her')
  await press(manager, 'Approve')
  await press(manager, 'Yes')
  await press(manager, 'OK')
  // The list has loaded anew, without the search that the request was found with.
  await expect(manager.getByRole('tab', { name: 'All' })).toHaveAttribute('aria-selected', 'true')

  await press(page, 'Back')
  await press(page, 'Refresh')
  await press(page, new RegExp(`LV\\d+-0*${id}\\b.*Approved`))
  await press(page, 'View Approval Status')
  await expect(page.getByText('Request is Approved')).toBeVisible()
  await expect(page.getByText('Remarks: Greetings to her')).toBeVisible()
})

journey('keeps the remarks of a rejection through a silence and the lock', async ({ page, company, control }) => {
  // This is the server's own object, so its status can be checked later without loading anything.
  const request = company.leave.requests.find(({ id }) => id === 4)!
  // Has to come before the page loads, so that the app's timers run on the clock that is wound
  // forward below.
  await page.clock.install()
  await openList(page, 'farid', 'Team Requests')
  await press(page, /Nur Aina.*-00004/)
  const reject = async () => {
    await press(page, 'Reject')
    await press(page, 'Yes')
  }
  await press(page, 'Reject')
  await remarks(page).fill('The fair is on that day')
  await page.context().setOffline(true)
  await reject()
  await expect(page.getByRole('alertdialog')).toContainText('No Internet Connection')
  await page.context().setOffline(false)
  // The notice leads back out of the remarks, so Reject is pressed once to open them again and
  // once more within reject().
  await press(page, 'OK', 'Reject')
  // Never released: the server stays silent, and the decision isn't carried out.
  const { arrived } = control.hold('POST v1/users/leaves/approval-requests/:id/approve-or-reject')
  await reject()
  await arrived
  // One minute, enough for the app to give up waiting and say so.
  await page.clock.fastForward('01:00')
  await press(page, 'OK')
  expect(request.status).toBe(Status.pending)

  // Ten minutes without a touch lock the app. What was typed has to be there after signing in
  // again.
  await page.clock.fastForward('10:00')
  await signInAgain(page)
  await press(page, 'Leave', 'Team Requests', /Nur Aina.*-00004/, 'Reject')
  await expect(remarks(page)).toHaveValue('The fair is on that day')
  // The server carries out the rejection but its answer gets lost. After OK the app has to show
  // the request as rejected, though it was never told so.
  control.loseReply('POST v1/users/leaves/approval-requests/:id/approve-or-reject')
  await reject()
  await press(page, 'OK')
  expect(request).toMatchObject({ status: Status.rejected, approvals: [{ remarks: 'The fair is on that day' }] })
  await expect(page.getByText('Rejected').filter({ visible: true })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Reject', exact: true })).toBeHidden()
  await press(page, 'Back')
  await expect(page.getByRole('button', { name: /-00004.*Rejected/ })).toBeVisible()
})

journey('tells an approver that a leave is to be cancelled', async ({ page, company }) => {
  await openList(page, 'farid', 'Team Requests')
  await press(page, /Annual Leave Cancellation.*-00005.* Full Pending/)
  const summary = page.getByRole('main', { name: 'Leave Summary' })
  await expect(summary).toContainText('Annual Leave Cancellation')
  await expect(summary).toContainText(personNamed(company.people, 'aina').name)
  await press(page, 'View Approval Status')
  await expect(page.getByRole('heading', { name: 'Cancellation Request' })).toBeVisible()
  await expect(page.getByText('Request is Pending')).toBeVisible()

  await press(page, 'Back', 'Reject')
  await remarks(page).fill('You have to rest')
  await press(page, 'Reject')
  await expect(page.getByText(/^Reject the cancellation\? .* stay approved/)).toBeVisible()
  await press(page, 'No', 'Back', 'Bulk approve')
  // One ordinary request and one cancellation, so the question has to count 1 and not 2.
  for (const code of [/-00004/, /-00005/]) await page.getByRole('checkbox', { name: code }).click()
  await press(page, 'Approve Selected')
  await expect(page.getByText('Leaves that will be cancelled: 1')).toBeVisible()
  await press(page, 'Cancel', 'Cancel', /Cancellation.*-00005/, 'Approve', 'Approve')
  await expect(page.getByText(/^Approve the cancellation\? .* will be cancelled/)).toBeVisible()
  await press(page, 'Yes', 'OK')
  const leave = company.leave.requests.find(({ id }) => id === 5)!
  // A cancellation has a status of its own beside that of the leave.
  expect(leave.cancellation).toMatchObject({ status: Status.approved })
})

journey('closes nothing more when a decision ends after its approver went back', async ({ page, control }) => {
  await openList(page, 'farid', 'Team Requests')
  await press(page, /Nur Aina.*-00004/)
  const { arrived, release } = control.hold('POST v1/users/leaves/approval-requests/:id/approve-or-reject')
  await press(page, 'Approve', 'Approve', 'Yes')
  await arrived
  // The user leaves while the decision is still under way; only then may the server answer.
  await page.keyboard.press('Escape')
  release()
  // It could be taken for that of another request.
  await expect(page.getByRole('alertdialog')).toContainText(/-00004: Leave request/)
  await press(page, 'OK')
  await expect(page.getByRole('heading', { name: 'Team Requests' })).toBeVisible()
  // The list is still open: the late end of the decision closed neither it nor anything else.
  await expect(page.getByRole('button', { name: /-00004.*Approved/ })).toBeVisible()
})

journey(
  'approves several requests at once, and sees which ones wait when the reply is lost',
  async ({ page, company, control }) => {
    const approval = 'POST v1/users/leaves/approval-requests/bulk-approve'
    const find = (number: number) => company.leave.requests.find(({ id }) => id === number)!
    async function tick(...ids: number[]) {
      await press(page, 'Bulk approve')
      // The bracket after the code ends the number, so 4 finds '-00004)' but neither '-00014)' nor
      // '-00040)'.
      for (const id of ids) await page.getByRole('checkbox', { name: new RegExp(`-0*${id}\\)`) }).click()
    }
    const approve = () => press(page, 'Approve Selected', 'Yes')
    await openList(page, 'farid', 'Team Requests')
    await tick(4)
    await page.context().setOffline(true)
    await approve()
    await expect(page.getByRole('alertdialog')).toContainText('No Internet Connection')
    await page.context().setOffline(false)
    // Set while the notice is still open, before the next try. That try needs no new tick, as the
    // boxes stay ticked after a failure to connect.
    control.refuse(approval, 'The year is being closed.')
    await press(page, 'OK')
    await approve()
    await expect(page.getByText('The year is being closed.')).toBeVisible()
    await press(page, 'OK')
    // The phone's back button ends the ticking alone.
    await press(page, 'Bulk approve')
    await page.keyboard.press('Escape')

    // Here the server does approve, but the app can't know. It says so, and the list then shows
    // what became of the request.
    control.loseReply(approval)
    await tick(4)
    await approve()
    await expect(page.getByText('Your approval may have arrived all the same.')).toBeVisible()
    await press(page, 'OK')
    await expect(page.getByRole('button', { name: /-00004.*Approved/ })).toBeVisible()

    const { arrived, release } = control.hold(approval)
    await tick(10, 14)
    await approve()
    await arrived
    // A message opens one of them before that is done.
    await sendMessage(company, 'farid', 'leave/3/510')
    const decision = page.getByRole('button', { name: 'Approve', exact: true })
    await expect(decision).toBeVisible()
    release()
    await expect(page.getByText('Approved 2 requests')).toBeVisible()
    await press(page, 'OK')
    // The request that the message opened is decided by now, so it must not offer the decision any
    // longer.
    await expect(decision).toBeHidden()
    expect([find(4), find(10), find(14)].map(({ status }) => status)).toEqual(Array(3).fill(Status.approved))
  },
)

journey('approves a request although the server writes it anew each time', async ({ page, company }) => {
  const request = company.leave.requests.find(({ id }) => id === 4)!
  let loads = 0
  // Passes the real reply on with another description each time: 'Load 1', then 'Load 2'. The
  // single star stands for one part of the path, so neither the list nor the call that sends the
  // decision is touched.
  await page.route('**/approval-requests/*', async (route) => {
    const response = await route.fetch()
    const body = (await response.text()).replace(request.description, () => `Load ${++loads}`)
    await route.fulfill({ response, body })
  })
  await openList(page, 'farid', 'Team Requests')
  await press(page, /Nur Aina.*-00004/, 'Approve', 'Approve', 'Yes')
  await expect(page.getByText('Success!')).toBeVisible()
  expect(request.status).toBe(Status.approved)
})

journey('approves several requests only as they are listed', async ({ page, company, control }) => {
  const requests = [4, 10, 14].map((number) => company.leave.requests.find(({ id }) => id === number)!)
  const [changed, withdrawn, same] = requests
  const boxOf = ({ id }: { id: number }) => page.getByRole('checkbox', { name: new RegExp(`-0*${id}\\)`) })
  await openList(page, 'farid', 'Team Requests')
  await press(page, 'Bulk approve')
  for (const request of requests) await boxOf(request).click()
  // The server's data changes after the boxes were ticked, so the page still shows the old dates
  // and a request that is no longer pending.
  changed!.days = changed!.days.map((day) => ({ ...day, date: dayjs(day.date).add(1, 'year').format('YYYY-MM-DD') }))
  withdrawn!.status = Status.withdrawn
  // Counts the calls for the list itself; endsWith leaves out those for a single request.
  const looks = () => control.calls.filter(({ path }) => path.endsWith('leaves/approval-requests')).length
  const before = looks()
  await press(page, 'Approve Selected', 'Yes')
  await expect(page.getByText('There have been changes.')).toBeVisible()
  await press(page, 'OK')
  // Only the request that changed loses its tick, and it shows its new year. The withdrawn one
  // goes, the untouched one stays ticked, and nothing has been approved so far.
  await expect(boxOf(changed!)).not.toBeChecked()
  await expect(boxOf(changed!)).toContainText(dayjs(changed!.days[0]!.date).format('YYYY'))
  await expect(boxOf(withdrawn!)).toBeHidden()
  await expect(boxOf(same!)).toBeChecked()
  expect(same!.status).toBe(Status.pending)
  // Another one would move the rows under the finger.
  expect(looks()).toBe(before + 1)

  // The look at the list fails this time. What was last listed and ticked is approved all the
  // same.
  control.refuse('GET v1/users/leaves/approval-requests', 'Please ask later.')
  await press(page, 'Approve Selected', 'Yes')
  await expect(page.getByText('Approved 1 request')).toBeVisible()
  expect(requests.map(({ status }) => status)).toEqual([Status.pending, Status.withdrawn, Status.approved])
})

journey('moves no row while requests are being ticked', async ({ page, company, control }) => {
  const rows = page.getByRole('checkbox')
  await openList(page, 'farid', 'Team Requests')
  await page.getByRole('tab', { name: 'Pending' }).click()
  await expect(page.getByRole('button', { name: /-00004.*Pending/ })).toBeVisible()
  const { arrived, release } = control.hold('GET v1/users/leaves/approval-requests')
  // The message makes the list load again, and that call is held until ticking has begun.
  await sendMessage(company, 'farid', '', false)
  await arrived
  await press(page, 'Bulk approve')
  const first = await rows.first().textContent()
  // Finds the request behind the first row by its padded code: id 4 is looked for as '-00004)'.
  const { id } = company.leave.requests.find((request) => first!.includes(`-${String(request.id).padStart(5, '0')})`))!
  // Without this request a list drawn from the held reply would begin with another row.
  company.leave.requests = company.leave.requests.filter((request) => request.id !== id)
  const reply = page.waitForResponse(/approval-requests\?/)
  release()
  await (await reply).finished()
  // The reply has come in full, but a changed row would be seen only after the next drawing.
  await waitUntilDrawn(page)
  expect(await rows.first().textContent()).toBe(first)
})

journey('looks at files that could not be shown at first', async ({ page, company, control }) => {
  await openList(page, 'aina', 'My Requests')
  const request = company.leave.requests.findLast(
    ({ person, attachments }) => person.username === 'aina' && attachments.length,
  )!
  const files = request.attachments
  // The server hands out addresses that are valid for a time.
  const renew = (turn: number) => {
    request.attachments = files.map((file) => ({ ...file, file: `${file.file}?turn=${turn}` }))
  }
  renew(1)
  // Answers with a page of text in place of the file: the image fails in turn 1, the PDF in turns
  // 1 and 2. Each gets through only with a later address.
  await page.route(/png\?turn=1|pdf\?turn=[12]/, (route) => route.fulfill({ contentType: 'text/html', body: 'Sorry' }))
  await press(page, new RegExp(`LV\\d+-0*${request.id}\\b`), 'File.png')
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
  renew(2)
  // Asking for the same address again would fail again, so the request has to be loaded anew to
  // learn the next one.
  await press(page, 'Try again')
  await expect(page.getByRole('img', { name: 'Attachment' }).first()).toBeVisible()
  await expect(page.getByRole('progressbar')).toHaveCount(0)

  await press(page, 'Close', 'File.pdf')
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
  renew(3)
  await press(page, 'Try again')
  await expect(page.getByRole('region', { name: 'Document' })).toContainText('The patient is unfit for work.')

  // The request can still be read when neither it nor the file can be had.
  await press(page, 'Back')
  // Playwright tries the route added last first, so from here on this one answers for PDFs.
  await page.route('**/*.pdf?*', (route) => route.fulfill({ status: 403 }))
  await press(page, 'File.pdf')
  control.disconnect('GET v1/users/leaves/requests/:id')
  // Waits for the request itself to fail, so that going back is tested after both losses and not
  // before.
  const silence = page.waitForEvent('requestfailed')
  await press(page, 'Try again')
  await silence
  await press(page, 'Back')
  await expect(page.getByRole('button', { name: 'File.pdf' })).toBeVisible()
})

journey('withdraws a request and sends it again; cancels leave and thinks better of it', async ({ page, company }) => {
  const find = (number: number) => company.leave.requests.find(({ id }) => id === number)!
  await openList(page, 'aina', 'My Requests')
  const balance = page.getByText(/^\d+ of \d+ days$/).first()
  // parseInt stops at the first character that is no digit: '12 of 14 days' gives 12.
  const daysLeft = parseInt((await balance.textContent())!)
  await press(page, /-00004/)
  await press(page, 'Withdraw Leave')
  await expect(page.getByText('Withdraw 2 days leaves?')).toBeVisible()
  await press(page, 'Yes')
  await press(page, 'OK')
  // Waits for another row first. While the list loads, the withdrawn request would be hidden
  // anyway.
  await expect(page.getByRole('button', { name: /-00014/ })).toBeVisible()
  await expect(page.getByRole('button', { name: /-00004/ })).toBeHidden()

  await press(page, /-00001/)
  await press(page, 'Cancel Leave')
  await remarks(page).fill('The flight was cancelled')
  await press(page, 'Submit')
  await press(page, 'Yes')
  await press(page, 'OK')
  // The cancellation hangs on the leave that it is about; no new request is made. Withdrawing it
  // removes the field again, as is checked below.
  expect(find(1).cancellation).toMatchObject({ status: Status.pending })
  await press(page, /Annual Leave Cancellation.*-00001.*Pending/)
  await press(page, 'Withdraw Leave')
  await expect(page.getByText(/^Withdraw the cancellation/)).toBeVisible()
  await expect(page.getByText('Your leave stays approved.')).toBeVisible()
  await press(page, 'Yes')
  await press(page, 'OK')
  await expect(page.getByRole('button', { name: /-00001.*Approved/ })).toBeVisible()
  expect(find(1).cancellation).toBeUndefined()

  await press(page, 'Back')
  // The two days of the withdrawn request are back. The cancellation that was thought better of
  // changes nothing.
  await expect(balance).toContainText(`${daysLeft + 2} of`)
  await press(page, 'Withdrawn')
  await press(page, /-00004/)
  await press(page, 'Resubmit Leave')
  await press(page, 'Submit')
  await press(page, 'Yes')
  await press(page, 'OK')
  // Nothing was typed in the form, so days and description must have been taken over from the
  // withdrawn request.
  expect(company.leave.requests.at(-1)).toMatchObject({ days: find(4).days, description: find(4).description })
})

journey('sends a rejected request again above a half-filled form, which stays', async ({ page, company }) => {
  await openList(page, 'aina', 'Apply for Leaves')
  await fillLeave(page)
  // An afternoon, with the times from when until when.
  company.leave.requests.find(({ id }) => id === 8)!.status = Status.rejected
  await sendMessage(company, 'aina', 'leave/1/8')
  await press(page, 'Resubmit Leave')
  await press(page, 'Submit')
  await press(page, 'Yes')
  await press(page, 'OK')
  await expect(page.getByRole('heading', { name: 'My Requests' })).toBeVisible()
  await press(page, 'Back')
  // This text comes from fillLeave. The form that was sent again had its own description and must
  // not have overwritten it.
  await expect(page.getByLabel('Description')).toHaveValue('Visiting my aunt')
})

journey('takes the number in a push message for nothing but a number', async ({ page, company, control }) => {
  await page.goto('/')
  await signIn(page, 'aina')
  // Put into a path as it is, the question mark would cut the number to 4 and open a real request.
  // Encoded it becomes '4%3For%3D1', which no request has.
  await sendMessage(company, 'aina', 'leave/1/4?or=1')
  await expect(page.getByText('This request does not exist.')).toBeVisible()

  // Another server may read the beginning alone. What is sent then still goes to the address that was meant.
  await page.route('**/leaves/requests/4%3For%3D1', (route) =>
    route.continue({ url: route.request().url().replace('%3For%3D1', '') }),
  )
  await press(page, 'Try again')
  await press(page, 'Withdraw Leave')
  await press(page, 'Yes')
  // Even with request 4 on the screen, the withdrawal carries the full encoded number from the
  // message. It is polled for, since the call goes out some time after Yes.
  await expect.poll(() => control.calls.some(({ path }) => path.endsWith('/4%3For%3D1/withdraw'))).toBe(true)
})

journey('makes good two days off that were never asked for', async ({ page, company, control }) => {
  const { incomplete } = company.leave
  // The data holds one day to begin with. It is split from the rest, so that a second entry can be
  // made for the same person.
  const [{ day, ...missed }] = incomplete as [(typeof incomplete)[0]]
  const weekBefore = dayjs(day.date).subtract(7, 'days').format('YYYY-MM-DD')
  incomplete.push({ ...missed, id: 2, day: { ...day, date: weekBefore } })
  // With no other requests, the rows counted below are those sent here.
  Object.assign(company.leave, { requests: [], holidays: [] })
  const looks = () => control.calls.filter(({ path }) => path.endsWith('/in-progress')).length
  await openModule(page, missed.person.username, 'Leave')

  // Opening the module asks once whether days are missing, and each return from the list asks
  // again. The count is thus 1 and then 2 in the first round, 2 and then 3 in the second.
  for (const isLast of [false, true]) {
    await press(page, 'Submit Now')
    await press(page, /^Annual Leave.*days left$/)
    await page.getByLabel('Description').fill('I was ill')
    await press(page, 'Submit')
    await press(page, 'Yes')
    await press(page, 'OK')
    await expect(page.getByRole('button', { name: /Annual Leave.*Pending/ })).toHaveCount(isLast ? 2 : 1)
    // Whether there is more is asked when the list is left, or the question would open over it.
    expect(looks()).toBe(isLast ? 2 : 1)
    await press(page, 'Back')
    await expect.poll(looks).toBe(isLast ? 3 : 2)
  }
  await expect(page.getByRole('heading', { name: 'Manage Leaves' })).toBeVisible()
  // The days were made good in the order in which they were listed, and none is left over.
  expect(company.leave).toMatchObject({ incomplete: [], requests: [{ days: [day] }, { days: [{ date: weekBefore }] }] })
})
