/*
 * Follows leave balances through the app for an employee, a manager and someone who acts for
 * another. Figures are read off the screen or follow from a joining date set in company, the data
 * that the server answers from, and are compared with what later screens show. Through control a
 * call can fail, be refused or be held back, and it has to be set up before the press that causes
 * the call. sendMessage makes an open screen load again or leads to a request.
 */
import { expect } from '@playwright/test'

import { now } from '../server/clock'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { search } from './search'
import { sendMessage } from './sendMessage'
import { signIn } from './signIn'

journey('looks at leave balances and how they come about', async ({ page, company, control }) => {
  await page.goto('/')
  await signIn(page, 'aina')

  control.disconnect('GET v1/users/leaves/balances')
  await press(page, 'Leave')
  await press(page, 'Try again')
  // A card that reads '12 of 14 days' gives left '12' and entitled '14'; the whole match comes
  // first and is skipped.
  const [, left, entitled] = (await page
    .getByText(/^\d.* of \d+ days$/)
    .first()
    .textContent())!.match(/(\S+) of (\S+)/)!
  await press(page, /^Annual Leave/)
  await expect(page.getByText(`${entitled} Days`, { exact: true }).first()).toBeVisible()
  // Label and figure stand in separate elements, and their joined text has no space between them.
  await expect(page.getByText(`Left${left} Days`)).toBeVisible()

  await press(page, 'Choose a leave type')
  control.refuse('GET v1/users/leaves/balances/special/:id', 'Special leave is being recounted.')
  await press(page, 'Special Leave')
  await expect(page.getByText('Special leave is being recounted.')).toBeVisible()
  await press(page, 'OK')
  // A type that can't be loaded leaves the one before it on the screen.
  await expect(page.getByRole('heading', { name: 'Annual Leave' })).toBeVisible()
  await press(page, 'Choose a leave type')
  await press(page, 'Unpaid Leave')
  await expect(page.getByRole('heading', { name: 'Taken' })).toBeVisible()
  await expect(page.getByRole('heading', { name: 'Entitlement' })).toBeHidden()

  await press(page, 'Back')
  await press(page, 'See more, Leave Balances')
  await press(page, 'Search')
  await page.getByRole('searchbox').fill('ANNUAL')
  const found = page.getByRole('button', { name: /days left$/ })
  // An array asks for exactly these elements, so a second hit would fail. The capitals typed above
  // must not matter.
  await expect(found).toHaveText([`Annual Leave${left} days left`])

  // A message opens a request of two days, which is withdrawn there.
  await sendMessage(company, 'aina', 'leave/1/4')
  await press(page, 'Withdraw Leave', 'Yes', 'OK')
  // left is a string, and without Number '12' + 2 would be '122' instead of 14. One hit also shows
  // that the search outlived the visit to the request.
  await expect(found).toHaveText([`Annual Leave${Number(left) + 2} days left`])
})

journey('opens no balance once the user has gone back', async ({ page, control }) => {
  await openModule(page, 'aina', 'Leave')
  const { arrived, release } = control.hold('GET v1/users/leaves/balances/:id')
  await press(page, /^Annual Leave/)
  // Escape has to come while the call is under way, not before it.
  await arrived
  await page.keyboard.press('Escape')
  // Listening starts before the release, or the answer could slip by.
  await Promise.all([page.waitForResponse(/leaves\/balances/), release()])
  await press(page, 'Leave')
  await expect(page.getByRole('heading', { name: 'Manage Leaves' })).toBeVisible()
})

journey("sees each report's own balances", async ({ page, company, control }) => {
  // Entitlement grows with the years of service. The date is reckoned from the server's clock, so
  // that both sides agree on today.
  const joined = (username: string, years: number) => {
    const person = company.people.find((one) => one.username === username)!
    person.joined = now().subtract(years, 'years').format('YYYY-MM-DD')
  }
  joined('aina', 0)
  joined('joshua', 10)
  // The parent element holds the label together with its number of days.
  const entitlement = page.getByText(`Entitlement for ${now().year()}`).locator('..')
  await openModule(page, 'farid', 'Leave')
  await press(page, 'Team Balances')
  await press(page, /Nur Aina/)
  await press(page, /^Annual Leave/)
  await expect(entitlement).toContainText('14 Days')
  await press(page, 'Back')
  await press(page, 'Back')

  control.disconnect('GET v1/users/leaves/balances/direct-reports/:id')
  await search(page, 'brand manager josh', /^Priya/)
  await press(page, /Joshua/)
  await press(page, 'Try again')
  await expect(page.getByRole('heading', { name: 'Joshua Lee Jun Hao' })).toBeVisible()
  // This route has one part more than the one above and serves a single balance. The refusal
  // counts for one call: the second press gets through.
  control.refuse('GET v1/users/leaves/balances/direct-reports/:id/:policy', 'Please wait a moment.')
  await press(page, /^Annual Leave/)
  await expect(page.getByText('Please wait a moment.')).toBeVisible()
  await press(page, 'OK')
  await press(page, /^Annual Leave/)
  // Ten years give 18 days and none give 14, so figures left over from Nur Aina would show.
  await expect(entitlement).toContainText('18 Days')
})

journey('finds the own balances again after acting for a manager', async ({ page, company }) => {
  // A newcomer has fewer days than the managing director.
  company.people.find(({ username }) => username === 'mei')!.joined = now().format('YYYY-MM-DD')
  const card = page.getByRole('button', { name: /^Annual Leave.* of \d+ days$/ })
  await openModule(page, 'mei', 'Leave')
  // Read before anyone else's figures have been loaded, to compare with at the end.
  const own = (await card.textContent())!
  await press(page, 'On Behalf Of')
  await press(page, /Rahim/)
  await expect(card).toBeHidden()
  await press(page, 'Apply for Leaves')
  await expect(page.getByText(/ON BEHALF OF/)).toBeVisible()
  await press(page, 'Back')
  await press(page, 'Back')
  await press(page, 'Back')
  await expect(card).toHaveText(own)
})

journey('says nothing when what a message is about can not be read anew', async ({ page, company, control }) => {
  async function openAndLoad(address: RegExp, ...names: (string | RegExp)[]) {
    const answer = page.waitForResponse(address)
    await press(page, ...names)
    await answer
    // The screen has taken it.
    await expect(page.locator('[inert]')).toHaveCount(0)
  }
  // Makes the open screen load again through a message and lets that call fail. The user didn't
  // ask for it, so no notice may appear.
  async function hearInVain(route: string, address: RegExp) {
    control.refuse(route, 'Not now', 500)
    const answer = page.waitForResponse(address)
    await sendMessage(company, 'aina', 'leave/1/4', false)
    // Makes sure that the refused answer did arrive; without it the missing notice would prove
    // nothing.
    expect(await (await answer).text()).toContain('Not now')
    // toBeHidden passes at once, so a late notice needs this time to show up.
    await page.waitForTimeout(300)
    await expect(page.getByText('Not now')).toBeHidden()
  }
  await openModule(page, 'aina', 'Leave')
  await press(page, /^Annual Leave/)
  await expect(page.getByText(/^Left/)).toBeVisible()
  // The digit tells the call for a single balance from that for the list.
  await hearInVain('GET v1/users/leaves/balances/:id', /balances\/\d/)

  await openAndLoad(/workandholidays/, 'Back', 'Apply for Leaves', /^Annual Leave/)
  await hearInVain('GET v1/users/leaves/workandholidays', /workandholidays/)

  await openAndLoad(/team.leave-requests/, 'Back', 'Back', 'Calendar')
  await hearInVain('GET v1/users/leaves/team/leave-requests', /team.leave-requests/)
})
