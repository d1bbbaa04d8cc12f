/*
 * Opens scenes one after another by their key, with the props they are promised, and checks that
 * each comes up under its title. The props are built first, mostly with the server's own record
 * functions, so that they have the shape the server sends. A table then pairs scene, title and
 * props, and one loop in a single signed-in page works through it. A new scene needs only a row
 * there.
 */
import { expect } from '@playwright/test'

import { policyRecord } from '../server/areas/expenses/policyRecord'
import { food, meals, mileage } from '../server/areas/expenses/policies'
import { policyRecord as leaveRecord } from '../server/areas/leave/balances'
import { POLICIES as leavePolicies } from '../server/areas/leave/policies'
import { categoryRecord, productRecord, subCategoryRecord } from '../server/areas/store/records'
import { CATEGORIES, PRODUCTS, SUB_CATEGORIES } from '../server/areas/store/catalogue'
import { TEMPLATES } from '../server/areas/workflow/templates'
import { personNamed } from '../server/people'
import type { SceneKey } from '../src/platform/navigation'
import { journey } from './journey'
import { openScene } from './openScene'
import { signIn } from './signIn'

journey('opens scenes with what they are promised, and no more', async ({ page, company }) => {
  // Triples the time limit, since all scenes share one test.
  journey.slow()
  const farid = personNamed(company.people, 'farid')
  const aina = personNamed(company.people, 'aina')
  // What the lists of a user's own requests are given. The modules differ only in the names of
  // their calls, and where there is none for the summary it stays empty.
  const own = (api: string, requestedSummary = '') => ({
    api,
    requestedSummary,
    header_text: 'My Requests',
    request_type_id: 1,
  })
  const leave_request_type = own('get_leaveRequestTransaction', 'get_leaveRequestSummary')
  const expense_request_type = own('get_requests')
  const travel_request_type = own('get_travelRequestList', 'get_travelRequestDetail')
  const workflow_request_type = own('get_requests', 'get_request_detail')
  // The title "Annual Leave" in the table depends on this policy being the first in the list.
  const selected_leave_type = leaveRecord(company.leave, farid, leavePolicies[0]!)
  const team = { id: 1, name: 'Head office', team_type: 1, qr_code_enable: 0 }
  const [category, subcategory, product] = [CATEGORIES[0]!, SUB_CATEGORIES[0]!, PRODUCTS[0]!]
  const item = productRecord(company.store, product)
  // Destructuring yields a value that may be undefined to the compiler, hence the `template!`
  // further down.
  const [template] = TEMPLATES

  // `SceneKey` lets the compiler reject a key that doesn't exist. The props are a mere `object`,
  // so a wrong or missing one shows up only when the scene is opened.
  const scenes: [scene: SceneKey, title: string, props?: object][] = [
    ['OnBehalfOfContainer', 'Select people', { action_type: 'workflow' }],
    ['GenerateReportContainer', 'Generate Report', { isTimeTracking: true, isRosteringModuleEnabled: false }],

    ['ApplyLeaveRequestListContainer', 'My Leaves', { leave_request_type }],
    ['LeaveDaySelectionContainer', 'Annual Leave', { selected_leave_type, leave_request_type }],
    ['LeaveModuleDraftListContainer', 'Drafts', { leave_request_type }],
    ['LeaveModuleRequestListContainer', 'My Requests', { leave_request_type }],
    ['MyLeaveModuleBalanceContainer', 'Select Leave Type', { leave_request_type }],
    ['TeamLeaveSearchBalanceContainer', 'Team Balances', { manager_details: null }],
    [
      'TeamLeaveBalanceContainer',
      aina.name,
      { item: { user: { id: aina.id, name: aina.name } }, manager_details: null },
    ],

    ['TimeTrackingTeamContainer', 'Select Team', { filtered_teams: [team] }],
    ['ManualClockInContainer', 'Manual Log Session', { clock_in_data: { is_manual: 1 } }],

    ['ExpensePolicyListContainer', 'Select Expense Type', { expense_request_type }],
    ['GenericExpenseForm', meals.name, { expense_policy_detail: policyRecord(meals), expense_request_type }],
    ['MileageExpenseForm', mileage.name, { expense_policy_detail: policyRecord(mileage), expense_request_type }],
    ['AllowanceExpenseForm', food.name, { expense_policy_detail: policyRecord(food), expense_request_type }],
    ['ExpenseDraftListContainer', 'Drafts', { expense_request_type }],
    ['ExpenseRequestListContainer', 'My Requests', { expense_request_type }],

    ['TravelPolicyListContainer', 'Select Travel Type', { travel_request_type }],
    ['TravelForm', 'One-Way', { travel_type: 'one_way', travel_request_type }],
    ['TravelDraftListContainer', 'Drafts', { travel_request_type }],
    ['TravelRequestListContainer', 'My Requests', { travel_request_type }],

    ['WorkflowTemplateListContainer', 'Select Workflow Type', { workflow_request_type }],
    [
      'WorkflowForm',
      template!.name,
      { workflow_template_id: template!.id, workflow_template_name: template!.name, workflow_request_type },
    ],
    ['WorkflowRequestListContainer', 'My Requests', { workflow_request_type }],

    ['StoreSubcategoryContainer', category.name, { item: categoryRecord(category) }],
    ['StoreProductContainer', subcategory.name, { item: subCategoryRecord(subcategory) }],
    ['StoreProductDetailContainer', product.title, { item }],
    ['StorePaymentContainer', 'Choose Payment', { item, amount: '10', finalAmount: '10', account: '', msisdn: '' }],
    ['StoreTransactionContainer', 'Transactions', { screen: 1 }],
  ]
  await page.goto('/')
  await signIn(page, 'farid')
  // The scenes need the signed-in user, so the main screen has to be there before the first one
  // opens.
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
  for (const [scene, title, props] of scenes) {
    // Gives each scene a step of its own, so that a failure in the report names the scene and not
    // just the loop.
    await journey.step(scene, async () => {
      await openScene(page, scene, props)
      // Titles such as "My Requests" and "Drafts" occur in several rows, and an earlier scene may
      // still be in the document. `last()` picks one match where two would make the check fail;
      // `exact` keeps longer titles out.
      await expect(page.getByRole('main', { name: title, exact: true }).last()).toBeVisible()
      // Has to come after the title: a count of zero also holds for a page that hasn't opened yet.
      await expect(page.getByRole('button', { name: 'Try again' })).toHaveCount(0)
    })
  }
})
