import { leaveActionExecute } from '../../../actions/leave'
import { userActionExecute } from '../../../actions/user'
import type { Id } from '../../../api/byValue'
import { asItCame, list, type Read, record } from '../../../api/readers'
import { as, type Reply } from '../../../api/reply'
import { type Call, useCall } from '../../../api/useCall'
import { type ManagerDetails, managerQuery } from '../../../requests/ManagerDetails'
import { useAnswer } from '../../../ui/useAnswer'
import { balancesQuery, type LeavePolicy, leavePolicy } from '../LeavePolicy'
import { directReport, type ReportBalances, reportBalances } from './DirectReport'
import { leaveBalance, plainBalance } from './LeaveBalance'

/** The policies of the user, or of the manager in whose place the user acts. */
export const fetchPolicies = (call: Call, manager?: ManagerDetails, isIncomplete = false) =>
  call(leaveActionExecute, 'get_userLeaveBalances', { queryString: balancesQuery(manager, isIncomplete) }).then(
    as(list(leavePolicy)),
  )

/** Who reports to the user, or to the manager. */
export const fetchTeam = (call: Call, manager?: ManagerDetails) =>
  call(userActionExecute, 'get_direct_report', { queryString: managerQuery(manager, '') }).then(as(list(directReport)))

export const fetchReport = (call: Call, id: Id, manager?: ManagerDetails) =>
  call(leaveActionExecute, 'get_direct_report_leave_policies', {
    id: encodeURIComponent(id),
    queryString: balancesQuery(manager),
  }).then(as(reportBalances))

const ofReport = record({ balance: asItCame })

/** Whose balance is meant: that of somebody who reports, the manager's in whose place the user acts, or the user's own. */
interface Owner {
  manager?: ManagerDetails
  report?: ReportBalances
}

async function fetchBalanceAs<Balance>(
  read: Read<Balance>,
  query: string,
  call: Call,
  policy: LeavePolicy,
  { manager, report }: Owner,
): Promise<Reply<Balance>> {
  const { is_special_policy: isSpecial, company_leave_special_policy_id, company_leave_policy_id } = policy
  const id = isSpecial ? company_leave_special_policy_id : company_leave_policy_id
  // What the reply leaves out is known from the list.
  const balance: Read<Balance> = (reply) => read({ ...policy, ...record({})(reply) })
  if (!report) {
    const action = isSpecial ? 'get_specialLeaveBalance' : 'get_leaveBalanceDetails'
    return call(leaveActionExecute, action, { id, queryString: query + managerQuery(manager) }).then(as(balance))
  }
  return call(leaveActionExecute, 'get_direct_report_leave_balances', {
    id: report.id,
    policyId: `${id}?${query}${isSpecial ? '&special=true' : ''}`,
    queryString: managerQuery(manager),
  }).then(as((reply) => balance(ofReport(reply).balance)))
}

export const fetchBalance = (call: Call, policy: LeavePolicy, owner: Owner) =>
  fetchBalanceAs(leaveBalance, 'detailed_breakdown=1', call, policy, owner)

/** Loads balances that the user asks for. */
export function useBalances(manager?: ManagerDetails) {
  const dataOf = useAnswer()
  const { busy, call } = useCall()

  const loadPolicies = () => dataOf(fetchPolicies(call, manager))
  const loadBalance = (policy: LeavePolicy, report?: ReportBalances) =>
    dataOf(fetchBalance(call, policy, { manager, report }))
  /** In two plain lists, as the server gives it to those who don't ask for more. */
  const loadPlainBalance = (policy: LeavePolicy, report?: ReportBalances) =>
    dataOf(fetchBalanceAs(plainBalance, '', call, policy, { manager, report }))

  return { busy, loadPolicies, loadBalance, loadPlainBalance }
}
