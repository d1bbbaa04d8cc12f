/*
 * Opens the earlier screens directly by their keys, with the props that they expect, and checks
 * that they still work against the server of today. One journey visits a whole table of them; the
 * others follow single screens through balances, requests on behalf of a manager, the calendar, a
 * claim limit and the counts in the menus. Props are built from the server's own records and
 * functions, and some journeys empty those records first, so that what is found afterwards can
 * only come from the journey itself. Signing in has to be complete before a scene is opened.
 */
import { expect, type Page } from '@playwright/test'
import dayjs from 'dayjs'

import { policyRecord } from '../server/areas/expenses/policyRecord'
import { food, meals, mileage } from '../server/areas/expenses/policies'
import { policyRecord as leaveRecord } from '../server/areas/leave/balances'
import { POLICIES as leavePolicies } from '../server/areas/leave/policies'
import { now } from '../server/clock'
import { personNamed } from '../server/people'
import { approvalId } from '../server/requests/approvals'
import { chooseDate } from './chooseDate'
import { submitClaim } from './claimForm'
import { fillLeave } from './fillLeave'
import { journey } from './journey'
import { openScene } from './openScene'
import { press } from './press'
import { signIn } from './signIn'

/**
 * Waiting for the Home tab makes sure that the application stands before a journey opens a scene
 * in it.
 */
async function start(page: Page, username: string) {
  await page.goto('/')
  await signIn(page, username)
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
}

journey('opens every earlier screen by its key', async ({ page, company }) => {
  // So many screens in a single journey need more than the usual time limit.
  journey.slow()
  const farid = personNamed(company.people, 'farid')
  const leave_request_type = {
    api: 'get_leaveRequestTransaction',
    requestedSummary: 'get_leaveRequestSummary',
    header_text: 'My Requests',
    request_type_id: 1,
    request_type: 'my_requests',
  }
  // Built by the server's own function, so the props have the same shape as a record that the
  // application would have received.
  const selected_leave_type = leaveRecord(company.leave, farid, leavePolicies[0]!)
  const days = [{ date: '2027-03-03', time_type: 0 }]
  // One request belongs to Farid himself and is opened by its own id. The other is seen from the
  // side of the approver, where the id is that of the approval.
  const [own, decided] = [company.leave.requests.find(({ person }) => person === farid)!, company.leave.requests[0]!]
  // Each entry gives the key of the scene, the exact name that its main region must carry, and the
  // props if it needs them. A scene can stand here twice when its props change what is shown
  // first.
  const screens: [scene: string, heading: string, props?: object][] = [
    ['LeavesActionsContainer', 'Leaves'],
    ['MyLeavesContainer', 'My Leaves'],
    ['LeaveTypeContainer', 'Annual Leave', { selected_leave_type }],
    ['LeaveSummaryContainer', 'Summary', { selected_leave_type, selected_dates: days }],
    // Without days the calendar comes first.
    ['LeaveSummaryContainer', 'Annual Leave', { selected_leave_type }],
    ['LeaveDraftListContainer', 'Drafts', { leave_request_type }],
    ['MyLeaveBalanceContainer', 'My Leave Balance', { leave_request_type }],
    ['LeaveBalanceContainer', 'Annual Leave', { headerText: 'Annual Leave', balance: selected_leave_type }],
    [
      'EmployeeLeavesContainer',
      personNamed(company.people, 'aina').name,
      {
        item: { user: { id: personNamed(company.people, 'aina').id, name: personNamed(company.people, 'aina').name } },
      },
    ],
    ['LeaveRequestListContainer', 'My Requests', { leave_request_type }],
    ['LeavesContainer', 'My Requests'],
    ['LeaveTeamRequestContainer', 'Team Requests'],
    ['WithdrawnContainer', 'Withdrawn'],
    ['LeaveModuleWithdrawnContainer', 'Withdrawn'],
    ['SummaryContainer', 'Leave Summary', { leaveRequestID: own.id, leave_request_type }],
    ['ManagerSummaryContainer', 'Leave Summary', { leaveRequestID: approvalId(decided) }],
    ['EmployeeListContainer', 'Select people', { action_type: 'leaves' }],
    ['TeamListContainer', 'Select people', { action_type: 'expense' }],
    ['TravelActionsContainer', 'Travel'],
    ['TravelTypeContainer', 'Select Travel Type'],
    ['MyTravelRequestContainer', 'My Requests'],
    ['MultiCityTravelEditContainer', 'Multi-City', { travel_type: 'multi_city' }],
    ['OneWayTravelEditContainer', 'One-Way'],
    ['TravelFormEditContainer', 'Multi-City', { travel_type: 'multi_city' }],
    ['TravelTeamRequestContainer', 'Team Requests'],
    ['ExpenseActionsContainer', 'Expenses'],
    ['ExpenseTypesContainer', 'Select Expense Type'],
    ['GenericExpenseContainer', 'Client Meals', { expense_detail: policyRecord(meals) }],
    ['TransportationMileageContainer', 'Car Mileage', { expense_detail: policyRecord(mileage) }],
    ['TravelAllowanceContainer', 'Meal Allowance', { expense_detail: policyRecord(food) }],
    ['EntertainmentExpenseContainer', 'Client Meals', { policy: policyRecord(meals) }],
    ['MealAllowanceContainer', 'Meal Allowance'],
    ['TransportationSingleMileageContainer', 'Transportation'],
    ['ExpenseRequestContainer', 'My Requests'],
    ['ExpenseTeamRequestContainer', 'Team Requests'],
    ['ExpenseWithdrawnRequestContainer', 'Withdrawn'],
    ['EmployeeLeavesSearchContainer', ''],
  ]
  await start(page, 'farid')
  for (const [scene, heading, props] of screens) {
    await openScene(page, scene, props)
    // Scenes pile up as the loop goes on and several share a name, so the last match is taken as
    // the one opened most recently.
    await expect(page.getByRole('main', { name: heading, exact: true }).last()).toBeVisible()
    // A heading alone could stand above a failed list, so the offer to try again must not be there
    // either.
    await expect(page.getByRole('button', { name: 'Try again' })).toHaveCount(0)
  }
})

journey('the earlier balances say in two lists how they come about', async ({ page, company }) => {
  const leave_request_type = { request_type_id: 1, request_type: 'my_requests' }
  const { id, name } = personNamed(company.people, 'aina')
  // The year comes from the server's clock, and not from that of the machine. Only the visible
  // match counts, as the first list may still lie beneath the second when the same text is
  // expected again.
  const entitlement = page.getByText(`Entitlement for ${now().year()}`).filter({ visible: true })
  await start(page, 'farid')
  await openScene(page, 'MyLeaveBalanceContainer', { leave_request_type })
  await press(page, /^Annual Leave/)
  await expect(entitlement).toBeVisible()
  // The second list shows the balances of somebody else, Aina, and is given no more than her id
  // and name.
  await openScene(page, 'EmployeeLeavesContainer', { item: { user: { id, name } } })
  await press(page, /^Special Leave/)
  await expect(entitlement).toBeVisible()
})

journey('an assistant asks for leave and money in the place of a manager', async ({ page, company, control }) => {
  const farid = personNamed(company.people, 'farid')
  // With no earlier requests, the comparison below can demand a list of exactly one. With no
  // holidays, none can fall on the days that are asked for.
  Object.assign(company.leave, { requests: [], holidays: [] })
  await start(page, 'mei')
  await openScene(page, 'TeamListContainer', { action_type: 'leaves' })
  // Remembers how many calls there were before a manager was chosen, because those could not name
  // one yet.
  const before = control.calls.length
  await press(page, new RegExp(farid.name))
  await press(page, 'Apply for Leaves')
  await fillLeave(page)
  await press(page, 'Submit')
  await press(page, 'Yes')
  await press(page, 'OK')
  await expect(page.getByRole('button', { name: 'Annual Leave' }).filter({ hasText: 'Pending' })).toBeVisible()
  // Mei is signed in and sends the form, but the request has to be entered for Farid.
  expect(company.leave.requests).toMatchObject([{ person: { username: 'farid' } }])

  await openScene(page, 'EmployeeListContainer', { action_type: 'expense' })
  await expect(page.getByRole('button', { name: /PA/ })).toHaveCount(2)
  const unnamed = control.calls
    .slice(before)
    .filter(({ path, query }) => /leave|balance/.test(path) && !query.get('pa_manager_employment_id'))
  // Every call about leave or balances since the choice has to name the manager. Comparing paths
  // instead of a number lets a failure show which call did not.
  expect(unnamed.map(({ path }) => path)).toEqual([])
})

journey('the earlier calendar takes its first and its last day one after the other', async ({ page, company }) => {
  Object.assign(company.leave, { requests: [], holidays: [] })
  // Starts from the eighth of next month and takes the Friday of that week, counted from Sunday.
  // If the eighth is a Saturday this is the seventh, and if it is a Sunday, the thirteenth. The
  // Tuesday four days later therefore stays in the same month, and one press on "Next month" is
  // enough.
  const friday = dayjs().add(1, 'month').startOf('month').add(7, 'days').day(5)
  const aina = personNamed(company.people, 'aina')
  await start(page, 'aina')
  await openScene(page, 'LeaveTypeContainer', {
    selected_leave_type: leaveRecord(company.leave, aina, leavePolicies[0]!),
  })
  await press(page, 'Next month')
  await press(page, friday.format('dddd D MMMM YYYY'))
  // One day alone is not yet a choice here: the button appears only after the last day has been
  // pressed, too.
  await expect(page.getByRole('button', { name: 'Next', exact: true })).toBeHidden()
  await press(page, friday.add(4, 'days').format('dddd D MMMM YYYY'))
  await press(page, 'Next')
  // Friday to Tuesday spans five days on the calendar, and without Saturday and Sunday three are
  // left.
  await expect(page.getByRole('button', { name: 'Duration 3 days' })).toBeVisible()
  // Half days are not offered for a stretch of several days.
  await expect(page.getByRole('radio', { name: 'AM' })).toHaveCount(0)
  await press(page, 'Submit')
  await press(page, 'Yes')
  await press(page, 'OK')
  await expect(page.getByRole('button', { name: 'Annual Leave' }).filter({ hasText: 'Pending' })).toBeVisible()
  // The list was emptied at the start, so its first entry is the request just sent. The weekend
  // must be missing from what is stored, and not only from the number shown.
  expect(company.leave.requests[0]?.days.map(({ date }) => dayjs(date).format('ddd'))).toEqual(['Fri', 'Mon', 'Tue'])
})

journey('the earlier form counts what lies between the days that it is given', async ({ page, company }) => {
  Object.assign(company.leave, { requests: [], holidays: [] })
  // The same reckoning with Tuesday gives a date from the fourth to the tenth, so the Thursday
  // after it lies in the same month and week.
  const tuesday = dayjs().add(1, 'month').startOf('month').add(7, 'days').day(2)
  const days = [tuesday, tuesday.add(2, 'days')].map((day) => day.format('YYYY-MM-DD'))
  await start(page, 'aina')
  // Only Tuesday and Thursday are handed over, with time type 0 for the first and 2 for the
  // second.
  await openScene(page, 'LeaveSummaryContainer', {
    selected_leave_type: leaveRecord(company.leave, personNamed(company.people, 'aina'), leavePolicies[0]!),
    selected_dates: days.map((date, index) => ({ date, time_type: index * 2 })),
  })
  // Wednesday is filled in by the form. Tuesday and Wednesday count as whole days and Thursday as
  // half a day: 1 + 1 + 0.5 = 2.5.
  await expect(page.getByRole('button', { name: 'Duration 2.5 days' })).toBeVisible()
  await press(page, 'Submit', 'Yes', 'OK')
  await expect(page.getByRole('heading', { name: 'My Requests' })).toBeVisible()
  // The added Wednesday is stored with part 0, while Thursday keeps the 2 that it was given.
  expect(company.leave.requests).toMatchObject([{ days: [{ part: 0 }, { part: 0 }, { part: 2 }] }])
})

journey('the earlier claim has a limit', async ({ page, company }) => {
  await start(page, 'aina')
  await openScene(page, 'ExpenseActionsContainer')
  await press(page, 'Submit Expense')
  await press(page, /^Client Meals/)
  await press(page, 'Receipt Date')
  await chooseDate(page, dayjs().format('YYYY-MM-DD'))
  // The digits are read as hundredths, so this is RM100.01, the smallest amount above the limit.
  await page.getByLabel('Amount').fill('10001')
  await submitClaim(page)
  await expect(page.getByText('Maximum claim is RM100.00')).toBeVisible()
  await press(page, 'OK')
  // Exactly RM100.00 is still accepted, so the limit itself belongs to what may be claimed.
  await page.getByLabel('Amount').fill('10000')
  await submitClaim(page)
  await press(page, 'OK')
  await expect(page.getByRole('button', { name: /^Client Meals.*MYR 100.00/ })).toBeVisible()
  expect(company.expenses.claims.at(-1)).toMatchObject({ expenses: [{ total: 10000 }] })

  // This scene takes the same record under another prop and goes straight to the form. The digits
  // 1250 have to appear as 12.50 in its question.
  await openScene(page, 'EntertainmentExpenseContainer', { policy: policyRecord(meals) })
  await page.getByLabel('Amount').fill('1250')
  await press(page, 'Submit Claim')
  await expect(page.getByText('Submit expense claim of 12.50')).toBeVisible()
})

journey('the earlier menu counts what still waits for a manager', async ({ page }) => {
  const requests = page.getByRole('button', { name: /Pending/ }).filter({ hasText: 'Annual Leave' })
  const menu = page.getByRole('button', { name: /^Team Requests/ }).filter({ visible: true })
  await start(page, 'farid')
  await openScene(page, 'LeavesActionsContainer')
  await menu.click()
  await expect(requests.first()).toBeVisible()
  await press(page, 'Back')
  // Waits until the name ends in a number, because the attribute is read only once on the next
  // line and would not wait for the count.
  await expect(menu).toHaveAccessibleName(/, \d+$/)
  // From a name such as "Team Requests, 7" the part after the comma is taken, which gives 7.
  const waiting = Number((await menu.getAttribute('aria-label'))?.split(', ')[1])
  // At least two have to wait, so that a number is still left to be compared after one approval.
  expect(waiting).toBeGreaterThan(1)

  await menu.click()
  await requests.first().click()
  await press(page, 'Approve', 'Approve', 'Yes', 'OK')
  // The list has to be back with a pending request in it before Back is pressed, otherwise the
  // step could start from the wrong screen.
  await expect(requests.first()).toBeVisible()
  await press(page, 'Back')
  await expect(menu).toHaveAccessibleName(`Team Requests, ${waiting - 1}`)

  await menu.click()
  await press(page, 'Filter, All')
  // A filter changes only what the list shows. The menu must go on counting what is pending,
  // although the list was last asked for rejected requests.
  await page.getByRole('radio', { name: 'Rejected' }).click()
  await expect(page.getByRole('button', { name: 'Filter, Rejected' })).toBeVisible()
  await press(page, 'Back')
  await expect(menu).toHaveAccessibleName(`Team Requests, ${waiting - 1}`)
})

journey('the earlier menu of travel counts on behind the list of today', async ({ page }) => {
  const menu = page.getByRole('button', { name: /^Team Requests/ }).filter({ visible: true })
  const trips = page.getByRole('button', { name: /TR-.*Pending/ })
  await start(page, 'farid')
  await openScene(page, 'TravelActionsContainer')
  // The list is laid over the menu by its key, so that Back returns to the menu, which must then
  // show a count.
  await openScene(page, 'TravelTeamRequestContainer')
  await expect(trips.first()).toBeVisible()
  await press(page, 'Back')
  await expect(menu).toHaveAccessibleName(/, \d+$/)
  const waiting = Number((await menu.getAttribute('aria-label'))?.split(', ')[1])

  await menu.click()
  await expect(trips.first()).toBeVisible()
  await press(page, 'Back')
  // Looking at the list without deciding leaves the number as it was.
  await expect(menu).toHaveAccessibleName(`Team Requests, ${waiting}`)
  await menu.click()
  await trips.first().click()
  await press(page, 'Approve', 'Approve', 'Yes', 'OK', 'Back')
  // From 2 the name goes to "Team Requests, 1". From 1 nothing is left to count, and the name
  // loses its number altogether.
  await expect(menu).toHaveAccessibleName(waiting > 1 ? `Team Requests, ${waiting - 1}` : 'Team Requests')
})
