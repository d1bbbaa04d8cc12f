/*
 * Loads the balances of one person who reports to a manager and lists them, leaving out
 * replacement policies. The person comes in as item, and the loaded report then supplies both the
 * rows and what a tap hands on. A tap goes to onChoose if there is one; otherwise the balance is
 * loaded and opened on its own screen. Until the report brings a name, the header shows the one
 * from item.
 */
import { record, type ValueOf } from '../../../api/readers'
import { useRecordChanges } from '../../../api/recordChanges'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { open } from '../../../platform/navigation'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { t } from '../../../texts/translator'
import { EmptyState } from '../../../ui/EmptyState'
import { LoadedList } from '../../../ui/LoadedList'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { type LeavePolicy, policyKey } from '../LeavePolicy'
import { directReport, type ReportBalances } from './DirectReport'
import { LeavePolicyBalanceRow } from './LeavePolicyBalanceRow'
import { fetchReport, useBalances } from './useBalances'

/**
 * Props takes its type from this reader, so a field added here becomes a prop as well.
 */
export const reads = record({ item: directReport })

interface Props extends ValueOf<typeof reads> {
  manager_details?: ManagerDetails
  /** What a tap does, if it doesn't open the balance. */
  onChoose?: (policy: LeavePolicy, report: ReportBalances) => void
  /**
   * Lets whoever passes onChoose show that its own work is going on; it is combined with the
   * loading done here.
   */
  busy?: boolean
}

/** All balances of somebody who reports to the manager. */
export default function TeamLeaveBalanceContainer({ item: { user }, manager_details, onChoose, busy }: Props) {
  const { call } = useCall()
  const { busy: isOpening, loadBalance } = useBalances(manager_details)
  // Only the id is taken from item; the balances themselves come from this request.
  const balances = useLoad(() => fetchReport(call, user.id, manager_details))
  const report = balances.data
  // A changed record loads the whole report again, not just one row.
  useRecordChanges(balances.reload)

  // The report is a parameter, so the balance and the list handed on belong to the same loaded
  // report, even if a reload replaces it meanwhile.
  async function openBalance(policy: LeavePolicy, directReport: ReportBalances) {
    const balance = await loadBalance(policy, directReport)
    if (!balance) return
    // The report and the manager go along because the next screen needs both to fetch again or to
    // switch to another of this person's balances.
    open('LeaveModuleBalanceContainer', { balance, policies: directReport.balances, directReport, manager_details })
  }

  return (
    <ScreenLayout headerText={report?.name || user.name} busy={busy || isOpening}>
      <OnBehalfBanner manager={manager_details} />
      <LoadedList
        load={balances}
        items={report?.balances.filter((policy) => !policy.is_replacement_policy)}
        keyOf={policyKey}
        renderItem={(policy) => (
          <LeavePolicyBalanceRow
            policy={policy}
            onPress={() => report && (onChoose ? onChoose(policy, report) : void openBalance(policy, report))}
          />
        )}
        emptyState={
          <EmptyState
            headingText={t('leaves.team_balance.placeholder.title')}
            emptyStateText={t('leaves.team_balance.placeholder.subtitle')}
          />
        }
      />
    </ScreenLayout>
  )
}
