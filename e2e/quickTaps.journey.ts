import { expect, type Locator, type Page } from '@playwright/test'

import { journey } from './journey'
import { openModule } from './openModule'
import { openScene } from './openScene'
import { press } from './press'
import { signIn } from './signIn'

/** Taps a button, goes on tapping in its place while nothing happens, and is too late by one. */
async function tapOnAndOn(page: Page, name: string, brings: Locator) {
  const button = page.getByRole('button', { name })
  await button.click({ trial: true })
  const { x, y, width, height } = (await button.boundingBox())!
  const tap = () => page.mouse.click(x + width / 2, y + height / 2)
  await tap()
  while (!(await brings.isVisible())) {
    await page.waitForTimeout(100)
    await tap()
  }
  await tap()
}

/** Two quick taps. The second hits whatever lies there by then. */
const tapTwice = (page: Page, name: string) => page.getByRole('button', { name }).dblclick({ delay: 70 })

const ticked = (page: Page) => page.getByRole('checkbox', { checked: true })

journey.use({ viewport: { width: 360, height: 560 } })

journey('quick taps tick no request that nobody has chosen', async ({ page }) => {
  await openModule(page, 'farid', 'Leave')
  await press(page, 'Team Requests')
  const requests = page.getByRole('checkbox')
  await tapOnAndOn(page, 'Bulk approve', requests.nth(3))
  await requests.first().click()
  await expect(ticked(page)).toHaveCount(1)

  await page.context().setOffline(true)
  await press(page, 'Approve Selected', 'Yes')
  await tapTwice(page, 'OK')
  await expect(page.getByRole('alertdialog')).toBeHidden()
  await expect(ticked(page)).toHaveCount(1)
})

journey('quick taps on "Try again" change nothing in the form that comes', async ({ page, control }) => {
  await openModule(page, 'aina', 'Leave')
  control.refuse('GET v1/users/user-statutory-info', 'Not now')
  control.delay = 500
  await openScene(page, 'StatutoryInformationEditContainer')
  const contributes = page.getByRole('checkbox', { name: 'EPF Contribution' })
  await tapOnAndOn(page, 'Try again', contributes)
  await page.getByLabel('EPF Number').fill('7912')
  await expect(contributes).toBeChecked()
})

journey('quick taps on the bin of a leg leave the others as they are', async ({ page }) => {
  await openModule(page, 'aina', 'Travel')
  await press(page, 'Submit Travel Request', 'Multi-City', '+ Add Travel Leg')
  const leg = page.getByRole('group', { name: 'Travel Leg 2' })
  await tapTwice(page, 'Remove Travel Leg 2')
  await press(page, '+ Add Travel Leg')
  await expect(leg).toBeVisible()
  await expect(ticked(page)).toHaveCount(0)
})

journey('quick taps on the dots choose nothing in the menu that they bring', async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'farid')
  await page.getByRole('tab', { name: 'Notifications' }).click()
  const dots = page.getByRole('button', { name: 'Options', exact: true })
  await dots.click({ trial: true })
  const { x, y, height } = (await dots.boundingBox())!
  await page.mouse.click(x + 20, y + height - 5)
  await page.waitForTimeout(100)
  await page.mouse.click(x + 20, y + height + 10)
  await page.waitForTimeout(600)
  await expect(page.getByRole('menu')).toBeVisible()
})
