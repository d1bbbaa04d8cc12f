/*
 * Lists the withdrawn claims through a variant of `firstExpenseRequests` whose rows show when and
 * that a claim was withdrawn.
 */
import { EarlierRequestList } from '../../../requests/EarlierRequestList'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { requestContext } from '../../../requests/RequestListContext'
import { t } from '../../../texts/translator'
import { firstExpenseRequests } from './firstExpenseRequests'

const withdrawnClaims: typeof firstExpenseRequests = {
  ...firstExpenseRequests,
  // The spread has to come first: the two fields after it replace those of the ordinary row, and
  // the rest stays.
  toRow: (item, context) => ({
    ...firstExpenseRequests.toRow(item, context),
    timeStamp: item.deleted_at,
    timeText: t('status.withdrawn'),
  }),
}

/** The claims that were taken back. */
export default function ExpenseWithdrawnRequestContainer({ manager_details }: { manager_details?: ManagerDetails }) {
  return (
    <EarlierRequestList
      feature={withdrawnClaims}
      context={requestContext('expense', 'withdrawn_request', manager_details)}
    />
  )
}
