/*
 * Loads a group of claims, lists its members and lets an approver decide on all of them with one
 * call. Tapping a row opens the summary for that claim's category, with the same list context.
 * Loading, deciding and reloading work on the same group, and a change of records elsewhere loads
 * it again.
 */
import { FlatList } from 'react-native'

import { recordsChanged, useRecordChanges } from '../../../api/recordChanges'
import { useLoad } from '../../../api/useLoad'
import { open, useScene } from '../../../platform/navigation'
import { closeSummary } from '../../../requests/closeSummary'
import { decisionButtons } from '../../../requests/decisionButtons'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import { isTeam, isWithdrawn } from '../../../requests/RequestListContext'
import { RequestListRow, type RequestSummaryLine } from '../../../requests/RequestListRow'
import { type RequestAction, useRequestAction } from '../../../requests/useRequestAction'
import { withDetail } from '../../../requests/withDetail'
import { t } from '../../../texts/translator'
import { BottomButtonBar } from '../../../ui/BottomButtonBar'
import { confirm } from '../../../ui/dialogs'
import { LoadFailure } from '../../../ui/LoadFailure'
import { RequestStatus } from '../../../ui/requestStatus'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { money } from '../amounts'
import { claimSummaryOf } from './claimSummaryOf'
import { type ExpenseClaim, isPastDue } from './ExpenseClaim'
import { type ExpenseGroup, expenseGroup } from './ExpenseGroup'
import { type ClaimSummaryProps, useClaimCalls } from './useClaimCalls'

/**
 * In the list of withdrawn claims the status is left out. The icon marks a claim that came in too
 * late, which needs an explicit false from the server.
 */
const rowOf = (claim: ExpenseClaim, context: ClaimSummaryProps['expense_request_type']): RequestSummaryLine => ({
  heading: withDetail(claim.user.name, claim.user.employee_number),
  subHeading: withDetail(claim.display_name, claim.request_code),
  leftValue: money(claim.currency[0], claim.total_amount),
  displayIcon: isPastDue(claim),
  request_status: isWithdrawn(context) ? undefined : claim.status,
  timeStamp: claim.created_at,
})

/** Approving takes no remarks; who rejects has to say why, which is answer enough. */
const questionOf = (isApproved: boolean, count: number): Pick<RequestAction, 'ask' | 'remarks'> =>
  isApproved
    ? { ask: () => confirm(t('expense.expense_form_labels.approve_request', { count })) }
    : {
        remarks: {
          confirmText: t('common.reject'),
          placeholder: t('expense.expense_form_labels.remarks_for_rejection'),
          required: t('expense.expense_summary.remarks_required'),
        },
      }

/** The claims of a group. They can be read one by one, but are decided as a whole. */
export default function ExpenseGroupingListContainer(props: ClaimSummaryProps) {
  const { expense_request_type } = props
  const scene = useScene()
  const calls = useClaimCalls(props)
  const { data, isAwaited, failure, reload, sendAsSeen } = useLoad(() => calls.load(expenseGroup), leaveIfEmpty)
  // The code and the routing id are undefined until the group has been read.
  const { busy, run } = useRequestAction(sendAsSeen, data?.request_code, data?.company_approval_routing_request_id)
  useRecordChanges(reload)
  // After a failure the group is dropped even if data is still held, so the title, the rows and
  // the buttons go and only the failure with its retry is left.
  const group = failure ? undefined : data

  // A group can lose its last claim, and then there is nothing to show or decide. The screen
  // closes and the change is announced to those who listen for it, as this screen does above.
  function leaveIfEmpty({ expense_requests }: ExpenseGroup) {
    if (expense_requests.length > 0) return
    closeSummary(scene)
    recordsChanged()
  }

  // The id is that of the group, not of a claim in it, so one answer covers every member.
  const decisionOn = ({ company_approval_routing_request_id: id, expense_requests }: ExpenseGroup) =>
    decisionButtons((isApproved) => {
      const type = t(isApproved ? 'common.approved' : 'common.rejected')
      // Approving asks for confirmation with the number of claims, three for a group of three;
      // rejecting asks for remarks instead, which are then sent along.
      return run({
        ...questionOf(isApproved, expense_requests.length),
        // The server is sent 1 or 0 here, not a boolean.
        send: (remarks) => calls.decide(id, { is_approved: isApproved ? 1 : 0, remarks }),
        failureTitle: t('common.oops'),
        done: [t('common.success'), t('expense.expense_summary.expense_request_alert', { type })],
      })
    })

  function openMember({ user_expense_request_id: requestId, expense_category_id }: ExpenseClaim) {
    const summary = claimSummaryOf(expense_category_id)
    // Without an id, or for a category that has no summary, the tap does nothing. Only the id is
    // passed on, not the claim.
    if (requestId && summary) open(summary, { requestId, expense_request_type })
  }

  // Undefined counts as editable, since a group may leave the field out; only an explicit false
  // takes the buttons away. While nothing is loaded the status is undefined as well, so no buttons
  // appear.
  const canDecide =
    group?.status === RequestStatus.pending && isTeam(expense_request_type) && group.is_editable !== false

  return (
    <ScreenLayout
      headerText={group?.request_code}
      busy={busy || isAwaited}
      firebase={{
        sceneName: 'my_grouped_expense_summary_screen',
        className: 'MyGroupedExpenseSummaryScreen',
        logEvent: 'view_my_grouped_request_expenses_screen',
      }}
    >
      <OnBehalfBanner manager={expense_request_type.manager_details} />
      <FlatList
        data={group?.expense_requests}
        keyExtractor={(claim, index) => `${claim.user_expense_request_id} ${index}`}
        renderItem={({ item }) => (
          <RequestListRow {...rowOf(item, expense_request_type)} rowOnPress={() => openMember(item)} />
        )}
        ListHeaderComponent={failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
      />
      {canDecide ? <BottomButtonBar buttons={decisionOn(group)} /> : null}
    </ScreenLayout>
  )
}
