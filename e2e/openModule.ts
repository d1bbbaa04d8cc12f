import type { Page } from '@playwright/test'

import { press } from './press'
import { signIn } from './signIn'

/** Signs in and opens a module from the main screen. */
export async function openModule(
  page: Page,
  username: string,
  module: 'Leave' | 'Expenses' | 'Travel' | 'Workflow' | 'Time Tracker',
) {
  await page.goto('/')
  await signIn(page, username)
  await press(page, module)
}
