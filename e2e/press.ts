import type { Page } from '@playwright/test'

/** Taps buttons, one after the other: the one on top where several scenes have one of that name. */
export async function press(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) {
    await page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click()
    // A notice that has been answered still keeps everything from the page for a moment.
    await page.locator('dialog').filter({ visible: false }).waitFor({ state: 'detached' })
  }
}
