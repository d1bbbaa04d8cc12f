import { open, useScene } from '../../../platform/navigation'
import { requestContext, type RequestListContext } from '../../../requests/RequestListContext'
import { t } from '../../../texts/translator'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import { LeavePolicyList } from '../balances/LeavePolicyList'
import type { IncompleteLeave } from '../IncompleteLeave'

const firebase = {
  sceneName: 'apply_leaves_policy_screen',
  className: 'ApplyMyLeavesPolicyScreen',
  logEvent: 'view_apply_leaves_policy_screen',
}

interface Props {
  /** Without it the user asks for leave of their own. */
  leave_request_type?: RequestListContext<'leaves'>
  incomplete?: IncompleteLeave
}

/** Where an application for leave begins: with the kind of leave. */
export default function LeavePolicyChoice({
  leave_request_type = requestContext('leaves', 'my_requests'),
  incomplete,
}: Props) {
  const scene = useScene()
  // The home asks again whether a leave is still incomplete.
  const goBack = useGuardedBack(false, incomplete !== undefined && (() => scene.returnTo('LeaveModuleHomeContainer')))
  return (
    <LeavePolicyList
      headerText={t('leaves.my_request.my_leaves')}
      manager={leave_request_type.manager_details}
      isIncomplete={Boolean(incomplete)}
      onChoose={(policy) =>
        open(policy.is_special_policy ? 'SpecialLeaveContainer' : 'LeaveDaySelectionContainer', {
          selected_leave_type: policy,
          leave_request_type,
          incomplete,
        })
      }
      onBack={goBack}
      firebase={firebase}
    />
  )
}
