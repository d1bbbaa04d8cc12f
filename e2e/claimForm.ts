import type { Page } from '@playwright/test'

import { openModule } from './openModule'
import { press } from './press'

/** Signs in, and opens the form for claims of a policy. */
export async function openClaimForm(page: Page, policy: RegExp) {
  await openModule(page, 'aina', 'Expenses')
  await press(page, 'Submit Expense')
  await press(page, policy)
}

export async function submitClaim(page: Page) {
  await press(page, 'Submit Claim')
  await press(page, 'Yes')
}
