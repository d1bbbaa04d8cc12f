/*
 * These journeys end a session in different ways and check what is asked for before the app opens
 * again: a reload, ten idle minutes, an outside service that fails, a sign-in elsewhere and an
 * expired password. The last one follows the language and the focus instead. Each begins with a
 * fresh sign-in, and what it stores in the browser carries over its reloads. Failures are set up
 * before the step that meets them, and dialogs have to be closed before the next step.
 */
import { expect } from '@playwright/test'

import { PASSWORD } from '../server/people'
import { fillLeave } from './fillLeave'
import { journey } from './journey'
import { press } from './press'
import { signIn, signInAgain } from './signIn'
import { tapTwice } from './tapTwice'

journey('comes back with the password, and from then on with biometrics', async ({ page, control }) => {
  await page.goto('/')
  await signIn(page, 'aina')
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
  await page.reload()
  await expect(page.getByText('Welcome Back Nur Aina binti Rahman!')).toBeVisible()
  await signInAgain(page, 'a wrong one')
  await expect(page.getByText('Wrong username or password.')).toBeVisible()

  // Who has forgotten it proves nothing by an old session.
  await page.getByTestId('relogin_forgot_password_button').click()
  await tapTwice(page.getByTestId('reset_password_submit_button'))
  await page.getByRole('alertdialog').getByRole('button').click()
  const mails = control.calls.filter(({ path }) => path === 'auth/password/email')
  // One undefined in the list proves two things: the double tap sent a single mail request, and
  // that request carried no authorization header. A second request would give [undefined,
  // undefined].
  expect(mails.map(({ headers }) => headers.authorization)).toEqual([undefined])
  await signInAgain(page)

  await page.getByRole('button', { name: 'Menu' }).click()
  await page.getByRole('button', { name: 'App Settings' }).click()
  const biometrics = page.getByRole('switch', { name: 'Use Biometrics' })
  // Without `exact`, the name would match a button that merely contains the word, in upper or
  // lower case.
  const recognised = page.getByRole('button', { name: 'Recognised', exact: true })
  control.refuse('POST v1/users/user-devices/update-public-key', 'Not on this device.')
  await biometrics.click()
  await recognised.click()
  await expect(page.getByText('Not on this device.')).toBeVisible()
  await page.getByRole('button', { name: 'OK' }).click()
  // Being recognised isn't enough: when the server refuses the key, the switch has to fall back to
  // off. The refusal is spent by then, so the next attempt succeeds.
  await expect(biometrics).not.toBeChecked()
  await biometrics.click()
  await recognised.click()
  await expect(biometrics).toBeChecked()

  await page.reload()
  await page.getByTestId('relogin_biometrics_button').click()
  await recognised.click()
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()

  // As on a phone restored from a backup, or after another finger was added.
  const loseKey = () => page.evaluate(() => localStorage.removeItem('protected:biometric_key'))
  const explanation = page.getByText('Biometrics must be set up again')
  // The key is gone before the page starts, so the explanation comes at once and the button for
  // biometrics isn't offered.
  await loseKey()
  await page.reload()
  await expect(explanation).toBeVisible()
  await expect(page.getByTestId('relogin_biometrics_button')).toBeHidden()
  await signInAgain(page)
  await press(page, 'Menu', 'App Settings')
  await expect(biometrics).not.toBeChecked()
  await biometrics.click()
  await recognised.click()
  await expect(biometrics).toBeChecked()

  // Some phones notice only when the key is used.
  await page.reload()
  // The button shows that the app has started with its key in place. Removing the key sooner would
  // only repeat the case above.
  await expect(page.getByTestId('relogin_biometrics_button')).toBeVisible()
  await loseKey()
  await page.getByTestId('relogin_biometrics_button').click()
  await expect(explanation).toBeVisible()
  await page.reload()
  // Waits for the screen first, because text counts as hidden while the page is still empty. The
  // explanation itself isn't repeated on the next start.
  await expect(page.getByTestId('relogin_submit_button')).toBeVisible()
  await expect(explanation).toBeHidden()
})

journey('locks after ten minutes, and nothing that was left open gets past', async ({ page }) => {
  const welcome = page.getByText('Welcome Back')
  // Installed before the page loads, so that the timers of the app run on this clock from the
  // beginning.
  await page.clock.install()
  await page.goto('/')
  await signIn(page, 'aina')
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()

  // Every touch postpones it.
  await page.clock.fastForward('09:00')
  await press(page, 'Menu')
  await press(page, 'Log out')
  // Eighteen minutes have passed since the sign-in, but only nine since the last press, so the
  // question is still there.
  await page.clock.fastForward('09:00')
  await expect(page.getByText('Are you sure')).toBeVisible()
  // 9:00 and 1:01 make 10:01 without a touch, just past the limit.
  await page.clock.fastForward('01:01')
  await expect(welcome).toBeVisible()
  await expect(page.getByText('Are you sure')).toBeHidden()
  await signInAgain(page)

  await press(page, 'Leave')
  await press(page, 'Apply for Leaves')
  await fillLeave(page)
  // Expects the lock with its note about the draft, signs in and opens that draft again. It ends
  // on the draft, so the journey can go on from there each time.
  const goOn = async () => {
    await expect(page.getByText('kept among your drafts')).toBeVisible()
    await signInAgain(page)
    await press(page, 'Leave', 'Drafts', /^Annual Leave.*Saved on/)
    await expect(page.getByLabel('Description')).toHaveValue('Visiting my aunt')
  }
  // A short look at something else doesn't spare anybody the lock, and nobody loses what was entered.
  await page.clock.fastForward('05:00')
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  // 5:00 and 5:01 make 10:01. Had the event in between counted as a touch, only half the time
  // would be up and the lock would stay away.
  await page.clock.fastForward('05:01')
  await goOn()
  // Neither on the calendar, where the draft gets another day.
  await press(page, /^Edit/)
  // Matches days by a full name such as "Monday 5 January 2026" and takes the fourth one on the
  // calendar.
  const day = page.getByRole('button', { name: /^\w+day \d+ \w+ \d+$/ }).nth(3)
  // Splitting "Monday 5 January 2026" at the spaces puts "5" second.
  const [, number] = (await day.getAttribute('aria-label'))!.split(' ')
  await day.click()
  await page.clock.fastForward('10:01')
  await goOn()
  // The start of the name and the space after the number keep 5 from matching 15 or 50. The day
  // was chosen just before the lock, so finding it here shows that it went into the draft.
  await expect(page.getByRole('radiogroup', { name: new RegExp(`^${number} `) })).toBeVisible()
  await press(page, 'Save')
  await press(page, 'Yes')
  const saved = page.getByRole('alertdialog')
  await expect(saved).toBeVisible()
  await page.clock.fastForward('10:01')
  await expect(welcome).toBeVisible()
  // The list of drafts would now open.
  await saved.getByRole('button').click()
  // Gives a delayed change of screen a second of the page's clock in which to happen. Checking at
  // once could pass before the list had its chance to open over the lock.
  await page.clock.runFor(1000)
  await expect(welcome).toBeVisible()
})

journey("stays signed in while the outside service can't be reached", async ({ page }) => {
  await page.goto('/')
  await page.getByRole('button', { name: 'Log in with Microsoft' }).click()
  await page.getByRole('button', { name: 'aina', exact: true }).click()
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
  await page.reload()

  const comeBack = page.getByRole('button', { name: 'Relogin with Microsoft' })
  // The reply has status 200 but a body that isn't the list asked for, as on a network with a
  // login page of its own. It is given once, so the second press reaches the real service.
  await page.route('**/development/accounts', (route) => route.fulfill({ body: 'Sign in to this network' }), {
    times: 1,
  })
  await comeBack.click()
  await expect(page.getByText('Please try again later')).toBeVisible()
  await page.getByRole('button', { name: 'OK' }).click()
  await comeBack.click()
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
})

journey('leaves for good when signed in on another device', async ({ page, company, control }) => {
  // Held before the sign-in, so that this request belongs to the first session and is still open
  // when the second one begins.
  const late = control.hold('GET v1/news/get-news')
  await page.goto('/')
  await signIn(page, 'aina')
  await late.arrived
  await page.getByRole('button', { name: 'Menu' }).click()
  await page.getByRole('button', { name: 'App Settings' }).click()
  // An ordinary refusal shows its message and leaves her signed in. That sets it apart from the
  // lost token below.
  control.refuse('GET v1/users/notification/email/settings', 'The settings are locked.')
  await page.getByRole('button', { name: 'Email settings' }).click()
  await expect(page.getByText('The settings are locked.')).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).click()
  // The page isn't told of this. It finds out with its next request, which is why the settings are
  // opened again.
  company.people.forEach((person) => (person.token = undefined))
  await page.getByRole('button', { name: 'Email settings' }).click()
  const notice = page.getByText('You are currently logged in on another device.')
  await expect(notice).toBeVisible()

  // The old session is refused once more, which says nothing about the new one.
  await signInAgain(page)
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
  // Listening starts before the release, or the 401 could pass unnoticed. The steps after it work
  // only if that late reply hasn't ended the new session.
  await Promise.all([page.waitForResponse((reply) => reply.status() === 401), late.release()])
  await page.getByRole('button', { name: 'Menu' }).click()
  await page.getByRole('button', { name: 'App Settings' }).click()
  // The new session must still end when its own token goes, even though the old one's refusal was
  // ignored.
  company.people.forEach((person) => (person.token = undefined))
  await page.getByRole('button', { name: 'Email settings' }).click()
  await expect(notice).toBeVisible()

  await page.getByTestId('relogin_logout_button').click()
  // Logging out keeps the username for the next sign-in. After the reload the full login is shown,
  // not the shorter one for coming back.
  await expect(page.getByTestId('login_username_input')).toHaveValue('aina')
  await page.reload()
  await expect(page.getByTestId('login_submit_button')).toBeVisible()
})

journey('changes an expired password before anything else', async ({ page, control }) => {
  await page.goto('/')
  await signIn(page, 'hafiz')
  await press(page, 'OK')
  await press(page, 'Back')
  await expect(page.getByTestId('login_password_input')).toHaveValue('')
  await signIn(page, 'hafiz')
  await press(page, 'OK')

  // Sends the form but doesn't wait for the outcome, so that callers can expect a refusal, an
  // error or a held reply.
  async function change(current: string) {
    await page.getByLabel('Current Password').fill(current)
    await page.getByLabel('Enter New Password').fill('Kopi-O-2027')
    await page.getByLabel('Retype New Password').fill('Kopi-O-2027')
    await tapTwice(page.getByRole('button', { name: 'Change Password' }))
  }
  await change('a wrong one')
  await expect(page.getByText('The current password is wrong.')).toBeVisible()
  await press(page, 'OK')
  // With status 500 nobody can tell whether the password was changed, so the message has to leave
  // that open. The wrong password above got a definite answer.
  control.refuse('POST auth/password/change', 'The system is busy.', 500)
  await change(PASSWORD)
  await expect(page.getByText('Your password may have been changed all the same.')).toBeVisible()
  await press(page, 'OK')
  // Who left now would log out whoever has signed in by the time of the answer.
  const { arrived, release } = control.hold('POST auth/password/change')
  await change(PASSWORD)
  await arrived
  // Pressed while the reply is outstanding, this must not leave the form; the fields are still
  // there below when the success is announced.
  await page.keyboard.press('Escape')
  release()
  await expect(page.getByText('Password successfully changed!')).toBeVisible()
  await expect(page.getByLabel('Current Password')).toBeVisible()
  await press(page, 'OK')

  // The new password is needed here: the change ends at the login and doesn't sign him in by
  // itself.
  await signIn(page, 'hafiz', 'Kopi-O-2027')
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
})

journey('switches to Malay, and finds it again; a screen reader follows', async ({ page }) => {
  const scene = (name: string) => page.getByRole('main', { name })
  await page.goto('/')
  await signIn(page, 'aina')
  await page.getByRole('button', { name: 'Menu' }).click()
  await expect(page.getByRole('navigation', { name: 'Menu' })).toBeFocused()
  // While the menu is open, the three tabs lie in an inert part of the page, out of reach of
  // keyboard and screen reader.
  await expect(page.locator('[inert]').getByRole('tab')).toHaveCount(3)
  await page.getByRole('button', { name: 'App Settings' }).click()
  await expect(scene('App Settings')).toBeFocused()
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('App Settings')
  await page.keyboard.press('Escape')
  // Leaving a screen gives the focus back to the button that led there, so a screen reader doesn't
  // start over at the top.
  await expect(page.getByRole('button', { name: 'Menu' })).toBeFocused()
  await page.getByRole('button', { name: 'Menu' }).click()
  await page.getByRole('button', { name: 'App Settings' }).click()
  await page.getByRole('button', { name: 'English' }).click()
  await page.getByRole('button', { name: 'Bahasa Malaysia' }).click()
  await expect(scene('Tetapan Aplikasi')).toBeFocused()
  await expect(page).toHaveTitle(/Tetapan Aplikasi – Tavlo$/)
  // A screen reader chooses its pronunciation by this attribute.
  await expect(page.locator('html')).toHaveAttribute('lang', 'ms')
  await page.getByRole('button', { name: 'Kembali' }).click()
  await expect(page.getByRole('tab', { name: 'Utama' })).toBeVisible()
  await page.reload()
  // The greeting comes before the sign-in, so the language must be remembered in the browser
  // itself.
  await expect(page.getByText('Selamat Kembali')).toBeVisible()
})
