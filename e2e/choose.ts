import { expect, type Locator, type Page } from '@playwright/test'

import { press } from './press'

/** Opens a field of a form and chooses one of what it offers. The choice may load something before it shows. */
export async function choose(page: Page, field: Locator, choice: string) {
  await field.click()
  await press(page, choice)
  await expect(field.filter({ hasText: choice })).toBeVisible()
}
