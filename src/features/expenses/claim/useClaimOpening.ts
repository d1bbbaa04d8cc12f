import { expensesActionExecute } from '../../../actions/expenses'
import { type Id, isSame } from '../../../api/byValue'
import { list } from '../../../api/readers'
import { as, type Reply } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { useWaiting } from '../../../api/useWaiting'
import { managerQuery } from '../../../requests/ManagerDetails'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { t } from '../../../texts/translator'
import { notify } from '../../../ui/dialogs'
import { type ExpensePolicy, expensePolicy } from '../ExpensePolicy'
import type { Generation } from '../generations'
import type { ClaimOpening } from './ClaimForm'
import { fetchTravelRequests } from './fetchTravelRequests'

/** Loads what the form of a claim is opened with, for the user or for the manager in whose place the user acts. */
export function useClaimOpening(
  expense_request_type: RequestListContext<'expense'>,
  generation: Generation = 'current',
) {
  const { waitFor } = useWaiting()
  const { busy, call } = useCall()
  const manager = expense_request_type.manager_details

  async function loadPolicies(): Promise<Reply<ExpensePolicy[]>> {
    const reply = await call(expensesActionExecute, 'get_policies', { queryString: managerQuery(manager) }).then(
      as(list(expensePolicy)),
    )
    return reply.ok ? { ...reply, data: reply.data.map((policy) => ({ ...policy, generation })) } : reply
  }

  /**
   * For a claim that was begun or sent before. Nothing where its policy is gone or could not be loaded, of which the user
   * is told, nor when the user has gone elsewhere in the meantime.
   */
  async function loadOpening(policyId: Id): Promise<ClaimOpening | undefined> {
    const policies = await waitFor(loadPolicies())
    if (!policies) return undefined
    if (!policies.ok) return void (await notify(t('common.error'), policies.message))
    const policy = policies.data.find(({ company_expense_policy_id: id }) => isSame(id, policyId))
    if (!policy) return void (await notify(t('common.error'), t('expense.expense_summary.policy_archive_alert')))
    const trips = await waitFor(fetchTravelRequests(call, manager))
    if (!trips) return undefined
    return { expense_policy_detail: policy, expense_request_type, travelRequests: trips.ok ? trips.data : undefined }
  }

  return { busy, loadPolicies, loadOpening }
}
