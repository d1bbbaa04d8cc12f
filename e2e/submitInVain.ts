import { expect, type Page } from '@playwright/test'

import type { Control } from '../server/control'
import { press } from './press'

/**
 * There is no connection, the company refuses a form, then the connection is lost while it is sent. Each leaves it open, as
 * it was filled in. So does who thinks better of it on the way out.
 */
export async function submitInVain(
  page: Page,
  control: Control,
  route: string,
  submit: (page: Page) => Promise<void>,
  wayOut = ['Back'],
) {
  await page.context().setOffline(true)
  await submit(page)
  await expect(page.getByRole('alertdialog')).toContainText('No Internet Connection')
  await page.context().setOffline(false)
  await press(page, 'OK')

  const refusal = 'Your manager is moving to another team.'
  control.refuse(route, refusal)
  await submit(page)
  await expect(page.getByText(refusal)).toBeVisible()
  await press(page, 'OK')

  control.disconnect(route)
  await submit(page)
  await expect(page.getByText('Your request may have arrived all the same')).toBeVisible()
  await press(page, 'OK')
  await expect(page.getByRole('heading', { name: 'My Requests' })).toBeVisible()
  await press(page, 'Back', ...wayOut)
  await expect(page.getByText('Your changes will be discarded. Are you sure?')).toBeVisible()
  await press(page, 'No')
}
