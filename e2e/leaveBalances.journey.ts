import { expect } from '@playwright/test'

import { now } from '../server/clock'
import { journey } from './journey'
import { signIn } from './signIn'

journey('looks at leave balances and how they come about', async ({ page, control }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click()
  await page.goto('/')
  await signIn(page, 'aina')

  control.disconnect('GET v1/users/leaves/balances')
  await press('Leave')
  await press('Try again')
  const [, left, entitled] = (await page
    .getByText(/^\d.* of \d+ days$/)
    .first()
    .textContent())!.match(/(\S+) of (\S+)/)!
  await press(/^Annual Leave/)
  await expect(page.getByText(`${entitled} Days`, { exact: true }).first()).toBeVisible()
  await expect(page.getByText(`Left${left} Days`)).toBeVisible()

  await press('Choose a leave type')
  control.refuse('GET v1/users/leaves/balances/special/:id', 'Special leave is being recounted.')
  await press('Special Leave')
  await expect(page.getByText('Special leave is being recounted.')).toBeVisible()
  await press('OK')
  await expect(page.getByRole('heading', { name: 'Annual Leave' })).toBeVisible()
  await press('Choose a leave type')
  await press('Unpaid Leave')
  await expect(page.getByRole('heading', { name: 'Taken' })).toBeVisible()
  await expect(page.getByRole('heading', { name: 'Entitlement' })).toBeHidden()

  await press('Back')
  await press('See more')
  await press('Search')
  await page.getByRole('searchbox').fill('ANNUAL')
  await expect(page.getByRole('button', { name: /days left$/ })).toHaveText([`Annual Leave${left} days left`])
})

journey('opens no balances once the user has gone back', async ({ page, control }) => {
  const press = (name: string) => page.getByRole('button', { name }).click()
  await page.goto('/')
  await signIn(page, 'aina')
  await press('Leave')
  await expect(page.getByText(/ of \d+ days$/).first()).toBeVisible()
  const { arrived, release } = control.hold('GET v1/users/leaves/balances')
  await press('See more')
  await arrived
  await page.keyboard.press('Escape')
  await Promise.all([page.waitForResponse(/leaves\/balances/), release()])
  await press('Leave')
  await expect(page.getByRole('heading', { name: 'Manage Leaves' })).toBeVisible()
})

journey("sees each report's own balances", async ({ page, company, control }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click()
  const joined = (username: string, years: number) => {
    const person = company.people.find((one) => one.username === username)!
    person.joined = now().subtract(years, 'years').format('YYYY-MM-DD')
  }
  joined('aina', 0)
  joined('joshua', 10)
  const entitlement = page.getByText(`Entitlement for ${now().year()}`).locator('..')
  await page.goto('/')
  await signIn(page, 'farid')
  await press('Leave')
  await press('Team Balances')
  await press(/Nur Aina/)
  await press(/^Annual Leave/)
  await expect(entitlement).toContainText('14 Days')
  await press('Back')
  await press('Back')

  control.disconnect('GET v1/users/leaves/balances/direct-reports/:id')
  await page.getByRole('searchbox').fill('brand manager josh')
  await press(/Joshua/)
  await press('OK')
  await press(/Joshua/)
  await expect(page.getByRole('heading', { name: 'Joshua Lee Jun Hao' })).toBeVisible()
  control.refuse('GET v1/users/leaves/balances/direct-reports/:id/:policy', 'Please wait a moment.')
  await press(/^Annual Leave/)
  await expect(page.getByText('Please wait a moment.')).toBeVisible()
  await press('OK')
  await press(/^Annual Leave/)
  await expect(entitlement).toContainText('18 Days')
})

journey('finds the own balances again after acting for a manager', async ({ page, company }) => {
  // A newcomer has fewer days than the managing director.
  company.people.find(({ username }) => username === 'mei')!.joined = now().format('YYYY-MM-DD')
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click()
  const card = page.getByRole('button', { name: /^Annual Leave.* of \d+ days$/ })
  await page.goto('/')
  await signIn(page, 'mei')
  await press('Leave')
  const own = (await card.textContent())!
  await press('On Behalf Of')
  await press(/Rahim/)
  await expect(card).toBeHidden()
  await press('Apply for Leaves')
  await expect(page.getByText(/ON BEHALF OF/)).toBeVisible()
  await press('Back')
  await press('Back')
  await press('Back')
  await expect(card).toHaveText(own)
})
