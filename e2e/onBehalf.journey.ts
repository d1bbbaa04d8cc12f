/*
 * Has an assistant act for managers: deciding on a request in the place of two of them, and
 * looking at a team until the right to do so ends. The first journey compares the decisions sent
 * with the managers they were sent for. The second changes the assistant on the server and watches
 * when the balance disappears, telling a connection that fails from a refusal.
 */
import { expect } from '@playwright/test'

import { personNamed } from '../server/people'
import { Status } from '../server/requests/approvals'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { search } from './search'
import { sendMessage } from './sendMessage'

journey("decides on a team's request in the place of each of its managers", async ({ page, company, control }) => {
  const [farid, rahim] = ['farid', 'rahim'].map((name) => personNamed(company.people, name))
  const request = company.leave.requests.find(({ id }) => id === 4)!
  // A second approver, so that the same request is listed once for each manager.
  request.approvals.push({ approver: rahim, status: Status.pending, remarks: '', since: request.submittedAt })
  const remarks = page.getByPlaceholder('Enter your remarks here')
  await openModule(page, 'mei', 'Leave')
  await press(page, 'On Behalf Of')
  await press(page, 'View All Team Request')
  // A report would be about the user's own team.
  await expect(page.getByRole('button', { name: 'Filter by Dates' })).toBeVisible()
  await page.getByRole('tab', { name: 'Pending' }).click()
  await press(page, 'Search')
  await search(page, 'aina', /Joshua/)
  for (const manager of [farid, rahim]) {
    // Both entries have the same number, and only the manager's name tells them apart.
    await press(page, new RegExp(`Manager: ${manager!.name}.*-00004`))
    await expect(page.getByText(`ON BEHALF OF ${manager!.name.toUpperCase()}`)).toBeVisible()
    await press(page, 'Approve')
    // What was typed for one of them isn't said in the name of the other.
    await expect(remarks).toHaveValue('')
    await remarks.fill(`${manager!.name} agrees`)
    // The decision is carried out but its answer gets lost, and the page must still find out that
    // it succeeded.
    control.loseReply('POST v1/users/leaves/approval-requests/:id/approve-or-reject')
    await press(page, 'Approve', 'Yes', 'OK', 'Back')
  }

  await page.getByRole('tab', { name: 'Approved' }).click()
  await expect(page.getByRole('button', { name: /-00004/ })).toHaveCount(2)
  const sent = control.calls.filter(({ path }) => path.endsWith('approve-or-reject'))
  const managers = sent.map(({ query }) => Number(query.get('pa_manager_employment_id')))
  // Exactly two calls, in the order of the decisions: a lost answer hasn't made the page send one
  // twice.
  expect(managers).toEqual([farid!.employmentId, rahim!.employmentId])
})

journey("sees a manager's team until somebody else assists the manager", async ({ page, company, control }) => {
  const balance = page.getByRole('button', { name: /^Annual Leave/ })
  await openModule(page, 'mei', 'Leave')
  await press(page, 'On Behalf Of', /Farid/, 'Team Balances', /Nur Aina/)
  await expect(balance).toBeVisible()
  // No answer takes nothing away.
  control.disconnect('GET v1/users/leaves/balances/direct-reports/:id')
  await press(page, 'Refresh')
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
  await expect(balance).toBeVisible()
  personNamed(company.people, 'farid').assistant = undefined
  // Makes the open page ask again, and only then does it learn that the right is gone.
  await sendMessage(company, 'mei', '', false)
  await expect(page.getByText('You may not act for this manager.')).toBeVisible()
  await expect(balance).toBeHidden()
  // Nor is it seen again while the server is asked once more.
  const { arrived, release } = control.hold('GET v1/users/leaves/balances/direct-reports/:id')
  await press(page, 'Try again')
  await arrived
  // Checked while the request is held, when a balance kept from before could come up again.
  await expect(balance).toBeHidden()
  await expect(page.getByRole('status').getByText('Loading')).toBeAttached()
  release()
  await expect(page.getByText('You may not act for this manager.')).toBeVisible()
})
