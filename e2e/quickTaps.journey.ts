/*
 * Plays impatient users on a small phone screen, whose further taps must not act on whatever has
 * moved under the finger. Several journeys measure a button once and then click bare page
 * coordinates; others double-click with a pause, so that the second tap can meet a changed screen.
 * The checks that follow look for things ticked, chosen, skipped or sent by accident. Some
 * journeys then make one deliberate tap, to show that the guard against stray taps doesn't block
 * real ones.
 */
import { expect, type Locator, type Page } from '@playwright/test'

import { journey } from './journey'
import { openModule } from './openModule'
import { openScene } from './openScene'
import { press } from './press'
import { signIn } from './signIn'

/** Taps a button, goes on tapping in its place while nothing happens, and is too late by one. None of that ticks anything. */
async function tapOnAndOn(page: Page, name: string, brings: Locator) {
  const button = page.getByRole('button', { name })
  // A trial click waits as a real one does, until the button is visible, at rest and open to the
  // pointer, but doesn't press. The box measured next is therefore the final one, and not null.
  await button.click({ trial: true })
  const { x, y, width, height } = (await button.boundingBox())!
  // The point is worked out once. A locator's click would look for the button again and wait for
  // it, whereas this one hits whatever has taken its place.
  const tap = () => page.mouse.click(x + width / 2, y + height / 2)
  // A box that is hit twice looks as if nothing had happened.
  const hits = await page.evaluateHandle(() => {
    // This array lives in the page. The handle only points to it, so `jsonValue()` at the end
    // yields the hits noted up to then. Loading the page anew would lose it.
    const boxes: (string | null)[] = []
    const note = ({ target }: Event) => {
      if (target instanceof Element && target.closest('[role=checkbox]')) boxes.push(target.textContent)
    }
    // Listening in the capture phase notes a click even if a handler further down stops it from
    // bubbling.
    document.addEventListener('click', note, true)
    return boxes
  })
  await tap()
  // Has no limit of its own: if `brings` doesn't appear, the timeout of the test ends the loop.
  while (!(await brings.isVisible())) {
    await page.waitForTimeout(100)
    await tap()
  }
  await tap()
  expect(await hits.jsonValue()).toEqual([])
}

/** Unlike those of `tapTwice`, the second of these taps hits whatever lies there by then. */
const twoTaps = { delay: 70 }

/**
 * A locator is looked up anew at each use, so every `expect` counts the boxes that are ticked at
 * that moment.
 */
const ticked = (page: Page) => page.getByRole('checkbox', { checked: true })

// The fixed points used below, such as 22, 28 for "Back", rest on this layout. Journeys that need
// another height set it themselves.
journey.use({ viewport: { width: 360, height: 560 } })

journey('quick taps tick no request that nobody has chosen', async ({ page, control }) => {
  await openModule(page, 'farid', 'Leave')
  await press(page, 'Team Requests')
  const requests = page.getByRole('checkbox')
  // Set only once the list is open, so that it bears on the bulk approval and not on the way
  // there.
  control.delay = 500
  await tapOnAndOn(page, 'Bulk approve', requests.nth(3))
  // One deliberate tick has to work: boxes that ignore every tap would pass the check above as
  // well.
  await requests.first().click()
  await expect(ticked(page)).toHaveCount(1)

  // Without a network the approval can't get through, so the tick is still there to be compared
  // once the dialog has closed.
  await page.context().setOffline(true)
  await press(page, 'Approve Selected', 'Yes')
  // The second tap may hit the list that the dialog covered. It would tick another request or
  // untick the chosen one, and either way the count would no longer be 1.
  await page.getByRole('button', { name: 'OK' }).dblclick(twoTaps)
  await expect(page.getByRole('alertdialog')).toBeHidden()
  await expect(ticked(page)).toHaveCount(1)
})

journey('quick taps on "Try again" change nothing in the form that comes', async ({ page, control }) => {
  await openModule(page, 'aina', 'Leave')
  // The scene's first request fails, which brings up the "Try again" that is tapped below.
  control.disconnect('GET v1/users/user-statutory-info')
  control.delay = 500
  await openScene(page, 'StatutoryInformationEditContainer')
  await tapOnAndOn(page, 'Try again', page.getByRole('checkbox', { name: 'EPF Contribution' }))
})

journey('quick taps on the bin of a leg leave the others as they are', async ({ page }) => {
  await openModule(page, 'aina', 'Travel')
  await press(page, 'Submit Travel Request', 'Multi-City', '+ Add Travel Leg')
  const leg = page.getByRole('group', { name: 'Travel Leg 2' })
  const bin = page.getByRole('button', { name: 'Remove Travel Leg 2' })
  // The form scrolls to its end first.
  await expect(leg.getByRole('textbox').last()).toBeInViewport({ ratio: 1 })
  await bin.dblclick(twoTaps)
  await expect(leg).toBeHidden()
  await press(page, '+ Add Travel Leg')
  await expect(leg).toBeVisible()
  await expect(ticked(page)).toHaveCount(0)

  // Nor does a key that is pressed twice remove the one that moves up.
  await press(page, '+ Add Travel Leg')
  const third = page.getByRole('group', { name: 'Travel Leg 3' })
  await expect(third).toBeVisible()
  await bin.focus()
  // Of three legs the second goes and the third takes its name, so "Travel Leg 3" disappears and
  // "Travel Leg 2" stays. If the second Enter counted too, only one leg would be left.
  for (const key of ['Enter', 'Enter']) await page.keyboard.press(key)
  await expect(third).toBeHidden()
  await expect(leg).toBeVisible()
})

journey('quick taps on a colleague leave alone the buttons that move up when another row closes', async ({ page }) => {
  await openModule(page, 'aina', 'Address Book')
  await press(page, /^Abdul Halim/)
  // The point lies at the right of the row, where a button of the opened colleague can come to lie
  // once the row above has closed.
  await page.getByRole('button', { name: /^Ahmad Farid/ }).dblclick({ delay: 70, position: { x: 320, y: 36 } })
  await page.waitForTimeout(500)
  await expect(page.getByRole('button', { name: 'Favourite', pressed: false })).toBeVisible()
})

journey('quick taps at the edge of the dots open a menu, and choose nothing there', async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'farid')
  await page.getByRole('tab', { name: 'Notifications' }).click()
  // Those of the inbox, and those of a notification.
  for (const name of [/^Options$/, /^Options, /]) {
    const dots = page.getByRole('button', { name }).first()
    await dots.click({ trial: true })
    const { x, y, height } = (await dots.boundingBox())!
    // The first tap is just inside the lower edge, the second 14 pixels further down and outside
    // the button. With a top of 100 and a height of 44 they fall at 140 and 154, where the menu
    // may have opened by then.
    await page.mouse.click(x + 20, y + height - 4)
    await page.mouse.click(x + 20, y + height + 10, { delay: 70 })
    await page.waitForTimeout(500)
    await expect(page.getByRole('menu')).toBeVisible()
    await page.keyboard.press('Escape')
    await expect(page.getByRole('menu')).toBeHidden()
  }
})

journey('whoever goes on tapping "Back" gets to the main screen', async ({ page }) => {
  await openModule(page, 'farid', 'Leave')
  await press(page, 'Team Requests')
  await expect(async () => {
    // Taps a place instead of a button, since "Back" belongs to another screen after each step.
    // Every round allows 300 ms for the main screen to show, then taps again at once.
    await page.mouse.click(22, 28)
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible({ timeout: 300 })
  }).toPass({ intervals: [0], timeout: 5000 })
})

journey('quick taps on "Next" skip no page of the orientation', async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'aina')
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
  await openScene(page, 'OnboardingModulesContainer')
  const next = page.getByRole('button', { name: 'Next' })
  // One page per double tap. If both taps counted, the first round would end at "Staying safe"
  // instead of "Your first week".
  for (const title of ['Your first week', 'Staying safe', 'Orientation']) {
    await next.dblclick({ ...twoTaps, position: { x: 250, y: 20 } })
    await page.waitForTimeout(500)
    await expect(page.getByRole('main', { name: title, exact: true })).toBeVisible()
  }
})

journey('quick taps on a day at the foot of the calendar choose it, and no more', async ({ page }) => {
  await openModule(page, 'aina', 'Leave')
  await press(page, 'Apply for Leaves', /^Annual Leave.* left$/, 'Next month')
  const day = page.getByRole('button', { name: /^\w+day \d+ \w+ \d+$/ }).last()
  const { y, height } = (await day.boundingBox())!
  // The button comes at the lower edge of the window.
  await page.setViewportSize({ width: 360, height: Math.ceil(y + height) })
  await day.dblclick(twoTaps)
  await page.waitForTimeout(500)
  // The button is still there, so the second tap hasn't pressed it. Without `exact` the name would
  // match "Next month" too.
  await expect(page.getByRole('button', { name: 'Next', exact: true })).toBeVisible()
})

journey(
  'whoever goes on tapping "Clock In" is clocked in for no team that they have not chosen',
  async ({ page, control }) => {
    // The last team lies where the sheet has that option.
    await page.setViewportSize({ width: 360, height: 520 })
    await openModule(page, 'aina', 'Time Tracker')
    await press(page, 'Clock In')
    const option = page.getByRole('dialog').getByRole('button', { name: 'Clock In', exact: true })
    await option.click({ trial: true })
    const { x, y, width, height } = (await option.boundingBox())!
    for (let tap = 0; tap < 8; tap++) {
      await page.mouse.click(x + width / 2, y + height / 2)
      await page.waitForTimeout(250)
    }
    // Calls without a `process_flag` add nothing to the list, so an empty one means that no
    // clocking was sent.
    expect(control.calls.flatMap(({ body }) => body.process_flag ?? [])).toEqual([])
    // Together with the last wait in the loop this leaves 650 ms without a tap. The same place
    // then counts as a choice of its own, and the team lying there is clocked into.
    await page.waitForTimeout(400)
    await page.mouse.click(x + width / 2, y + height / 2)
    await expect(page.getByText('Your shift is in progress')).toBeVisible()
  },
)

journey('taps that go on after the last choice of a form send nothing', async ({ page, control }) => {
  await page.setViewportSize({ width: 360, height: 640 })
  await openModule(page, 'farid', 'Time Tracker')
  await press(page, 'Generate Report', 'Report Type', 'Summary', /^Start Date/, 'Confirm', /^End Date/, 'Confirm')
  await press(page, 'Report Format')
  const last = page.getByRole('dialog').getByRole('button', { name: 'Excel' })
  await last.click({ trial: true })
  const { x, y, width, height } = (await last.boundingBox())!
  // The first tap chooses the format and the other four fall on what the closing sheet uncovers.
  for (let taps = 0; taps < 5; taps++) {
    await page.mouse.click(x + width / 2, y + height / 2)
    await page.waitForTimeout(250)
  }
  await page.waitForTimeout(250)
  expect(control.calls.filter(({ path }) => path.includes('report'))).toEqual([])
  await press(page, 'Generate')
  await expect(page.getByText('Success!')).toBeVisible()
})
