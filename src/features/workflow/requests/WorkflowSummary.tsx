/*
 * Loads one workflow request, shows its details and offers the buttons that fit the viewer. The
 * context of the list it was opened from picks the server action for loading, the event names and
 * whether the viewer counts as owner or approver. Withdrawing and deciding both go through `run`,
 * which is given `sendAsSeen` from the loaded summary. Sending again and showing the approval
 * route change nothing on the server from here: they log an event and open another scene.
 */
import { useState } from 'react'

import { workflowActionExecute } from '../../../actions/workflow'
import type { Id } from '../../../api/byValue'
import type { Reply } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open } from '../../../platform/navigation'
import { lacksApprover } from '../../../requests/Approval'
import type { BegunRequest } from '../../../requests/BegunRequest'
import { decide } from '../../../requests/decide'
import { logAnswer } from '../../../requests/logAnswer'
import { isTeam, isWithdrawn, type RequestListContext } from '../../../requests/RequestListContext'
import { RequestSummary } from '../../../requests/RequestSummary'
import { useRequestAction } from '../../../requests/useRequestAction'
import { useRequestSummary } from '../../../requests/useRequestSummary'
import { t } from '../../../texts/translator'
import type { BarButton } from '../../../ui/BottomButtonBar'
import { colors } from '../../../ui/colors'
import { warn } from '../../../ui/dialogs'
import { generateStatus, RequestStatus } from '../../../ui/requestStatus'
import { workflowEvents } from './workflowEvents'
import { readRequest, type WorkflowRequest } from './WorkflowRequest'
import { WorkflowRequestDetails } from './WorkflowRequestDetails'

interface Props {
  /** The request's own number, or that of the approval. */
  requestId: Id
  /** The list that the request belongs to. */
  workflow_request_type: RequestListContext<'workflow'>
}

/** One workflow request in full, with what its owner or an approver can do about it. */
export default function WorkflowSummary({ requestId, workflow_request_type }: Props) {
  const { call } = useCall()
  const events = workflowEvents(workflow_request_type)
  // `load` is a function declaration and so exists before its own line is reached; `whyStuck`
  // stands outside the component, so it keeps one identity over all renders.
  const { summary: request, isAwaited, failure, reload, sendAsSeen } = useRequestSummary(load, whyStuck)
  const { busy, run } = useRequestAction(sendAsSeen, request?.request_code, requestId)
  // State without a setter keeps one object for as long as the summary is mounted, so each press
  // of the resubmit button hands the form the same `begun`.
  const [begun] = useState<BegunRequest>({ request: 'new' })

  async function load(): Promise<Reply<WorkflowRequest>> {
    const reply = await call(workflowActionExecute, workflow_request_type.requestedSummary, {
      id: requestId,
      queryString: '',
    })
    if (!reply.ok) return reply
    const data = readRequest(reply.data)
    // `readRequest` gives a full shape even for an empty answer, so a missing status is the sign
    // that no request came. Such a reply is turned into a failed one.
    return data.request_status === undefined ? { ok: false, message: t('common.please_retry') } : { ...reply, data }
  }

  // Takes the number of the approval, not that of the request: `buttonsOf` passes `approval.id`.
  const decisionOn = (id: Id) =>
    decide(run, {
      question: (isApproved) =>
        t(
          isApproved
            ? 'workflow.workflow_form_labels.approve_request_alert'
            : 'workflow.workflow_form_labels.reject_request_alert',
        ),
      send: (answer) =>
        call(workflowActionExecute, 'post_approve_reject_workflow_request', { id, ...answer, queryString: '' }),
      done: (outcome) => t('workflow.workflow_summary.workflow_request_alert', { type: outcome }),
    })

  const withdraw = (id: Id) =>
    run({
      ask: () => logAnswer(events.withdraw, warn(t('workflow.workflow_form_labels.withdraw_request_alert'))),
      send: () => call(workflowActionExecute, 'delete_request', { id, queryString: '' }),
      failureTitle: t('common.error'),
      done: [t('workflow.workflow_summary.workflow_withdraw_alert')],
    })

  // The form gets the template together with the details of the old request.
  function sendAgain({ company_leave_template_id, display_name, details }: WorkflowRequest) {
    firebaseLogEvent(events.resubmit)
    open('WorkflowForm', {
      workflow_template_id: company_leave_template_id,
      workflow_template_name: display_name,
      user_data: details,
      begun,
    })
  }

  function buttonsOf(request: WorkflowRequest): BarButton[] {
    const { approval, request_status, user_workflow_request_id } = request
    // The team's case comes first, so an approver never gets the owner's buttons. Without an
    // approval, or with one that isn't awaited, there are none.
    if (isTeam(workflow_request_type)) return approval?.isAwaited ? decisionOn(approval.id) : []
    const color = colors.velmoraButtonRed
    // In the withdrawn list the context alone decides, whatever status the request carries.
    if (isWithdrawn(workflow_request_type) || request_status === RequestStatus.rejected) {
      const text = t('workflow.workflow_summary.resubmit_request')
      return [{ text, color, onPress: () => sendAgain(request) }]
    }
    const text = t('workflow.workflow_summary.withdraw_request')
    // Only a pending request can be withdrawn; one that is neither pending nor rejected leaves its
    // owner without buttons.
    return request_status === RequestStatus.pending
      ? [{ text, color, onPress: () => void withdraw(user_workflow_request_id) }]
      : []
  }

  function openRoute(request: WorkflowRequest) {
    firebaseLogEvent(events.openRoute)
    open('WorkflowApprovalRoutingContainer', { summary: request })
  }

  return (
    <RequestSummary
      title={t('workflow.summary')}
      warning={request?.isOverdue && t('workflow.workflow_summary.request_due')}
      busy={busy || isAwaited}
      failure={failure}
      reload={reload}
      buttons={request ? buttonsOf(request) : []}
      firebase={{
        sceneName: 'my_workflow_summary_screen',
        className: 'MyWorkflowSummaryScreen',
        logEvent: events.summaryOpened,
      }}
    >
      {request ? (
        <WorkflowRequestDetails
          request={request}
          status={isWithdrawn(workflow_request_type) ? t('workflow.withdrawn') : generateStatus(request.request_status)}
          isTeam={isTeam(workflow_request_type)}
          onOpenRoute={() => openRoute(request)}
        />
      ) : null}
    </RequestSummary>
  )
}

/**
 * Gives the text that explains the lack of an approver, or null when there is nothing to explain.
 */
const whyStuck = ({ request_status, approvals }: WorkflowRequest) =>
  lacksApprover(request_status, approvals) ? t('common.submit_fail_no_approval') : null
