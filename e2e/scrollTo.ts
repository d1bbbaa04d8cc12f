import { expect, type Locator, type Page } from '@playwright/test'

/** Scrolls a list until it shows what the user is looking for, which may come from a page of its own. */
export async function scrollTo(page: Page, wanted: Locator) {
  await page.mouse.move(200, 400)
  await expect(async () => {
    await page.mouse.wheel(0, 2000)
    await expect(wanted).toBeInViewport({ timeout: 100 })
  }).toPass()
}
