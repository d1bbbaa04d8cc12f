import type { Page } from '@playwright/test'

/** Opens a scene to which no screen leads, by the page's address. The main screen has to be there. */
export async function openScene(page: Page, scene: string, props: object = {}) {
  const address = `/?${new URLSearchParams({ scene, props: JSON.stringify(props) })}`
  await page.evaluate((next) => {
    history.pushState(null, '', next)
    dispatchEvent(new PopStateEvent('popstate'))
  }, address)
}
