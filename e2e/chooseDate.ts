import { expect, type Page } from '@playwright/test'
import dayjs from 'dayjs'

import { press } from './press'

/** Types into the field that has opened in place of a phone's wheel. */
export async function typeDate(page: Page, keys: string) {
  await page.getByLabel('Select date').and(page.locator('input')).pressSequentially(keys)
}

/** Chooses a day there, "2031-03-01", a time of day, "09:00", or both, "2031-03-01T09:00". */
export async function chooseDate(page: Page, date: string) {
  const field = page.getByLabel('Select date').and(page.locator('input'))
  // The browser of the journeys is American.
  const day = date.includes('-') ? dayjs(date).format('MMDDYYYY') : ''
  const time = date.includes(':') ? dayjs(`2000-01-01T${date.slice(-5)}`).format('hhmmA') : ''
  await typeDate(page, day + time)
  await expect(field).toHaveValue(date)
  await press(page, 'Confirm')
  await expect(field).toBeHidden()
}
