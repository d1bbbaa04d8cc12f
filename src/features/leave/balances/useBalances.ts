import { leaveActionExecute } from '../../../actions/leave'
import { userActionExecute } from '../../../actions/user'
import type { Id } from '../../../api/byValue'
import { asList, asRecord } from '../../../api/replyShapes'
import { type Reply, useCall } from '../../../api/useCall'
import { useScene } from '../../../platform/navigation'
import { type ManagerDetails, managerQuery } from '../../../requests/ManagerDetails'
import { t } from '../../../texts/translator'
import { notify } from '../../../ui/dialogs'
import { balancesQuery, type LeavePolicy } from '../LeavePolicy'
import type { DirectReport } from './DirectReport'
import type { BalanceSection } from './LeaveBalanceBreakdown'

/** A policy with the way in which its balance comes about. */
export interface LeaveBalance extends LeavePolicy {
  detailed_breakdown?: BalanceSection[]
}

/** Somebody who reports to the user, or to the manager for whom the user acts, with all their balances. */
export interface ReportBalances {
  id: Id
  name: string
  balances: LeavePolicy[]
}

/**
 * Loads balances for the screen that shows them. Nothing comes after a failure, of which the user has been told, nor when
 * the user has gone elsewhere in the meantime.
 */
export function useBalances(manager?: ManagerDetails | null) {
  const { isOnTop } = useScene()
  const { busy, call } = useCall()

  async function dataOf<Data>(answer: Promise<Reply<Data>>): Promise<Data | undefined> {
    const reply = await answer
    if (!isOnTop()) return undefined
    if (reply.ok) return reply.data
    await notify(t('common.oops'), reply.message)
  }

  function loadPolicies(isIncomplete = false): Promise<LeavePolicy[] | undefined> {
    const queryString = balancesQuery(manager, isIncomplete)
    return dataOf(call(leaveActionExecute, 'get_userLeaveBalances', { queryString }).then(asList<LeavePolicy>))
  }

  /** Who reports to the user, or to the manager. */
  function loadTeam(): Promise<DirectReport[] | undefined> {
    const queryString = managerQuery(manager, '')
    return dataOf(call(userActionExecute, 'get_direct_report', { queryString }).then(asList<DirectReport>))
  }

  function loadReport(id: Id): Promise<ReportBalances | undefined> {
    const parameters = { id, queryString: balancesQuery(manager) }
    return dataOf(
      call(leaveActionExecute, 'get_direct_report_leave_policies', parameters).then(
        asRecord<ReportBalances>({ balances: [] }),
      ),
    )
  }

  /** The user's own balance of a policy, or that of a report. */
  async function loadBalance(policy: LeavePolicy, report?: ReportBalances): Promise<LeaveBalance | undefined> {
    const isSpecial = Boolean(policy.is_special_policy)
    const id = isSpecial ? policy.company_leave_special_policy_id : policy.company_leave_policy_id
    const query = 'detailed_breakdown=1'
    if (!report) {
      const action = isSpecial ? 'get_specialLeaveBalance' : 'get_leaveBalanceDetails'
      const balance = await dataOf(
        call(leaveActionExecute, action, { id, queryString: query + managerQuery(manager) }).then(
          asRecord<LeaveBalance>({}),
        ),
      )
      return balance && { ...policy, ...balance }
    }
    const found = await dataOf(
      call(leaveActionExecute, 'get_direct_report_leave_balances', {
        id: report.id,
        policyId: `${id}?${query}${isSpecial ? '&special=true' : ''}`,
        queryString: managerQuery(manager),
      }).then(asRecord<{ balance?: LeaveBalance }>({})),
    )
    return found && { ...policy, ...found.balance }
  }

  return { busy, loadPolicies, loadTeam, loadReport, loadBalance }
}
