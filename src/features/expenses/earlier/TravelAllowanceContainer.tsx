import { lazily } from '../../../ui/lazily'
import { type AllowanceForm, allowanceEnteredBefore } from '../allowance/AllowanceForm'
import { earlierClaim, type EarlierClaimProps } from './earlierClaim'

const AllowanceExpenseForm = lazily(() => import('../allowance/AllowanceExpenseForm'))

/** The earlier form of a claim that pays so much for every day or night. */
export default function TravelAllowanceContainer(props: EarlierClaimProps<AllowanceForm>) {
  return <AllowanceExpenseForm {...earlierClaim(props, allowanceEnteredBefore)} />
}
