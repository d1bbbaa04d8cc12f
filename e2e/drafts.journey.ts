import { expect } from '@playwright/test'

import { journey } from './journey'
import { signIn } from './signIn'

journey('keeps a draft on the device, for its owner alone', async ({ page }) => {
  const press = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click()
  const draft = page.getByRole('button', { name: /^Annual Leave.*Saved on/ })
  async function openDrafts() {
    await press('Leave')
    await press('Drafts')
  }

  await page.goto('/')
  await signIn(page, 'aina')
  await press('Leave')
  await press('Apply for Leaves')
  await press(/^Annual Leave.* left$/)
  await press('Next month')
  // A day of which the calendar says nothing is an ordinary working day.
  const workingDays = page.getByRole('button', { name: /^\w+day \d+ \w+ \d+$/ })
  await workingDays.first().click()
  await press('Next')
  await page.getByLabel('Description').fill('Visiting my aunt')
  await press('Save')
  await press('Yes')
  await press('OK')
  await expect(draft).toBeVisible()

  await page.reload()
  await page.getByTestId('relogin_logout_button').click()
  await signIn(page, 'joshua')
  await openDrafts()
  await expect(page.getByText('Nothing is here yet')).toBeVisible()

  await page.reload()
  await page.getByTestId('relogin_logout_button').click()
  await signIn(page, 'aina')
  await openDrafts()
  await draft.click()
  await expect(page.getByLabel('Description')).toHaveValue('Visiting my aunt')
})
