/*
 * Loads one leave request, shows it, and offers the buttons that fit whoever looks at it. The
 * reading of the summary decides the role: with an `approval` the user is an approver and may
 * decide, without one the user is treated as the owner, who may act on the request or send it
 * again. After loading, `checkRoute` warns an owner whose request has no valid approvers and
 * leaves the screen. Decisions and owner actions both go through `run`, which receives the
 * questions and the call as functions.
 */
import { leaveActionExecute } from '../../actions/leave'
import { type Reply, useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { open, pop } from '../../platform/navigation'
import { backToReloadedList } from '../../requests/backToReloadedList'
import { decisionButtons } from '../../requests/decisionButtons'
import { managerQuery } from '../../requests/ManagerDetails'
import type { Id } from '../../requests/RequestFeature'
import type { RequestListContext } from '../../requests/RequestListContext'
import { RequestSummary } from '../../requests/RequestSummary'
import { useRequestAction } from '../../requests/useRequestAction'
import { t } from '../../texts/translator'
import type { BarButton } from '../../ui/BottomButtonBar'
import { colors } from '../../ui/colors'
import { confirm, notify, warn } from '../../ui/dialogs'
import { leaveEvents } from './leaveEvents'
import { type LeaveSummary, type LeaveSummaryRecord, readSummary } from './LeaveRequest'
import { LeaveRequestDetails } from './LeaveRequestDetails'
import { canSendAgain, hasBalance, ownerActionOf } from './ownerActions'
import { resubmission } from './resubmission'

export interface LeaveSummaryProps {
  /** The request's own number, or that of the approval; as text when a push message names it. */
  leaveRequestID: Id
  /** The list that the request belongs to. */
  leave_request_type: RequestListContext<'leaves'>
}

/** One leave request in full, with what its owner or an approver can do about it. */
export default function LeaveModuleSummaryContainer({ leaveRequestID, leave_request_type }: LeaveSummaryProps) {
  const { busy, call } = useCall()
  const run = useRequestAction()
  const { manager_details: manager, isWithdrawn, requestedSummary } = leave_request_type
  // A table from the keys used in this component to the event names for this kind of list.
  const events = leaveEvents(leave_request_type)
  const log = (event: keyof typeof events) => firebaseLogEvent(events[event])
  // Encoded because it becomes part of a query string and may be text from a push message.
  const id = encodeURIComponent(leaveRequestID)
  // `load` and `checkRoute` are function declarations further down, which hoisting makes available
  // here.
  const { data: summary, failure, reload } = useLoad(load, checkRoute)

  // `requestedSummary` comes from the list's context, so the list that was left decides which call
  // fetches the summary.
  async function load(): Promise<Reply<LeaveSummary>> {
    const queryString = `${id}${managerQuery(manager, '?')}`
    const reply: Reply<LeaveSummaryRecord> = await call(leaveActionExecute, requestedSummary, { queryString })
    if (!reply.ok) return reply
    // `Object` turns null or undefined into an empty object, so the reader gets an object whatever
    // the server sent.
    const data = readSummary(Object(reply.data))
    // A request without days becomes a failure, even though the server answered. Otherwise the
    // summary as read replaces the raw record, in `body` as well as in `data`.
    return data.request.details?.length
      ? { ...reply, data, body: { ...reply.body, data } }
      : { ok: false, message: t('common.please_retry') }
  }

  /** Tells the owner of a request that nobody can decide on. */
  async function checkRoute({ request, approval }: LeaveSummary) {
    // Missing approvals count as an empty list, which raises no complaint. `is_valid_approval`
    // must be exactly false below: when it is left out, the request passes.
    const { approvals = [], cancellation, is_valid_approval, is_valid_approval_message } = request
    const tell = (why: string) => notify(t('common.submit_fail'), why)
    // An approver has nothing to be told, as the warnings are for the owner.
    if (approval) return
    // One approver without a user is enough. The branches exclude each other, so at most one
    // message appears, and the request's own approvals come before those of its cancellation.
    if (approvals.some(({ user }) => !user)) {
      await tell(t('common.submit_fail_no_approval'))
      backToReloadedList()
    } else if (cancellation?.approvals?.some(({ user }) => !user)) {
      await tell(t('common.submit_fail_no_approval'))
      pop()
    } else if (is_valid_approval === false) {
      await tell(is_valid_approval_message ?? '')
      pop()
    }
  }

  function sendAgain({ request }: LeaveSummary) {
    // Logged before the balance is checked, so attempts that are turned down count too.
    if (isWithdrawn) log('resubmitWithdrawn')
    if (!hasBalance(request)) return notify(t('common.oops'), t('alert.leaves.insufficient_balance'))
    open('LeaveDaySelectionContainer', { ...resubmission(request), leave_request_type })
  }

  // Approver first, then the owner's action, then sending again: the first that applies decides,
  // and the list may be empty.
  function buttonsOf({ request, approval }: LeaveSummary): BarButton[] {
    const days = { days: request.total_taken_days }
    if (approval) {
      // Takes the id of the approval, not that of the request, and sends the decision as 1 or 0.
      const decide = (isApproved: boolean, remarks: string) =>
        call(leaveActionExecute, 'post_approve_reject_leave', {
          id: approval.id,
          is_approved: isApproved ? 1 : 0,
          remarks,
          queryString: managerQuery(manager),
        })
      const buttons = decisionButtons(run, {
        askReject: () => warn(t('alert.leaves.reject_leave')),
        askApprove: () => confirm(t('alert.leaves.approve_leave', days)),
        send: decide,
        doneText: (isApproved) =>
          t('alert.leaves.request_success', {
            approvalType: t(isApproved ? 'common.approved' : 'common.rejected').toLowerCase(),
          }),
      })
      // An approver whose decision isn't awaited gets no buttons, and not the owner's either.
      return approval.isAwaited ? buttons : []
    }

    const button = (text: string, onPress: () => void) => ({ text, onPress, color: colors.velmoraButtonRed })
    const action = ownerActionOf(request)
    // Sending again is offered only where no other action is open to the owner.
    if (!action) {
      const isOffered = canSendAgain(request, isWithdrawn)
      return isOffered ? [button(t('leaves.my_request.resubmit'), () => void sendAgain({ request }))] : []
    }

    // These `events` hide the ones above and hold keys, not names: `log` still looks them up in
    // the outer table.
    async function ask({ question, note, events }: NonNullable<typeof action>) {
      log(events.ask)
      const isSure = await warn(t(question, days), note && t(note))
      if (!isSure) log(events.refuse)
      return isSure
    }
    return [
      button(t(action.text), () => {
        log(action.events.press)
        // Remarks are asked for only where the action needs them, and are then required; undefined
        // leaves them out.
        void run({
          remarks: action.needsRemarks ? { confirmText: t('common.submit'), isRequired: true } : undefined,
          ask: () => ask(action),
          send: (remarks) => call(leaveActionExecute, action.api, { id, remarks, queryString: managerQuery(manager) }),
          failureTitle: t('common.error'),
          done: [t(action.done)],
        })
      }),
    ]
  }

  function openRoute({ request }: LeaveSummary) {
    log('openRoute')
    open('MyLeaveApprovalRoutingContainer', { request, leave_request_type })
  }

  return (
    <RequestSummary
      title={t('leaves.my_request.summary')}
      manager={manager}
      busy={busy}
      failure={summary ? undefined : failure}
      reload={reload}
      buttons={summary ? buttonsOf(summary) : []}
      firebase={{ sceneName: events.summaryScreen, className: events.summaryScreen, logEvent: events.summaryOpened }}
    >
      {summary ? <LeaveRequestDetails summary={summary} onOpenRoute={() => openRoute(summary)} /> : null}
    </RequestSummary>
  )
}
