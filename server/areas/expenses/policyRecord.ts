/*
 * Turns policies, vehicles and rates into the records that the application reads, with yes and no
 * mostly as 1 and 0 and rates as text with two decimals. policyRecord puts together what the kinds
 * share and then spreads in the fields of the one kind at hand. Bands and dated rates end up in
 * one list of details per vehicle. Rates marked as old are left out there, but ratesOn and
 * claimedVehicle include them.
 */
import { type Currency, MYR, writeCents } from './money'
import type { AllowancePolicy, Band, DatedRate, MileagePolicy, Policy, Vehicle } from './policies'

/** The unit of every distance. */
export const KILOMETRES = 1

const CATEGORIES = { generic: [1, 'Generic'], mileage: [2, 'Mileage'], allowance: [3, 'Allowance'] } as const

export const categoryOf = ({ kind }: Policy): number => CATEGORIES[kind][0]

/**
 * The ringgit stays primary even when a claim in another currency is shown: with SGD selected, MYR
 * has selected 0 and is_primary true.
 */
export const currencyEntries = ({ currencies }: Policy, selected: Currency = MYR) =>
  currencies.map((currency) => ({ currency, selected: currency === selected ? 1 : 0, is_primary: currency === MYR }))

/** A band begins where the one before it in the same currency ends. */
function bandRecord({ currency, to, rate }: Band, index: number, bands: Band[]) {
  // Bands of several currencies share one list, so the neighbour may be the wrong one. For the
  // car, the first SGD band follows a MYR band and still starts at 0, and the next SGD band starts
  // at "50.01". A band without an end must come last in its currency.
  const before = bands.slice(0, index).findLast((band) => band.currency === currency)
  return {
    minDistance: before ? `${before.to}.01` : 0,
    maxDistance: to,
    rate: writeCents(rate),
    currency_id: currency.id,
  }
}

/**
 * A start or end of null goes out as null; isValidOn takes it as no limit on that side.
 */
const rateRecord = ({ currency, rate, start, end }: DatedRate) => ({
  rate: writeCents(rate),
  effective_date_start: start,
  effective_date_end: end,
  currency_id: currency.id,
})

/** Whether a rate holds on a day. */
export const isValidOn =
  (day: string) =>
  ({ start, end }: DatedRate): boolean =>
    (start ?? day) <= day && day <= (end ?? day)

/** A vehicle of a policy. Old rates come only when they are asked for. */
const vehicleRecord = ({ id, name, bands, rates }: Vehicle) => ({
  id: String(id),
  vehicle_type: name,
  details: [
    ...bands.map(bandRecord),
    ...rates
      .filter(({ isOld }) => !isOld)
      .map((rate) => ({
        id: rate.id,
        expense_value_dynamic_mileage_id: String(id),
        ...rateRecord(rate),
        description: '',
      })),
  ],
})

/** The same with a claim. Its rates are those of all days: which one has paid the journey is for the application to see. */
export const claimedVehicle = ({ id, name, bands, rates }: Vehicle) => ({
  id: String(id),
  vehicle_type: name,
  details: [...bands.map(bandRecord), ...rates.map(rateRecord)],
})

/** Its rates for a day that is asked for. */
export const ratesOn = ({ id, rates }: Vehicle, day: string) => ({
  id: String(id),
  details: rates.filter(isValidOn(day)).map((rate) => ({ id: rate.id, ...rateRecord(rate) })),
})

const mileageFields = ({ places, dates, vehicles, isDynamic, parking, toll }: MileagePolicy) => ({
  travel_location: places,
  travel_date: dates,
  is_dynamic_mileage: isDynamic ? 1 : 0,
  vehicles: vehicles.map(vehicleRecord),
  include_parking: parking ? 1 : 0,
  include_toll: toll ? 1 : 0,
  expense_distance_unit: [{ id: KILOMETRES }],
})

/**
 * The single rate is the first of the list, and undefined if there is none. Lodging gives "120.50"
 * here and has no entry for USD among its currency_rates.
 */
const allowanceFields = ({ places, isPerNight, rates, isLimit }: AllowancePolicy) => ({
  travel_location: places,
  allowance_type: isPerNight ? 2 : 1,
  rate: rates[0] && writeCents(rates[0].rate),
  currency_rates: rates.map(({ currency, rate }) => ({
    currency_id: currency.id,
    default_entitled: writeCents(rate),
  })),
  shadow_limit: isLimit ? 1 : 0,
})

/**
 * The two trip flags are independent: offered gives 1 and 0, required 1 and 1, demanded 0 and 1,
 * no rule 0 and 0.
 */
export function policyRecord(policy: Policy) {
  const { required = [], extraFields, trip } = policy
  const [expense_category_id, expense_type] = CATEGORIES[policy.kind]
  return {
    company_expense_policy_id: String(policy.id),
    display_name: policy.name,
    policy_description: policy.about,
    expense_category_id,
    expense_type,
    currencies: currencyEntries(policy),
    extra_fields: extraFields?.map(({ name, isRequired }) => ({ name, is_required: isRequired ? 1 : 0 })) ?? null,
    tag_travel_request: trip === 'offered' || trip === 'required' ? 1 : 0,
    require_travel_request: trip === 'required' || trip === 'demanded' ? 1 : 0,
    required_receipt_number: required.includes('receipt_number') ? 1 : 0,
    required_merchant_name: required.includes('merchant_name') ? 1 : 0,
    required_description: required.includes('description') ? 1 : 0,
    required_attachment: required.includes('attachment') ? 1 : 0,
    ...(policy.kind === 'generic' ? { default_entitled: policy.most ? writeCents(policy.most) : null } : {}),
    ...(policy.kind === 'mileage' ? mileageFields(policy) : {}),
    ...(policy.kind === 'allowance' ? allowanceFields(policy) : {}),
  }
}
