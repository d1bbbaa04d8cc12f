/*
 * Signs one person in and opens the application's scenes in turn within that one session, to find
 * those that fail to draw. Each scene gets the same bag of props, made from the server's own
 * records where it has them, so the shapes match what the server sends. Errors are gathered scene
 * by scene instead of stopping at the first.
 */
import { expect } from '@playwright/test'

import { policyRecord } from '../server/areas/expenses/policyRecord'
import { purchases } from '../server/areas/expenses/policies'
import { policyRecord as leaveRecord } from '../server/areas/leave/balances'
import { POLICIES as leavePolicies } from '../server/areas/leave/policies'
import { PRODUCTS } from '../server/areas/store/catalogue'
import { productRecord } from '../server/areas/store/records'
import { personNamed } from '../server/people'
import { scenes } from '../src/app/scenes'
import type { SceneKey } from '../src/platform/navigation'
import { onPhone } from './onPhone'

/** They draw nothing without what an earlier scene has loaded, or, the last one, without a native thread. */
const LEFT_OUT: string[] = [
  'GenericExpenseContainer',
  'TransportationMileageContainer',
  'TravelAllowanceContainer',
  'ExpenseApprovalRoutingContainer',
  'LeaveModuleBalanceContainer',
  'ApplyLeaveSummary',
  'MyLeaveApprovalRoutingContainer',
  'TravelApprovalRoutingContainer',
  'WorkflowApprovalRoutingContainer',
  'PDFViewContainer',
  'MoreModulesContainer',
] satisfies SceneKey[]

const requests = (api: string, requestedSummary = '') => ({
  api,
  requestedSummary,
  header_text: 'My Requests',
  request_type_id: 1,
})

onPhone('opens every scene', async ({ phone, company }) => {
  // Each `open` settles twice, and settling takes at least three waits of 20 ms, so a scene costs
  // 120 ms or more even when nothing is loaded.
  onPhone.slow()
  /** Every scene is given all of them, and takes what it knows. */
  const props = {
    leave_request_type: requests('get_leaveRequestTransaction', 'get_leaveRequestSummary'),
    expense_request_type: requests('get_requests'),
    travel_request_type: requests('get_travelRequestList', 'get_travelRequestDetail'),
    workflow_request_type: requests('get_requests', 'get_request_detail'),
    selected_leave_type: leaveRecord(company.leave, personNamed(company.people, 'farid'), leavePolicies[0]!),
    expense_policy_detail: policyRecord(purchases),
    item: productRecord(company.store, PRODUCTS[0]!),
    userDetails: { name: 'Aina', work_contact: {}, reporting: {} },
    source: 'https://company.example/page',
  }
  await phone.signIn('farid')
  for (const scene of Object.keys(scenes)) {
    // `Object.keys` gives plain strings, which is why LEFT_OUT is typed as `string[]`; `satisfies`
    // still checks its entries against the scene keys.
    if (LEFT_OUT.includes(scene)) continue
    phone.device.alerts = []
    await phone.open(scene, props)
    // A soft expectation fails the test but lets the loop go on, and the scene's key labels the
    // failure.
    expect.soft(phone.device.takeErrors(), scene).toBe('')
  }
})
