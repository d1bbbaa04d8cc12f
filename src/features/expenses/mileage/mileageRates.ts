import { type Flag, type Id, isOn, isSame } from '../../../api/byValue'
import { convertApiDateTime } from '../../../ui/convertApiDateTime'
import type { Currency } from '../Currency'
import type { DynamicMileageRateRow, MileageTierRow, MileageVehicle } from './MileageVehicle'

/** What one distance band pays. */
export interface TierBreakdownRow {
  /** In kilometres, where the band before it ends: 0 or "100.0". */
  minDistance: number | string
  /** Null for the band that has no end. */
  maxDistance: number | string | null
  /** Per kilometre. */
  tierRate: number | string
  /** "50.00" */
  tierTotal: string
  /** "MYR" */
  currency: string
}

/** What a distance pays, and either the bands or the dated rate from which that follows. */
export interface MileagePrice {
  subTotal: string
  tierBreakdown?: TierBreakdownRow[]
  dynamicMileageRate?: DynamicMileageRateRow
}

/** To the nearest cent. */
export const handleRoundingUp = (value: number): number => Math.round(value * 100) / 100

/** The distance bands of a vehicle in one currency. */
const filterVehicleMileageRate = (rates: MileageVehicle['details'], currencyId: Id): MileageTierRow[] =>
  rates.filter((rate) => 'minDistance' in rate).filter(({ currency_id }) => isSame(currency_id, currencyId))

/** A band is written as beginning a hundredth after the end of the one before it: 100.01 for 100. */
export const startOf = ({ minDistance }: MileageTierRow) =>
  Number(minDistance) === 0 ? 0 : (Number(minDistance) - 0.01).toFixed(1)

/** Each band pays the stretch that lies in it. The bands are those of one vehicle and currency. */
export function calculateTierRates(distance: number | string, bands: MileageTierRow[], currency: string) {
  const kilometres = Number(distance)
  const tierBreakdown: TierBreakdownRow[] = []
  let total = 0
  if (kilometres >= 0.05) {
    for (const band of bands) {
      const minDistance = startOf(band)
      if (Number(minDistance) >= kilometres) break
      const end = Math.min(kilometres, Number(band.maxDistance ?? kilometres))
      const part = (end - Number(minDistance)) * Number(band.rate)
      total = handleRoundingUp(total + part)
      tierBreakdown.push({
        minDistance,
        maxDistance: band.maxDistance,
        tierRate: band.rate,
        tierTotal: handleRoundingUp(part).toFixed(2),
        currency,
      })
    }
  }
  return { subTotal: total.toFixed(2), tierBreakdown }
}

/** Whether a rate holds on a day. Without a day, only a rate without dates does. */
function holdsOn({ effective_date_start, effective_date_end }: DynamicMileageRateRow, day: string) {
  const [start, end] = [effective_date_start, effective_date_end].map((date) => convertApiDateTime(date, 'YYYY-MM-DD'))
  return day ? (start || day) <= day && day <= (end || day) : !start && !end
}

/** The first rate counts that holds on the day. Nothing where there is none. */
function calculateDynamicMileageRate(
  distance: number | string,
  rates: MileageVehicle['details'],
  travelDate: string | null | undefined,
  vehicleId: Id,
  currency: Currency,
) {
  const day = convertApiDateTime(travelDate, 'YYYY-MM-DD')
  const dynamicMileageRate = rates
    .filter((rate) => 'expense_value_dynamic_mileage_id' in rate)
    .filter((rate) => isSame(rate.expense_value_dynamic_mileage_id, vehicleId) && isSame(rate.currency_id, currency.id))
    .find((rate) => holdsOn(rate, day))
  if (!dynamicMileageRate) return undefined
  const subTotal = handleRoundingUp(Number(distance) * Number(dynamicMileageRate.rate)).toFixed(2)
  return { subTotal, dynamicMileageRate }
}

export interface Journey {
  /** In kilometres. */
  distance?: number | string
  date_from?: string | null
  vehicle?: MileageVehicle | null
  currency?: Currency
  /** The vehicle's rates hold from one day to another, in place of distance bands. */
  is_dynamic_mileage?: Flag
}

/** What a journey pays. Nothing where no rate is known for the vehicle, the currency and the day. */
export function priceJourney(journey: Journey): MileagePrice | undefined {
  const { distance = 0, date_from, vehicle, currency, is_dynamic_mileage } = journey
  if (!vehicle || !currency) return undefined
  if (isOn(is_dynamic_mileage)) {
    return calculateDynamicMileageRate(distance, vehicle.details, date_from, vehicle.id, currency)
  }
  const bands = filterVehicleMileageRate(vehicle.details, currency.id)
  return bands.length > 0 ? calculateTierRates(distance, bands, currency.code) : undefined
}

/** The fields for parking and toll group thousands by spaces. */
export const calculateGrandTotal = (...amounts: [subTotal: string, parking: string, toll: string]): string =>
  amounts.reduce((sum, amount) => sum + Number(Number(amount.replace(/\s/g, '')).toFixed(2)), 0).toFixed(2)
