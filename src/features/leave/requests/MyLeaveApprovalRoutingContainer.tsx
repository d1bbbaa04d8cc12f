/*
 * Shows the approval steps of a leave request and, below them, those of its cancellation. It works
 * from the summary that the previous screen had loaded and makes no call of its own, so it shows
 * the state of that moment. Both lists of approvals are turned into steps in the same way, and the
 * first step of each supplies the time at which the request or the cancellation was made.
 */
import { StyleSheet } from 'react-native'

import { stepOf } from '../../../requests/Approval'
import { CancellationRoute } from '../../../requests/ApprovalRoute'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { RouteScreen } from '../../../requests/RouteScreen'
import { t } from '../../../texts/translator'
import { Heading } from '../../../ui/Heading'
import { RequestStatus } from '../../../ui/requestStatus'
import { leaveEvents } from './leaveEvents'
import type { LeaveSummary } from './LeaveRequest'

interface Props {
  summary: LeaveSummary
  leave_request_type: RequestListContext<'leaves'>
}

/** How far a leave request has come, and its cancellation if that was asked for. */
export default function MyLeaveApprovalRoutingContainer({ summary, leave_request_type }: Props) {
  const { request } = summary
  const { manager_details: manager } = leave_request_type
  const { routeScreen, routeOpened } = leaveEvents(leave_request_type)
  const { cancellation, request_status } = request
  const steps = request.approvals.map(stepOf)
  // Undefined when no cancellation was asked for, which also keeps the second route and its
  // heading off the screen.
  const cancellationSteps = cancellation?.approvals.map(stepOf)
  // The last step decides: approvals of 1 and then 0 give false, 1 and 1 give true. Without any
  // steps the status is undefined, which differs from pending, so the outcome counts as reached.
  const isReached = steps.at(-1)?.approval_status !== RequestStatus.pending

  return (
    <RouteScreen
      manager={manager}
      firebase={{ sceneName: routeScreen, className: routeScreen, logEvent: routeOpened }}
      employee_name={request.user.name}
      added_request={t('leaves.approval_routing.added_request')}
      created_at={steps[0]?.created_at}
      submittedOnBehalf={request.submitted_on_behalf_by}
      steps={steps}
      cancellation={cancellationSteps}
      outcome={{ status: request_status, isReached }}
    >
      {cancellation && cancellationSteps ? (
        <>
          <Heading textStyle={styles.heading}>{t('leaves.approval_routing.cancellation')}</Heading>
          <CancellationRoute
            employee_name={request.user.name}
            added_request={t('leaves.approval_routing.added_cancel')}
            created_at={cancellationSteps[0]?.created_at}
            submittedOnBehalf={cancellation.submitted_on_behalf_by}
            steps={cancellationSteps}
            outcome={{ status: cancellation.status }}
          />
        </>
      ) : null}
    </RouteScreen>
  )
}

const styles = StyleSheet.create({ heading: { paddingTop: 24, fontSize: 16, fontWeight: '700', textAlign: 'center' } })
