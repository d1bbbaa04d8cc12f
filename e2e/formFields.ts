import type { Page } from '@playwright/test'

import { press } from './press'

/** A field of a profile's form whose value comes from a list; its title may carry a mark. */
export const choiceField = (page: Page, title: string) =>
  page.getByRole('button', { name: new RegExp(`^${title}\\*?, `) })

/** Saves the form, and says yes. */
export async function save(page: Page) {
  await press(page, 'Save')
  await press(page, 'Yes')
}
