import { expect } from '@playwright/test'

import { journey } from './journey'
import { signIn } from './signIn'

journey("decides on a team's request in its manager's place", async ({ page, company, control }) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click()
  const request = () => page.getByRole('button', { name: /Nur Aina.*00004/ })
  await page.goto('/')
  await signIn(page, 'mei')
  await press('Leave')
  await press('On Behalf Of')
  await press('View All Team Request')
  await page.getByRole('tab', { name: 'Pending' }).click()
  await press('Search')
  await page.getByRole('searchbox').fill('aina')
  await expect(request()).toContainText('Manager: Ahmad Farid bin Yunus')
  await request().click()
  await expect(page.getByText('ON BEHALF OF AHMAD FARID BIN YUNUS')).toBeVisible()

  await press('Approve')
  await press('Approve')
  await press('Yes')
  await press('OK')

  await page.getByRole('tab', { name: 'Approved' }).click()
  await expect(request()).toBeVisible()
  const { employmentId } = company.people.find(({ username }) => username === 'farid')!
  const sent = control.calls.find(({ path }) => path.endsWith('approve-or-reject'))
  expect(sent?.query.get('pa_manager_employment_id')).toBe(String(employmentId))
})
