import type { Page } from '@playwright/test'

/**
 * The server answers the next such call at once, but the application hears of it only after the release, which ends when it
 * has asked once more.
 */
export async function holdAnswer(page: Page, address: RegExp) {
  let arrive = () => {}
  let deliver = () => {}
  const arrived = new Promise<void>((resolve) => (arrive = resolve))
  const released = new Promise<void>((resolve) => (deliver = resolve))
  await page.route(
    address,
    async (route) => {
      const response = await route.fetch()
      arrive()
      await released
      await route.fulfill({ response })
    },
    { times: 1 },
  )
  return {
    arrived,
    async release() {
      const askedAgain = page.waitForRequest(address)
      deliver()
      await askedAgain
    },
  }
}
