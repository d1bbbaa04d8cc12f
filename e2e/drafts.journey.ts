import { expect } from '@playwright/test'

import { fillLeave } from './fillLeave'
import { journey } from './journey'
import { press } from './press'
import { signIn, signInAgain } from './signIn'

journey('keeps a draft on the device, for its owner and the manager it is meant for', async ({ page, control }) => {
  const draft = page.getByRole('button', { name: /^Annual Leave.*Saved on/ })
  const nothing = page.getByRole('main').getByText('Nothing is here yet').filter({ visible: true })
  async function openLeave(manager: RegExp) {
    await press(page, 'Leave')
    await press(page, 'On Behalf Of')
    await press(page, manager)
  }

  await page.goto('/')
  await signIn(page, 'mei')
  await openLeave(/Farid/)
  await press(page, 'Apply for Leaves')
  await fillLeave(page)
  await press(page, 'Save')
  await press(page, 'Yes')
  await press(page, 'OK')
  await expect(draft).toBeVisible()

  // Back over the manager's home and the choice of managers.
  for (const step of ['Back', 'Back', /Rahim/, 'Drafts'] as const) await press(page, step)
  await expect(nothing).toBeVisible()
  for (const step of ['Back', 'Back', 'Back', 'Drafts']) await press(page, step)
  await expect(nothing).toBeVisible()

  await page.reload()
  await page.getByTestId('relogin_logout_button').click()
  await signIn(page, 'joshua')
  await press(page, 'Leave')
  await press(page, 'Drafts')
  await expect(nothing).toBeVisible()

  await page.reload()
  await page.getByTestId('relogin_logout_button').click()
  await signIn(page, 'mei')
  await openLeave(/Farid/)
  await press(page, 'Drafts')
  await draft.click()
  await expect(page.getByLabel('Description')).toHaveValue('Visiting my aunt')

  // The application ends before the answer comes.
  const { arrived } = control.hold('POST v1/users/leaves/apply')
  for (const button of ['Submit', 'Yes']) await press(page, button)
  await arrived
  await page.reload()
  await signInAgain(page)
  await openLeave(/Farid/)
  await press(page, 'Drafts')
  await press(page, /^Annual Leave.*May have been sent/)
  // Saved again, it still says so.
  for (const button of ['Save', 'Yes', 'OK']) await press(page, button)
  await press(page, /^Annual Leave.*May have been sent/)
  await press(page, 'Submit')
  await expect(page.getByText('It may have been sent before.')).toBeVisible()
})
