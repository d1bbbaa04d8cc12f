import { lazily } from '../../../ui/lazily'
import { genericEnteredBefore } from '../generic/GenericForm'
import { earlierClaim } from './earlierClaim'

const GenericExpenseForm = lazily(() => import('../generic/GenericExpenseForm'))

/** The first form of a claim: one receipt, and its photo. */
export default function EntertainmentExpenseContainer({ policy }: { policy: unknown }) {
  return <GenericExpenseForm {...earlierClaim({ expense_detail: policy }, genericEnteredBefore, 'first')} />
}
