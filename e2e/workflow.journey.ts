/*
 * Two journeys take requests through their life: filling in, sending, withdrawing, sending again
 * and being rejected. `control` makes chosen calls fail on the way, and each failure is followed
 * by another try that succeeds. What the screens show is compared with
 * `company.workflow.requests`, the array in which new requests turn up, so the steps build on each
 * other and can't be reordered freely.
 */
import { expect, type Page } from '@playwright/test'

import { Status } from '../server/requests/approvals'
import { chooseDate } from './chooseDate'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { search } from './search'
import { submitInVain } from './submitInVain'

const WORKFLOW = 'v1/users/workflow'
const CREATE = `POST ${WORKFLOW}/requests`
const DECIDE = `POST ${WORKFLOW}/requests/:id/approve-reject-request`
const WITHDRAW = `DELETE ${WORKFLOW}/requests/:id/withdraw`

/**
 * The button's name is the label, a comma and the present value, as in "Period* End, 1 Mar 2030
 * 11:01", so only its beginning is matched. 'Period* Start' becomes `^Period\* Start, `. Only the
 * first asterisk is escaped; other signs with a meaning in patterns would keep it.
 */
async function enterDate(page: Page, field: string, date: string) {
  await press(page, new RegExp(`^${field.replace('*', '\\*')}, `))
  await chooseDate(page, date)
}

async function submit(page: Page) {
  await press(page, 'Submit Request')
  await press(page, 'Yes')
}

async function seeAndClose(page: Page, message: string) {
  await expect(page.getByText(message)).toBeVisible()
  await press(page, 'OK')
}

journey(
  'fills in a form of the company, and sends it in spite of a bad connection',
  async ({ page, company, control }) => {
    const { requests } = company.workflow
    // Counted before anything is sent, for the comparison after all the attempts.
    const count = requests.length
    await openModule(page, 'aina', 'Workflow')
    await press(page, 'Submit Workflow')
    await press(page, 'Search')
    await search(page, 'room', /Laptop/)
    control.refuse(`GET ${WORKFLOW}/company-workflow-templates/:id`, 'The forms are being updated.')
    await press(page, 'Training Room Booking')
    await expect(page.getByText('The forms are being updated.')).toBeVisible()
    await expect(page.getByRole('button', { name: 'Submit Request' })).toBeHidden()
    await press(page, 'Try again')

    await submit(page)
    await seeAndClose(page, 'Reason,Category is required')
    await page.getByLabel('Reason*').fill('Photo workshop')
    await press(page, 'Category*')
    await press(page, 'Training')
    await enterDate(page, 'Date of Set-Up', '2030-02-28')
    await enterDate(page, 'Tea Break', '10:30')
    await enterDate(page, 'Period* Start', '2030-03-01T09:00')
    await enterDate(page, 'Period* End', '2030-03-01T10:00')
    // The start moves from 09:00 to 11:00, past the end at 10:00. The end then follows to one
    // minute after the start, 11:01, which the stored period and the "1 minute" further down
    // confirm.
    await enterDate(page, 'Period* Start', '2030-03-01T11:00')
    await expect(page.getByRole('button', { name: 'Period* End, 1 Mar 2030 11:01' })).toBeVisible()

    // A server that fails may have kept it.
    control.refuse(CREATE, 'The server is busy.', 500)
    await submit(page)
    await seeAndClose(page, 'Your request may have arrived all the same')
    await press(page, 'Back')
    await press(page, 'Submit Request')
    await expect(page.getByText('It may have been sent before')).toBeVisible()
    // Cancelling sends nothing, so the attempts that follow start from the same form.
    await press(page, 'Cancel')
    await submitInVain(page, control, CREATE, submit)
    await submit(page)
    await seeAndClose(page, 'Workflow has been submitted for review.')

    await expect(page.getByRole('heading', { name: 'My Requests' })).toBeVisible()
    // Exactly one request has been added, however many attempts failed before.
    expect(requests).toHaveLength(count + 1)
    const { id, filled } = requests.at(-1)!
    expect(filled.map(({ value }) => value)).toEqual([
      'Photo workshop',
      'Training',
      '2030-02-28',
      '10:30',
      { start: '2030-03-01 11:00', end: '2030-03-01 11:01' },
    ])
    // The number is shown with leading zeros, as in "-00002" for 2. `0*` skips them, and `\b`
    // keeps 2 from matching 21.
    await press(page, new RegExp(`-0*${id}\\b.*Pending`))
    await expect(page.getByText('1 minute', { exact: true })).toBeVisible()
    await press(page, 'Back')
    await press(page, 'Back')
    await expect(page.getByRole('heading', { name: 'Manage Workflows' })).toBeVisible()
  },
)

journey(
  'takes a request back, sends it again, and sees what the manager says',
  async ({ page, browser, company, control }) => {
    const { requests } = company.workflow
    // The object is kept because its fields are compared with those of the request sent again,
    // long after it was withdrawn.
    const first = requests.find(({ id }) => id === 2)!
    await openModule(page, 'aina', 'Workflow')
    await press(page, 'My Requests')
    await press(page, /Business Cards/)
    await press(page, 'View Approval Status')
    await expect(page.getByText('Request is rejected by admin')).toBeVisible()
    await press(page, 'Back')
    await press(page, 'Back')
    await press(page, /-00002/)
    // Used twice: the first attempt is refused and must leave the request in place, the second
    // goes through.
    const withdraw = async () => {
      await press(page, 'Withdraw Request')
      await press(page, 'Yes')
    }
    control.refuse(WITHDRAW, 'The room has been paid for.')
    await withdraw()
    await seeAndClose(page, 'The room has been paid for.')
    await withdraw()
    await seeAndClose(page, 'Your workflow request has been withdrawn.')
    // Seeing the neighbour first proves that the list is there. An empty screen would also pass
    // the check that -00002 is hidden.
    await expect(page.getByRole('button', { name: /-00003/ })).toBeVisible()
    await expect(page.getByRole('button', { name: /-00002/ })).toBeHidden()

    await press(page, 'Back')
    await press(page, 'Withdrawn')
    await press(page, /-00002.*Withdrawn/)
    await press(page, 'Resubmit Request')
    await expect(page.getByLabel('Reason*')).toHaveValue('Photo workshop')
    control.disconnect(CREATE)
    await submit(page)
    await seeAndClose(page, 'Your request may have arrived all the same')
    // The form that is opened anew knows of it, too.
    await press(page, 'Back', 'Back', 'Resubmit Request', 'Submit Request')
    await expect(page.getByText('It may have been sent before')).toBeVisible()
    await press(page, 'Yes')
    await seeAndClose(page, 'Workflow has been submitted for review.')
    // This is the stored object itself, not a copy, so the manager's decision can be read from it
    // later.
    const again = requests.at(-1)!
    expect(again.filled).toEqual(first.filled)

    // A context of its own has its own cookies and storage, so the manager signs in while the
    // first user's page stays open for the end of the journey.
    const manager = await (await browser.newContext()).newPage()
    await openModule(manager, 'farid', 'Workflow')
    await press(manager, 'Team Requests')
    await manager.getByRole('tab', { name: 'Pending' }).click()
    await press(manager, 'Search')
    await search(manager, 'nur aina', /Haziq/)
    // Here a parenthesis closes the number, and matching it keeps a longer number that begins with
    // the same digits out.
    await press(manager, new RegExp(`-0*${again.id}\\)`))
    await expect(manager.getByText('Nur Aina binti Rahman').filter({ visible: true })).toBeVisible()
    const reject = async () => {
      await press(manager, 'Reject')
      await press(manager, 'Yes')
    }
    // This first press brings up the field for remarks; `reject` then presses the button again and
    // confirms.
    await press(manager, 'Reject')
    await manager.getByPlaceholder('Enter your remarks here').fill('The room is taken')
    control.refuse(DECIDE, 'Please wait a minute.')
    await reject()
    await seeAndClose(manager, 'Please wait a minute.')
    // The decision takes effect although its reply gets lost, as the stored status below shows
    // without a further attempt.
    control.loseReply(DECIDE)
    // The remarks aren't typed again, yet they arrive with the decision, so they must outlast the
    // refused attempt.
    await press(manager, 'Reject')
    await reject()
    await press(manager, 'OK')
    await expect(manager.getByRole('button', { name: 'Approve', exact: true })).toBeHidden()
    expect(again).toMatchObject({ status: Status.rejected, approvals: [{ remarks: 'The room is taken' }] })

    // This page was loaded before the decision, so it has to fetch the list anew to show it.
    await press(page, 'Refresh')
    await press(page, new RegExp(`-0*${again.id}\\b.*Rejected`))
    await press(page, 'View Approval Status')
    await expect(page.getByText('Request is Rejected')).toBeVisible()
    await expect(page.getByText('Remarks: The room is taken')).toBeVisible()
  },
)
