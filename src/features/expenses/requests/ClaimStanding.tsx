/*
 * Puts the status, the request code and, where there is one, the company of a claim together for
 * the summaries by category. The list from which the claim was opened decides whether the employee
 * is named and which event is logged.
 */
import { firebaseLogEvent } from '../../../platform/analytics'
import { open } from '../../../platform/navigation'
import { isTeam, type RequestListContext } from '../../../requests/RequestListContext'
import { StatusItem } from '../../../requests/StatusItem'
import { t } from '../../../texts/translator'
import { generateStatus } from '../../../ui/requestStatus'
import { SummaryItem } from '../../../ui/SummaryItem'
import { SummaryPair } from '../../../ui/SummaryPair'
import type { ExpenseClaim } from './ExpenseClaim'
import { expenseEvents } from './expenseEvents'

interface Props {
  claim: ExpenseClaim
  expense_request_type: RequestListContext<'expense'>
}

/** How a claim stands, with the way to its timeline, and by what it is known; to an approver also whose it is. */
export function ClaimStanding({ claim, expense_request_type }: Props) {
  // The claim goes along whole, because the timeline takes its steps from the approvals in it and
  // loads nothing itself. The context goes too, as that screen picks its own events by it.
  function openRoute() {
    firebaseLogEvent(expenseEvents(expense_request_type).openRoute)
    open('ExpenseApprovalRoutingContainer', { summary: claim, expense_request_type })
  }

  return (
    <>
      <StatusItem status={generateStatus(claim.status)} onOpenRoute={openRoute} />
      <SummaryPair>
        <SummaryItem heading={t('expense.expense_form_labels.request_id')} content={claim.request_code} />
        {claim.company_name ? <SummaryItem heading={t('common.company')} content={claim.company_name} /> : null}
      </SummaryPair>
      {isTeam(expense_request_type) ? <SummaryItem heading={t('common.employee')} content={claim.user.name} /> : null}
    </>
  )
}
