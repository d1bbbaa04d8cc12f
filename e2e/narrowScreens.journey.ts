/*
 * Looks for broken words and protruding controls on a very narrow page, then tries the ways to
 * scroll a row of tabs that doesn't fit. The first journey measures the page with faults once a
 * form is filled or open, and expects an empty list, so a failure names the words and controls at
 * fault. The second relies on the pointer staying over the tabs from one gesture to the next.
 */
import { expect, type Page } from '@playwright/test'

import { openClaimForm } from './claimForm'
import { fillLeave } from './fillLeave'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'

/** As wide as a small phone whose user has doubled the size of everything. */
journey.use({ viewport: { width: 260, height: 600 } })

/** Words that break in the middle, and controls that stick out of the page or of the card around them. */
const faults = (page: Page) =>
  page.evaluate(() => {
    const found: string[] = []
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    for (let node = texts.nextNode(); node; node = texts.nextNode()) {
      for (const { 0: word, index } of (node.nodeValue ?? '').matchAll(/[\p{L}\d]{2,}/gu)) {
        const range = document.createRange()
        range.setStart(node, index)
        range.setEnd(node, index + word.length)
        // A range has a rectangle for each line it touches, so differing tops mean that the word
        // is spread over several lines.
        if (new Set([...range.getClientRects()].map(({ top }) => top)).size > 1) found.push(word)
      }
    }
    for (const control of document.querySelectorAll('input, textarea, button')) {
      const { right, width } = control.getBoundingClientRect()
      // The search starts at the parent, so that a control is never its own frame. Outside the
      // main region there is none, and only the page's edge counts.
      const frame = control.parentElement?.closest('[role=main] *')
      const isSeen = width && control.checkVisibility({ visibilityProperty: true })
      // One pixel of tolerance allows for rounded positions.
      if (isSeen && (right > innerWidth || (frame && right > frame.getBoundingClientRect().right + 1)))
        found.push(control.ariaLabel ?? control.textContent)
    }
    return found
  })

journey('has room for the days of a leave, and for the amounts of a journey', async ({ page, browser }) => {
  await openModule(page, 'aina', 'Leave')
  await press(page, 'Apply for Leaves')
  await fillLeave(page)
  expect(await faults(page)).toEqual([])

  const other = await (await browser.newContext({ viewport: page.viewportSize() })).newPage()
  await openClaimForm(other, /Mileage/)
  await expect(other.getByLabel('Parking')).toBeVisible()
  expect(await faults(other)).toEqual([])
})

journey('scrolls its filters by their arrow, the wheel and a drag, and chooses none by it', async ({ page }) => {
  await openModule(page, 'farid', 'Leave')
  await press(page, 'Team Requests')
  const [first, last] = [page.getByRole('tab').first(), page.getByRole('tab').last()]
  await expect(last).not.toBeInViewport({ ratio: 1 })
  const { x, y, width, height } = (await page.getByRole('tablist').boundingBox())!
  const middle = y + height / 2

  // Ten pixels from the right edge, where the arrow lies.
  await page.mouse.click(x + width - 10, middle)
  await expect(last).toBeInViewport({ ratio: 1 })
  await page.mouse.wheel(0, -300)
  await expect(first).toBeInViewport({ ratio: 1 })
  await page.mouse.move(x + 200, middle)
  await page.mouse.down()
  // Moves 180 pixels to the left in four steps, since a drag is known by its movements.
  await page.mouse.move(x + 20, middle, { steps: 4 })
  await page.mouse.up()
  await expect(last).toBeInViewport({ ratio: 1 })
  // Neither the arrow nor the drag may count as a tap on a tab.
  await expect(first).toHaveAttribute('aria-selected', 'true')
})
