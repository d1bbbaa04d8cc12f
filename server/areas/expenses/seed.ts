/*
 * Builds the expense claims that a company starts with. Small builders describe each expense
 * without a day, and rows combine them with a state and an age. `addClaim` turns a row into a
 * claim: it works out the days, starts the approval and then plays the decisions that lead to the
 * state. Ids come from the number of claims so far, so the order in which `createExpenses` adds
 * the rows decides which claim gets which id. Every day is counted back from now, except those of
 * trips, which have their own.
 */
import dayjs from 'dayjs'

import { now, today, writeTime } from '../../clock'
import { type Person, personNamed } from '../../people'
import { decide, startApproval, Status } from '../../requests/approvals'
import { decideAll, loseApprovers } from '../../requests/pastDecisions'
import { fileRecord } from '../../uploads'
import type { Travel, Trip } from '../travel/Trip'
import { routeOf, spanOf } from '../travel/travelModule'
import { type Claim, type Cost, type Expense, type Expenses, memberId, ON_HOLD, PROCESSED } from './claims'
import { journeyCost, receiptCost, stayCost, tripLength } from './costs'
import { type Currency, MYR, SGD, USD } from './money'
import {
  abroad,
  type AllowancePolicy,
  food,
  fuel,
  type GenericPolicy,
  hosting,
  lodging,
  meals,
  mileage,
  type MileagePolicy,
  type Policy,
  purchases,
  season,
  training,
  van,
  type Vehicle,
  visits,
} from './policies'

/**
 * The last three are reached through a full approval, after which `addClaim` overwrites the
 * status.
 */
type State = 'pending' | 'halfway' | 'approved' | 'rejected' | 'withdrawn' | 'onHold' | 'processed' | 'rejectedByAdmin'

/**
 * An expense that has no day yet. The cost is a function because the same description can be
 * placed at any age, which is known only when the row becomes a claim.
 */
interface Item {
  policy: Policy
  /** What it came to, so many days ago. */
  cost: (age: number) => Cost
  description: string
  /**
   * With a merchant the expense also gets a receipt number, the sample attachments and `isSst`;
   * see `expenseOf`.
   */
  merchant?: string
  extraValues?: string[]
  trip?: Trip
}

interface Row {
  state: State
  /** How many days ago it was spent. */
  spent: number
  /** The same for the claim, which otherwise follows two days later. */
  sent?: number
  /** Several make a group. */
  items: [Item, ...Item[]]
  /**
   * Read only for the state "rejected", which has a default text when this is missing.
   */
  remarks?: string
}

const daysAgo = (days: number) => now().subtract(days, 'days').format('YYYY-MM-DD')

const receipt = (
  policy: GenericPolicy,
  total: number,
  merchant: string,
  description: string,
  currency = MYR,
  extraValues?: string[],
): Item => ({
  policy,
  cost: (age) => receiptCost(currency, daysAgo(age), total),
  description,
  merchant,
  extraValues,
})

/** "Petaling Jaya, Melaka", or only where. */
function placesOf(text: string): [from: string | null, to: string] {
  // "Petaling Jaya, Melaka" gives both places, while "Klang" gives null and "Klang". A third place
  // would be dropped.
  const [first = '', second] = text.split(', ')
  return second ? [first, second] : [null, first]
}

/**
 * Passing undefined for the vehicle picks the first one of the policy, which lets a row give extra
 * values without naming a vehicle.
 */
const journey = (
  policy: MileagePolicy,
  places: string,
  tenths: number,
  description: string,
  vehicle: Vehicle | undefined = policy.vehicles[0],
  extraValues?: string[],
): Item => ({
  policy,
  cost(age) {
    // This fails when the claim is built, not when the row is written down, since the cost is
    // worked out only then.
    if (!vehicle) throw new Error(`${policy.name} has no vehicle`)
    // Where the policy asks for two dates, the journey ends a day after it began: at an age of 12
    // it runs from 12 to 11 days ago. Otherwise there is no end at all.
    return journeyCost(policy, MYR, {
      vehicle,
      tenths,
      from: daysAgo(age),
      to: policy.dates === 2 ? daysAgo(age - 1) : undefined,
      places: placesOf(places),
      parking: policy.parking ? 500 : 0,
      toll: policy.toll ? 250 : 0,
    })
  },
  description,
  extraValues,
})

const stay = (
  policy: AllowancePolicy,
  places: string,
  days: number,
  description: string,
  currency: Currency = MYR,
): Item => ({
  policy,
  // The last day depends on how the policy counts. Three days that begin 8 days ago end 6 days
  // ago, as both ends count, but three nights end 5 days ago. An amount spent is given only where
  // the policy is a limit.
  cost: (age) =>
    stayCost(policy, currency, {
      from: daysAgo(age),
      to: daysAgo(age - days + (policy.isPerNight ? 0 : 1)),
      places: placesOf(places),
      days,
      spent: policy.isLimit ? 18550 : undefined,
    }),
  description,
  merchant: policy.required?.includes('merchant_name') ? 'Restoran Bunga Raya' : undefined,
})

/** All official days of a trip, in dollars. */
const officialDays = (trip: Trip): Item => ({
  policy: abroad,
  // The age is ignored here, because the trip itself says when it started and ended.
  cost() {
    const { start, end } = spanOf(trip)
    const places = placesOf(routeOf(trip))
    return stayCost(abroad, USD, { from: start, to: end, places, days: tripLength(abroad, trip) })
  },
  description: trip.description,
  trip,
})

/** The application's inbox speaks of these. */
const AINA: Row[] = [
  { state: 'approved', spent: 20, items: [receipt(meals, 8640, 'Restoran Seri Melur', 'Client lunch')] },
  {
    state: 'rejected',
    spent: 14,
    items: [journey(mileage, 'Klang', 2505, 'Photographs at the plant')],
    remarks: 'The distance does not match the route. Please check the destination.',
  },
  { state: 'pending', spent: 8, items: [stay(food, 'Shah Alam', 3, 'Trade fair')] },
  {
    state: 'pending',
    spent: 6,
    items: [
      receipt(meals, 12600, 'Restoran Deen Maju', 'Dinner with the distributors'),
      journey(mileage, 'George Town', 3580, 'From Petaling Jaya'),
      stay(food, 'George Town', 2, ''),
      receipt(purchases, 8990, 'Kedai Cetak Bayan', 'Posters and flyers'),
    ],
  },
]
const PRIYA: Row[] = [
  { state: 'pending', spent: 4, items: [receipt(purchases, 24000, 'Iklan Digital', 'Online advertising')] },
]

/**
 * Kept apart from the first list so that these come after it and after Priya's claim: the earlier
 * five have the ids 1 to 5, and these go on from 6.
 */
const MORE_OF_AINA: Row[] = [
  {
    state: 'pending',
    spent: 12,
    items: [receipt(training, 45000, 'Akademi Reka', 'Course on packaging design', MYR, ['MKT-2210', 'Marketing'])],
  },
  { state: 'pending', spent: 90, sent: 5, items: [receipt(meals, 5230, 'Kopitiam Sin Hup', '')] },
  { state: 'pending', spent: 9, items: [journey(fuel, 'Petaling Jaya, Melaka', 2960, 'Visit to the growers')] },
  {
    state: 'withdrawn',
    spent: 25,
    items: [receipt(purchases, 12999, 'Fontworks', 'Typeface for the festive labels', USD)],
  },
  { state: 'withdrawn', spent: 33, items: [stay(hosting, 'Kuala Lumpur', 1, 'Guests from Jakarta')] },
  { state: 'withdrawn', spent: 38, items: [journey(mileage, 'Rawang', 640, 'Took the booth back', van)] },
  {
    state: 'rejected',
    spent: 28,
    items: [
      journey(visits, 'Petaling Jaya, Kuala Selangor', 1384, 'Cocoa harvest', undefined, ['Ladang Sungai Buloh']),
    ],
  },
  { state: 'rejectedByAdmin', spent: 35, items: [receipt(season, 15000, 'Parkir Damansara', 'Old office')] },
  { state: 'onHold', spent: 40, items: [stay(lodging, 'Petaling Jaya, Singapore', 2, 'Brand summit', SGD)] },
  { state: 'processed', spent: 170, items: [journey(fuel, 'Petaling Jaya, Muar', 3720, 'Visit to the growers')] },
]

/** What everybody has claimed, each on another day and for a little more. */
function rowsOf({ id }: Person): Row[] {
  // Moves the days by 0 to 9, so that colleagues with neighbouring ids don't claim on the same
  // day. For id 23 it is 3: the lunch was 78 days ago and came to 6480 + 805 = 7285.
  const later = id % 10
  return [
    {
      state: 'processed',
      spent: 75 + later,
      items: [receipt(meals, 6480 + id * 35, 'Restoran Pelita Jaya', 'Lunch with a supplier')],
    },
    { state: 'approved', spent: 45 + later, items: [journey(mileage, 'Putrajaya', 680 + id * 3, 'At the ministry')] },
    { state: 'rejected', spent: 26 + later, items: [stay(food, 'Seremban', 1 + (id % 3), '')] },
    {
      state: 'halfway',
      spent: 15 + later,
      items: [receipt(purchases, 4350 + id * 90, 'Kedai Buku Cahaya', 'Reference books')],
    },
    { state: 'pending', spent: 4 + later, items: [journey(mileage, 'Port Klang', 824 + id * 7, 'Collected samples')] },
  ]
}

/**
 * All expenses with a merchant share this one array, so a change to it in place would show in each
 * of them.
 */
const RECEIPTS = ['/pages/pictures/receipt.png', '/pages/files/invoice.pdf'].map(fileRecord)

function expenseOf(
  id: number,
  age: number,
  { policy, cost, description, merchant = '', extraValues = [], trip }: Item,
): Expense {
  // The receipt number follows from the id and keeps five digits: id 5 gives 10,000 + 185, thus
  // "INV-10185". Without a merchant it stays an empty text, just like the name.
  return {
    id,
    policy,
    ...cost(age),
    isSst: !!merchant,
    receiptNumber: merchant && `INV-${10_000 + ((id * 37) % 90_000)}`,
    merchantName: merchant,
    description,
    extraValues,
    attachments: merchant ? RECEIPTS : [],
    trip,
  }
}

function addClaim({ claims }: Expenses, person: Person, row: Row): Claim {
  // A claim that was spent 8 days ago is sent 6 days ago, unless the row says otherwise. A row
  // with fewer than 2 days needs its own `sent`, or it would be sent in the future.
  const { state, spent, sent = spent - 2, items, remarks } = row
  // Counting is enough for a new id, as claims are only ever added while the samples are built.
  const id = claims.length + 1
  const isGroup = items.length > 1
  const [first, ...others] = items
  // Spreads the claims over the day, from 8 to 16 o'clock by person and over the minutes by claim.
  // Person 23 with claim 5 sends it at 13:35.
  const start = now()
    .subtract(sent, 'days')
    .hour(8 + (person.id % 9))
    .minute((id * 7) % 60)
  const after = (hours: number) => writeTime(start.add(hours, 'hours'))
  // Each claim starts undecided, whatever its state will be. A single expense shares the id of the
  // claim, while those of a group get ids from `memberId`, counted from 0.
  const claim: Claim = {
    id,
    person,
    ...startApproval(person, after(0)),
    submittedAt: after(0),
    submittedBy: state === 'pending' ? person.assistant : undefined,
    expenses: [
      expenseOf(isGroup ? memberId(id, 0) : id, spent, first),
      ...others.map((item, index) => expenseOf(memberId(id, index + 1), spent, item)),
    ],
    groupName: isGroup ? 'Penang Road Show' : undefined,
  }
  claims.push(claim)

  // One branch at most applies, and "pending" none. "halfway" lets just the first approver agree;
  // the last branch approves in full, also for the states that are adjusted below.
  if (state === 'withdrawn') Object.assign(claim, { status: Status.withdrawn, withdrawnAt: after(1) })
  else if (state === 'halfway') decide(claim, true, '', claim.approvals[0]?.approver)
  else if (state === 'rejected') decideAll(claim, false, remarks ?? 'Please attach the receipt and send it again.')
  else if (state !== 'pending') decideAll(claim, true)
  // These must follow the decisions, which would otherwise have the last word on the status. The
  // approvals themselves stay as decided, so a claim rejected by the administrator still shows
  // that its approvers agreed.
  if (state === 'onHold') claim.status = ON_HOLD
  if (state === 'processed') claim.status = PROCESSED
  if (state === 'rejectedByAdmin') Object.assign(claim, { status: Status.rejected, isRejectedByAdmin: true })
  // Moves the decisions to the time of the claim: the first comes 3 hours after it was sent, the
  // second 23 and the third 43. Approvals without a decision stay untouched.
  claim.approvals.forEach((approval, index) => {
    if (approval.decidedAt) approval.decidedAt = after(3 + index * 20)
  })
  return claim
}

/** The approvers have left: nobody can decide on the one, while the other was decided before. */
function addOrphans(expenses: Expenses, person: Person) {
  const items: Row['items'] = [receipt(meals, 3120, 'Warung Pak Din', 'Breakfast with the caterer')]
  // The approvers are taken away only after `addClaim` has returned, because the rejected claim
  // needs them for its decision.
  for (const state of ['pending', 'rejected'] as const) {
    loseApprovers(addClaim(expenses, person, { state, spent: 8, items }))
  }
}

/** For every trip that somebody has come back from. */
function addTrips(expenses: Expenses, trips: Trip[]) {
  for (const trip of trips.filter(({ status }) => status === Status.approved)) {
    // Days since the trip ended, negative while it is still ahead.
    const spent = dayjs(today()).diff(spanOf(trip).end, 'days')
    // From 3 days on, the claim was sent at least a day ago, as it follows two days after the
    // spending. This also skips trips that have not ended.
    if (spent > 2) addClaim(expenses, trip.person, { state: 'processed', spent, items: [officialDays(trip)] })
  }
}

/**
 * The order of the calls below fixes the ids, so new samples belong after the first two lists.
 */
export function createExpenses(people: Person[], { trips }: Travel): Expenses {
  const expenses: Expenses = { claims: [] }
  const add = (username: string, rows: Row[]) =>
    rows.forEach((row) => addClaim(expenses, personNamed(people, username), row))
  add('aina', AINA)
  add('priya', PRIYA)
  add('aina', MORE_OF_AINA)
  people.forEach((person) => rowsOf(person).forEach((row) => addClaim(expenses, person, row)))
  addTrips(expenses, trips)
  addOrphans(expenses, personNamed(people, 'melissa'))
  return expenses
}
