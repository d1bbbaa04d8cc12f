import { useCall } from '../../../api/useCall'
import { requestContext, type RequestListContext } from '../../../requests/RequestListContext'
import { t } from '../../../texts/translator'
import { lazily } from '../../../ui/lazily'
import { LoadedScreen } from '../../../ui/LoadedScreen'
import { fetchPolicies } from '../balances/useBalances'

const LeavePolicyChoice = lazily(() => import('../apply/LeavePolicyChoice'))

interface Props {
  /** Without it the user asks for leave of their own. */
  leave_request_type?: RequestListContext<'leaves'>
}

/** Where an application for leave begins on the earlier menu. */
export default function EarlierPolicyChoice({ leave_request_type = requestContext('leaves', 'my_requests') }: Props) {
  const { call } = useCall()
  return (
    <LoadedScreen
      headerText={t('leaves.my_request.my_leaves')}
      load={() => fetchPolicies(call, leave_request_type.manager_details)}
    >
      {(policies) => <LeavePolicyChoice policies={policies} leave_request_type={leave_request_type} />}
    </LoadedScreen>
  )
}
