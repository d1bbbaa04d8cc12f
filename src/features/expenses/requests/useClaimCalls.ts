import { expensesActionExecute } from '../../../actions/expenses'
import type { Id } from '../../../api/byValue'
import { oneOf, type Read } from '../../../api/readers'
import { as, type Reply } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { managerQuery } from '../../../requests/ManagerDetails'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { t } from '../../../texts/translator'
import type { Generation } from '../generations'

/** What the summary of a claim or of a group is opened with. */
export interface ClaimSummaryProps {
  /** As text when a push message names it. */
  requestId: Id
  /** The list that it belongs to. */
  expense_request_type: RequestListContext<'expense'>
  generation?: Generation
}

/** Links may leave it out. */
const detailCall = oneOf('get_request_detail', 'get_expenses_approval_request_summary', 'get_withdrawn_expense_summary')

/** The calls about one claim or group, for the user or for the manager in whose place the user acts. */
export function useClaimCalls({ requestId, expense_request_type }: ClaimSummaryProps) {
  const { call } = useCall()
  const { manager_details: manager, requestedSummary } = expense_request_type
  const queryString = encodeURIComponent(requestId) + managerQuery(manager, '?')

  return {
    async load<Claim extends { request_code: string }>(read: Read<Claim>): Promise<Reply<Claim>> {
      const reply = await call(expensesActionExecute, detailCall(requestedSummary), { queryString }).then(as(read))
      return !reply.ok || reply.data.request_code ? reply : { ok: false, message: t('common.please_retry') }
    },

    /** `id` is that of the approval. */
    decide: (id: Id | undefined, answer: { is_approved: 0 | 1; remarks: string }) =>
      call(expensesActionExecute, 'post_approve_reject_expense_request', {
        id,
        ...answer,
        queryString: managerQuery(manager),
      }),

    withdraw: () => call(expensesActionExecute, 'delete_request', { queryString }),
  }
}
