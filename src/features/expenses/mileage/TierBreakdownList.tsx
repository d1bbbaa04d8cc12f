import { FormValueRow } from '../claim/FormValueRow'
import type { TierBreakdownRow } from './mileageRates'

/** The distance bands in which a distance lies, with what each of them pays. */
export const TierBreakdownList = ({ tierBreakdown }: { tierBreakdown: TierBreakdownRow[] }) =>
  tierBreakdown.map(({ minDistance, maxDistance, currency, tierRate, tierTotal }) => {
    const stretch = maxDistance === undefined ? `> ${minDistance}km` : `${minDistance} - ${maxDistance}km`
    return (
      <FormValueRow
        key={minDistance}
        title={`${stretch} x ${currency} ${tierRate}`}
        value={`${currency} ${tierTotal}`}
      />
    )
  })
