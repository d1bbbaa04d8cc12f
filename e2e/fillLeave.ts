import type { Page } from '@playwright/test'

import { press } from './press'

/** From the kinds of leave to the form, with a day and a description. */
export async function fillLeave(page: Page) {
  await press(page, /^Annual Leave.* left$/)
  await press(page, 'Next month')
  // A day of which the calendar says nothing is an ordinary working day.
  const workingDays = page.getByRole('button', { name: /^\w+day \d+ \w+ \d+$/ })
  await workingDays.first().click()
  await press(page, 'Next')
  await page.getByLabel('Description').fill('Visiting my aunt')
}
