import { FormValueRow } from '../claim/FormValueRow'
import { type Journey, priceJourney } from './mileageRates'
import { TierBreakdownList } from './TierBreakdownList'

/** The rates by which a journey is paid, with what each of them comes to. Nothing where there is none. */
export function MileageBreakdown({ journey }: { journey: Journey }) {
  const price = priceJourney(journey)
  const currency = journey.currency?.code
  if (price?.tierBreakdown) return <TierBreakdownList tierBreakdown={price.tierBreakdown} />
  return price?.dynamicMileageRate ? (
    <FormValueRow
      title={`${journey.distance.toFixed(1)} km x ${currency} ${price.dynamicMileageRate.rate}`}
      value={`${currency} ${price.subTotal}`}
    />
  ) : null
}
