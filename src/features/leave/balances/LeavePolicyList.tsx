import { useRecordChanges } from '../../../api/recordChanges'
import { useCall } from '../../../api/useCall'
import { asWhole, usePagedList } from '../../../api/usePagedList'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { PagedList } from '../../../ui/PagedList'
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
  const list = usePagedList({
    query: '',
    load: () => fetchPolicies(call, manager, isIncomplete).then(asWhole),
    keyOf: policyKey,
    shows: (policy) => shows(policy) && search.finds(policy.display_name),
  })
  useRecordChanges(list.update)

  return (
    <ScreenLayout {...layout} search={search}>
      <OnBehalfBanner manager={manager} />
      <PagedList
        list={list}
        renderItem={(policy) => (
          <LeavePolicyBalanceRow
            policy={policy}
            hideBalance={hideBalance?.(policy)}
            onPress={() => onChoose(policy, list.items)}
          />
        )}
      />
    </ScreenLayout>
  )
}
