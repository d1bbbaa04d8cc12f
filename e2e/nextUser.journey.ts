/*
 * Lets one user follow another in the same browser and checks that nothing of the first is left:
 * settings, late answers, push messages, a payment under way or a company's colours. The journeys
 * change the server's people directly, for example their token or an expired password, and then
 * let the page find out by a reload or its next request. Several depend on order: a request is
 * caught before the user leaves, and let go only when the next one has signed in.
 */
import { expect, type Route } from '@playwright/test'

import { notify } from '../server/areas/inbox/notify'
import { type Person, personNamed } from '../server/people'
import { journey } from './journey'
import { openStore } from './openStore'
import { press } from './press'
import { sendMessage } from './sendMessage'
import { signIn, signInAgain } from './signIn'

journey('finds nothing of a user who left without logging out', async ({ page, company }) => {
  const biometrics = page.getByRole('switch')
  await page.goto('/')
  await signIn(page, 'aina')
  await press(page, 'Menu')
  await press(page, 'App Settings')
  await biometrics.click()
  await press(page, 'Recognised')
  await expect(biometrics).toBeChecked()
  await press(page, 'English')
  await press(page, 'Bahasa Malaysia')
  await expect(page.getByRole('heading', { name: 'Tetapan Aplikasi' })).toBeVisible()

  // With an expired password the sign-in ends in a dialog, and the reload after it leaves that
  // session without a logout.
  personNamed(company.people, 'aina').passwordExpired = true
  await page.reload()
  await signInAgain(page)
  await expect(page.getByRole('alertdialog')).toBeVisible()
  await page.reload()

  await signIn(page, 'joshua')
  await press(page, 'Menu')
  await press(page, 'App Settings')
  // Both the language and the switch are back to their defaults, and the key behind the switch is
  // gone from storage too.
  await expect(page.getByRole('button', { name: 'English', exact: true })).toBeVisible()
  await expect(biometrics).not.toBeChecked()
  expect(await page.evaluate(() => Object.keys(localStorage))).not.toContain('protected:biometric_key')
})

journey('hears nothing of what the last user was waiting for', async ({ page, company, control }) => {
  const [aina, joshua] = ['aina', 'joshua'].map((name) => personNamed(company.people, name)) as [Person, Person]
  // Everything of Joshua's is read and the rest unread, so a number of unread messages could only
  // come from the user before him.
  company.inbox.forEach((item) => (item.isRead = item.person === joshua))
  let release = () => {}
  // The executor runs at once, so release is the real function before anyone can call it.
  const released = new Promise<void>((resolve) => (release = resolve))
  // The server has answered already; the answer is on its way.
  const hold = async (route: Route) => {
    // Fetching before the wait lets the server answer for Aina. Waiting first would send the
    // request only after she had left.
    const response = await route.fetch()
    await released
    await route.fulfill({ response })
  }
  // Only the first request is held; Joshua's own go through.
  await page.route(/notification-lists/, hold, { times: 1 })
  const asked = page.waitForRequest(/notification-lists/)
  await page.goto('/')
  await signIn(page, 'aina')
  await asked
  await expect(page.getByRole('button', { name: 'Leave', exact: true })).toBeVisible()
  const clockIn = control.hold('POST v1/timetracker/timesheet')
  await press(page, 'Time Tracker')
  await press(page, 'Clock In')
  await page.getByRole('dialog').getByRole('button', { name: 'Clock In', exact: true }).click()
  await press(page, 'Marketing')
  // The request to clock in has reached the server but isn't answered while Aina logs out and
  // Joshua signs in.
  await clockIn.arrived
  await page.keyboard.press('Escape')
  await page.keyboard.press('Escape')
  await press(page, 'Menu')
  await press(page, 'Log out')
  await press(page, 'Yes')
  await signIn(page, 'joshua')
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
  // The listener is set up before the release, as the elements are evaluated in order.
  await Promise.all([page.waitForResponse(/notification-lists/), release()])
  await press(page, 'Time Tracker')
  await press(page, 'Start Break')
  await press(page, 'Yes')
  await expect(page.getByText("You're on your break")).toBeVisible()
  await press(page, 'Back')
  await expect(page.getByRole('tab', { name: 'Notifications', exact: true })).toBeVisible()
  // The title would show a number in brackets if Aina's late answer had been counted.
  await expect(page).not.toHaveTitle(/\(/)

  // A message that waits for its reader goes with them, and so does the session that an expired password has opened.
  joshua.passwordExpired = true
  await page.reload()
  await signInAgain(page)
  await press(page, 'OK')
  await press(page, 'Back')
  await sendMessage(company, 'joshua', 'leave/1/4')
  await page.getByTestId('relogin_logout_button').click()
  await expect(page.getByTestId('login_username_input')).toBeVisible()
  // The logout reaches the server a little after the screen has changed, hence the polling.
  await expect.poll(() => joshua.token).toBeUndefined()
  await signIn(page, 'aina')
  await press(page, 'Leave')
  // The list of leaves opens, not the single leave that Joshua's message was about.
  await expect(page.getByRole('heading', { name: 'Manage Leaves' })).toBeVisible()
  expect(aina.token).toBeDefined()
})

journey(
  'gets neither language nor messages of who left without the server hearing of it',
  async ({ page, company }) => {
    const aina = personNamed(company.people, 'aina')
    // Returns how many devices the message reached. Each call sends a real message, also when it
    // is polled.
    const reached = () => notify(company, aina, { module: 'leaves', title: 'Leave', message: 'Have a look', link: '' })
    await page.goto('/')
    await signIn(page, 'aina')
    await expect.poll(reached).toBe(1)
    await press(page, 'Menu', 'App Settings', 'English', 'Bahasa Malaysia', 'Kembali', 'Menu')
    // The logout can't reach the server, yet the page goes back to its sign-in. Once it is online
    // again, messages must stop.
    await page.context().setOffline(true)
    await press(page, 'Log Keluar', 'Ya')
    await expect(page.getByTestId('login_submit_button')).toContainText('Sign in')
    await page.context().setOffline(false)
    await expect.poll(reached).toBe(0)

    await signIn(page, 'aina')
    await expect.poll(reached).toBe(1)
    // A sign-in on another device has ended the session, and the server refuses its logout.
    aina.token = 'of another device'
    // Sent for its effect on the page, which then offers to sign in again; the number is of no
    // interest here.
    reached()
    await page.getByTestId('relogin_logout_button').click()
    await expect.poll(reached).toBe(0)
    // One device is still listed, although messages reach none.
    expect(aina.devices).toHaveLength(1)
  },
)

journey('pays for nobody else when another tab has a new user', async ({ page, company, control }) => {
  const isPurchase = ({ path }: { path: string }) => path === 'v1/services/purchase'
  const pay = page.frameLocator('iframe').getByRole('button', { name: 'Pay' })
  // The store may have purchases already, so only the difference counts.
  const bought = company.store.purchases.length
  await openStore(page)
  // What is still being asked for would be refused as soon as the other tab has signed in.
  await expect(page.getByRole('button', { name: /^Kopi Kita/ })).toBeVisible()
  const tab = await page.context().newPage()
  await tab.goto('/')
  await signInAgain(tab)
  await expect(tab.getByRole('tab', { name: 'Home' })).toBeVisible()
  // The same user may go on in both. A browser hurries only with the one in front.
  await page.bringToFront()
  await press(page, /^Kopi Kita/, 'Pay now', 'Confirm', /^FPX/)
  await expect(pay).toBeVisible()

  await tab.bringToFront()
  await press(tab, 'Menu', 'Log out', 'Yes')
  await signIn(tab, 'farid')
  await expect(tab.getByRole('tab', { name: 'Home' })).toBeVisible()
  await page.bringToFront()
  // The payment was begun by Aina, but the browser now belongs to Farid. The page must ask for his
  // password and send no purchase.
  await pay.click()
  await expect(page.getByText('Welcome Back Ahmad Farid')).toBeVisible()
  expect(control.calls.filter(isPurchase)).toEqual([])

  await page.getByTestId('relogin_logout_button').click()
  await signIn(page, 'aina')
  await press(page, 'More', 'Store')
  // When Aina is back and opens the store, the purchase she has paid for is completed, and just
  // once.
  await expect.poll(() => company.store.purchases.length).toBe(bought + 1)
})

journey('takes off the colours of a company that gave them up', async ({ page, company }) => {
  const credit = page.getByText('Powered by')
  await page.goto('/')
  await signIn(page, 'lina')
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
  await page.reload()
  await expect(credit).toBeVisible()
  // The page still remembers the old colours here; the next sign-in has to replace them.
  company.employers.logistics.branding = undefined
  await signInAgain(page)
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
  await page.reload()
  // Waits for the page to be drawn, as a credit is also hidden on a page that is still blank.
  await expect(page.getByText('Welcome Back')).toBeVisible()
  await expect(credit).toBeHidden()
})
