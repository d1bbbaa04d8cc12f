import { expect, type Page } from '@playwright/test'
import dayjs from 'dayjs'

import { press } from './press'

/** What stands in place of a phone's wheel, once it has opened: until then a dialog below may take the focus back. */
const wheel = (page: Page) => page.getByRole('dialog').getByLabel('Select date').and(page.locator('input'))

export const typeDate = (page: Page, keys: string) => wheel(page).pressSequentially(keys)

/** Chooses a day there, "2031-03-01", a time of day, "09:00", or both, "2031-03-01T09:00". */
export async function chooseDate(page: Page, date: string) {
  // The browser of the journeys is American.
  const day = date.includes('-') ? dayjs(date).format('MMDDYYYY') : ''
  const time = date.includes(':') ? dayjs(`2000-01-01T${date.slice(-5)}`).format('hhmmA') : ''
  await typeDate(page, day + time)
  await expect(wheel(page)).toHaveValue(date)
  await press(page, 'Confirm')
  await expect(wheel(page)).toBeHidden()
}
