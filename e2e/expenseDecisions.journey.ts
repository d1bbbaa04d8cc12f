/*
 * Follows expense claims after they have been sent: a manager or an assistant decides on them, and
 * their owner withdraws them or sends them again. The journeys pick a claim from the server's
 * records, sometimes change it there to create a special case, and compare the same record with
 * the screen at the end. Refusals, lost replies and the list of calls come from the control.
 * Remarks, filters and the way back have to survive whatever happens in between.
 */
import { expect } from '@playwright/test'

import { personNamed } from '../server/people'
import { Status } from '../server/requests/approvals'
import { journey } from './journey'
import { openModule } from './openModule'
import { openScene } from './openScene'
import { press } from './press'
import { signIn } from './signIn'

/**
 * Names the method and the route with a placeholder for the id, so that the same key serves for
 * refusing an answer and for losing one.
 */
const decision = 'POST v1/users/expenses/approval-requests/:id/approve-or-reject'

journey(
  'rejects a claim from the inbox, and keeps the remarks until that is done',
  async ({ page, company, control }) => {
    const claim = company.expenses.claims.find(({ id }) => id === 5)!
    const remarks = page.getByPlaceholder('Enter your remarks here')
    // Sends the rejection with the remarks that are already there. It enters none itself, so each
    // repeated attempt also depends on the form having kept them.
    async function reject() {
      await press(page, 'Reject')
      await press(page, 'Yes')
    }
    await page.goto('/')
    await signIn(page, 'farid')
    await page.getByRole('tab', { name: /Notifications/ }).click()
    await press(page, /^Unread Claim from Priya/)
    await expect(page.getByText('MYR 240.00')).toBeVisible()

    await press(page, 'Reject')
    await expect(remarks).toBeFocused()
    // Rejects by keyboard while the remarks are still empty, which turns the question into a
    // notice in the same place.
    await page.getByRole('dialog').getByRole('button', { name: 'Reject' }).press('Enter')
    // Pressed again, the key doesn't close the notice that the question has turned into.
    await page.keyboard.press('Enter')
    // The focus has to lie on the notice itself, and not on its button, or the second Enter would
    // have closed it unread.
    await expect(page.getByRole('dialog', { name: 'Remark is required' })).toBeFocused()
    await press(page, 'OK')
    await expect(page.getByRole('dialog')).toBeHidden()
    await press(page, 'Reject')
    await remarks.fill('The budget is spent')
    // A plain refusal is certain: its reason is shown, nothing was decided, and the remarks must
    // still be there for the next attempt.
    control.refuse(decision, 'The month is being closed.')
    await reject()
    await expect(page.getByText('The month is being closed.')).toBeVisible()
    await press(page, 'OK')
    await press(page, 'Reject')
    await expect(remarks).toHaveValue('The budget is spent')
    const doubt = page.getByText('This may have been done all the same.')
    // After a server error nobody can tell whether the decision was carried out, so the message
    // has to say so instead of claiming a failure.
    control.refuse(decision, 'The system is busy.', 500)
    await reject()
    await expect(doubt).toBeVisible()
    await press(page, 'OK', 'Reject')
    // This time the decision does take effect and only the answer is lost. The user sees the same
    // doubt, while the record below is already rejected.
    control.loseReply(decision)
    await reject()
    await expect(doubt).toBeVisible()
    await press(page, 'OK')
    expect(claim).toMatchObject({ status: Status.rejected, approvals: [{ remarks: 'The budget is spent' }] })
    // After the doubt the screen has to learn the real status and stop offering a decision.
    await expect(page.getByRole('button', { name: 'Reject', exact: true })).toBeHidden()

    await press(page, 'View Approval Status')
    await expect(page.getByText('Remarks: The budget is spent')).toBeVisible()
    await expect(page.getByText('Request is Rejected')).toBeVisible()
    await press(page, 'Back', 'Back')
    // The claim was opened from the inbox, so two steps back from its approval status must end
    // there, and not in the Expenses module.
    await expect(page.getByRole('tab', { name: /Notifications/ })).toHaveAttribute('aria-selected', 'true')
  },
)

journey(
  'reads a group of claims and decides on it as a whole, in the right place',
  async ({ page, company, control }) => {
    const group = company.expenses.claims.find(({ groupName }) => groupName)!
    const manager = personNamed(company.people, 'farid')
    await openModule(page, 'mei', 'Expenses')
    await press(page, 'On Behalf Of')
    await press(page, 'View All Team Request')
    await press(page, new RegExp(`${group.groupName}.*Pending`))
    await press(page, /Car Mileage/)
    await expect(page.getByText('Grand Total')).toBeVisible()
    await expect(page.getByText(`ON BEHALF OF ${manager.name.toUpperCase()}`).last()).toBeVisible()
    // A single expense of the group offers no approval, because the decision is made on the group
    // as a whole.
    await expect(page.getByRole('button', { name: 'Approve', exact: true })).toHaveCount(0)
    await press(page, 'Back')

    await press(page, 'Approve')
    await expect(page.getByText(`Approve ${group.expenses.length} expenses?`)).toBeVisible()
    await press(page, 'Cancel')
    await press(page, 'Reject')
    await page.getByPlaceholder('Enter your remarks for rejection').fill('Please send the hotel bill, too')
    await press(page, 'Reject')
    await press(page, 'OK')
    await expect(page.getByRole('button', { name: new RegExp(`${group.groupName}.*Rejected`) })).toBeVisible()
    expect(group).toMatchObject({
      status: Status.rejected,
      approvals: [{ remarks: 'Please send the hotel bill, too' }],
    })
    // Keeps the calls for one particular request, recognised by a number in the path, and leaves
    // out those for the list.
    const sent = control.calls.filter(({ path }) => /approval-requests\/\d+/.test(path))
    const managers = sent.map(({ query }) => Number(query.get('pa_manager_employment_id')))
    // The expected list repeats the manager's number once for each call, so one call for a
    // different manager, or for none, makes the comparison fail.
    expect(managers).toEqual(sent.map(() => manager.employmentId))
  },
)

journey('withdraws the claims of a group one by one, until nothing is left of it', async ({ page, company }) => {
  const group = company.expenses.claims.find(({ groupName }) => groupName)!
  const row = page.getByRole('button', { name: new RegExp(group.groupName!) })
  // Shortens the group to its first two expenses, which is enough to see one withdrawal that
  // leaves something behind and one that does not.
  group.expenses.splice(2)
  await openModule(page, 'aina', 'Expenses')
  await press(page, 'My Requests')
  await row.click()
  // Each round starts from the open group, so the application has to return there after a
  // withdrawal as long as an expense is left.
  for (const { policy } of group.expenses) {
    await press(page, new RegExp(`${policy.name} \\(`))
    await press(page, 'Withdraw Claim')
    await press(page, 'Yes')
    await press(page, 'OK')
  }
  // With the last expense gone there is no group to return to, and the list of requests has to
  // appear without its row.
  await expect(page.getByRole('heading', { name: 'My Requests' })).toBeVisible()
  await expect(row).toBeHidden()
})

journey('withdraws a claim and sends it again, whichever approver has left', async ({ page, company, control }) => {
  const claim = company.expenses.claims.find(({ expenses }) => expenses[0].merchantName === 'Kopitiam Sin Hup')!
  const row = new RegExp(`-0*${claim.id}\\b`)
  const [approval] = claim.approvals
  // Kept aside, because the approver is taken away below and has to be put back for the
  // withdrawal.
  const { approver } = approval!
  await openModule(page, 'aina', 'Expenses')
  await press(page, 'My Requests')
  // Changed before the claim is opened, so that the details already arrive without an approver.
  approval!.approver = undefined
  await press(page, row)
  await expect(page.getByText('Approval routing not found')).toBeVisible()
  // Whoever returns to the application meanwhile is told no second time.
  const looks = () => control.calls.filter(({ path }) => path.endsWith(`expenses/requests/${claim.id}`)).length
  // The event imitates a return to the application. It is repeated until the claim has been
  // fetched a second time, since only then could a second message have appeared; the single OK
  // below has to be enough.
  await expect(async () => {
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    expect(looks()).toBeGreaterThan(1)
  }).toPass()
  await press(page, 'OK')

  approval!.approver = approver
  await press(page, row)
  await expect(page.getByText('This request is past due date')).toBeVisible()
  await press(page, 'Withdraw Claim')
  await press(page, 'Yes')
  await press(page, 'OK')
  expect(claim.status).toBe(Status.withdrawn)
  await press(page, 'Back')
  await press(page, 'Withdrawn')
  // Whoever has left decides on nothing any more, and hinders nobody.
  approval!.approver = undefined
  await press(page, row)
  await press(page, 'Resubmit Claim')
  await press(page, 'Submit Claim')
  await press(page, 'Yes')
  await press(page, 'OK')
  await expect(page.getByRole('heading', { name: 'My Requests' })).toBeVisible()
  // The new claim has to take over the receipt of the withdrawn one unchanged, and stands at the
  // end of the records as pending.
  const { total, date, receiptNumber, merchantName } = claim.expenses[0]
  expect(company.expenses.claims.at(-1)).toMatchObject({
    status: Status.pending,
    expenses: [{ total, date, receiptNumber, merchantName }],
  })
})

journey('an earlier list still shows what was asked for after a decision', async ({ page }) => {
  const filter = page.getByRole('button', { name: 'Filter, Pending' })
  const rows = page.getByRole('button', { name: /MYR.*Pending/ })
  await openModule(page, 'farid', 'Expenses')
  await openScene(page, 'ExpenseTeamRequestContainer')
  await press(page, 'Filter, All')
  await page.getByRole('radio', { name: 'Pending' }).click()
  await expect(filter).toBeVisible()
  // Counting does not wait by itself, so the first row has to be visible before the number is
  // taken.
  await expect(rows.first()).toBeVisible()
  const count = await rows.count()
  await rows.first().click()
  await press(page, 'Approve', 'Approve', 'Yes', 'OK')
  await expect(filter).toBeVisible()
  // The approved claim no longer fits the filter. One row fewer shows that the list was renewed,
  // and that it still keeps to the pending ones.
  await expect(rows).toHaveCount(count - 1)
})
