/*
 * Measures how long the sign-in screen takes to appear, as a multiple of what a blank application
 * takes on the same machine. Both builds are served locally and loaded in turn on a slowed
 * processor, and the medians are compared. A ratio depends less on the machine than milliseconds
 * would.
 */
import { type Browser, expect, test } from '@playwright/test'

import { createDevelopmentServer } from '../server/developmentServer'
import { serveBuild } from '../server/serveBuild'

/**
 * An odd number, so that the median is one real load: the sixth of eleven.
 */
const LOADS = 11
/** About what a cheap phone is slower by. */
const SLOWER = 4
const LONGEST = 2.5

/** Opens the address as a newcomer would. Yields the milliseconds until the text is drawn. */
async function timeUntil(text: string, address: string, browser: Browser): Promise<number> {
  // A page opened this way has a context of its own, so nothing cached or stored by an earlier
  // load speeds it up.
  const page = await browser.newPage()
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER })
  await page.addInitScript((awaited) => {
    const observer = new MutationObserver(() => {
      if (!document.getElementById('root')?.textContent?.includes(awaited)) return
      observer.disconnect()
      // A frame callback runs just before the drawing, and the timeout set in it comes after, so
      // the mark is close to when the text can be seen.
      requestAnimationFrame(() => setTimeout(() => performance.mark('shown')))
    })
    observer.observe(document, { childList: true, subtree: true })
  }, text)
  await page.goto(address)
  // The start time counts from the beginning of the navigation, so the delay of asking for it from
  // here isn't measured.
  const shown = await page.waitForFunction(() => performance.getEntriesByName('shown')[0]?.startTime)
  const time = await shown.jsonValue()
  await page.close()
  return time ?? Infinity
}

const median = (times: number[]) => times.sort((one, other) => one - other)[Math.floor(times.length / 2)] ?? Infinity

test(`the sign-in screen takes at most ${LONGEST} times as long as a blank application`, async ({ browser }) => {
  test.setTimeout(120_000)
  const tavlo = await serveBuild('dist/web', createDevelopmentServer())
  const blank = await serveBuild('dist/blank/dist', (request, response, next) => next())
  const times = { tavlo: [] as number[], blank: [] as number[] }
  // By turns, so that whatever else the machine does slows both.
  for (let load = 0; load < LOADS; load++) {
    times.tavlo.push(await timeUntil('Sign in', tavlo.address, browser))
    times.blank.push(await timeUntil('Open up App.js', blank.address, browser))
  }
  // Closed before the ratio is checked, so that a ratio that is too high leaves no server running.
  await Promise.all([tavlo.close(), blank.close()])

  const ratio = median(times.tavlo) / median(times.blank)
  const [ours, theirs] = [times.tavlo, times.blank].map((all) => Math.round(median(all)))
  console.log(`Sign-in screen ${ours} ms, blank application ${theirs} ms: ${ratio.toFixed(2)} times`)
  expect(ratio).toBeLessThanOrEqual(LONGEST)
})
