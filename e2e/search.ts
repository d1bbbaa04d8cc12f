import { expect, type Page } from '@playwright/test'

/**
 * Searches a list, and waits until `other`, which the search doesn't find, has left it. A row that still moves up slips
 * away from under a tap.
 */
export async function search(page: Page, text: string, other: RegExp) {
  const rows = page.getByRole('button', { name: other }).filter({ visible: true })
  await expect(rows.first()).toBeVisible()
  await page.getByRole('searchbox').fill(text)
  await expect(rows).toHaveCount(0)
}
