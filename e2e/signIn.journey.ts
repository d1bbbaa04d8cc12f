import { expect } from '@playwright/test'

import { PASSWORD } from '../server/people'
import { journey } from './journey'

journey('signs in with a password, after a wrong one and a broken connection', async ({ page, control }) => {
  await page.goto('/')
  await page.getByTestId('login_username_input').fill(' aina ')
  const password = page.getByTestId('login_password_input')
  const signIn = page.getByTestId('login_submit_button')

  await signIn.click()
  await expect(page.getByText('Password field cannot be empty')).toBeVisible()

  await password.fill('a wrong one')
  await signIn.click()
  await expect(page.getByText('Wrong username or password.')).toBeVisible()

  control.disconnect('POST auth/login')
  await password.fill(PASSWORD)
  await signIn.click()
  await expect(page.getByText('Please try again later')).toBeVisible()

  await signIn.click()
  await expect(page.getByText('Home')).toBeVisible()
  expect(control.calls.findLast(({ path }) => path === 'auth/login')?.body).toMatchObject({ username: 'aina' })
})
