/*
 * Turns the body of a sent form into the data of an expense, or throws a refusal at the first rule
 * that is broken. readClaim finds the policy first, because the required items, extra fields,
 * trip, currency and cost are all judged by it. readCost then hands over to the reader for the
 * policy's kind. Journeys and stays are calculated again here and compared with the amounts that
 * were sent, while a receipt counts with the amount entered. Nothing is stored; the caller gets
 * the expense without an id, and its uploads apart.
 */
import { isDay, today, writeDay } from '../../clock'
import { refuse, text } from '../../routes'
import { readUploads, type Upload } from '../../uploads'
import type { Trip } from '../travel/Trip'
import { spanOf } from '../travel/travelModule'
import type { Cost, Expense } from './claims'
import { journeyCost, lengthOf, receiptCost, stayCost, tripLength } from './costs'
import { type Currency, money, readCents } from './money'
import { type AllowancePolicy, type Item, type MileagePolicy, POLICIES, type Policy } from './policies'
import { KILOMETRES } from './policyRecord'

type Body = Record<string, unknown>

/**
 * Each text completes the sentence "… needs …." in readClaim. The Record type makes the compiler
 * ask for an entry when an Item is added.
 */
const NAMES: Record<Item, string> = {
  receipt_number: 'a receipt number',
  merchant_name: "the merchant's name",
  description: 'a description',
  attachment: 'an attachment',
}

function readPolicy(id: unknown): Policy {
  const policy = POLICIES.find((one) => String(one.id) === text(id))
  if (!policy) throw refuse('This expense type does not exist.', 404)
  if (policy.isArchived) throw refuse(`Nothing can be claimed under ${policy.name} any more.`)
  return policy
}

/**
 * Passing here does not mean that a rate exists: Lodging Allowance lists USD without one.
 */
function readCurrency({ name, currencies }: Policy, id: unknown): Currency {
  const currency = currencies.find((one) => String(one.id) === text(id))
  if (!currency) throw refuse(`${name} cannot be claimed in this currency.`)
  return currency
}

function readDay(value: unknown, noun: string): string {
  const day = text(value)
  if (!isDay(day)) throw refuse(`Please choose ${noun}.`)
  return day
}

/**
 * Days are compared as text, which follows the calendar only while they are written year first
 * with leading zeros. Today itself passes.
 */
function readPastDay(value: unknown, noun: string): string {
  const day = readDay(value, noun)
  if (day > today()) throw refuse(`You chose ${noun} in the future.`)
  return day
}

/**
 * Zero passes, so callers that need a real amount refuse it themselves. An empty text is not zero
 * and is refused.
 */
function readAmount(value: unknown, noun: string): number {
  const cents = readCents(value)
  if (Number.isNaN(cents)) throw refuse(`Please enter ${noun} as an amount.`)
  return cents
}

/** The application has worked it out too, and the user has read what it shows. */
function expectAmount(sent: unknown, cents: number, currency: Currency, noun: string) {
  // An unreadable amount gives NaN, which differs from every number, so it is refused here as
  // well. "137.7" and "137.70" both match 13770 cents.
  if (readCents(sent) !== cents) throw refuse(`${noun} should be ${money(cents, currency)}. Please check your claim.`)
}

function readPlaces({ places }: MileagePolicy | AllowancePolicy, body: Body): [from: string | null, to: string] {
  const [from, to] = [body.travel_from, body.travel_to].map((place) => text(place).trim())
  if (!to || (places === 2 && !from)) throw refuse('Please say where you were.')
  // With one place only travel_to counts; a start that was sent anyway is dropped.
  return [places === 2 ? (from ?? null) : null, to]
}

function readJourney(policy: MileagePolicy, currency: Currency, body: Body): Cost {
  const vehicle = policy.vehicles.find(({ id }) => String(id) === text(body.expense_value_mileage_id))
  if (!vehicle) throw refuse('Please choose a vehicle.')
  // Distances are kept in whole tenths of a kilometre: "12.34" becomes 123.
  const tenths = Math.round(Number(text(body.distance)) * 10)
  // The negated comparison also catches NaN, which `tenths < 0` would let through.
  if (!(tenths >= 0) || Number(body.distance_unit_id) !== KILOMETRES) throw refuse('Please enter the distance.')
  const from = readPastDay(body.date_from, 'the day of the journey')
  // Stays undefined for a policy with a single date, whatever was sent as date_to.
  const to = policy.dates === 2 ? readPastDay(body.date_to, 'the last day of the journey') : undefined
  if (to && to < from) throw refuse('The journey ends before it begins.')
  // Both fees are read even if the policy excludes them, so the form has to send "0" for these;
  // only a fee above zero is then refused.
  const parking = readAmount(body.parking_amount, 'the parking fee')
  const toll = readAmount(body.toll_amount, 'the toll')
  if (parking > 0 && !policy.parking) throw refuse(`${policy.name} does not include parking.`)
  if (toll > 0 && !policy.toll) throw refuse(`${policy.name} does not include toll.`)
  const journey = { vehicle, tenths, from, to, places: readPlaces(policy, body), parking, toll }
  const roundedUp = journeyCost(policy, currency, journey)
  // Sends an exact half down: 1234.5 gives 1234, while 1234.6 still gives 1235.
  const roundedDown = journeyCost(policy, currency, journey, (cents) => Math.ceil(cents - 0.5))
  // Where half a cent goes depends on how the application's arithmetic writes the rate.
  const cost = readCents(body.total_amount) === roundedDown.total ? roundedDown : roundedUp
  // A total that fits neither rounding leaves roundedUp in place, so the refusal quotes that one.
  // The sub-total is the total less parking and toll.
  expectAmount(body.sub_total, cost.total - parking - toll, currency, 'The sub-total')
  expectAmount(body.total_amount, cost.total, currency, 'The total')
  return cost
}

/**
 * A trip that was named is looked up and returned even if the policy has no rule about trips, and
 * readStay then holds the days to it.
 */
function readTrip({ name, trip: rule }: Policy, trips: Trip[], id: unknown): Trip | undefined {
  const trip = trips.find((one) => String(one.id) === text(id))
  if (text(id) && !trip) throw refuse('This travel request was not approved, or is not yours.')
  if (!trip && (rule === 'required' || rule === 'demanded')) throw refuse(`${name} needs an approved travel request.`)
  return trip
}

/**
 * Unlike receipts and journeys, a stay may lie in the future. With a trip, both days must be
 * exactly those of the trip; claiming less is done through the number of days.
 */
function readSpan(body: Body, trip?: Trip): [from: string, to: string] {
  const from = readDay(body.date_from, 'the first day')
  const to = readDay(body.date_to, 'the last day')
  if (to < from) throw refuse('The last day lies before the first.')
  if (trip) {
    const { start, end } = spanOf(trip)
    if (from !== start || to !== end) throw refuse(`Your trip lasts from ${writeDay(start)} to ${writeDay(end)}.`)
  }
  return [from, to]
}

function readStay(policy: AllowancePolicy, currency: Currency, body: Body, trip?: Trip): Cost {
  const [from, to] = readSpan(body, trip)
  const places = readPlaces(policy, body)
  const possible = trip ? tripLength(policy, trip) : lengthOf(policy, from, to)
  const days = Number(text(body.days))
  // isInteger refuses NaN and fractions such as 1.5. If nothing is possible, no number passes.
  if (!Number.isInteger(days) || days < 1 || days > possible) {
    throw refuse(
      `Between ${writeDay(from)} and ${writeDay(to)}, 1 to ${possible} ${policy.isPerNight ? 'nights' : 'days'} can be claimed.`,
    )
  }
  // For a policy that is a limit, total_claimable is read twice: here as what was spent, and below
  // as the total that stayCost must arrive at. For the others it is only the total, and `spent`
  // stays undefined.
  const spent = policy.isLimit ? readAmount(body.total_claimable, 'what you spent') : undefined
  if (spent === 0) throw refuse('Please enter what you spent.')
  const cost = stayCost(policy, currency, { from, to, places, days, spent })
  expectAmount(body.total_claimable, cost.total, currency, 'The total')
  return cost
}

function readReceipt(currency: Currency, body: Body): Cost {
  const date = readPastDay(body.receipt_date, 'the date of the receipt')
  const total = readAmount(body.amount, 'what you paid')
  if (total === 0) throw refuse('Please enter what you paid.')
  return receiptCost(currency, date, total)
}

/**
 * The trip matters to the cost of an allowance only; a journey or receipt just carries it along in
 * readClaim.
 */
function readCost(policy: Policy, currency: Currency, body: Body, trip?: Trip): Cost {
  if (policy.kind === 'mileage') return readJourney(policy, currency, body)
  if (policy.kind === 'allowance') return readStay(policy, currency, body, trip)
  return readReceipt(currency, body)
}

function readExtraValues({ extraFields = [] }: Policy, sent: unknown): string[] {
  // Values belong to fields by position, not by name, and expenseRecord pairs them the same way.
  // Reordering a policy's extraFields would put stored values under the wrong names. What is not a
  // list counts as all values missing.
  const values = extraFields.map((_, index) => text(Array.isArray(sent) ? sent[index]?.value : undefined))
  const missing = extraFields.find(({ isRequired }, index) => isRequired && !values[index]?.trim())
  if (missing) throw refuse(`${missing.name} is required.`)
  return values
}

/** What was sent as a claim, with its files. Refuses what the policy doesn't allow. `trips` are the owner's approved ones. */
export function readClaim(
  body: Body,
  trips: Trip[],
): { expense: Omit<Expense, 'id' | 'attachments'>; uploads: Upload[] } {
  const policy = readPolicy(body.company_expense_policy_id)
  const uploads = readUploads(body.attachments)
  // Except for the attachment, an Item is also the key of its field in the body. Blanks alone
  // count as missing, and the first one missing in the policy's order is named.
  const missing = policy.required?.find((item) =>
    item === 'attachment' ? uploads.length === 0 : !text(body[item]).trim(),
  )
  if (missing) throw refuse(`${policy.name} needs ${NAMES[missing]}.`)
  const extraValues = readExtraValues(policy, body.extra_fields)
  // Has to come before the cost, since a stay takes its days from the trip.
  const trip = readTrip(policy, trips, body.user_travel_request_id)
  return {
    expense: {
      ...readCost(policy, readCurrency(policy, body.currency_id), body, trip),
      policy,
      isSst: Number(body.is_sst) === 1,
      receiptNumber: text(body.receipt_number),
      merchantName: text(body.merchant_name),
      description: text(body.description),
      extraValues,
      trip,
    },
    uploads,
  }
}
