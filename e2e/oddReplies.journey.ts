/*
 * Opens a long row of scenes while the server's replies are altered in one odd way at a time, and
 * checks that each still shows something readable. There is one journey for each oddity and one
 * step in it for each scene. The sign-in comes first and with ordinary replies, because a scene
 * can only be opened from the main screen.
 */
import { expect } from '@playwright/test'

import { journey } from './journey'
import { openScene } from './openScene'
import { signIn } from './signIn'
import { waitUntilDrawn } from './waitUntilDrawn'
import { oddities, writeOddly } from './writeOddly'

/**
 * What the scenes with a team's requests are opened with; they differ only in the api they name.
 */
const team = (api: string) => ({ api, header_text: 'Team Requests', request_type_id: 2 })
const manager = { employment_info_id: 2, user_name: 'Farid' }

/** Scenes that show what a reply brings, and what they are opened with. */
const SCENES: [scene: string, props?: object][] = [
  ['AddressListContainer'],
  ['CalendarModuleContainer'],
  ['CaseManagementListContainer'],
  ['ChecklistActionsContainer'],
  ['EmployeeLeavesSearchContainer'],
  ['ExpensePolicyListContainer', { expense_request_type: team('get_requests') }],
  ['ExpenseRequestListContainer', { expense_request_type: team('get_expenses_approval_request') }],
  ['FamilyBeneficiariesContainer'],
  ['FolderListContainer'],
  ['InboxContainer'],
  ['LeaveModuleCalendarModuleContainer'],
  ['LeaveModuleHomeContainer'],
  ['LeaveModuleRequestListContainer', { leave_request_type: team('get_leaveApprovalRequests') }],
  ['MyCompensationContainer'],
  ['MyContactsContainer'],
  ['MyLeaveBalanceContainer', { leave_request_type: { ...team(''), manager_details: manager } }],
  ['OnBehalfOfContainer', { action_type: 'leaves' }],
  ['OutOfOfficeSelectEmployeeContainer'],
  ['ProfileDetailsContainer'],
  ['SalesKitContainer'],
  ['SpacesContainer'],
  ['StatusCheckInHomeContainer'],
  ['StoreCategoryContainer'],
  ['StoreTransactionContainer'],
  ['TimeTrackingContainer'],
  ['TimeTrackedSummaryContainer'],
  ['ToolListContainer'],
  ['TravelRequestListContainer', { travel_request_type: team('get_approvalRequestList') }],
  ['WorkflowRequestListContainer', { workflow_request_type: team('get_workflow_approval_request') }],
  ['WorkflowTemplateListContainer'],
]

for (const [name, oddity] of Object.entries(oddities)) {
  journey(`shows what there is where replies hold ${name}`, async ({ page }) => {
    await page.goto('/')
    await signIn(page, 'farid')
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
    // From here on replies are odd, so the main screen has to be complete by now.
    await writeOddly(page, oddity)
    for (const [scene, props] of SCENES) {
      await journey.step(scene, async () => {
        // Listens before the scene is opened, as its first request may be answered at once.
        const answered = page.waitForResponse('**/api/**')
        await openScene(page, scene, props)
        // Waits for the whole body, not just the headers, and then for the drawing.
        await (await answered).finished()
        await waitUntilDrawn(page)
        // Screens lie on top of each other, and the last is the scene just opened.
        const shown = page.getByRole('main').last()
        await expect(shown).toContainText(/\w/)
        // The word boundaries let longer words pass, such as "nullify".
        await expect(shown).not.toContainText(/\b(null|undefined|NaN|Invalid Date)\b/)
      })
    }
  })
}
