/*
 * Shows the leave policies and opens the next screen for the one that is tapped. The list starts
 * with what the home passed in and can be replaced by a newer one. An incomplete leave, if there
 * is one, affects which policies are asked for and where back leads, and is handed on to the next
 * screen.
 */
import { useCall } from '../../../api/useCall'
import { useUpToDate } from '../../../api/useUpToDate'
import { open, useScene } from '../../../platform/navigation'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { t } from '../../../texts/translator'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import { LeavePolicyList } from '../balances/LeavePolicyList'
import { fetchPolicies, useBalances } from '../balances/useBalances'
import type { IncompleteLeave } from '../IncompleteLeave'
import type { LeavePolicy } from '../LeavePolicy'

const firebase = {
  sceneName: 'apply_leaves_policy_screen',
  className: 'ApplyMyLeavesPolicyScreen',
  logEvent: 'view_apply_leaves_policy_screen',
}

interface Props {
  /** What the home has just loaded. */
  policies: LeavePolicy[]
  leave_request_type: RequestListContext<'leaves'>
  incomplete?: IncompleteLeave
}

/** Where an application for leave begins: with the kind of leave. */
export default function LeavePolicyChoice(props: Props) {
  const { leave_request_type, incomplete } = props
  const scene = useScene()
  const manager = leave_request_type.manager_details
  const { loadPolicies } = useBalances(manager)
  const { call } = useCall()
  // This fetch and refresh below both pass Boolean(incomplete), and have to agree, or a refresh
  // would ask for a different list.
  const [policies, setPolicies] = useUpToDate(props.policies, () => fetchPolicies(call, manager, Boolean(incomplete)))
  // The home asks again whether a leave is still incomplete.
  const goBack = useGuardedBack(false, incomplete !== undefined && (() => scene.returnTo('LeaveModuleHomeContainer')))

  async function refresh() {
    const loaded = await loadPolicies(Boolean(incomplete))
    // A load that gave nothing leaves the old list standing instead of emptying it.
    if (loaded) setPolicies(loaded)
  }

  // A special policy holds further kinds, so one of those is chosen first; that screen then opens
  // the calendar with the same incomplete leave.
  const choose = (policy: LeavePolicy) =>
    open(policy.is_special_policy ? 'SpecialLeaveContainer' : 'LeaveDaySelectionContainer', {
      selected_leave_type: policy,
      leave_request_type,
      incomplete,
    })

  return (
    <LeavePolicyList
      headerText={t('leaves.my_request.my_leaves')}
      policies={policies}
      onRefresh={refresh}
      onChoose={choose}
      onBack={goBack}
      manager={manager}
      firebase={firebase}
    />
  )
}
