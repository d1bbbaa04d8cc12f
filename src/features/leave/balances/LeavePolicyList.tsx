import { FlatList, StyleSheet } from 'react-native'

import { useRecordChanges } from '../../../api/recordChanges'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { EmptyState } from '../../../ui/EmptyState'
import { LoadFailure } from '../../../ui/LoadFailure'
import { RefreshControl } from '../../../ui/RefreshControl'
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
  const { manager, isIncomplete, shows = () => true, hideBalance, onChoose, busy, ...layout } = props
  const search = useHeaderSearch()
  const { busy: isLoading, call } = useCall()
  const { data: policies, failure, reload } = useLoad(() => fetchPolicies(call, manager, isIncomplete))
  useRecordChanges(reload)

  return (
    <ScreenLayout {...layout} search={search} busy={busy || (isLoading && !policies)}>
      <OnBehalfBanner manager={manager} />
      <FlatList
        data={policies?.filter((policy) => shows(policy) && search.finds(policy.display_name))}
        keyExtractor={policyKey}
        renderItem={({ item }) => (
          <LeavePolicyBalanceRow
            policy={item}
            hideBalance={hideBalance?.(item)}
            onPress={() => onChoose(item, policies ?? [])}
          />
        )}
        ListHeaderComponent={failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
        ListEmptyComponent={policies ? <EmptyState /> : null}
        refreshControl={<RefreshControl refreshing={isLoading && policies !== undefined} onRefresh={reload} />}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } })
