/*
 * Clocks in from the rostering page, which runs in a frame and gets its position from the
 * surrounding application. The same button is pressed three times: without permission, with the
 * browser's position, and with a place posted to the development server. At the end the frame is
 * closed, and the application's own time tracker has to know of the shift.
 */
import { expect } from '@playwright/test'

import { journey } from './journey'
import { signIn } from './signIn'

journey('clocks into a shift where the application knows the position', async ({ page, context }) => {
  // Only describes where to look, so it can be made before the frame exists.
  const roster = page.frameLocator('iframe')
  await page.goto('/')
  await signIn(page, 'aina')
  await page.getByRole('button', { name: 'More' }).click()
  await page.getByRole('button', { name: 'Rostering' }).click()
  await roster.getByRole('button', { name: 'Clock in' }).click()
  // The page has no text of its own for this: the application answers it.
  await expect(roster.getByText('Please enable location services for Tavlo')).toBeVisible()

  await context.grantPermissions(['geolocation'])
  await context.setGeolocation({ latitude: 3.139, longitude: 101.687 })
  await roster.getByRole('button', { name: 'Clock in' }).click()
  await expect(roster.getByText('Clocked in at 3.139, 101.687')).toBeVisible()

  // The browser still reports 3.139, 101.687, so the answer below shows that the posted place goes
  // before it.
  await page.request.post('/development/place', { form: { position: '2.746, 101.707' } })
  await roster.getByRole('button', { name: 'Clock in' }).click()
  await expect(roster.getByText('Clocked in at 2.746, 101.707')).toBeVisible()

  await page.getByRole('button', { name: 'Close' }).click()
  await page.getByRole('button', { name: 'Yes' }).click()
  await page.getByRole('button', { name: 'Time Tracker' }).click()
  await expect(page.getByText('Your shift is in progress')).toBeVisible()
})
