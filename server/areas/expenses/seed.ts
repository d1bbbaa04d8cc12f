import dayjs from 'dayjs'

import { now } from '../../clock'
import { type Person, personNamed } from '../../people'
import { type Decidable, decide, startApproval, Status } from '../../requests/approvals'
import { fileRecord } from '../../uploads'
import { type Claim, type Cost, type Expense, type Expenses, memberId, ON_HOLD, PROCESSED } from './claims'
import { journeyCost, lengthOf, receiptCost, stayCost } from './costs'
import { type Currency, MYR, SGD, USD } from './money'
import {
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
  visits,
} from './policies'

type State = 'pending' | 'halfway' | 'approved' | 'rejected' | 'withdrawn' | 'held' | 'paid' | 'refused'

/** Where it was spent, and on what. */
interface Item {
  policy: Policy
  /** `age` is how many days ago. */
  cost: (age: number) => Cost
  merchant?: string
  description?: string
  values?: string[]
  hasFiles?: boolean
}

const daysAgo = (days: number) => now().subtract(days, 'days').format('YYYY-MM-DD')

const paid = (policy: GenericPolicy, total: number, merchant: string, description = '', currency = MYR): Item => ({
  policy,
  cost: (age) => receiptCost(currency, daysAgo(age), total),
  merchant,
  description,
  hasFiles: true,
})

type Places = [from: string | null, to: string]

const driven = (policy: MileagePolicy, places: Places, tenths: number, description = '', currency = MYR): Item => ({
  policy,
  cost: (age) => {
    const [vehicle] = policy.vehicles
    if (!vehicle) throw new Error(`${policy.name} has no vehicle`)
    const from = daysAgo(age)
    const to = policy.dates === 2 ? daysAgo(age - 1) : undefined
    const parking = policy.parking ? 500 : 0
    return journeyCost(policy, currency, { vehicle, tenths, from, to, places, parking, toll: policy.toll ? 250 : 0 })
  },
  description,
})

const stayed = (
  policy: AllowancePolicy,
  places: Places,
  days: number,
  description = '',
  currency: Currency = MYR,
): Item => ({
  policy,
  cost: (age) => {
    const from = daysAgo(age)
    const to = daysAgo(age - days + (policy.isPerNight ? 0 : 1))
    const possible = lengthOf(policy, from, to)
    const spent = policy.isLimit ? 18550 : undefined
    return stayCost(policy, currency, { from, to, places, days, possible, spent })
  },
  description,
})

type Row = [age: number, state: State, ...items: [Item, ...Item[]]]

const roadShow: [Item, ...Item[]] = [
  paid(meals, 12600, 'Restoran Deen Maju', 'Dinner with the distributors'),
  driven(mileage, [null, 'George Town'], 3580, 'From Petaling Jaya and back'),
  stayed(food, [null, 'George Town'], 2),
  paid(purchases, 8990, 'Kedai Cetak Bayan', 'Posters and flyers'),
]

/** The application's inbox speaks of the first four. */
const AINA: Row[] = [
  [20, 'approved', paid(meals, 8640, 'Restoran Seri Melur', 'Client lunch')],
  [14, 'rejected', driven(mileage, [null, 'Klang'], 2505, 'Photo shoot at the plant')],
  [6, 'pending', stayed(food, [null, 'Shah Alam'], 3, 'Trade fair')],
  [9, 'pending', ...roadShow],
]

const PRIYA: Row[] = [[4, 'pending', paid(purchases, 24000, 'Iklan Digital Sdn Bhd', 'Online advertising')]]

const MORE: Row[] = [
  [
    12,
    'pending',
    {
      ...paid(training, 45000, 'Akademi Reka Kreatif', 'Course on packaging design'),
      values: ['MKT-2210', 'Marketing'],
    },
  ],
  [90, 'pending', paid(meals, 5230, 'Kopitiam Sin Hup', 'Breakfast with a supplier')],
  [25, 'withdrawn', paid(purchases, 12999, 'Fontworks', 'Typeface for the festive labels', USD)],
  [40, 'held', stayed(lodging, ['Petaling Jaya', 'Singapore'], 2, 'Brand summit', SGD)],
  [70, 'paid', driven(fuel, ['Petaling Jaya', 'Melaka'], 2960, 'Visit to the coconut growers')],
  [35, 'refused', paid(season, 15000, 'Parkir Damansara', 'Parking in the old building')],
  [33, 'withdrawn', stayed(hosting, [null, 'Kuala Lumpur'], 1, 'Guests from Jakarta')],
  [
    28,
    'rejected',
    {
      ...driven(visits, ['Petaling Jaya', 'Kuala Selangor'], 1384, 'Two days with the cocoa planters'),
      values: ['Ladang Sungai Buloh'],
    },
  ],
]

const EVERYBODY: Row[] = [
  [75, 'paid', paid(meals, 6480, 'Restoran Nasi Kandar Pelita Jaya', 'Lunch with a supplier')],
  [45, 'approved', driven(mileage, [null, 'Putrajaya'], 780, 'Meeting at the ministry')],
  [18, 'rejected', stayed(food, [null, 'Seremban'], 1)],
  [11, 'halfway', paid(purchases, 7350, 'Kedai Buku Cahaya', 'Reference books')],
  [5, 'pending', driven(mileage, [null, 'Port Klang'], 1124, 'Collected samples')],
]

const REMARKS: Partial<Record<State, string>> = {
  rejected: 'The distance does not match the route. Please check it and send the claim again.',
  approved: 'Thank you for keeping the receipt.',
}

const RECEIPTS = ['/pages/pictures/medical-card.png', '/pages/files/medical-certificate.pdf'].map(fileRecord)

function decideAll(request: Decidable, isApproved: boolean, remarks = '') {
  for (const { approver } of request.approvals) decide(request, isApproved, remarks, approver)
}

function expenseOf(id: number, age: number, item: Item): Expense {
  const { policy, cost, merchant = '', description = '', values = [], hasFiles } = item
  return {
    id,
    policy,
    ...cost(age),
    isSst: !!merchant,
    receiptNumber: merchant && `INV-${10_000 + id * 37}`,
    merchantName: merchant,
    description,
    extraValues: values,
    attachments: hasFiles ? RECEIPTS : [],
  }
}

function addRow({ claims }: Expenses, person: Person, [age, state, first, ...others]: Row): Claim {
  const id = claims.length + 1
  const sent = dayjs(daysAgo(Math.min(age, 25) - 2))
    .hour(8 + (person.id % 9))
    .minute((id * 7) % 60)
  const after = (hours: number) => sent.add(hours, 'hours').format('YYYY-MM-DD HH:mm:ss')
  const claim: Claim = {
    id,
    person,
    ...startApproval(person, after(0)),
    submittedAt: after(0),
    expenses: [expenseOf(others.length > 0 ? memberId(id, 0) : id, age, first)],
  }
  others.forEach((item, index) => claim.expenses.push(expenseOf(memberId(id, index + 1), age, item)))
  if (others.length > 0) claim.groupName = 'Penang Road Show'
  claims.push(claim)

  if (state === 'withdrawn') Object.assign(claim, { status: Status.withdrawn, withdrawnAt: after(1) })
  else if (state === 'halfway') decide(claim, true, '', claim.approvals[0]?.approver)
  else if (state !== 'pending') decideAll(claim, state !== 'rejected', REMARKS[state])
  if (state === 'held') claim.status = ON_HOLD
  if (state === 'paid') claim.status = PROCESSED
  if (state === 'refused') Object.assign(claim, { status: Status.rejected, isRejectedByAdmin: true })
  claim.approvals.forEach((approval, index) => {
    if (approval.decidedAt) approval.decidedAt = after(3 + index * 20)
  })
  return claim
}

export function createExpenses(people: Person[]): Expenses {
  const expenses: Expenses = { claims: [] }
  const add = (username: string, rows: Row[]) =>
    rows.forEach((row) => addRow(expenses, personNamed(people, username), row))
  add('aina', AINA)
  add('priya', PRIYA)
  add('aina', MORE)
  for (const person of people) EVERYBODY.forEach((row) => addRow(expenses, person, row))
  const orphan = addRow(expenses, personNamed(people, 'melissa'), [8, 'pending', paid(meals, 3120, 'Warung Pak Din')])
  orphan.approvals.forEach((approval) => (approval.approver = undefined))
  return expenses
}
