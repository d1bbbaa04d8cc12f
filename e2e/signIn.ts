/*
 * Fills in and sends the full sign-in form, or the shorter one that asks for the password alone.
 * Neither waits for the outcome, so callers check what comes next themselves.
 */
import type { Page } from '@playwright/test'

import { PASSWORD } from '../server/people'

export async function signIn(page: Page, username: string, password = PASSWORD) {
  await page.getByTestId('login_username_input').fill(username)
  await page.getByTestId('login_password_input').fill(password)
  await page.getByTestId('login_submit_button').click()
}

/** The same where the application still knows who was there last. */
export async function signInAgain(page: Page, password = PASSWORD) {
  await page.getByTestId('relogin_password_input').fill(password)
  await page.getByTestId('relogin_submit_button').click()
}
