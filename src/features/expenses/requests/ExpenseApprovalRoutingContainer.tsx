/*
 * Turns a claim that was already read into the timeline of its approval. It renames the fields of
 * each step to those that the shared route screen expects and takes the event names from the list
 * context.
 */
import type { RequestListContext } from '../../../requests/RequestListContext'
import { RouteScreen } from '../../../requests/RouteScreen'
import { t } from '../../../texts/translator'
import type { ExpenseClaim } from './ExpenseClaim'
import { expenseEvents } from './expenseEvents'

interface Props {
  summary: ExpenseClaim
  expense_request_type: RequestListContext<'expense'>
}

/** How far a claim has come. */
export default function ExpenseApprovalRoutingContainer({ summary: claim, expense_request_type }: Props) {
  const { routeScreen, routeOpened } = expenseEvents(expense_request_type)
  // A step without a time of its own gets that of the claim, so created_at falls back to when the
  // claim was made. Steps keep the order in which the claim lists them.
  return (
    <RouteScreen
      manager={expense_request_type.manager_details}
      firebase={{
        sceneName: routeScreen,
        className: 'ApprovalRoutingMyExpenseSummaryScreen',
        logEvent: routeOpened,
      }}
      employee_name={claim.user.name}
      added_request={t('expense.approval_routing.added_request')}
      created_at={claim.created_at}
      submittedOnBehalf={claim.request_by}
      steps={claim.approvals.map((step) => ({
        user_name: step.user_name,
        approval_status: step.status,
        on_behalf_by: step.on_behalf_by,
        remarks: step.approval_remarks,
        company_position_name: step.company_position_name,
        companyName: step.company_name,
        created_at: step.updated_at || claim.created_at,
      }))}
      outcome={{ status: claim.status, isRejectedByAdmin: claim.is_rejected_by_admin }}
    />
  )
}
