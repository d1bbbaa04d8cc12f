import MileageExpenseForm from '../mileage/MileageExpenseForm'
import { type MileageForm, mileageEnteredBefore } from '../mileage/MileageForm'
import { earlierClaim, type EarlierClaimProps } from './earlierClaim'

/** The earlier form of a claim for a distance that was driven. */
export default function TransportationMileageContainer(props: EarlierClaimProps<MileageForm>) {
  return <MileageExpenseForm {...earlierClaim(props, mileageEnteredBefore)} />
}
