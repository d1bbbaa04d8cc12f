import dayjs from 'dayjs'

import { writeDay } from '../../clock'
import { refuse } from '../../routes'
import { officialDates } from '../travel/approvedTrips'
import type { Trip } from '../travel/Trip'
import { spanOf } from '../travel/travelModule'
import type { Cost } from './claims'
import { type Currency, money, writeCents } from './money'
import type { AllowancePolicy, MileagePolicy, Vehicle } from './policies'
import { claimedVehicle, isValidOn } from './policyRecord'

export const receiptCost = (currency: Currency, date: string, total: number): Cost => ({
  currency,
  total,
  date,
  fields: { receipt_date: date },
})

/** The days of a journey are written as they are to be read: "05 Mar 2026". */
const writeDate = (day: string) => dayjs(day).format('DD MMM YYYY')

interface Journey {
  vehicle: Vehicle
  /** Of kilometres. */
  tenths: number
  from: string
  to?: string
  places: [from: string | null, to: string]
  /** In cents. */
  parking: number
  toll: number
}

/** The cents that a distance pays, not rounded yet. Each band pays the stretch that lies in it. */
function payBands({ name, bands }: Vehicle, currency: Currency, tenths: number): number[] {
  const own = bands.filter((band) => band.currency === currency)
  if (own.length === 0) throw refuse(`${name} has no rate in ${currency.code}. Please choose another currency.`)
  const paid: number[] = []
  let start = 0
  for (const { to, rate } of own) {
    const end = Math.min(tenths, to === null ? tenths : to * 10)
    if (end <= start) break
    paid.push(((end - start) * rate) / 10)
    start = end
  }
  return paid
}

function payDay({ name, rates }: Vehicle, currency: Currency, tenths: number, date: string): number[] {
  const found = rates.filter(isValidOn(date)).find((rate) => rate.currency === currency)
  if (!found) throw refuse(`${name} has no rate in ${currency.code} for ${writeDay(date)}.`)
  return [(tenths * found.rate) / 10]
}

export function journeyCost(
  { isDynamic, vehicles }: MileagePolicy,
  currency: Currency,
  journey: Journey,
  round: (cents: number) => number = Math.round,
): Cost {
  const { vehicle, tenths, from, to, places, parking, toll } = journey
  const parts = isDynamic ? payDay(vehicle, currency, tenths, from) : payBands(vehicle, currency, tenths)
  const paid = parts.reduce((sum, part) => sum + round(part), 0)
  const total = paid + parking + toll
  return {
    currency,
    total,
    date: to ?? from,
    fields: {
      date_from: writeDate(from),
      date_to: to ? writeDate(to) : null,
      travel_from: places[0],
      travel_to: places[1],
      distance: (tenths / 10).toFixed(1),
      distance_unit: 'km',
      sub_total: writeCents(paid),
      parking_amount: writeCents(parking),
      toll_amount: writeCents(toll),
      total_amount: writeCents(total),
      is_dynamic_mileage: isDynamic ? 1 : 0,
      // One that was taken off the policy is gone from the claims too.
      vehicle: vehicles.includes(vehicle) ? claimedVehicle(vehicle) : null,
    },
  }
}

interface Stay {
  from: string
  to: string
  places: [from: string | null, to: string]
  /** Those that are claimed: days, or nights. */
  days: number
  /** In cents, where the days only say how much can be claimed. */
  spent?: number
}

/** The days from the first to the last, or the nights between them. */
export const lengthOf = ({ isPerNight }: AllowancePolicy, from: string, to: string): number =>
  dayjs(to).diff(from, 'days') + (isPerNight ? 0 : 1)

/** What can be claimed for a trip: its official days, or the nights away. */
export function tripLength(policy: AllowancePolicy, trip: Trip): number {
  const { start, end } = spanOf(trip)
  const stays = officialDates(trip)
  if (policy.isPerNight || stays.length === 0) return lengthOf(policy, start, end)
  return stays.reduce((sum, further) => sum + 1 + further, 0)
}

export function stayCost(policy: AllowancePolicy, currency: Currency, stay: Stay): Cost {
  const { from, to, places, days, spent } = stay
  const rate = policy.rates.find((one) => one.currency === currency)?.rate
  if (!rate) throw refuse(`${policy.name} has no rate in ${currency.code}. Please choose another currency.`)
  const limit = days * rate
  if (spent !== undefined && spent > limit) throw refuse(`At most ${money(limit, currency)} can be claimed.`)
  const total = policy.isLimit ? (spent ?? limit) : limit
  return {
    currency,
    total,
    date: to,
    fields: {
      date_from: from,
      date_to: to,
      travel_from: places[0],
      travel_to: places[1],
      duration: days,
      day_rate: writeCents(rate),
      total_amount: writeCents(total),
    },
  }
}
