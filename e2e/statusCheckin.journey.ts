/*
 * Posts a check-in with its questions and a comment, scrolls through what colleagues have posted,
 * edits the entry and leaves again. Refusals come at loading and at posting, and what was filled
 * in has to survive the second. At the end a notification opens a page of the same module in a
 * frame.
 */
import { expect } from '@playwright/test'

import { notify } from '../server/areas/inbox/notify'
import { personNamed } from '../server/people'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'

const POST = 'POST v1/status-checkin/checkins'

journey('says how the day is, and reads what the others say', async ({ page, company, control }) => {
  await openModule(page, 'aina', 'Status Check-in')
  control.refuse('GET v1/status-checkin/get-checkin-details', 'The questions are being written.')
  await press(page, 'Check In, How are you today?')
  await expect(page.getByText('The questions are being written.')).toBeVisible()
  // Without its questions the form can't be answered, so there must be nothing to post either.
  await expect(page.getByRole('button', { name: 'Post' })).toHaveCount(0)
  await press(page, 'Try again')
  await page.getByRole('radio', { name: 'Great' }).click()
  await press(page, 'Post')
  await press(page, 'OK')
  await page.getByRole('checkbox', { name: 'At home' }).click()
  await page.getByRole('textbox').click()
  // The ampersand has to come back as it was typed, which the check for the same text after
  // posting shows.
  await page.keyboard.type('Rain & coffee')
  // Held down, Enter makes line after line.
  for (let line = 1; line <= 3; line++) await page.keyboard.down('Enter')
  // Going down again without coming up counts as a repeat of the held key. Letting go ends that
  // before the form is posted.
  await page.keyboard.up('Enter')
  await expect(page.getByRole('textbox').locator('div')).toHaveCount(3)
  control.refuse(POST, 'Come back later.')
  await press(page, 'Post')
  await expect(page.getByText('Come back later.')).toBeVisible()
  await press(page, 'OK')
  await press(page, 'Post')
  await press(page, 'OK')

  await expect(page.getByText('Rain & coffee').filter({ visible: true })).toBeVisible()
  await expect(page.getByRole('heading', { name: 'Today', exact: true })).toBeVisible()
  // Matches dates such as '5 March 2024', so the heading 'Today' isn't counted.
  const days = page.getByRole('heading', { name: /^\d+ \w+ \d{4}$/ })
  await expect(days.first()).toBeAttached()
  // The wheel turns whatever is under the mouse, so the mouse has to be over the list first.
  await page.mouse.move(200, 600)
  // Each attempt scrolls further down, and older days may need several before more than seven have
  // been loaded.
  await expect(async () => {
    await page.mouse.wheel(0, 5000)
    expect(await days.count()).toBeGreaterThan(7)
  }).toPass()
  // Nothing that a colleague writes is ever run.
  expect(await page.evaluate(() => 'stolen' in globalThis)).toBe(false)

  // Back to the top, where the user's own entry of today can be edited.
  await page.mouse.wheel(0, -50_000)
  await press(page, 'Edit')
  await page.getByRole('radio', { name: 'Not so well' }).click()
  await press(page, 'Post')
  await press(page, 'OK')
  await expect(page.getByText('Not so well').filter({ visible: true }).first()).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('heading', { name: 'Available check-ins' })).toBeVisible()

  const aina = personNamed(company.people, 'aina')
  const link = { module: 'status_checkin', title: 'Check in', message: 'How are you?', link: 'status_checkin' }
  const info = { url: `${new URL(page.url()).origin}/pages/status-checkin/user-checkins?setting=1` }
  // Sends again until the call yields 1, so a message that goes out too early doesn't end the
  // journey.
  await expect.poll(() => notify(company, aina, { ...link, info }, true)).toBe(1)
  await expect(page.locator('iframe')).toHaveAttribute('src', /setting=1/)
})
