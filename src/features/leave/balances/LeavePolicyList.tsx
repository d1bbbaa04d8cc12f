import { useRecordChanges } from '../../../api/recordChanges'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { LoadedList } from '../../../ui/LoadedList'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { useHeaderSearch } from '../../../ui/useHeaderSearch'
import type { ScreenView } from '../../../ui/useScreenView'
import { type LeavePolicy, policyKey } from '../LeavePolicy'
import { LeavePolicyBalanceRow } from './LeavePolicyBalanceRow'
import { fetchPolicies } from './useBalances'

interface Props {
  headerText: string
  manager?: ManagerDetails
  /** Only those with which an incomplete leave can be applied for. */
  isIncomplete?: boolean
  /** Which of them are listed; all if left out. */
  shows?: (policy: LeavePolicy) => boolean
  /** Where a row says nothing of the days left, though its policy would show them. */
  hideBalance?: (policy: LeavePolicy) => boolean
  onChoose: (policy: LeavePolicy, policies: LeavePolicy[]) => void
  onBack?: () => void
  busy?: boolean
  firebase: ScreenView
}

/** Leave policies to choose from, and a search over their names. */
export function LeavePolicyList(props: Props) {
  const { manager, isIncomplete, shows = () => true, hideBalance, onChoose, ...layout } = props
  const search = useHeaderSearch()
  const { call } = useCall()
  const policies = useLoad(() => fetchPolicies(call, manager, isIncomplete))
  useRecordChanges(policies.reload)

  return (
    <ScreenLayout {...layout} search={search}>
      <OnBehalfBanner manager={manager} />
      <LoadedList
        load={policies}
        items={policies.data?.filter((policy) => shows(policy) && search.finds(policy.display_name))}
        keyOf={policyKey}
        renderItem={(policy) => (
          <LeavePolicyBalanceRow
            policy={policy}
            hideBalance={hideBalance?.(policy)}
            onPress={() => onChoose(policy, policies.data ?? [])}
          />
        )}
      />
    </ScreenLayout>
  )
}
