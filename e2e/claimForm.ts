import type { Page } from '@playwright/test'

import { press } from './press'
import { signIn } from './signIn'

/** Signs in, and opens the form for claims of a policy. */
export async function openClaimForm(page: Page, policy: RegExp) {
  await page.goto('/')
  await signIn(page, 'aina')
  await press(page, 'Expenses')
  await press(page, 'Submit Expense')
  await press(page, policy)
}

export async function submitClaim(page: Page) {
  await press(page, 'Submit Claim')
  await press(page, 'Yes')
}
