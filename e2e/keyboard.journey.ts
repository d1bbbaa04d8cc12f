/*
 * Drives the app in a browser, mostly by keys, and checks where the focus lands when a screen,
 * menu, dialog or list comes or goes. The button helper finds an element by its accessible name,
 * and pressEnter builds on it to wait for the focus before Enter goes out. Bare page.keyboard
 * presses go to whatever has the focus at that moment, so what a second key does, or doesn't do,
 * is often the real test. Where the server matters, control refuses a call or lists those that
 * came.
 */
import { expect, type Page } from '@playwright/test'

import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { scrollTo } from './scrollTo'
import { signIn } from './signIn'

/**
 * With exact, a string has to match the whole name, so 'Approve' doesn't find 'Approve Selected';
 * Playwright ignores the option for a RegExp. Of several visible matches the last in the document
 * counts, which lets the same name be pressed twice in a row, on a screen and then on what it
 * opened.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last()

/** Nothing can have the focus while its screen loads. */
async function pressEnter(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) {
    // focus() doesn't fail when the focus is taken away again, so both steps repeat until it
    // holds. The short timeout leads quickly to another focus() instead of a long wait for a focus
    // that won't come by itself.
    await expect(async () => {
      await button(page, name).focus()
      await expect(button(page, name)).toBeFocused({ timeout: 100 })
    }).toPass()
    // Outside the retried block, so that Enter goes out once per name.
    await page.keyboard.press('Enter')
  }
}

journey('a key that is pressed again hits nothing that the user has not gone to', async ({ page }) => {
  // A small phone, on which the list goes on below the screen.
  await page.setViewportSize({ width: 360, height: 640 })
  await openModule(page, 'farid', 'Leave')
  await pressEnter(page, 'Team Requests')
  await button(page, 'Bulk approve').focus()
  await page.keyboard.press('Space')
  await expect(page.getByRole('main', { name: 'Team Requests' })).toBeFocused()
  // The count below would be zero without any boxes too, so one has to be there before Space is
  // pressed again.
  await expect(page.getByRole('checkbox').first()).toBeVisible()
  await page.keyboard.press('Space')
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(0)
  // Escape goes back one step at a time, and the first only ends the ticking.
  for (const key of ['Escape', 'Escape', 'Escape']) await page.keyboard.press(key)

  await page.getByRole('tab', { name: /Notifications/ }).press('Enter')
  await pressEnter(page, 'Options')
  await expect(page.getByRole('menu')).toBeFocused()
  // Nothing in the menu has been gone to yet, so Enter must choose nothing. If it did, ArrowDown
  // would find no first item to move to.
  await page.keyboard.press('Enter')
  await page.keyboard.press('ArrowDown')
  await expect(page.getByRole('menuitem').first()).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('menu')).toBeHidden()
  await page.getByRole('tab', { name: 'Home' }).press('Enter')

  await pressEnter(page, 'More', 'Helpdesk', 'Add Case', 'Medical and Insurance', 'Guarantee Letter')
  for (const name of ['one.pdf', 'two.pdf']) {
    // The wait has to begin before the button is pressed, or the event could pass unheard.
    const chooser = page.waitForEvent('filechooser')
    await pressEnter(page, /^Select attachment type/, 'Select Files')
    await (await chooser).setFiles({ name, mimeType: 'application/pdf', buffer: Buffer.from(name) })
    await expect(button(page, name)).toBeVisible()
  }
  await pressEnter(page, 'Remove one.pdf')
  // Whoever removes one after the other doesn't start at the top of the form each time.
  await expect(page.getByRole('group', { name: 'Attachments' })).toBeFocused()
  // The same key once more, now on the group: two.pdf has to survive it.
  await page.keyboard.press('Enter')
  await expect(button(page, 'Remove one.pdf')).toBeHidden()
  await expect(button(page, 'Remove two.pdf')).toBeVisible()
})

journey('keys reach nothing below a dialog that still fades in', async ({ page }) => {
  await openModule(page, 'aina', 'Travel')
  await pressEnter(page, 'Submit Travel Request', 'Multi-City', 'Training Code Name')
  // The description comes next in the form.
  await page.keyboard.press('Tab')
  // Nothing waits for the dialog before these keys, so they are sent while it may still be fading
  // in. If they got through to the form, the description would hold 'N/A' at the end.
  await page.keyboard.type('N/A')
  await expect(page.getByRole('dialog')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(button(page, 'Training Code Name')).toBeFocused()
  await expect(page.getByRole('textbox', { name: 'Description' })).toHaveValue('')
})

journey('the side menu has the focus itself each time that it opens', async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'aina')
  const menu = page.getByRole('navigation', { name: 'Menu' })
  await pressEnter(page, 'Menu')
  await expect(menu).toBeFocused()
  // Moves the focus off the menu itself, so that the second opening shows whether it starts at the
  // menu again or where the user left it.
  await page.keyboard.press('Tab')
  await page.keyboard.press('Escape')
  await expect(menu).toBeHidden()
  await expect(button(page, 'Menu')).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(menu).toBeFocused()
})

journey('who comes back from a request finds their place again, from a search the scene', async ({ page }) => {
  await openModule(page, 'farid', 'Leave')
  await pressEnter(page, 'Team Requests')
  const scene = page.getByRole('main', { name: 'Team Requests' })
  // Two ways out of the search: Escape, or Tab to the next control and Enter on it. Either way the
  // scene gets the focus, since the search box is gone.
  for (const keys of [['Escape'], ['Tab', 'Enter']]) {
    await pressEnter(page, 'Search')
    await expect(page.getByRole('searchbox')).toBeFocused()
    for (const key of keys) await page.keyboard.press(key)
    await expect(scene).toBeFocused()
  }

  const request = /Nur Aina.*-00004/
  await pressEnter(page, request)
  await expect(page.getByRole('main', { name: 'Leave Summary' })).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(button(page, request)).toBeFocused()
  // Enter goes straight to the row, without focusing it first: the place that was found again has
  // to work as well.
  await page.keyboard.press('Enter')
  await pressEnter(page, 'Approve', 'Approve', 'Yes', 'OK')
  // The list is a new one.
  await expect(scene).toBeFocused()
})

journey('a long list stays where the user has scrolled to, though what had the focus is far away', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 500 })
  await page.goto('/')
  await signIn(page, 'aina')
  await page.getByRole('tab', { name: /Notifications/ }).press('Enter')
  const options = page.getByRole('button', { name: /^Options, / })
  // The first rows are kept for ever.
  const row = options.nth(16)
  await scrollTo(page, options.nth(14))
  await row.press('Enter')
  await page.getByRole('button', { name: 'Close', exact: true }).press('Enter')
  await expect(row).toBeFocused()
  // A handle stays with this very node, whereas a locator would search anew and might find another
  // row's element.
  const focused = await page.locator(':focus').elementHandle()
  await scrollTo(page, page.getByText("That's everything"))
  // The list drops the row.
  await expect.poll(() => focused?.evaluate(({ isConnected }) => isConnected)).toBe(false)
  await expect(page.getByRole('main')).toBeFocused()
  // Giving the focus to the main element must not scroll the list back to its top.
  await expect(options.first()).not.toBeInViewport()
})

journey('arrows lead through tabs and choose nothing; the Tab key goes past them', async ({ page }) => {
  // A small phone, on which not all of them have room.
  await page.setViewportSize({ width: 320, height: 640 })
  await openModule(page, 'aina', 'Leave')
  await pressEnter(page, 'My Requests')
  const tab = (name: string) => page.getByRole('tab', { name })
  await tab('All').focus()
  // Each step starts from the tab before it. All is the first and Approved the last, so ArrowLeft
  // from All and ArrowRight from Approved go round the end.
  for (const [key, name] of [
    ['ArrowLeft', 'Approved'],
    ['Home', 'All'],
    ['End', 'Approved'],
    ['ArrowRight', 'All'],
    ['ArrowRight', 'Rejected'],
  ] as const) {
    await page.keyboard.press(key)
    await expect(tab(name)).toBeFocused()
    // A ratio of 1 asks for the whole tab, so one that is cut off at the edge fails.
    await expect(tab(name)).toBeInViewport({ ratio: 1 })
  }
  await expect(tab('All')).toHaveAttribute('aria-selected', 'true')
  await page.keyboard.press('Tab')
  await expect(button(page, 'Refresh')).toBeFocused()
  // The way back leads to the selected tab, All, and not to Rejected, where the arrows had
  // stopped.
  await page.keyboard.press('Shift+Tab')
  await expect(tab('All')).toBeFocused()
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press(' ')
  await expect(tab('Rejected')).toHaveAttribute('aria-selected', 'true')
})

journey('whoever types on, or holds Enter down, leaves the answer to a form to be read', async ({ page }) => {
  await page.goto('/')
  await page.getByTestId('login_username_input').fill('nobody')
  await page.getByTestId('login_forgot_password_button').click()
  await page.getByRole('textbox').filter({ visible: true }).focus()
  await page.keyboard.down('Enter')
  const answer = page.getByRole('alertdialog', { name: 'We know nobody with this username.' })
  await expect(answer).toBeVisible()
  // A second down without an up counts as a repeat of the held key, which must not close the
  // answer that the first one brought.
  await page.keyboard.down('Enter')
  await page.keyboard.up('Enter')
  // The spaces matter: on a focused button a space would press it and close the answer.
  await page.keyboard.type('in the field ')
  await expect(answer).toBeVisible()
  for (const key of ['Tab', 'Enter']) await page.keyboard.press(key)
  await expect(answer).toBeHidden()
})

journey('a busy page takes no key for itself that is pressed at a notice', async ({ page, control }) => {
  await openModule(page, 'aina', 'Helpdesk')
  await press(page, /HD\d+-/, 'Comments')
  const comment = page.getByRole('textbox', { name: 'Add comment here' })
  await comment.fill('Any news?')
  control.refuse('POST v1/cases/create-thread', 'Not today')
  await pressEnter(page, 'Send')
  await expect(page.getByRole('alertdialog')).toBeFocused()
  // Blocks the page's only thread for half a second. It isn't awaited here, so that the keys below
  // arrive while the page can't react.
  const busy = page.evaluate(() => {
    const end = Date.now() + 500
    while (Date.now() < end);
  })
  await Promise.all([busy, page.keyboard.press('Escape'), page.keyboard.press('Enter')])
  await press(page, 'OK')
  await expect(comment).toHaveValue('Any news?')
  // One call means that Enter didn't press Send a second time.
  expect(control.calls.filter(({ path }) => path === 'v1/cases/create-thread')).toHaveLength(1)
})

journey.describe('with a finger', () => {
  // Playwright's tap() throws in a context without touch.
  journey.use({ hasTouch: true, isMobile: true })

  journey('a tap on a button that goes leaves the focus to the scene', async ({ page, control }) => {
    // Set before the module opens, so that its first load fails and offers 'Try again', a button
    // that goes once the list is there.
    control.refuse('GET v1/address-book/address-lists', 'Not now')
    await openModule(page, 'aina', 'Address Book')
    await button(page, 'Try again').tap()
    await expect(button(page, /^Abdul Halim/)).toBeVisible()
    await expect(page.getByRole('main').and(page.locator(':focus'))).toBeVisible()
  })

  journey('a keyboard on the screen goes away once the search is sent', async ({ page }) => {
    await openModule(page, 'aina', 'Leave')
    await press(page, 'My Requests', 'Search')
    const search = page.getByRole('searchbox')
    await expect(search).toBeFocused()
    await search.press('Enter')
    // A phone shows its keyboard while a text field has the focus, so losing the focus stands for
    // the keyboard going away.
    await expect(search).not.toBeFocused()
  })
})
