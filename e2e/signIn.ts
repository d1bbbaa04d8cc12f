import type { Page } from '@playwright/test'

import { PASSWORD } from '../server/people'

export async function signIn(page: Page, username: string, password = PASSWORD) {
  await page.getByTestId('login_username_input').fill(username)
  await page.getByTestId('login_password_input').fill(password)
  await page.getByTestId('login_submit_button').click()
}
