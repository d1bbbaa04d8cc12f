/*
 * Loads one leave request, shows its details and offers the buttons that its viewer may press. The
 * loaded summary steers the rest: with an approval in it the buttons approve or reject, without
 * one they send the request again, cancel it or withdraw it. Decisions and take-backs go out
 * through `run`, while sending again opens the day selection. The list context decides which call
 * loads the summary, which analytics names are logged and which manager is acted for.
 */
import { leaveActionExecute } from '../../../actions/leave'
import { type Id, inPath } from '../../../api/byValue'
import { as, type Reply } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open } from '../../../platform/navigation'
import { decide } from '../../../requests/decide'
import { managerQuery } from '../../../requests/ManagerDetails'
import { isWithdrawn, type RequestListContext } from '../../../requests/RequestListContext'
import { RequestSummary } from '../../../requests/RequestSummary'
import { useRequestAction } from '../../../requests/useRequestAction'
import { useRequestSummary } from '../../../requests/useRequestSummary'
import { t } from '../../../texts/translator'
import type { BarButton } from '../../../ui/BottomButtonBar'
import { todaysDate } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { notify, warn } from '../../../ui/dialogs'
import { leaveEvents } from './leaveEvents'
import { durationOf, type LeaveRequest, type LeaveSummary, leaveSummary } from './LeaveRequest'
import { LeaveRequestDetails } from './LeaveRequestDetails'
import { canSendAgain, hasBalance, type OwnerAction, ownerActionOf } from './ownerActions'
import { resubmission } from './resubmission'
import { whyStuck } from './whyStuck'

interface Props {
  /** The request's own number, or that of the approval; as text when a push message names it. */
  leaveRequestID: Id
  /** The list that the request belongs to. */
  leave_request_type: RequestListContext<'leaves'>
}

/** One leave request in full, with what its owner or an approver can do about it. */
export default function LeaveModuleSummaryContainer({ leaveRequestID, leave_request_type }: Props) {
  const { call } = useCall()
  const { manager_details: manager, requestedSummary } = leave_request_type
  const events = leaveEvents(leave_request_type)
  const log = (event: keyof typeof events) => firebaseLogEvent(events[event])
  const id = inPath(leaveRequestID)
  const queryString = managerQuery(manager)
  const { summary, isAwaited, failure, reload, sendAsSeen } = useRequestSummary(load, whyStuck)
  const { busy, run } = useRequestAction(sendAsSeen, summary?.request.request_code, leaveRequestID)

  async function load(): Promise<Reply<LeaveSummary>> {
    const reply = await call(leaveActionExecute, requestedSummary, {
      queryString: `${id}${managerQuery(manager, '?')}`,
    }).then(as(leaveSummary))
    // A request without days is turned into a failed load with a text that asks to try again, so
    // that details and buttons are not built from an empty list of days. A reply that had already
    // failed keeps its own message.
    const isEmpty = reply.ok && reply.data.request.details.length === 0
    return isEmpty ? { ok: false, message: t('common.please_retry') } : reply
  }

  // Sends the approval's number as loaded rather than `id`, since the screen may have been opened
  // with the request's own. Answer and subject together make the key of the question, such as
  // `alert.leaves.reject_cancellation`.
  const decisionOn = (approvalId: Id, days: number, subject: 'leave' | 'cancellation') =>
    decide(run, {
      question: (isApproved) => t(`alert.leaves.${isApproved ? 'approve' : 'reject'}_${subject}`, { days }),
      send: (answer) =>
        call(leaveActionExecute, 'post_approve_reject_leave', { id: approvalId, ...answer, queryString }),
      done: (outcome) => t('alert.leaves.request_success', { approvalType: outcome.toLowerCase() }),
    })

  // Inside this function `events` holds the keys of the action and hides the outer map of names.
  // `log` still looks the key up in that map, so `withdraw` is sent as
  // `click_withdraw_my_leave_summary` when no manager is acted for.
  function takeBack({ needsRemarks, question, note, api, done, events }: OwnerAction, days: number) {
    log(events.press)
    return run({
      remarks: needsRemarks
        ? { confirmText: t('common.submit'), required: t('leaves.team_request.required_remarks') }
        : undefined,
      async ask() {
        // Logged before the answer is known; a refusal is then logged as well, and the false that
        // is returned says not to go on.
        log(events.ask)
        const isSure = await warn(t(question, { days }), note && t(note))
        if (!isSure) log(events.refuse)
        return isSure
      },
      send: (remarks) => call(leaveActionExecute, api, { id, remarks, queryString }),
      failureTitle: t('common.error'),
      done: [t(done)],
    })
  }

  function sendAgain(request: LeaveRequest) {
    // Comes before the check of the balance, so the press is counted even when too few days are
    // left and the day selection does not open.
    if (isWithdrawn(leave_request_type)) log('resubmitWithdrawn')
    if (!hasBalance(request, todaysDate())) return notify(t('common.oops'), t('alert.leaves.insufficient_balance'))
    open('LeaveDaySelectionContainer', { ...resubmission(request), leave_request_type })
  }

  function buttonsOf({ request, approval }: LeaveSummary): BarButton[] {
    // The order of the checks matters: whoever has an approval gets no owner's buttons, not even
    // once it is decided, and sending again goes before cancelling or withdrawing. Approved leave
    // with a rejected cancellation passes every check and ends with no button.
    const days = durationOf(request)
    if (approval)
      return approval.isAwaited ? decisionOn(approval.id, days, request.cancellation ? 'cancellation' : 'leave') : []
    const color = colors.velmoraButtonRed
    if (canSendAgain(request, isWithdrawn(leave_request_type))) {
      return [{ text: t('leaves.my_request.resubmit'), color, onPress: () => void sendAgain(request) }]
    }
    const action = ownerActionOf(request)
    return action ? [{ text: t(action.text), color, onPress: () => void takeBack(action, days) }] : []
  }

  function openRoute(loaded: LeaveSummary) {
    log('openRoute')
    open('MyLeaveApprovalRoutingContainer', { summary: loaded, leave_request_type })
  }

  return (
    <RequestSummary
      title={t('leaves.my_request.summary')}
      manager={manager}
      busy={busy || isAwaited}
      failure={failure}
      reload={reload}
      buttons={summary ? buttonsOf(summary) : []}
      firebase={{ sceneName: events.summaryScreen, className: events.summaryScreen, logEvent: events.summaryOpened }}
    >
      {summary ? <LeaveRequestDetails summary={summary} onOpenRoute={() => openRoute(summary)} /> : null}
    </RequestSummary>
  )
}
