/*
 * Applies for leave in a browser while the calendar, the replies or the requests on the server
 * change underneath. Each journey empties the calendar first, picks days with chooseDays, fills in
 * the form and sends it with submit; then it compares the screen with company.leave.requests, the
 * same data that the server answers from. Tests change that data directly to play another person
 * or a moved holiday, and use `control` to lose, hold or refuse replies. What is set up for a
 * request has to stand before the tap that sends it.
 */
import { expect, type Page } from '@playwright/test'
import dayjs, { type Dayjs } from 'dayjs'

import { addRequest } from '../server/areas/leave/apply'
import { annual } from '../server/areas/leave/policies'
import type { Company } from '../server/company'
import { personNamed } from '../server/people'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { signInAgain } from './signIn'
import { submitInVain } from './submitInVain'

/** Asked before a leave is sent, too. */
const CALENDAR = 'GET v1/users/leaves/workandholidays'
const PICTURE = 'server/pages/pictures/medical-card.png'

/** Early in the next month, so that no year ends before the week is over. */
const thursday = dayjs().add(1, 'month').startOf('month').add(6, 'days').day(4)
/**
 * That Thursday falls between the 5th and the 11th. So -3 is the Monday before it, 1 the Friday, 4
 * the Monday after and 5 the Tuesday, and even 11, the Monday after that, stays in the same month.
 */
const later = (days: number) => thursday.add(days, 'days')
const write = (day: Dayjs) => day.format('YYYY-MM-DD')

/** Nobody is away, and the Monday after is a holiday. */
const clearCalendar = ({ leave }: Company) =>
  Object.assign(leave, { requests: [], holidays: [{ date: write(later(4)), name: 'Founding Day' }] })

/**
 * Starts on the first page of the leave module and ends on the form. It turns the calendar by one
 * month only, so both days must lie in the next one. For a single day, `first` and `last` are the
 * same and that day is tapped twice.
 */
async function chooseDays(page: Page, policy: string, first: Dayjs, last: Dayjs) {
  await page.getByTestId('leave_actions_apply').click()
  await expect(page.getByRole('heading', { name: 'My Leaves' })).toBeVisible()
  await page.getByRole('button', { name: policy }).filter({ visible: true }).click()
  await press(page, 'Next month')
  for (const day of [first, last]) await press(page, day.format('dddd D MMMM YYYY'))
  await press(page, 'Next')
}

async function attachPicture(page: Page) {
  await press(page, /^Select attachment type/)
  const chooser = page.waitForEvent('filechooser')
  await press(page, 'Choose From Library')
  await (await chooser).setFiles(PICTURE)
  // Waits until the form lists the picture, so that saving or sending can't overtake it.
  await expect(page.getByRole('button', { name: 'medical-card.png', exact: true })).toBeVisible()
}

/**
 * The first tap only asks; "Yes" sends. The page may still be busy when this returns, so callers
 * wait for what they expect.
 */
async function submit(page: Page) {
  await press(page, 'Submit')
  await press(page, 'Yes')
}

journey('applies for leave over a weekend and a holiday', async ({ page, company, control }) => {
  clearCalendar(company)
  await openModule(page, 'aina', 'Leave')
  await chooseDays(page, 'Annual Leave', thursday, later(5))
  // Thursday to Tuesday spans six days: without Saturday, Sunday and the holiday on Monday, 3 are
  // left. The last "AM" belongs to Tuesday.
  await expect(page.getByRole('button', { name: 'Duration 3 days' })).toBeVisible()
  await page.getByRole('radio', { name: 'AM' }).last().click()
  await page.getByLabel('Description').fill('Family visit')

  // Over the calendar, which keeps the days as they were entered, and the half that was chosen.
  await submitInVain(page, control, 'POST v1/users/leaves/apply', submit, ['Back', 'Back'])
  // Nothing is entered again, so the description and the half day that are checked below must have
  // survived the failed attempt.
  await press(page, 'Next')
  await submit(page)
  await expect(page.getByText('Leave has been submitted for review')).toBeVisible()
  await press(page, 'OK')

  await expect(page.getByRole('heading', { name: 'My Requests' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Annual Leave' }).filter({ hasText: 'Pending' })).toBeVisible()
  // A part of 0 is a whole day, 1 the morning and 2, further down, the afternoon. The lists must
  // also have the same length, so a weekend day or a second request would fail here.
  expect(company.leave.requests).toMatchObject([
    {
      description: 'Family visit',
      days: [
        { date: write(thursday), part: 0 },
        { date: write(later(1)), part: 0 },
        { date: write(later(5)), part: 1 },
      ],
    },
  ])
})

journey('finds a request whose reply was lost, and its days taken', async ({ page, company, control }) => {
  clearCalendar(company)
  await openModule(page, 'aina', 'Leave')
  await chooseDays(page, 'Annual Leave', thursday, later(1))
  await page.getByRole('radio', { name: 'AM' }).first().click()
  await page.getByLabel('Description').fill('Family visit')
  const balance = page.getByText('Current Balance').locator('..')
  // The parent's text runs label and number together. Without the label, parseFloat reads the
  // number and ignores what follows it.
  const before = parseFloat((await balance.textContent())!.replace('Current Balance', ''))
  control.loseReply('POST v1/users/leaves/apply')
  // Each hold takes one request. The first lets the calendar request pass that comes before
  // sending; the second stops the one that follows the lost reply.
  control.hold(CALENDAR).release()
  const { arrived, release } = control.hold(CALENDAR)
  await submit(page)
  await arrived
  // Closed while the calendar is still held, so that the list opens before the form knows what
  // became of the request. Released any earlier, the form might already be done.
  await press(page, 'OK')
  release()
  await expect(page.getByRole('button', { name: 'Annual Leave' }).filter({ hasText: 'Pending' })).toBeVisible()
  await press(page, 'Back')
  // On the button that sent it, or on the page where that was still busy when the list opened.
  await expect(page.locator('[aria-label=Summary]:focus-within')).toBeVisible()
  await expect(page.getByLabel('Description')).toHaveValue('Family visit')

  // Not even the afternoon takes the place of the morning.
  const [first, last] = [thursday, later(1)].map((day) => day.format('D MMM YYYY'))
  await expect(page.getByText(`No longer available: ${first} (AM), ${last}`)).toBeVisible()
  // The morning of Thursday and the whole of Friday cost 0.5 + 1 = 1.5 days, though no reply ever
  // confirmed them.
  await expect(balance).toContainText(String(before - 1.5))
  await submit(page)
  await press(page, 'OK')
  // Sending once more from the same form has added no second request.
  expect(company.leave.requests).toHaveLength(1)
  await press(page, /^Edit/)
  const day = later(1).format('dddd D MMMM YYYY')
  await expect(page.getByRole('button', { name: `${day}, already applied for` })).toBeDisabled()
  await expect(page.getByRole('button', { name: 'Next', exact: true })).toBeHidden()

  // With other days it is still the request that was sent.
  await press(page, later(5).format('dddd D MMMM YYYY'), 'Next', 'Submit')
  await expect(page.getByText('It may have been sent before.')).toBeVisible()
})

journey('applies for leave though the server hands out no calendar', async ({ page, company }) => {
  clearCalendar(company)
  // The reply itself has HTTP status 200, and only its body speaks of 404, so the page has to cope
  // with an answer that holds no calendar.
  await page.route(/workandholidays/, (route) => route.fulfill({ json: { status: 404, message: 'No record found.' } }))
  await openModule(page, 'aina', 'Leave')
  await chooseDays(page, 'Annual Leave', thursday, thursday)
  await page.getByLabel('Description').fill('Family visit')
  await submit(page)
  await press(page, 'OK')
  expect(company.leave.requests).toHaveLength(1)
})

journey('asks for no day that a lost request has taken, however late it hears', async ({ page, company, control }) => {
  clearCalendar(company)
  await openModule(page, 'aina', 'Leave')
  await chooseDays(page, 'Annual Leave', thursday, thursday)
  await page.getByLabel('Description').fill('Family visit')
  control.loseReply('POST v1/users/leaves/apply')
  // Lets the calendar request before sending pass; the two refusals then meet the next ones, so
  // neither the form nor the calendar learns that Thursday is taken.
  control.hold(CALENDAR).release()
  // Once for the form, once for the calendar.
  for (const message of ['Not now', 'Not yet']) control.refuse(CALENDAR, message)
  await submit(page)
  await press(page, 'OK', 'Back', /^Edit/, 'Next')
  // Now the calendar answers again, and the request for it before sending is what uncovers the
  // taken day.
  await submit(page)
  await expect(page.getByText(/^The days that are available have changed/)).toBeVisible()
  expect(company.leave.requests).toHaveLength(1)
})

journey('offers no other days in place of those that an assistant has asked for', async ({ page, company }) => {
  clearCalendar(company)
  await openModule(page, 'aina', 'Leave')
  // Every day of it counts, so that the days after it could be had.
  await chooseDays(page, 'Hospitalisation Leave', later(-3), later(-1))
  await attachPicture(page)
  // Put straight into the company's data, so the open form still believes that Monday to Wednesday
  // are free until it sends.
  addRequest(company.leave, {
    person: personNamed(company.people, 'aina'),
    policy: annual,
    days: [-3, -2, -1].map((day) => ({ date: write(later(day)), part: 0 })),
    description: '',
    attachments: [],
    submittedAt: write(dayjs()),
  })
  await submit(page)
  await press(page, 'OK', /^Edit/)
  // The choice is emptied and not moved on to the Thursday after it, and without days there is no
  // way back to the form.
  await expect(page.getByText('Please select start date and end date')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Next', exact: true })).toBeHidden()
})

journey('keeps a draft with a picture, and sends it after a restart', async ({ page, company }) => {
  clearCalendar(company)
  await openModule(page, 'aina', 'Leave')
  await chooseDays(page, 'Medical Leave', thursday, later(1))
  await page.getByLabel('Description').fill('Fever')
  await page.getByRole('radio', { name: 'PM' }).first().click()
  // The sheet comes back though it hasn't quite gone.
  await press(page, /^Select attachment type/, 'Close')
  await attachPicture(page)
  await press(page, 'Save')
  await press(page, 'Yes')
  await press(page, 'OK')
  await expect(page.getByRole('heading', { name: 'Drafts' })).toBeVisible()

  await page.reload()
  await signInAgain(page)
  await press(page, 'Leave')
  await press(page, 'Drafts')
  // The policy has a button of the same name; "Saved on" tells the draft from it.
  await page.getByRole('button', { name: 'Medical Leave' }).filter({ hasText: 'Saved on' }).click()
  await expect(page.getByRole('button', { name: 'medical-card.png', exact: true })).toBeVisible()
  await submit(page)
  await press(page, 'OK')
  await expect(page.getByRole('heading', { name: 'My Requests' })).toBeVisible()
  // Thursday's afternoon and the whole of Friday, with exactly one attachment: the draft has kept
  // all of it through the reload.
  expect(company.leave.requests).toMatchObject([
    { description: 'Fever', days: [{ part: 2 }, { part: 0 }], attachments: [{}] },
  ])

  await press(page, 'Back')
  await press(page, 'Drafts')
  // Sending a draft also removes it.
  await expect(page.getByRole('main').getByText('Nothing is here yet')).toBeVisible()
})

journey('a draft that has arrived without a reply asks for no other days', async ({ page, company, control }) => {
  clearCalendar(company)
  await openModule(page, 'aina', 'Leave')
  // Every day of it counts, so that the days after it could be had.
  await chooseDays(page, 'Hospitalisation Leave', later(-3), later(-1))
  await attachPicture(page)
  await press(page, 'Save', 'Yes', 'OK')
  // Looked up anew at each use, so it also finds the draft after the way back from the form.
  const draft = page.getByRole('button', { name: 'Hospitalisation Leave' }).filter({ hasText: 'Saved on' })
  await draft.click()
  control.loseReply('POST v1/users/leaves/apply')
  await submit(page)
  await press(page, 'OK', 'Back', 'Back', 'Back')

  await draft.click()
  const [first, last] = [later(-3), later(-1)].map((day) => day.format('D MMM YYYY'))
  await expect(page.getByText(`No longer available: ${first} - ${last}`)).toBeVisible()
  await submit(page)
  await expect(page.getByText(/^This date is already/)).toBeVisible()
  await press(page, 'OK')
  // The form looks once more for what the server may tell of only later.
  await page.waitForTimeout(5000)

  // Each time others are free than those on screen: one more, all of them, or as many as before.
  const sent = company.leave.requests[0]!
  // The three entries are cut before the first round overwrites sent.days, so they come from the
  // days as sent: first only Monday is taken, then nothing, then only Tuesday. Each round has to
  // stop at the message, as the days on screen no longer fit.
  for (const taken of [sent.days.slice(0, 1), [], sent.days.slice(1, 2)]) {
    sent.days = taken
    await submit(page)
    await expect(page.getByText(/^The days that are available have changed/)).toBeVisible()
    await press(page, 'OK')
  }
  expect(company.leave.requests).toHaveLength(1)

  // A tap on the last day adds none in place of the one that is taken.
  await press(page, /^Edit/, later(-1).format('dddd D MMMM YYYY'), 'Next')
  // Tuesday is still taken from the last round, which leaves Monday and Wednesday.
  await expect(page.getByRole('button', { name: 'Duration 2 days' })).toBeVisible()
})

journey('sees the half days that it asks for, however long the leave grows', async ({ page, company }) => {
  clearCalendar(company)
  await openModule(page, 'aina', 'Leave')
  await chooseDays(page, 'Family Care Leave', later(-3), later(-2))
  // Two mornings make one day. With Wednesday and Thursday added as whole days, 0.5 + 0.5 + 1 + 1
  // gives the 3 days expected below.
  for (const day of [0, 1]) await page.getByRole('radio', { name: 'AM' }).nth(day).click()
  await press(page, /^Edit/)
  for (const day of [later(-3), later(0)]) await press(page, day.format('dddd D MMMM YYYY'))
  await press(page, 'Next')
  // More than the policy has left: what other policies give is taken in whole days.
  await expect(page.getByRole('button', { name: 'Duration 3 days' })).toBeVisible()
  // Each round turns the first remaining half day into a whole one: Monday gives 3.5, and Tuesday,
  // by then the first that isn't "Full", gives 4.
  for (const days of [3.5, 4]) {
    await page.getByRole('radio', { name: 'Full', checked: false }).first().click()
    await expect(page.getByRole('button', { name: `Duration ${days} days` })).toBeVisible()
  }
})

journey('a holiday that moves changes the days of a leave that is sent later', async ({ page, company }) => {
  clearCalendar(company)
  // Changes the holiday that the server answers from; an open page notices only when it next asks.
  const move = (days: number) => (company.leave.holidays[0]!.date = write(later(days)))
  const duration = (days: number) => page.getByRole('button', { name: `Duration ${days} days` })
  const drafts = page.getByRole('button', { name: /Saved on/ })
  const goOn = () => press(page, /^Edit/, 'Next')
  await openModule(page, 'aina', 'Leave')
  await chooseDays(page, 'Annual Leave', thursday, later(5))
  await press(page, 'Save', 'Yes', 'OK')
  move(11)
  await drafts.click()
  // The draft was saved with 3 days. With the holiday moved out of the period, Monday counts, too.
  await expect(duration(4)).toBeVisible()
  await goOn()
  await expect(duration(4)).toBeVisible()
  // Monday is a day like the others.
  await page.getByRole('radio', { name: 'AM' }).nth(2).click()
  await expect(duration(3.5)).toBeVisible()
  // It moves again while the form is open.
  move(1)
  await submit(page)
  await expect(page.getByText(/^The days that are available have changed/)).toBeVisible()
  await press(page, 'OK')
  // Friday is now the holiday: Thursday, the morning of Monday and Tuesday make 1 + 0.5 + 1. The
  // half stays with Monday, although that is now the second day and no longer the third.
  await expect(duration(2.5)).toBeVisible()
  await submit(page)
  await press(page, 'OK')
  expect(company.leave.requests.map(({ days }) => days)).toMatchObject([
    [{ date: write(thursday) }, { date: write(later(4)), part: 1 }, { date: write(later(5)) }],
  ])

  // A leave of three days goes on for the one that it loses.
  company.leave.requests = []
  await press(page, 'Back')
  // Only Thursday is tapped, and still three days are sent in the end.
  await chooseDays(page, 'Marriage Leave', thursday, thursday)
  await attachPicture(page)
  await press(page, 'Save', 'Yes', 'OK')
  // Makes Thursday the holiday and gives Friday back. Three working days from there are Friday,
  // Monday and Tuesday, which are 1, 4 and 5.
  move(0)
  // A click needs exactly one match, so the draft that was sent before must be gone by now.
  await drafts.click()
  await expect(page.getByText(`No longer available: ${thursday.format('D MMM YYYY')}`)).toBeVisible()
  await submit(page)
  await expect(page.getByText('Leave has been submitted for review')).toBeVisible()
  expect(company.leave.requests[0]!.days.map(({ date }) => date)).toEqual([1, 4, 5].map((day) => write(later(day))))
})
