/*
 * Checks that a claim whose vehicle lacks rates can still be read, and then has no price.
 */
import { priceJourney } from '../mileageRates'
import { readClaim } from './ExpenseClaim'

it.each([{ id: 1, vehicle_type: 'Car' }, { id: 1, details: null }, []])(
  'reads a vehicle without rates: %j',
  (vehicle) => {
    const claim = readClaim({ request_code: 'EX-7', distance: '12.3', vehicle })
    expect(priceJourney({ ...claim, currency: { id: 1, code: 'MYR' } })).toBeUndefined()
  },
)
