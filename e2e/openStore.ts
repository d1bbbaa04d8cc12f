import type { Page } from '@playwright/test'

import { openModule } from './openModule'

const KUALA_LUMPUR = { latitude: 3.139, longitude: 101.687 }

/** The store knows where the user is, and is open only in Malaysia. */
export async function openStore(page: Page, position = KUALA_LUMPUR) {
  await page.context().grantPermissions(['geolocation'])
  await page.context().setGeolocation(position)
  await openModule(page, 'aina', 'Store')
}
