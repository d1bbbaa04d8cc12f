import { expect, type Page } from '@playwright/test'

import { press } from './press'

/** Types into the search for a place that a field has opened, and takes the text or one of the places found. */
export async function choosePlace(page: Page, text: string, choice = 'Done') {
  const search = page.getByRole('searchbox')
  await search.fill(text)
  await press(page, choice)
  await expect(search).toBeHidden()
}
