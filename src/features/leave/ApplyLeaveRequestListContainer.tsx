/*
 * Lets the user pick a leave policy and passes the choice on to the next scene. The list starts
 * with the policies from the props and can be refreshed from the server.
 */
import { useState } from 'react'

import { leaveActionExecute } from '../../actions/leave'
import { type Reply, useCall } from '../../api/useCall'
import type { SceneProps } from '../../app/sceneProps'
import { open, returnTo } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { notify } from '../../ui/dialogs'
import { useGuardedBack } from '../../ui/useGuardedBack'
import { balancesQuery, type LeavePolicy } from './LeavePolicy'
import { LeavePolicyList } from './LeavePolicyList'

const firebase = {
  sceneName: 'apply_leaves_policy_screen',
  className: 'ApplyMyLeavesPolicyScreen',
  logEvent: 'view_apply_leaves_policy_screen',
}

/** Where an application for leave begins: with the kind of leave. */
export default function ApplyLeaveRequestListContainer(props: SceneProps['ApplyLeaveRequestListContainer']) {
  const { leave_request_type, incomplete } = props
  const manager = leave_request_type.manager_details
  const { call } = useCall()
  // The props only supply the first value. After that the list changes through refresh alone, so
  // new policies in the props of a mounted screen have no effect.
  const [policies, setPolicies] = useState(props.policies)
  // The home asks again whether a leave is still incomplete.
  const leave = incomplete ? () => returnTo('LeaveModuleHomeContainer') : undefined
  const goBack = useGuardedBack('ApplyLeaveRequestListContainer', false, leave)

  async function refresh() {
    // The query depends on the manager and on whether an incomplete leave is being applied for, so
    // a refresh asks for this same case.
    const queryString = balancesQuery(manager, Boolean(incomplete))
    const reply: Reply<LeavePolicy[]> = await call(leaveActionExecute, 'get_userLeaveBalances', { queryString })
    // A failed refresh leaves the present list in place and tells the user why.
    if (reply.ok) setPolicies(reply.data)
    else await notify(t('common.oops'), reply.message)
  }

  // A special policy goes to its own scene, any other to the choice of days. Both receive the same
  // request and incomplete leave.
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
