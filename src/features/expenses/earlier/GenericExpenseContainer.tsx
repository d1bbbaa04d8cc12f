import { lazily } from '../../../ui/lazily'
import { type GenericForm, genericEnteredBefore } from '../generic/GenericForm'
import { earlierClaim, type EarlierClaimProps } from './earlierClaim'

const GenericExpenseForm = lazily(() => import('../generic/GenericExpenseForm'))

/** The earlier form of a claim with a receipt. */
export default function GenericExpenseContainer(props: EarlierClaimProps<GenericForm>) {
  return <GenericExpenseForm {...earlierClaim(props, genericEnteredBefore)} />
}
