import { type Id, isSame } from '../../../api/byValue'
import { day } from '../../../api/readers'
import type { Currency } from '../Currency'
import type { MileageRate, MileageVehicle } from './MileageVehicle'

/** What one distance band pays. */
export interface TierBreakdownRow {
  /** In kilometres, where the band before it ends: 0 or "100.0". */
  minDistance: number | string
  /** Nothing for the band that has no end. */
  maxDistance?: number
  /** Per kilometre. */
  tierRate: string
  /** "50.00" */
  tierTotal: string
  /** "MYR" */
  currency: string
}

/** What a distance pays, and either the bands or the dated rate from which that follows. */
export interface MileagePrice {
  subTotal: string
  tierBreakdown?: TierBreakdownRow[]
  dynamicMileageRate?: MileageRate
}

/** To the nearest cent. */
export const handleRoundingUp = (value: number): number => Math.round(value * 100) / 100

/** The distance bands of a vehicle in one currency. */
export const filterVehicleMileageRate = (rates: MileageRate[], currencyId: Id | undefined): MileageRate[] =>
  rates.filter((rate) => !rate.expense_value_dynamic_mileage_id && isSame(rate.currency_id, currencyId))

/** A band is written as beginning a hundredth after the end of the one before it: 100.01 for 100. */
export const startOf = ({ minDistance }: MileageRate) => (minDistance ? (minDistance - 0.01).toFixed(1) : 0)

/** Each band pays the stretch that lies in it. The bands are those of one vehicle and currency. */
export function calculateTierRates(distance: number, bands: MileageRate[], currency: string) {
  const tierBreakdown: TierBreakdownRow[] = []
  let total = 0
  if (distance >= 0.05) {
    for (const band of bands) {
      const minDistance = startOf(band)
      if (Number(minDistance) >= distance) break
      const end = Math.min(distance, band.maxDistance ?? distance)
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
const holdsOn = ({ effective_date_start: start, effective_date_end: end }: MileageRate, travelDay: string) =>
  travelDay ? (start || travelDay) <= travelDay && travelDay <= (end || travelDay) : !start && !end

/** Whether a rate depends on the day, and is this vehicle's. Bands have a distance. */
const isDated = (rate: MileageRate, vehicleId: Id): boolean =>
  rate.expense_value_dynamic_mileage_id
    ? isSame(rate.expense_value_dynamic_mileage_id, vehicleId)
    : rate.minDistance === undefined && rate.maxDistance === undefined

/** The first rate counts that holds on the day. Nothing where there is none. */
function calculateDynamicMileageRate(
  distance: number,
  rates: MileageRate[],
  travelDate: string,
  vehicleId: Id,
  currency: Currency,
) {
  const travelDay = day(travelDate)
  const dynamicMileageRate = rates
    .filter((rate) => isDated(rate, vehicleId) && isSame(rate.currency_id, currency.id))
    .find((rate) => holdsOn(rate, travelDay))
  if (!dynamicMileageRate) return undefined
  const subTotal = handleRoundingUp(distance * Number(dynamicMileageRate.rate)).toFixed(2)
  return { subTotal, dynamicMileageRate }
}

export interface Journey {
  /** In kilometres. */
  distance: number
  date_from: string
  vehicle?: MileageVehicle
  currency?: Currency
  /** The vehicle's rates hold from one day to another, in place of distance bands. */
  is_dynamic_mileage: boolean
}

/** What a journey pays. Nothing where no rate is known for the vehicle, the currency and the day. */
export function priceJourney(journey: Journey): MileagePrice | undefined {
  const { distance, date_from, vehicle, currency, is_dynamic_mileage } = journey
  if (!vehicle || !currency) return undefined
  if (is_dynamic_mileage) return calculateDynamicMileageRate(distance, vehicle.details, date_from, vehicle.id, currency)
  const bands = filterVehicleMileageRate(vehicle.details, currency.id)
  return bands.length > 0 ? calculateTierRates(distance, bands, currency.code) : undefined
}

/** The fields for parking and toll group thousands by spaces. */
export const calculateGrandTotal = (...amounts: [subTotal: string, parking: string, toll: string]): string =>
  amounts.reduce((sum, amount) => sum + Number(Number(amount.replace(/\s/g, '')).toFixed(2)), 0).toFixed(2)
