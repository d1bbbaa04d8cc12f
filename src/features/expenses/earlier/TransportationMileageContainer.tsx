import { lazily } from '../../../ui/lazily'
import { type MileageForm, mileageEnteredBefore } from '../mileage/MileageForm'
import { earlierClaim, type EarlierClaimProps } from './earlierClaim'

const MileageExpenseForm = lazily(() => import('../mileage/MileageExpenseForm'))

/** The earlier form of a claim for a distance that was driven. */
export default function TransportationMileageContainer(props: EarlierClaimProps<MileageForm>) {
  return <MileageExpenseForm {...earlierClaim(props, mileageEnteredBefore)} />
}
