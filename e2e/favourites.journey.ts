/*
 * Two journeys change which modules stand first on the home screen and read the result from the
 * order of its tiles. One moves tiles with the mouse through a helper that retries until the
 * screen takes hold of the tile, the other moves them with Enter alone. Both save before going
 * back, since the order of the home tiles is what they check at the end.
 */
import { expect, type Page } from '@playwright/test'

import { journey } from './journey'
import { press } from './press'
import { signIn } from './signIn'

/** Holds the tile until it can be moved, and drops it below the heading. */
async function drag(page: Page, tile: string, heading: string) {
  const hint = page.getByText('Drag and drop modules here')
  const area = (await page.getByRole('heading', { name: heading }).boundingBox())!
  // Tiles can't be held in the first moments of the screen.
  await expect(async () => {
    // A failed attempt leaves the mouse button down, so the next one lets go before it takes hold
    // again.
    await page.mouse.up()
    await page.getByRole('button', { name: tile, exact: true }).last().hover()
    await page.mouse.down()
    await page.waitForTimeout(500)
    await page.mouse.move(area.x + 100, area.y + 100, { steps: 10 })
    await expect(hint).toBeVisible({ timeout: 500 })
  }).toPass()
  await page.mouse.up()
  await expect(hint).toBeHidden()
}

journey('puts favourite modules first', async ({ page, control }) => {
  const grid = page.getByRole('button', { name: /^(Leave|Travel|Calendar)$/ })
  // The tiles don't wait for it, nor does the choice among them.
  control.hold('GET v1/timetracker/timesheet')
  await page.clock.install()
  await page.goto('/')
  await signIn(page, 'aina')
  await expect(async () => {
    // Another five seconds of page time pass with each try, so a wait in the application costs the
    // journey little real time.
    await page.clock.fastForward('00:05')
    await expect(grid.first()).toHaveText('Leave', { timeout: 500 })
  }).toPass()

  await page.getByRole('button', { name: 'More' }).click()
  await page.getByRole('button', { name: 'Edit Favourites' }).click()
  await drag(page, 'Calendar', 'Favourite Modules')
  await drag(page, 'Travel', 'Favourite Modules')
  await drag(page, 'Calendar', 'Other Modules')
  await page.getByRole('button', { name: 'Save' }).click()
  await page.getByRole('button', { name: 'Back' }).click()
  // Calendar and Travel became favourites, then Calendar went back, so Travel alone precedes
  // Leave.
  await expect(grid).toHaveText(['Travel', 'Leave', 'Calendar'])
})

journey('moves one module after the other by keyboard', async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'aina')
  await press(page, 'More', 'Edit Favourites')
  await expect(page.getByRole('heading', { name: 'Favourite Modules' })).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()
  await page.getByRole('button', { name: 'Store', exact: true }).last().focus()
  // Enter on Store moves it and hands the focus to Insurance; Enter there moves Insurance and
  // hands it to Flexi Benefits.
  for (const next of ['Insurance', 'Flexi Benefits']) {
    await page.keyboard.press('Enter')
    await expect(page.locator(':focus')).toHaveText(next)
  }
  await press(page, 'Save', 'Back')
  const grid = page.getByRole('button', { name: /^(Insurance|Leave)$/ })
  await expect(grid).toHaveText(['Insurance', 'Leave'])

  // They are the same person's, however she signs in.
  await page.reload()
  await page.getByTestId('relogin_logout_button').click()
  await press(page, 'Log in with Microsoft', 'aina')
  await expect(grid).toHaveText(['Insurance', 'Leave'])
})
