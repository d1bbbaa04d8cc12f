import { expect } from '@playwright/test'

import type { Company } from '../server/company'
import { travelModule } from '../server/areas/travel/travelModule'
import { approvalId, decide, Status } from '../server/requests/approvals'
import { tellOwner } from '../server/requests/news'
import { loseApprovers } from '../server/requests/pastDecisions'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { signIn } from './signIn'

const find = ({ travel }: Company, number: number) => travel.trips.find(({ id }) => id === number)!

journey(
  'rejects a trip from a notification; its owner reads why and sends it again',
  async ({ page, browser, company, control }) => {
    const list = 'GET v1/users/travel/approval-request'
    const refuseList = () => [1, 2].forEach(() => control.refuse(list, 'Please ask later.'))
    await page.goto('/')
    await signIn(page, 'farid')
    await page.getByRole('tab', { name: /Notifications/ }).click()
    // Only the list says whose trip it is.
    refuseList()
    await press(page, /^Unread Travel request from Joshua/)
    await expect(page.getByText('Please ask later.')).toBeVisible()
    await expect(page.getByRole('button', { name: 'Approve' })).toBeHidden()
    await press(page, 'Try again')
    await expect(page.getByText('Brand summit', { exact: true })).toBeVisible()
    await expect(page.getByText('Joshua Lee Jun Hao', { exact: true })).toBeVisible()
    await press(page, 'View Approval Status')
    await expect(page.getByText('Added a Travel request')).toBeVisible()
    await expect(page.getByText('Joshua Lee Jun Hao', { exact: true }).last()).toBeVisible()
    await press(page, 'Back')
    await press(page, 'Reject')
    await page.getByPlaceholder('Enter your remarks here').fill('Please join by video')
    await press(page, 'Reject')
    await press(page, 'Yes')
    await press(page, 'OK')
    await expect(page.getByRole('button', { name: /^Travel request from Joshua/ })).toBeVisible()
    const decision = control.calls.find(({ path }) => path.endsWith('/approve-or-reject'))
    expect(decision?.body).toMatchObject({ id: approvalId({ id: 3 }), is_approved: 0 })
    refuseList()
    await press(page, /^Travel request from Joshua/)
    await expect(page.getByText('Brand summit', { exact: true })).toBeVisible()

    const owner = await (await browser.newContext()).newPage()
    await openModule(owner, 'joshua', 'Travel')
    await press(owner, 'My Requests')
    await owner.getByRole('tab', { name: 'Rejected' }).click()
    await press(owner, /TR-00003 .*Rejected/)
    await press(owner, 'View Approval Status')
    await expect(owner.getByText('Remarks: Please join by video')).toBeVisible()
    await press(owner, 'Back')
    await press(owner, 'Resubmit Travel')
    await press(owner, 'Submit Travel Request')
    await press(owner, 'Yes')
    await press(owner, 'OK')
    const sent = company.travel.trips.at(-1)!
    await expect(owner.getByRole('button', { name: new RegExp(`${sent.id} .*Pending`) })).toBeVisible()
    const { type, region, purpose, trainingCode, description, legs } = find(company, 3)
    expect(sent).toMatchObject({ status: Status.pending, type, region, purpose, trainingCode, description, legs })
  },
)

journey('approves no other trip than the one on the screen', async ({ page, company, control }) => {
  const trip = find(company, 3)
  const changes = page.getByText('There have been changes.')
  const remarks = page.getByPlaceholder('Enter your remarks here')
  const comeBack = () => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await openModule(page, 'farid', 'Travel')
  await press(page, 'Team Requests', /TR-00003/)
  await expect(page.getByText('Brand summit')).toBeVisible()
  trip.description = 'Road show'
  // The application looks after that only once it has settled.
  await expect(async () => {
    await comeBack()
    await expect(page.getByText('Road show')).toBeVisible({ timeout: 1000 })
  }).toPass()

  trip.description = 'A month in London'
  await press(page, 'Approve')
  await remarks.fill('Enjoy it')
  await press(page, 'Approve', 'Yes')
  await expect(changes).toBeVisible()
  await press(page, 'OK')
  await expect(page.getByText('A month in London')).toBeVisible()

  // "Yes" speaks of what was there when the question opened, whatever has come below it.
  await press(page, 'Approve')
  await expect(remarks).toHaveValue('Enjoy it')
  await press(page, 'Approve')
  trip.description = 'Two months in London'
  await comeBack()
  await expect(page.getByText('Two months in London')).toBeAttached()
  await press(page, 'Yes')
  await expect(changes).toBeVisible()
  await press(page, 'OK')
  expect(trip.approvals[0]).toMatchObject({ status: Status.pending })

  control.refuse('GET v1/users/travel/approval-request/:id', 'Please ask later.')
  await press(page, 'Approve', 'Approve', 'Yes')
  await expect(page.getByText('Success!')).toBeVisible()
  expect(trip.approvals[0]).toMatchObject({ status: Status.approved, remarks: 'Enjoy it' })
})

journey(
  'withdraws a trip although the reply is lost, and sends a returned one under its own number',
  async ({ page, company, control }) => {
    const { length } = company.travel.trips
    await openModule(page, 'aina', 'Travel')
    await press(page, 'My Requests')
    const row = page.getByRole('button', { name: /TR-00004/ })
    await expect(row).toBeVisible()
    // The trip shows without what only its list says.
    control.refuse('GET v1/users/travel/request', 'No records found.')
    await row.click()
    control.refuse('DELETE v1/users/travel/request/:id/withdraw', 'The tickets are being bought.')
    await press(page, 'Withdraw Request')
    await press(page, 'Yes')
    await expect(page.getByText('The tickets are being bought.')).toBeVisible()
    await press(page, 'OK')
    control.loseReply('DELETE v1/users/travel/request/:id/withdraw')
    await press(page, 'Withdraw Request')
    await press(page, 'Yes')
    await press(page, 'OK')
    await expect(page.getByRole('button', { name: 'Withdraw Request' })).toBeHidden()
    expect(find(company, 4).status).toBe(Status.withdrawn)
    await press(page, 'Back')
    await press(page, 'Back')

    await press(page, 'Withdrawn')
    await expect(page.getByRole('button', { name: /TR-00004/ })).toBeVisible()
    // It still says that it is pending. Whoever has left hinders nobody.
    loseApprovers(find(company, 2))
    // The list that has opened it has said enough.
    control.refuse('GET v1/users/travel/request/withdrawn', 'Please search later.')
    await press(page, /TR-00002/)
    // It may have been sent again, also for who goes back and begins anew.
    control.disconnect('POST v1/users/travel/request/create')
    const again = ['Resubmit Travel', 'Submit Travel Request']
    await press(page, ...again, 'Yes', 'OK', 'Back', 'Back', ...again)
    await expect(page.getByText('It may have been sent before.')).toBeVisible()
    await press(page, 'Cancel', 'Back', 'Back', /TR-00006 .*\(Edited\)/, 'Resubmit Travel')
    await press(page, 'Save', 'Yes', 'OK', /Saved on/, 'Submit Travel Request', 'Yes', 'OK')
    await press(page, /TR-00006 .*Pending/)
    expect(company.travel.trips).toHaveLength(length)

    // The approver is faster than the owner, who hears of it while being asked. The question goes with what it was about.
    await press(page, 'Withdraw Request')
    const yes = page.getByRole('button', { name: 'Yes', exact: true })
    await expect(yes).toBeVisible()
    const trip = find(company, 6)
    const { approver } = trip.approvals[0]!
    decide(trip, true, '', approver)
    tellOwner(travelModule, company, trip, trip, approver!, true)
    await expect(yes).toBeHidden()
    await expect(page.getByRole('button', { name: 'Withdraw Request' })).toBeHidden()

    // The next message comes while the timeline covers the trip.
    await press(page, 'View Approval Status')
    await expect(page.getByText('Request is Approved')).toBeVisible()
    trip.status = Status.rejected
    tellOwner(travelModule, company, trip, trip, approver!, false)
    await expect(page.getByText('Request is Rejected')).toBeVisible()
    await press(page, 'Back')
    await expect(page.getByRole('button', { name: 'Resubmit Travel' })).toBeVisible()
  },
)

journey('asks for a trip in the place of a manager, and takes it back', async ({ page, company }) => {
  const { trips } = company.travel
  const draft = page.getByRole('button', { name: /Saved on/ })
  await openModule(page, 'mei', 'Travel')
  await press(page, 'On Behalf Of')
  await press(page, /Farid/)
  await press(page, 'My Requests')
  await press(page, /TR-.*Rejected/)
  await press(page, 'Resubmit Travel')
  await press(page, 'Save')
  await press(page, 'Yes')
  await press(page, 'OK')
  await expect(draft).toBeVisible()
  for (let scene = 0; scene < 3; scene++) await press(page, 'Back')
  await press(page, 'Drafts')
  await expect(page.getByRole('main').getByText('Nothing is here yet')).toBeVisible()
  await press(page, 'Back')

  await press(page, 'On Behalf Of')
  await press(page, /Farid/)
  await press(page, 'Drafts')
  await draft.click()
  await press(page, 'Submit Travel Request')
  await press(page, 'Yes')
  await press(page, 'OK')
  await press(page, new RegExp(`${trips.at(-1)!.id} .*Pending`))
  await press(page, 'Withdraw Request')
  await press(page, 'Yes')
  await press(page, 'OK')
  await expect(page.getByRole('heading', { name: 'My Requests' })).toBeVisible()
  expect(trips.at(-1)).toMatchObject({
    person: { username: 'farid' },
    submittedBy: { username: 'mei' },
    status: Status.withdrawn,
  })
})
