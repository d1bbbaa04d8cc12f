/*
 * Checks a user in and out of shared desks, and holds what the screen says against the server's
 * own record. Answers are refused, lost, held back or outdated on purpose, since the screen must
 * follow what was last confirmed and not what arrived last. Some changes are made straight in the
 * company's data, and a notification then leads the page to look again.
 */
import { expect, type Page } from '@playwright/test'

import { notify } from '../server/areas/inbox/notify'
import { personNamed } from '../server/people'
import { holdAnswer } from './holdAnswer'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { sendMessage } from './sendMessage'
import { signInAgain } from './signIn'
import { waitUntilDrawn } from './waitUntilDrawn'

const HOUR = 3_600_000

/** A browser has no camera for this: the text of the code is typed. */
async function readCode(page: Page, text: string) {
  await page.getByPlaceholder('Text of the QR code').fill(text)
  await press(page, 'Read')
}

journey('sits down at a shared desk, and leaves it', async ({ page, company, control }) => {
  const aina = personNamed(company.people, 'aina')
  // The first space is the one by the window. Its visitors map each person to the time of their
  // check-in in milliseconds, and is both read and changed below.
  const [windowSide] = company.spaces
  await openModule(page, 'aina', 'Spaces')
  await expect(page.getByRole('button', { name: /11 of 10/ })).toBeVisible()
  await press(page, /^Level 2, quiet desks/)
  await press(page, 'Check In')
  await press(page, 'OK')
  await press(page, 'Back')

  await press(page, /^Level 3, window side/)
  await press(page, 'Check In')
  await readCode(page, 'CEF-SPACE-2')
  await expect(page.getByRole('main').getByText('Invalid QR Code')).toBeVisible()
  await press(page, 'Scan Again')
  control.refuse('POST v1/spaces/checkin/:id', 'The cleaners are in.')
  await readCode(page, 'CEF-SPACE-1')
  await expect(page.getByText('The cleaners are in.')).toBeVisible()
  await press(page, 'OK')
  await press(page, 'Check In')
  // What was asked for before the check-in is answered after it.
  const answer = await holdAnswer(page, /spaces\/active-checkins/)
  // The message sets off the request that is held here. Its answer is let go only after the
  // check-in, and must not stop the clock.
  await sendMessage(company, 'aina', 'leave/1/4', false)
  await answer.arrived
  control.loseReply('POST v1/spaces/checkin/:id')
  await readCode(page, 'CEF-SPACE-1')
  await expect(page.getByText(/^00h : 00m : /)).toBeVisible()
  await answer.release()
  await expect(page.getByText(/^00h : 00m : /)).toBeVisible()

  // That is 3,665 seconds ago, or 1 hour, 1 minute and 5 seconds. Some 55 seconds remain for
  // signing in again before the clock would show 02m.
  windowSide?.visitors.set(aina, Date.now() - HOUR - 65_000)
  await page.reload()
  await signInAgain(page)
  await press(page, 'More')
  await press(page, 'Spaces')
  await expect(page.getByText(/^01h : 01m : /)).toBeVisible()
  control.refuse('POST v1/spaces/checkout', 'Please wait for the cleaners.')
  // The first attempt is refused, 'OK' puts the refusal away, and the second attempt goes through.
  await press(page, 'Check Out', 'Yes', 'OK', 'Check Out', 'Yes')
  await expect(page.getByRole('button', { name: /^Level 3, window side.*4 of 10/ })).toBeVisible()
  expect(windowSide?.visitors.has(aina)).toBe(false)

  // Elsewhere the user sits down again, and the company sends everybody home.
  const news = { module: 'spaces', title: 'Good evening', message: '', link: 'spaces/1/1' }
  windowSide?.visitors.set(aina, Date.now())
  notify(company, aina, news)
  await expect(page.getByRole('button', { name: 'Check Out' })).toBeVisible()
  windowSide?.visitors.delete(aina)
  notify(company, aina, news)
  await expect(page.getByRole('button', { name: /^Level 3, window side/ })).toBeVisible()
})

journey('is told what the server has confirmed, not what it told before', async ({ page, control }) => {
  await openModule(page, 'aina', 'Spaces')
  await press(page, /^Level 3, window side/, 'Check In')
  control.lag = HOUR
  // Listening starts before the code is read, because the check-in itself leads to this request.
  const late = page.waitForResponse(/active-checkins/)
  await readCode(page, 'CEF-SPACE-1')
  // A response counts as received once its headers are there. Waiting for its body and for the
  // drawing gives an outdated answer the chance to do harm before the button is checked.
  await (await late).finished()
  await waitUntilDrawn(page)
  await expect(page.getByRole('button', { name: 'Check Out' })).toBeVisible()

  control.lag = 0
  await press(page, 'Back', 'More', 'Spaces')
  await expect(page.getByRole('button', { name: 'Check Out' })).toBeVisible()
  control.lag = HOUR
  await press(page, 'Check Out', 'Yes')
  // The check-out is confirmed but the list can't be relied on yet, so the screen says just that
  // until a new attempt finds the server up to date.
  await expect(page.getByText('You are checked out.')).toBeVisible()
  control.lag = 0
  await press(page, 'Try again')
  await expect(page.getByRole('button', { name: /^Level 3, window side/ })).toBeVisible()
})
