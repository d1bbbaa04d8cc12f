/*
 * Loads one claim, frames it with title, warning and buttons, and leaves the middle to the
 * `children` function. The data is parsed into an `ExpenseClaim` first, with its status replaced
 * beforehand when it comes from the withdrawn list. `claimAction` then picks at most one kind of
 * action from the claim and its list, and the buttons lead to a decision, a withdrawal or a new
 * submission. Decisions and withdrawals go through the shared `run`, while a new submission opens
 * the claim form through `opening`.
 */
import { type ReactNode, useState } from 'react'

import { firebaseLogEvent } from '../../../platform/analytics'
import { lacksApprover } from '../../../requests/Approval'
import type { BegunRequest } from '../../../requests/BegunRequest'
import { decide } from '../../../requests/decide'
import { logAnswer } from '../../../requests/logAnswer'
import { isWithdrawn } from '../../../requests/RequestListContext'
import { RequestSummary } from '../../../requests/RequestSummary'
import { useRequestAction } from '../../../requests/useRequestAction'
import { useRequestSummary } from '../../../requests/useRequestSummary'
import { t } from '../../../texts/translator'
import type { BarButton } from '../../../ui/BottomButtonBar'
import { colors } from '../../../ui/colors'
import { warn } from '../../../ui/dialogs'
import { RequestStatus } from '../../../ui/requestStatus'
import { claimKindOf } from '../claim/claimKinds'
import { useClaimOpening } from '../claim/useClaimOpening'
import { claimAction } from './claimAction'
import { type ExpenseClaim, expenseClaim, isPastDue } from './ExpenseClaim'
import { expenseEvents } from './expenseEvents'
import { type ClaimSummaryProps, useClaimCalls } from './useClaimCalls'

/**
 * Gives the message for a claim that lacks an approver, or null. A vacant approval is passed on
 * without a user, even if it carries a `user_name`, so that an empty post doesn't count as
 * somebody.
 */
const whyStuck = ({ status, approvals }: ExpenseClaim) =>
  lacksApprover(
    status,
    approvals.map(({ is_vacant, user_name, status: approval_status }) => ({
      user: is_vacant ? undefined : { name: user_name },
      approval_status,
    })),
  )
    ? t('common.submit_fail_no_approval')
    : null

/** A claim of any kind, with what its owner or an approver can do about it. `children` writes what the kind is about. */
export function ExpenseSummary({
  children,
  ...props
}: ClaimSummaryProps & { children: (claim: ExpenseClaim) => ReactNode }) {
  const { expense_request_type } = props
  const manager = expense_request_type.manager_details
  const calls = useClaimCalls(props)
  // Once withdrawn, a claim may keep the status that it had.
  const load = () =>
    calls.load((data) =>
      expenseClaim(isWithdrawn(expense_request_type) ? { ...Object(data), status: RequestStatus.withdrawn } : data),
    )
  const opening = useClaimOpening(expense_request_type, props.generation)
  const events = expenseEvents(expense_request_type)
  const { summary: claim, isAwaited, failure, reload, sendAsSeen } = useRequestSummary(load, whyStuck)
  // Both identifiers are undefined until the claim has loaded; no button is offered before then.
  const { busy, run } = useRequestAction(sendAsSeen, claim?.request_code, claim?.company_approval_routing_request_id)
  // State without a setter keeps the first object for as long as the screen is mounted, so each
  // new submission from here hands the same `begun` to the form. A plain literal would be a new
  // object on every render.
  const [begun] = useState<BegunRequest>({ request: 'new' })

  const withdraw = () =>
    run({
      // `events.withdraw` holds three names: for the question, for agreeing and for refusing.
      ask: () => logAnswer(events.withdraw, warn(t('expense.expense_form_labels.withdraw_request_alert'))),
      send: calls.withdraw,
      failureTitle: t('common.error'),
      done: [t('expense.expense_summary.expense_withdraw_alert')],
    })

  async function sendAgain(sent: ExpenseClaim) {
    firebaseLogEvent(events.resubmit)
    // The policy of the old claim decides which form opens. If nothing comes back, or the category
    // has no known kind, no form opens; the tap has been logged by then all the same.
    const opened = await opening.loadOpening(sent.company_expense_policy_id)
    if (opened) claimKindOf(opened.expense_policy_detail.expense_category_id)?.openAgain({ ...opened, begun }, sent)
  }

  function buttonsOf(shown: ExpenseClaim): BarButton[] {
    const color = colors.velmoraButtonRed
    switch (claimAction(shown, expense_request_type)) {
      case 'decide':
        return decide(run, {
          question: (isApproved) => t(`expense.expense_form_labels.${isApproved ? 'approve' : 'reject'}_request_alert`),
          // The answer goes to the approval step, not to the claim: the two have separate ids.
          send: (answer) => calls.decide(shown.company_approval_routing_request_id, answer),
          done: (type) => t('expense.expense_summary.expense_request_alert', { type }),
        })
      case 'withdraw':
        return [{ text: t('expense.expense_summary.withdraw_claim'), color, onPress: () => void withdraw() }]
      case 'resubmit':
        return [{ text: t('expense.expense_summary.resubmit_claim'), color, onPress: () => void sendAgain(shown) }]
      // Nothing to do, as with one's own approved claim or a team claim that the user may not
      // edit.
      default:
        return []
    }
  }

  return (
    <RequestSummary
      title={t('expense.summary')}
      manager={manager}
      warning={claim && isPastDue(claim) && t('expense.expense_summary.request_due')}
      busy={busy || isAwaited || opening.busy}
      failure={failure}
      reload={reload}
      buttons={claim ? buttonsOf(claim) : []}
      firebase={{
        sceneName: events.summaryScreen,
        className: 'MyExpenseSummaryScreen',
        logEvent: events.summaryOpened,
      }}
    >
      {claim ? children(claim) : null}
    </RequestSummary>
  )
}
