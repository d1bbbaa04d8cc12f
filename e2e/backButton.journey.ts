/*
 * Walks into a leave request and back out with the browser's back button, checking after each step
 * that it undid one thing only: a sheet, a page or a tab. The history is shared by the whole
 * journey, so a step added or left out shifts what each later goBack() meets.
 */
import { expect } from '@playwright/test'

import { fillLeave } from './fillLeave'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { signInAgain } from './signIn'

journey("the browser's back button does what a phone's does", async ({ page }) => {
  const tile = page.getByRole('button', { name: 'Leave', exact: true })
  const dialog = page.getByRole('dialog')
  const anyDialog = page.locator('[aria-modal]')
  const next = page.getByRole('button', { name: 'Next', exact: true })
  // Gives the history an entry before the application, which the last step back has to reach.
  await page.goto('/development')
  await openModule(page, 'aina', 'Leave')
  await press(page, 'Apply for Leaves')
  await fillLeave(page)

  await press(page, /^Select attachment type/)
  await expect(dialog).toBeVisible()
  await page.goBack()
  // Counts the dialogs in the document, so one that is merely invisible would fail, too.
  await expect(anyDialog).toHaveCount(0)

  // The calendar keeps what the form held.
  await page.goBack()
  await expect(next).toBeVisible()
  await page.goBack()
  await expect(dialog).toContainText('Your changes will be discarded')
  // Going back doesn't answer the question: "No" must still be there to tap.
  await page.goBack()
  await press(page, 'No')
  await expect(anyDialog).toHaveCount(0)
  await press(page, 'Next')
  await expect(page.getByLabel('Description')).toHaveValue('Visiting my aunt')
  // Nor does loading the page anew lose it.
  page.once('dialog', (question) => question.dismiss())
  // Called inside the page, as page.reload() would wait for a load that the dismissed question
  // prevents.
  await page.evaluate(() => location.reload())
  await expect(page.getByLabel('Description')).toHaveValue('Visiting my aunt')
  await page.goBack()
  await expect(next).toBeVisible()
  await page.goBack()
  await press(page, 'Yes')

  for (const heading of ['My Leaves', 'Leaves']) {
    await expect(page.getByRole('heading', { name: heading, exact: true }).filter({ visible: true })).toBeVisible()
    await page.goBack()
  }
  await expect(tile).toBeVisible()
  await page.getByRole('tab', { name: 'My Profile' }).click()
  await page.goBack()
  await expect(tile).toBeVisible()

  await page.reload()
  await signInAgain(page)
  await tile.click()
  await page.goBack()
  await expect(tile).toBeVisible()
  // One step is enough to leave, so signing in again has added no entry of its own.
  await page.goBack()
  await expect(page).toHaveURL(/development/)
})
