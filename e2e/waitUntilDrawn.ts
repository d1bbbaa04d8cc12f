import type { Page } from '@playwright/test'

/** Lets the page draw what has just come. A busy browser, which is never idle, has a second for it. */
export const waitUntilDrawn = (page: Page) =>
  page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve, { timeout: 1000 })))
