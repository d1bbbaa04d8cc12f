/*
 * These journeys open pages of other sites inside the application, each in an iframe, and check
 * what has to happen around them. The first two go through the "EWA" and "Insurance" modules,
 * where a consent, a bank account or a position decides whether the iframe appears. The last two
 * share `openStranger`, which answers for an outside address itself and returns both the page and
 * the frame in it, so that a journey can act in one and look at the other.
 */
import { type BrowserContext, expect } from '@playwright/test'

import { journey } from './journey'
import { openModule } from './openModule'
import { openScene } from './openScene'
import { press } from './press'
import { signIn } from './signIn'

journey('agrees once that a partner may pay early', async ({ page, company, control }) => {
  await openModule(page, 'aina', 'EWA')
  const enter = page.getByRole('button', { name: /^Log Into/ })
  await expect(enter).toBeDisabled()
  await page.getByRole('checkbox').click()
  control.refuse('POST v1/ewa/give-consent', 'The partner is not ready.')
  await enter.click()
  await expect(page.getByText('The partner is not ready.')).toBeVisible()
  // The wait begins before the press, as the answer could otherwise arrive unnoticed. It has to be
  // over before the records are emptied below, or this reload might already find none.
  const looksAgain = page.waitForResponse('**/ewa/overview')
  await press(page, 'OK')
  await looksAgain

  // `splice(0)` empties the array in place and hands back what was in it, so the later `push`
  // restores the same records to the same array.
  const records = company.profile.records.splice(0)
  await enter.click()
  await expect(page.getByRole('alertdialog', { name: /Please add your bank account/ })).toBeVisible()
  await press(page, 'OK')
  await expect(page.getByRole('alert').getByText('Please add your bank account')).toBeVisible()
  await expect(enter).toHaveCount(0)
  company.profile.records.push(...records)
  await press(page, 'Back')
  await press(page, 'More')
  await press(page, 'EWA')
  await page.getByRole('checkbox').click()
  await enter.click()
  await expect(page.locator('iframe')).toHaveAttribute('src', /ewa/)
  await press(page, 'Close')
  await press(page, 'Yes')
  await press(page, 'More')
  await press(page, 'EWA')
  // No checkbox is ticked on this second visit: the consent given before still counts.
  await expect(page.locator('iframe')).toHaveAttribute('src', /ewa/)
})

journey('shows the insurance also where the position is a secret, but not abroad', async ({ page, context }) => {
  await openModule(page, 'aina', 'Insurance')
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Insurance' })).toBeVisible()
  await press(page, 'Close')
  await press(page, 'Yes')
  // The first visit ran without this permission and still showed the page. Only now is there a
  // position to judge.
  await context.grantPermissions(['geolocation'])
  await context.setGeolocation({ latitude: 1.29, longitude: 103.85 })
  await press(page, 'More')
  await press(page, 'Insurance')
  await expect(page.getByText('Only for use in Malaysia')).toBeVisible()
  await press(page, 'OK')
  await expect(page.locator('iframe')).toHaveCount(0)
})

/** The page of somebody else, to which a link has led. Its errors are its own. */
async function openStranger(context: BrowserContext, content: string) {
  const body = `<!doctype html><title>Stranger</title>${content}`
  await context.route('https://stranger.example/**', (route) => route.fulfill({ contentType: 'text/html', body }))
  const page = await context.newPage()
  // The clock is replaced before the application loads, so that its timers run on the one that the
  // journey moves.
  await page.clock.install()
  await page.goto('/')
  await signIn(page, 'aina')
  await openScene(page, 'WebViewContainer', { source: 'https://stranger.example/', headerText: 'News' })
  return { page, stranger: page.frameLocator('iframe') }
}

journey("leaves the tab to the application when a stranger's page wants it", async ({ context, baseURL }) => {
  const { page, stranger } = await openStranger(
    context,
    `<button onclick="top.location = '/'">Take</button><button onclick="window.open('/')">Open</button>`,
  )
  await stranger.getByRole('button', { name: 'Take' }).click()
  const another = context.waitForEvent('page')
  await stranger.getByRole('button', { name: 'Open' }).click()
  // `'/'` is resolved against the stranger's own address, and the route belongs to the whole
  // context, so the new tab gets the stranger's page too.
  await expect(await another).toHaveTitle('Stranger')
  expect(page.url()).toBe(`${baseURL}/`)
})

journey('stays unlocked while somebody works inside a page', async ({ context }) => {
  const { page, stranger } = await openStranger(context, '<input>')
  await expect(stranger.getByRole('textbox')).toBeVisible()
  // Twice nine minutes pass, 18 in all, with nothing but typing inside the frame between them. The
  // second in between lets timers run that may take note of it.
  await page.clock.fastForward('09:00')
  await stranger.getByRole('textbox').fill('Hello')
  await page.clock.runFor(1000)
  await page.clock.fastForward('09:00')
  await expect(stranger.getByRole('textbox')).toHaveValue('Hello')
})
