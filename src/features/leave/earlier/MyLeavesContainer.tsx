/*
 * Loads the leave balances as a list of policies and then hands them to the screen where one is
 * chosen to apply for. LoadedScreen runs the call and renders its child with the result. The same
 * request context goes into the query, through its manager_details, and on to the application, so
 * the policies and the request concern the same person.
 */
import { leaveActionExecute } from '../../../actions/leave'
import { asList } from '../../../api/replyShapes'
import { useCall } from '../../../api/useCall'
import { requestContext, type RequestListContext } from '../../../requests/RequestListContext'
import { t } from '../../../texts/translator'
import { LoadedScreen } from '../../../ui/LoadedScreen'
import { balancesQuery, type LeavePolicy } from '../LeavePolicy'
import { lazily } from '../../../ui/lazily'

const ApplyLeaveRequestListContainer = lazily(() => import('../apply/ApplyLeaveRequestListContainer'))

interface Props {
  /** Without it the user asks for leave of their own. */
  leave_request_type?: RequestListContext<'leaves'>
}

/** Where an application for leave begins on the earlier menu. */
export default function MyLeavesContainer({ leave_request_type = requestContext('leaves', 'my_requests') }: Props) {
  const { call } = useCall()
  return (
    <LoadedScreen
      headerText={t('leaves.my_request.my_leaves')}
      load={() =>
        call(leaveActionExecute, 'get_userLeaveBalances', {
          queryString: balancesQuery(leave_request_type.manager_details),
        }).then(asList<LeavePolicy>)
      }
    >
      {(policies) => <ApplyLeaveRequestListContainer policies={policies} leave_request_type={leave_request_type} />}
    </LoadedScreen>
  )
}
