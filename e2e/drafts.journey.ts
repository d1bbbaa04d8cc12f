/*
 * Walks through the life of a leave draft in a real browser: saved by hand or by the lock, listed,
 * opened again, sent or deleted. Each journey fills in the form with the same helper and then
 * looks for a row that says when the draft was saved; the description coming back shows that the
 * contents survived. Time is moved by a fake clock, and the server's answers are held through the
 * control. Clocks, holds and event listeners are set up before the step that they are meant to
 * catch.
 */
import { expect } from '@playwright/test'

import { fillLeave } from './fillLeave'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { signIn, signInAgain } from './signIn'

journey('keeps a draft on the device, for its owner and the manager it is meant for', async ({ page, control }) => {
  const draft = page.getByRole('button', { name: /^Annual Leave.*Saved on/ })
  // Only visible text counts, because a second match in a hidden screen would make Playwright's
  // strict expectation fail.
  const nothing = page.getByRole('main').getByText('Nothing is here yet').filter({ visible: true })
  // Expects the main screen, since its first press is the Leave module. It ends on the home of the
  // chosen manager, where Drafts lists what was saved for that manager.
  async function openLeave(manager: RegExp) {
    await press(page, 'Leave')
    await press(page, 'On Behalf Of')
    await press(page, manager)
  }

  await page.goto('/')
  await signIn(page, 'mei')
  await openLeave(/Farid/)
  await press(page, 'Apply for Leaves')
  await fillLeave(page)
  await press(page, 'Save')
  await press(page, 'Yes')
  await press(page, 'OK')
  await expect(draft).toBeVisible()

  // Back over the manager's home and the choice of managers.
  await press(page, 'Back', 'Back', /Rahim/, 'Drafts')
  await expect(nothing).toBeVisible()
  // One step more leads past the choice of managers to Mei's own leave menu, whose drafts must not
  // contain the one meant for Farid.
  await press(page, 'Back', 'Back', 'Back', 'Drafts')
  await expect(nothing).toBeVisible()

  // The draft has to outlive both a reload and the session of another user on the same device, who
  // must not see it.
  await page.reload()
  await page.getByTestId('relogin_logout_button').click()
  await signIn(page, 'joshua')
  await press(page, 'Leave')
  await press(page, 'Drafts')
  await expect(nothing).toBeVisible()

  await page.reload()
  await page.getByTestId('relogin_logout_button').click()
  await signIn(page, 'mei')
  await openLeave(/Farid/)
  await press(page, 'Drafts')
  await draft.click()
  await expect(page.getByLabel('Description')).toHaveValue('Visiting my aunt')

  // The application ends before the answer comes.
  const { arrived } = control.hold('POST v1/users/leaves/apply')
  await press(page, 'Submit', 'Yes')
  // The reload may come only once the request has reached the server. Any earlier, nothing would
  // have been sent and the draft would have no reason to doubt.
  await arrived
  await page.reload()
  await signInAgain(page)
  await openLeave(/Farid/)
  await press(page, 'Drafts', /^Annual Leave.*May have been sent/)
  // Saved again, it still says so.
  await press(page, 'Save', 'Yes', 'OK', /^Annual Leave.*May have been sent/, 'Submit')
  await expect(page.getByText('It may have been sent before.')).toBeVisible()
})

journey(
  'keeps what two tabs held when both were locked at once, also once one has closed',
  async ({ page, context }) => {
    // Both pages belong to one browser context and so share its storage, which is how the second
    // tab can list what the first one held.
    const second = await context.newPage()
    const drafts = second.getByRole('button', { name: /^Annual Leave.*Saved on/ })
    // Installed before either tab loads the application, so that its timers run on the fake clock
    // from the start.
    await context.clock.install()
    await openModule(page, 'aina', 'Leave')
    await second.goto('/')
    await signInAgain(second)
    await press(second, 'Leave')
    for (const tab of [page, second]) {
      await tab.bringToFront()
      await press(tab, 'Apply for Leaves')
      await fillLeave(tab)
    }
    // The time reads as minutes and seconds, so this is a jump of ten minutes, and it reaches both
    // tabs at once.
    await context.clock.fastForward('10:00')
    for (const tab of [page, second]) await expect(tab.getByText('kept among your drafts')).toBeVisible()
    await signInAgain(second)
    await press(second, 'Leave', 'Drafts')
    await expect(drafts).toHaveCount(2)
    // The tab that wrote one of the drafts goes away. Deleting one then has to bring the count
    // from two to exactly one.
    await page.close()
    await second.getByRole('button', { name: 'Delete' }).first().click()
    await press(second, 'Yes')
    await expect(drafts).toHaveCount(1)
  },
)

journey(
  'says whose drafts hold what the lock has closed, and finds them however the user signs in',
  async ({ page }) => {
    await page.clock.install()
    await openModule(page, 'mei', 'Leave')
    await press(page, 'On Behalf Of', /Farid/, 'Apply for Leaves')
    await fillLeave(page)
    await page.clock.fastForward('10:00')
    await expect(page.getByText(/kept among the drafts on behalf of .*Farid/)).toBeVisible()

    await page.getByTestId('relogin_logout_button').click()
    // The first sign-in went through the helper. This one takes the other way in, and the draft
    // has to be found under the same manager.
    await press(page, 'Log in with Microsoft', 'mei')
    await press(page, 'Leave', 'On Behalf Of', /Farid/, 'Drafts', /^Annual Leave.*Saved on/)
    await expect(page.getByLabel('Description')).toHaveValue('Visiting my aunt')
  },
)

journey(
  'a file that is chosen after the lock has fallen belongs to the form that had asked for it',
  async ({ page }) => {
    await page.clock.install()
    await openModule(page, 'aina', 'Leave')
    await press(page, 'Apply for Leaves')
    await fillLeave(page)
    await press(page, /^Select attachment type/)
    // The listener has to exist before the press that opens the chooser, or the event could pass
    // unseen.
    const chooser = page.waitForEvent('filechooser')
    await press(page, 'Select Files')
    const picker = await chooser
    await page.clock.fastForward('10:00')
    await expect(page.getByText('kept among your drafts')).toBeVisible()
    // The chooser was opened before the lock and is answered after it, so the file has to find its
    // way into the draft that has already been kept.
    await picker.setFiles({ name: 'invitation.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') })
    await signInAgain(page)
    await press(page, 'Leave', 'Drafts', /^Annual Leave.*Saved on/)
    await expect(page.getByRole('button', { name: 'invitation.pdf', exact: true })).toBeVisible()
  },
)

journey('keeps a draft without a connection, and opens it again', async ({ page, context }) => {
  await openModule(page, 'aina', 'Leave')
  // The code of the database and of the list comes while the form is being filled in.
  const code = [/\.wasm$/, /DraftList/].map((address) => page.waitForResponse(address))
  await press(page, 'Apply for Leaves')
  await fillLeave(page)
  // A response counts as received with its headers. Waiting for the end of the body makes sure
  // that the code is complete before the connection goes.
  for (const file of code) await (await file).finished()
  await context.setOffline(true)
  await press(page, 'Save', 'Yes', 'OK', /^Annual Leave.*Saved on/)
  await expect(page.getByLabel('Description')).toHaveValue('Visiting my aunt')
})

journey('says when a draft could not be kept, and keeps it the next time', async ({ page }) => {
  const code = /\/worker-\w+\.js$/
  await page.route(code, (route) => route.abort())
  await openModule(page, 'aina', 'Leave')
  await press(page, 'Apply for Leaves')
  await fillLeave(page)
  await press(page, 'Save', 'Yes')
  await expect(page.getByRole('alertdialog')).toContainText('Please try again later')
  await press(page, 'OK')
  // From here the worker script can load again. The second attempt is made from the same form
  // without a reload, so the failure must not stick.
  await page.unroute(code)
  await press(page, 'Save', 'Yes', 'OK', /^Annual Leave.*Saved on/)
})

journey(
  'covers a form from "Yes" to the news, also while another tab is busy with the drafts',
  async ({ page, context, control }) => {
    const first = await context.newPage()
    await openModule(first, 'aina', 'Leave')
    await press(first, 'Apply for Leaves')
    await fillLeave(first)
    await press(first, 'Save', 'Yes', 'OK', /^Annual Leave.*Saved on/)
    await page.goto('/')
    await signInAgain(page)
    await press(page, 'Leave', 'Drafts', /^Annual Leave.*Saved on/, 'Submit')
    // While this message is open, its tab does nothing.
    const message = first.waitForEvent('dialog')
    // Not awaited here, because the call returns only when the message is closed; waiting for it
    // now would block the journey for good.
    const isFree = first.evaluate(() => alert())
    const busyTab = await message
    await press(page, 'Yes')
    // Escape would normally lead out of the form. The progress bar that is expected next shows
    // that the form stays covered.
    await page.keyboard.press('Escape')
    await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible({ timeout: 5000 })
    // Nothing may have gone to the server while the other tab keeps the drafts busy. Only closing
    // its message lets the submission go on.
    expect(control.calls.filter(({ path }) => path.endsWith('leaves/apply'))).toEqual([])
    await busyTab.accept()
    await isFree
    await expect(page.getByText('submitted for review')).toBeVisible()
  },
)
