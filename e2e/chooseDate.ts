import { expect, type Page } from '@playwright/test'

import { press } from './press'

/** Turns the wheel that a field has opened to a day, "2031-03-01", or to a time. */
export async function chooseDate(page: Page, date: string) {
  const wheel = page.getByLabel('Select date').and(page.locator('input'))
  await wheel.fill(date)
  await press(page, 'Confirm')
  await expect(wheel).toBeHidden()
}
