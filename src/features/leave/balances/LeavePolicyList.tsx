import { useState } from 'react'
import { FlatList, StyleSheet } from 'react-native'

import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { EmptyState } from '../../../ui/EmptyState'
import { RefreshControl } from '../../../ui/RefreshControl'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { useHeaderSearch } from '../../../ui/useHeaderSearch'
import type { ScreenView } from '../../../ui/useScreenView'
import { type LeavePolicy, policyKey } from '../LeavePolicy'
import { LeavePolicyBalanceRow } from './LeavePolicyBalanceRow'

interface Props {
  headerText: string
  policies: LeavePolicy[]
  /** Where a row says nothing of the days left, though its policy would show them. */
  hideBalance?: (policy: LeavePolicy) => boolean
  /** Resolves when the policies have come again, or could not. */
  onRefresh: () => Promise<void>
  onChoose: (policy: LeavePolicy) => void
  onBack?: () => void
  manager?: ManagerDetails
  busy?: boolean
  firebase: ScreenView
}

/** Leave policies to choose from, and a search over their names. */
export function LeavePolicyList({ policies, hideBalance, onRefresh, onChoose, manager, ...layout }: Props) {
  const search = useHeaderSearch()
  const [isRefreshing, setIsRefreshing] = useState(false)

  async function refresh() {
    setIsRefreshing(true)
    await onRefresh()
    setIsRefreshing(false)
  }

  return (
    <ScreenLayout {...layout} search={search}>
      <OnBehalfBanner manager={manager} />
      <FlatList
        data={policies.filter(({ display_name }) => search.finds(display_name))}
        keyExtractor={policyKey}
        renderItem={({ item }) => (
          <LeavePolicyBalanceRow policy={item} hideBalance={hideBalance?.(item)} onPress={() => onChoose(item)} />
        )}
        ListEmptyComponent={<EmptyState />}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } })
