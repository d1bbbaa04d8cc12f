import { leaveActionExecute } from '../../../actions/leave'
import { userActionExecute } from '../../../actions/user'
import type { Id } from '../../../api/byValue'
import { asList, asRecord } from '../../../api/replyShapes'
import { type Call, type Reply, useCall } from '../../../api/useCall'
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
/** The policies of the user, or of the manager in whose place the user acts. */
export const fetchPolicies = (call: Call, manager?: ManagerDetails | null, isIncomplete = false) =>
  call(leaveActionExecute, 'get_userLeaveBalances', { queryString: balancesQuery(manager, isIncomplete) }).then(
    asList<LeavePolicy>,
  )

/** Who reports to the user, or to the manager. */
export const fetchTeam = (call: Call, manager?: ManagerDetails | null) =>
  call(userActionExecute, 'get_direct_report', { queryString: managerQuery(manager, '') }).then(asList<DirectReport>)

export const fetchReport = (call: Call, id: Id, manager?: ManagerDetails | null) =>
  call(leaveActionExecute, 'get_direct_report_leave_policies', {
    id: encodeURIComponent(id),
    queryString: balancesQuery(manager),
  }).then(asRecord<ReportBalances>({ balances: [] }))

export function useBalances(manager?: ManagerDetails | null) {
  const { isOnTop } = useScene()
  const { busy, call } = useCall()

  async function dataOf<Data>(answer: Promise<Reply<Data>>): Promise<Data | undefined> {
    const reply = await answer
    if (!isOnTop()) return undefined
    if (reply.ok) return reply.data
    await notify(t('common.oops'), reply.message)
  }

  const loadPolicies = (isIncomplete = false) => dataOf(fetchPolicies(call, manager, isIncomplete))
  const loadTeam = () => dataOf(fetchTeam(call, manager))
  const loadReport = (id: Id) => dataOf(fetchReport(call, id, manager))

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
