/*
 * Sends expense claims through the routes and reads them back, first for their sums, then for
 * their refusals, and last for groups and approvals. The templates below hold valid claims; each
 * case spreads one and changes only what it is about. Dates that must lie near today are counted
 * from the server's clock. The approval tests sign in several people, since the claimant and the
 * approvers read the same claim through different routes.
 */
import dayjs from 'dayjs'

import { today } from '../../clock'
import { testServer } from '../../testServer'

const { call, signIn, person } = testServer()

const EXPENSES = 'v1/users/expenses'
const POLICIES = {
  meals: '1',
  training: '2',
  conferences: '4',
  season: '5',
  mileage: '11',
  visits: '12',
  fuel: '13',
  food: '21',
  lodging: '22',
  hosting: '23',
  abroad: '24',
}
const [MYR, SGD, USD] = [1, 2, 3]
const [CAR, MOTORCYCLE, COMPANY_CAR, LORRY] = [1, 2, 3, 4]
const RECEIPT = { name: 'receipt.pdf', content: Buffer.from('paid').toString('base64') }

const day = (days: number) => dayjs(today()).add(days, 'days').format('YYYY-MM-DD')
/**
 * Goes to the first of the month before moving, so that short months cannot shift the result.
 * Rates that change with a month are tested on this day and on the day before it.
 */
const firstOf = (month: number) => dayjs(today()).startOf('month').add(month, 'months').format('YYYY-MM-DD')
const dayBefore = (date: string) => dayjs(date).subtract(1, 'day').format('YYYY-MM-DD')

const claim = {
  currency_id: MYR,
  is_sst: false,
  description: 'For work',
  merchant_name: 'Kedai Maju',
  receipt_number: 'A-1',
  attachments: [RECEIPT],
  user_travel_request_id: null,
}
const receipt = { ...claim, receipt_date: day(-1), amount: '12.50' }
/**
 * Distance and sums are missing on purpose: driven adds them, as each case needs its own.
 */
const journey = {
  ...claim,
  date_from: day(-1),
  distance_unit_id: 1,
  expense_value_mileage_id: CAR,
  travel_from: 'Ipoh',
  travel_to: 'Klang',
  parking_amount: '0.00',
  toll_amount: '0.00',
}
/**
 * The first to the third are three days but two nights, so one template shows the limits of both
 * kinds of allowance.
 */
const stay = { ...claim, date_from: '2030-03-01', date_to: '2030-03-03', travel_from: 'Ipoh', travel_to: 'Klang' }

/**
 * Without extras the sub-total and the total are the same sum. More is spread last, so a case can
 * replace either of them, or the vehicle, date or currency.
 */
const driven = (distance: string, total: string, more: object = {}) => ({
  ...journey,
  distance,
  sub_total: total,
  total_amount: total,
  ...more,
})
const stayed = (days: number, total_claimable: string, more: object = {}) => ({
  ...stay,
  days,
  total_claimable,
  ...more,
})

const send = (token: string, policy: keyof typeof POLICIES, fields: object) =>
  call(`POST ${EXPENSES}/requests?`, { token, body: { ...fields, company_expense_policy_id: POLICIES[policy] } })

/** The approved trip that lies furthest ahead, as a claim is linked to it. */
async function linkTrip(token: string) {
  // Sorted by start, latest first. ISO dates sort as text, so localeCompare is enough. The result
  // is spread into a stay and replaces its dates with those of the trip.
  const { data } = await call('GET v1/users/travel/request/approved?&is_expense=1', { token })
  const [trip] = data.sort((one: { start: string }, other: { start: string }) => other.start.localeCompare(one.start))
  return { user_travel_request_id: trip.user_travel_request_id, date_from: trip.start, date_to: trip.end }
}

test('the server works out each sum by itself, and takes no other', async () => {
  const token = await signIn('aina')
  // 130.20 for the distance, 5.00 for parking and 2.50 for tolls make 137.70. As driven sets both
  // sums to 130.20, the total has to be replaced here.
  const extras = { parking_amount: '5.00', toll_amount: '2.50', total_amount: '137.70' }
  // The three cases with 12.3 km give away the rate of their day: 9.84 is 0.80 a kilometre, 8.61
  // is 0.70 and 7.38 is 0.60. They lie on either side of the first of last month, and before the
  // first of the month four months back.
  const rateOn = (date_from: string) => ({ date_from, expense_value_mileage_id: COMPANY_CAR })
  const trip = await linkTrip(token)

  // 100.0 km pay 60.00 and the next tenth adds 0.05, so the pair lies on either side of the edge
  // of a band, where the rate falls to 0.50. For allowances the sum is days times rate: 3 * 45.00
  // = 135.00, 2 * 120.50 = 241.00 and 4 * 33.33 = 133.32. Hosting is different: the 199.99 spent
  // is paid as it is, below a limit of 200.00.
  const cases: [policy: keyof typeof POLICIES, fields: object, total: number][] = [
    ['meals', receipt, 12.5],
    ['mileage', driven('250.5', '130.20', extras), 137.7],
    ['mileage', driven('100.0', '60.00'), 60],
    ['mileage', driven('100.1', '60.05'), 60.05],
    ['mileage', driven('60.0', '52.00', { currency_id: SGD }), 52],
    ['fuel', driven('12.3', '9.84', rateOn(firstOf(-1))), 9.84],
    ['fuel', driven('12.3', '8.61', rateOn(dayBefore(firstOf(-1)))), 8.61],
    ['fuel', driven('12.3', '7.38', rateOn(dayBefore(firstOf(-4)))), 7.38],
    // Half a cent goes either way.
    ['fuel', driven('1.5', '1.42', { expense_value_mileage_id: LORRY }), 1.42],
    ['fuel', driven('1.5', '1.43', { expense_value_mileage_id: LORRY }), 1.43],
    ['food', stayed(3, '135.00'), 135],
    ['food', stayed(2, '90.00'), 90],
    ['lodging', stayed(2, '241.00'), 241],
    ['hosting', stayed(1, '199.99'), 199.99],
    // The trip has a day off in the middle.
    ['abroad', stayed(4, '133.32', { ...trip, currency_id: USD }), 133.32],
  ]
  for (const [policy, fields, total] of cases) {
    const { message } = await send(token, policy, fields)
    // Takes the first row for the claim just sent, so the list has to begin with the newest. The
    // policy is part of the comparison only to show which case failed.
    const [{ total_amount }] = (await call(`GET ${EXPENSES}/requests?`, { token })).data
    expect([policy, message, Number(total_amount)]).toEqual([policy, 'Success', total])
  }
})

test('a refused claim says why and leaves nothing behind', async () => {
  const token = await signIn('aina')
  const trip = await linkTrip(token)
  const count = async () => (await call(`GET ${EXPENSES}/requests?`, { token })).data.length
  const before = await count()
  // A value of blanks counts as missing, and so does one that is not there. The refusal expected
  // below names the first of the two fields.
  const extras = [{ name: 'Project Code', value: ' ' }, { name: 'Cost Centre' }]
  // One byte more than 15,000,000, counted before base64 makes the text longer.
  const large = { name: 'film.mov', content: Buffer.alloc(15_000_001).toString('base64') }

  // Each claim is wrong in the point under test, and its sums are otherwise right, so that the
  // reason is the expected one. Four days of food are sent with 4 * 45.00 = 180.00 and three
  // nights with 3 * 120.50 = 361.50, which leaves only the length to object to. Sums are a cent
  // off: 130.21 for 130.20, 135.01 for 135.00 and 200.01 for the limit of 200.00.
  const cases: [policy: keyof typeof POLICIES, fields: object, reason: string][] = [
    ['meals', { ...receipt, receipt_date: day(1) }, 'in the future'],
    ['meals', { ...receipt, receipt_date: '' }, 'date of the receipt'],
    ['meals', { ...receipt, amount: '0.00' }, 'what you paid'],
    ['meals', { ...receipt, amount: '-5.00' }, 'as an amount'],
    ['meals', { ...receipt, currency_id: SGD }, 'in this currency'],
    ['meals', { ...receipt, attachments: [large] }, 'larger than 15 MB'],
    ['season', receipt, 'any more'],
    ['training', { ...receipt, attachments: [] }, 'needs an attachment'],
    ['training', { ...receipt, merchant_name: ' ' }, "merchant's name"],
    ['training', { ...receipt, extra_fields: extras }, 'Project Code is required'],
    ['conferences', receipt, 'needs an approved travel request'],
    ['conferences', { ...receipt, user_travel_request_id: 99_999 }, 'is not yours'],
    ['mileage', driven('250.5', '130.21'), 'The sub-total should be MYR 130.20'],
    ['mileage', driven('250.5', '130.20', { toll_amount: '1.00' }), 'The total should be MYR 131.20'],
    ['mileage', driven('-1.0', '0.00'), 'the distance'],
    ['mileage', driven('9.0', '2.70', { expense_value_mileage_id: null }), 'a vehicle'],
    ['mileage', driven('9.0', '2.70', { expense_value_mileage_id: MOTORCYCLE, currency_id: SGD }), 'no rate in SGD'],
    ['visits', driven('9.0', '5.40', { extra_fields: [{ value: 'A' }], date_to: day(-2) }), 'before it begins'],
    [
      'fuel',
      driven('9.0', '5.40', { expense_value_mileage_id: COMPANY_CAR, date_from: '2020-01-01' }),
      'no rate in MYR',
    ],
    ['food', stayed(4, '180.00'), '1 to 3 days'],
    ['food', stayed(3, '135.01'), 'The total should be MYR 135.00'],
    ['lodging', stayed(3, '361.50'), '1 to 2 nights'],
    ['lodging', stayed(2, '241.00', { currency_id: USD }), 'no rate in USD'],
    ['lodging', stayed(2, '241.00', { travel_from: '' }), 'where you were'],
    ['hosting', stayed(1, '200.01'), 'At most MYR 200.00'],
    ['abroad', stayed(5, '166.65', { ...trip, currency_id: USD }), '1 to 4 days'],
    ['abroad', stayed(4, '133.32', { ...trip, currency_id: USD, date_to: day(300) }), 'Your trip lasts from'],
  ]
  for (const [policy, fields, reason] of cases) {
    expect(await send(token, policy, fields)).toMatchObject({ status: 400, data: expect.stringContaining(reason) })
  }
  // Counted once after all the cases, so a single claim stored despite its refusal would show.
  expect(await count()).toBe(before)
})

test('a group is read one by one, but decided as a whole', async () => {
  const [aina, farid] = [await signIn('aina'), await signIn('farid')]
  const teamClaims = `${EXPENSES}/approval-requests`
  const group = (await call(`GET ${teamClaims}/4`, { token: farid })).data
  const [{ user_expense_request_id: member }] = group.expense_requests
  const single = (await call(`GET ${teamClaims}/${member}`, { token: farid })).data
  expect(single).toMatchObject({ is_child: true })

  // Uses the number from the record it is given, so the same call can be tried on a member and on
  // the group.
  const approve = ({ company_approval_routing_request_id: id }: typeof group) =>
    call(`POST ${teamClaims}/${id}/approve-or-reject?`, { token: farid, body: { is_approved: 1 } })
  // The member has to be tried first: it is refused while the group is still undecided, so the 404
  // cannot come from an earlier decision.
  expect((await approve(single)).status).toBe(404)
  expect((await approve(group)).status).toBe(200)
  // The claimant reads the member by the same number and finds the approver's decision on the
  // group in it, although nobody decided on the member itself.
  const own = (await call(`GET ${EXPENSES}/requests/${member}`, { token: aina })).data
  expect(own).toMatchObject({ status: 1, approvals: [{ user_name: person('farid').name, status: 1 }] })
})

test('what is withdrawn from a group is not decided with it', async () => {
  const [aina, farid] = [await signIn('aina'), await signIn('farid')]
  const readGroup = async () => (await call(`GET ${EXPENSES}/approval-requests/4`, { token: farid })).data
  const [first, ...others] = (await readGroup()).expense_requests
  await call(`DELETE ${EXPENSES}/requests/${first.user_expense_request_id}`, { token: aina })
  const { expense_requests, company_approval_routing_request_id: id } = await readGroup()
  // toEqual holds the others to their whole records, ids included: taking out the first must not
  // renumber the rest.
  expect(expense_requests).toEqual(others)
  const body = { is_approved: 1 }
  await call(`POST ${EXPENSES}/approval-requests/${id}/approve-or-reject?`, { token: farid, body })

  const withdrawn = (await call(`GET ${EXPENSES}/requests/withdrawn/list`, { token: aina })).data
  // Found by its amount, because leaveGroup gives the expense a new claim number when others stay
  // behind in the group.
  const left = withdrawn.find(({ total_amount }: typeof first) => total_amount === first.total_amount)
  const record = await call(`GET ${EXPENSES}/requests/${left.user_expense_request_id}`, { token: aina })
  // The approval is still 0 although the group was approved after the withdrawal. That holds
  // because leaveGroup copies each approval; shared objects would have taken on the group's
  // decision.
  expect(record.data).toMatchObject({ status: -2, is_child: false, approvals: [{ status: 0 }] })
})

test('an approver finds a claim under what he decided, until others have decided too', async () => {
  const [joshua, farid] = [await signIn('joshua'), await signIn('farid')]
  const find = async (status: number, token = joshua) =>
    (await call(`GET ${EXPENSES}/approval-requests?&status[]=${status}`, { token })).data
  const decided = { status: 1, approval_pending: { name: person('farid').name } }
  // A claim that the first approver has passed and that now waits for the second. It is listed
  // under 1 for the one and, further down, under 0 for the other.
  const claim = (await find(1)).find(
    (row: Partial<typeof decided>) => row.approval_pending?.name === person('farid').name,
  )
  expect(claim).toMatchObject(decided)
  // An array in toMatchObject must match in length too, so exactly one claim waits for this
  // approver.
  expect(await find(0)).toMatchObject([{ status: 0, approval_pending: { name: person('joshua').name } }])

  // The number to decide with is taken from the second approver's own list; expense_request_id is
  // what ties the two rows to one claim.
  const { company_approval_routing_request_id: id } = (await find(0, farid)).find(
    (row: typeof claim) => row.expense_request_id === claim.expense_request_id,
  )
  const body = { is_approved: 0, remarks: 'Too late' }
  await call(`POST ${EXPENSES}/approval-requests/${id}/approve-or-reject?`, { token: farid, body })
  // After the second approver's refusal the first finds the claim under -1. Apart from the status
  // and the approver it waited for, the row must be the same as before.
  expect(await find(-1)).toContainEqual({ ...claim, status: -1, approval_pending: null })
})
