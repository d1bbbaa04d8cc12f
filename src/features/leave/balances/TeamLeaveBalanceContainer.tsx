import { FlatList } from 'react-native'

import { useCall } from '../../../api/useCall'
import { useUpToDate } from '../../../api/useUpToDate'
import { open } from '../../../platform/navigation'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { t } from '../../../texts/translator'
import { EmptyState } from '../../../ui/EmptyState'
import { RefreshControl } from '../../../ui/RefreshControl'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { type LeavePolicy, policyKey } from '../LeavePolicy'
import type { DirectReport, ReportBalances } from './DirectReport'
import { LeavePolicyBalanceRow } from './LeavePolicyBalanceRow'
import { fetchReport, useBalances } from './useBalances'

interface Props {
  report: ReportBalances
  userId: DirectReport['user']['id']
  manager_details?: ManagerDetails
  /** What a tap does, if it doesn't open the balance. */
  onChoose?: (policy: LeavePolicy) => void
  busy?: boolean
}

/** All balances of somebody who reports to the manager. */
export default function TeamLeaveBalanceContainer(props: Props) {
  const { userId, manager_details } = props
  const { busy: isRefreshing, loadReport } = useBalances(manager_details)
  const { busy, loadBalance } = useBalances(manager_details)
  const { call } = useCall()
  const [report, setReport] = useUpToDate(props.report, () => fetchReport(call, userId, manager_details))

  async function refresh() {
    const loaded = await loadReport(userId)
    if (loaded) setReport(loaded)
  }

  async function choose(policy: LeavePolicy) {
    if (props.onChoose) return props.onChoose(policy)
    const balance = await loadBalance(policy, report)
    if (!balance) return
    open('LeaveModuleBalanceContainer', { balance, policies: report.balances, directReport: report, manager_details })
  }

  return (
    <ScreenLayout headerText={report.name} busy={busy || props.busy}>
      <OnBehalfBanner manager={manager_details} />
      <FlatList
        data={report.balances.filter((policy) => !policy.is_replacement_policy)}
        keyExtractor={policyKey}
        renderItem={({ item }) => <LeavePolicyBalanceRow policy={item} onPress={() => void choose(item)} />}
        ListEmptyComponent={
          <EmptyState
            headingText={t('leaves.team_balance.placeholder.title')}
            emptyStateText={t('leaves.team_balance.placeholder.subtitle')}
          />
        }
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />}
        contentContainerStyle={{ flexGrow: 1 }}
      />
    </ScreenLayout>
  )
}
