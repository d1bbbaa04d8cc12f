import { expect, type Page } from '@playwright/test'

import { Status } from '../server/requests/approvals'
import { journey } from './journey'
import { press } from './press'
import { signIn } from './signIn'

const remarks = (page: Page) => page.getByPlaceholder('Enter your remarks here')

journey('keeps the remarks of a rejection until the claim is rejected', async ({ page, company, control }) => {
  const decision = 'POST v1/users/expenses/approval-requests/:id/approve-or-reject'
  const claim = company.expenses.claims.find(({ id }) => id === 5)!
  claim.approvals.length = 1
  await page.goto('/')
  await signIn(page, 'farid')
  await page.getByRole('tab', { name: /Notifications/ }).click()
  await press(page, /Claim from Priya/)
  await expect(page.getByText('MYR 240.00')).toBeVisible()

  async function reject() {
    await press(page, 'Reject')
    await press(page, 'Yes')
  }
  await press(page, 'Reject')
  await remarks(page).fill('The budget is spent')
  control.refuse(decision, 'The month is being closed.')
  await reject()
  await expect(page.getByText('The month is being closed.')).toBeVisible()
  await press(page, 'OK')
  await press(page, 'Reject')
  await expect(remarks(page)).toHaveValue('The budget is spent')
  control.loseReply(decision)
  await reject()
  await press(page, 'OK')
  expect(claim).toMatchObject({ status: Status.rejected, approvals: [{ remarks: 'The budget is spent' }] })
  await expect(page.getByRole('button', { name: 'Reject', exact: true })).toBeHidden()

  await press(page, 'View Approval Status')
  await expect(page.getByText('Request is Rejected')).toBeVisible()
  await expect(page.getByText('Remarks: The budget is spent')).toBeVisible()
})
