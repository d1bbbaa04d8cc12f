import type { Locator } from '@playwright/test'

/** Two quick taps, of which a phone hears before it draws anything. */
export const tapTwice = (button: Locator): Promise<void> =>
  button.evaluate((element: HTMLElement) => {
    element.click()
    element.click()
  })
