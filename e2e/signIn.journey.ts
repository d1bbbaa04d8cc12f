/*
 * Walks through signing in and the moments around it: wrong, empty and unanswered passwords, a
 * company without its own logo, updates demanded or merely offered, and code files that come late
 * or not at all. The journeys change the company's data, the server's next answer or the network,
 * act through the page, and then check what is drawn. Order matters: each failure is arranged just
 * before the request that is to meet it.
 */
import { expect } from '@playwright/test'

import { PASSWORD, personNamed } from '../server/people'
import { fillLeave } from './fillLeave'
import { journey } from './journey'
import { press } from './press'
import { signIn as signInAs, signInAgain } from './signIn'

journey('signs in with a password, after a wrong one and a broken connection', async ({ page, company, control }) => {
  await page.goto('/')
  // The spaces around the name must be gone by the time it is sent: the last check expects 'aina'
  // in the request.
  await page.getByTestId('login_username_input').fill(' aina ')
  const password = page.getByTestId('login_password_input')
  const signIn = page.getByTestId('login_submit_button')

  // Measured before there is any message. The same place afterwards shows that the message doesn't
  // push the button away.
  const place = await signIn.boundingBox()
  await password.press('Enter')
  await expect(page.getByText('Password field cannot be empty')).toBeVisible()
  expect(await signIn.boundingBox()).toEqual(place)

  // The field still has the focus.
  await page.keyboard.type('a wrong one')
  await page.keyboard.press('Enter')
  await expect(page.getByText('Wrong username or password.')).toBeVisible()

  // A status of 200 with no text is still no sign-in, and the screen has to say so in words of its
  // own.
  control.refuse('POST auth/login', '', 200)
  await password.fill(PASSWORD)
  await signIn.click()
  await expect(page.getByText('Please try again later')).toBeVisible()
  // The empty field swaps the message for another one. Otherwise the next wait for 'Please try
  // again later' could be met by the old message.
  await password.fill('')
  await signIn.click()
  await expect(page.getByText('Password field cannot be empty')).toBeVisible()

  control.disconnect('POST auth/login')
  await password.fill(PASSWORD)
  await signIn.click()
  await expect(page.getByText('Please try again later')).toBeVisible()

  // Nothing is typed again, so this works only if the password has outlived the lost connection.
  await signIn.click()
  await expect(page.getByText('Home')).toBeVisible()
  expect(control.calls.findLast(({ path }) => path === 'auth/login')?.body).toMatchObject({ username: 'aina' })

  const { token } = personNamed(company.people, 'aina')
  // The function runs in the browser and can't see variables from here, so the token goes in as an
  // argument. Exactly one stored entry may contain it.
  const places = await page.evaluate(
    (secret) => Object.keys(localStorage).filter((key) => localStorage.getItem(key)?.includes(secret)),
    token!,
  )
  expect(places).toEqual(['protected:account_login'])
})

journey(
  "sees the application's own logo and colours where the company has taken its own away",
  async ({ page, company }) => {
    const { branding } = personNamed(company.people, 'lina').employer
    const ownLogo = page.locator('img[src*="/logo."]')
    await page.goto('/')
    await signInAs(page, 'lina')
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
    await page.reload()
    // One such logo while the company still has its own. Once that is taken away, the same screen
    // shows two.
    await expect(ownLogo).toHaveCount(1)

    branding!.version++
    Object.assign(branding!, { logo: null, brand_color: '', brand_text_color: '' })
    await signInAgain(page)
    const greeting = page.getByRole('heading', { name: /Lina/ })
    // Empty colours fall back to the application's orange and white. The background belongs to the
    // element around the heading.
    await expect(greeting.locator('..')).toHaveCSS('background-color', 'rgb(255, 157, 0)')
    await expect(greeting).toHaveCSS('color', 'rgb(255, 255, 255)')
    await page.reload()
    await expect(ownLogo).toHaveCount(2)
  },
)

journey('asks for a newer version before anything else', async ({ page, company }) => {
  company.oldestVersion = '99.0.0'
  await page.goto('/')
  await expect(page.getByText('Please update your app to continue using Tavlo')).toBeVisible()
})

journey('is offered an update again after declining it, and loses nothing by it', async ({ page }) => {
  await page.goto('/?update=optional')
  await press(page, 'No, thanks')
  await expect(page.getByText('There is a newer version of the app')).toBeHidden()
  await signInAs(page, 'aina')
  await press(page, 'Leave', 'Apply for Leaves')
  await fillLeave(page)
  // Stands for coming back to the application, which brings up the declined offer again while a
  // form is half filled in.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await press(page, 'Sure')
  await expect(page.getByText('kept among your drafts')).toBeVisible()
  await press(page, 'OK')
  await expect(page.getByText('Good things take time')).toBeVisible()
})

journey('goes back from a screen whose file is missing, and gets it later', async ({ page }) => {
  // The browser reports every missing file.
  page.removeAllListeners('console')
  await page.goto('/')
  await signInAs(page, 'aina')
  // The first two requests fail, one for each press of 'Leave'. The third, after 'Try again',
  // finds no handler left and goes through.
  await page.route('**/LeaveModuleHomeContainer*', (route) => route.abort(), { times: 2 })
  await press(page, 'Leave')
  await press(page, 'Back')
  await press(page, 'Leave')
  await press(page, 'Try again')
  await expect(page.getByRole('heading', { name: 'Manage Leaves' })).toBeVisible()
})

journey('opens the main screen though the code that scenes share comes last', async ({ page }) => {
  let release = () => {}
  // The function given to a promise runs at once, so release is already the real one when the next
  // line is reached.
  const held = new Promise<void>((resolve) => (release = resolve))
  await page.route('**/__common-*', (route) => held.then(() => route.continue()))
  // Set up before the page opens, so that the request can't slip by unseen.
  const asked = page.waitForRequest('**/__common-*')
  await page.goto('/')
  await asked
  // Enough for the rest of the code.
  await page.waitForTimeout(500)
  const answer = page.waitForResponse('**/auth/login')
  await signInAs(page, 'aina')
  await answer
  release()
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
})
