/*
 * Runs the travel routes against a test server, from sending a trip through its approval to
 * sending it again. The tests share that one server and its list of trips, so what one adds is
 * still there for the next. They therefore compare lengths before and after, and find a new trip
 * at the end of the list. The seeded trips and people are relied on as well, such as Aina's
 * returned and withdrawn trips.
 */
import { approvalId } from '../../requests/approvals'
import { testServer } from '../../testServer'
import { readPlan } from './readPlan'

const server = testServer()
const { call, signIn, person } = server

const TRAVEL = 'v1/users/travel'

/**
 * A valid leg of five days, from which the tests change single fields. Its two official ranges
 * share 3 March, which is allowed.
 */
const leg = {
  travel_mode_of_transport_id: '1',
  travel_from: 'Kuala Lumpur',
  travel_to: 'Penang',
  depart_date: '2030-03-01',
  return_date: '2030-03-05',
  has_official_date: true,
  official_dates: [
    { start: '2030-03-01', end: '2030-03-03' },
    { start: '2030-03-03', end: '2030-03-05' },
  ],
  required_accommodation: false,
  accommodation_dates: [],
  travel_preference: '',
}
const plan = {
  travel_type: 0,
  travel_region_id: '1',
  travel_purpose_id: '2',
  travel_training_code_id: '-',
  description: 'Training',
  travel_legs: [leg],
}

/**
 * Fields in "more" replace those of the plan, so a test names just what differs.
 */
const send = (token: string, more: object = {}, query = '') =>
  call(`POST ${TRAVEL}/request/create?${query}`, { token, body: { ...plan, ...more } })
/**
 * Every step of an approval has its own id, worked out from the trip's id and the step: 0 for the
 * first approver, 1 for the second.
 */
const decide = (token: string, id: number, is_approved: number, remarks = '', step = 0) =>
  call(`POST ${TRAVEL}/approval-request/${approvalId({ id }, step)}/approve-or-reject?`, {
    token,
    body: { is_approved, remarks },
  })

test('a trip is approved by two, and a claim can then be linked to it', async () => {
  const [danial, joshua, farid] = [await signIn('danial'), await signIn('joshua'), await signIn('farid')]
  const approved = async () => (await call(`GET ${TRAVEL}/request/approved?&is_expense=1`, { token: danial })).data
  // Counted before sending, as the seed has approved trips of its own.
  const { length } = await approved()
  await send(danial)
  const { id } = server.company.travel.trips.at(-1)!
  await decide(joshua, id, 1)
  // One approval of two doesn't make the trip ready for a claim.
  expect(await approved()).toHaveLength(length)
  // Once Joshua has agreed, the trip waits for Farid, under the id of the second step.
  const list = `GET ${TRAVEL}/approval-request?&status[]=0&status[]=-4&search_emp_name_email_code=danial`
  expect((await call(list, { token: farid })).data[0]).toMatchObject({
    company_approval_routing_request_id: approvalId({ id }, 1),
    is_editable: true,
    status: 0,
    request_user_details: { user: { name: person('danial').name } },
    travel_request_details: { travel_location: 'Kuala Lumpur - Penang', start: '2030-03-01', end: '2030-03-05' },
  })
  await decide(farid, id, 1, '', 1)
  expect((await approved())[0]).toMatchObject({ user_travel_request_id: id, total_official_dates: [2, 2] })
  // After the last approval the owner can't withdraw the trip any more.
  expect((await call(`DELETE ${TRAVEL}/request/${id}/withdraw?`, { token: danial })).status).not.toBe(200)
})

test('a trip that cannot be travelled is refused, with the reason', async () => {
  const token = await signIn('aina')
  const { length } = server.company.travel.trips
  // It starts on 5 March, the day on which the first leg ends. Two legs may share that day.
  const later = { ...leg, depart_date: '2030-03-05', return_date: '2030-03-07', has_official_date: false }
  // Each case spoils one thing in a plan that would otherwise be accepted, so the reason can't
  // come from elsewhere. The plan is a return trip, for which a second leg is already too many.
  const cases: [more: object, reason: string][] = [
    [{ travel_region_id: '' }, 'choose the region'],
    [{ travel_training_code_id: '99' }, 'no longer used'],
    [{ travel_legs: [leg, later] }, 'too many legs'],
    [{ travel_legs: [{ ...leg, travel_to: ' ' }] }, 'where it ends'],
    [{ travel_legs: [{ ...leg, return_date: '' }] }, 'day of return'],
    [{ travel_legs: [{ ...leg, return_date: '2030-02-28' }] }, 'return lies before'],
    [{ travel_legs: [{ ...leg, official_dates: [{ start: '2030-03-04', end: '2030-03-06' }] }] }, 'within the trip'],
    [{ travel_type: 2, travel_legs: [leg, { ...later, depart_date: '2030-03-04' }] }, 'leg 2 begins before leg 1'],
  ]
  for (const [more, reason] of cases) {
    expect(await send(token, more)).toMatchObject({ status: 400, data: expect.stringContaining(reason) })
  }
  // Checked before the next line, which does add a trip: the same two legs are accepted once the
  // type is 2, for several places.
  expect(server.company.travel.trips).toHaveLength(length)
  expect((await send(token, { travel_type: 2, travel_legs: [leg, later] })).status).toBe(200)
})

test('a leg whose official dates are not named is official from its first day to its last', async () => {
  await send(await signIn('aina'), { travel_legs: [{ ...leg, official_dates: [] }] })
  expect(server.company.travel.trips.at(-1)?.legs).toMatchObject([
    { official: [{ start: '2030-03-01', end: '2030-03-05' }] },
  ])
})

test('only a trip that the travel desk took back is sent again under its own number', async () => {
  const token = await signIn('aina')
  const { trips } = server.company.travel
  // The list is copied here, so "returned" still points to the old trip after a new one has taken
  // its place.
  const own = trips.filter((trip) => trip.person === person('aina'))
  const returned = own.find(({ isReturned }) => isReturned)!
  // A trip that the travel desk took back has status -2 too, so isReturned has to tell them apart.
  const withdrawn = own.find(({ status, isReturned }) => status === -2 && !isReturned)!
  const { length } = trips
  expect((await send(token, { id: withdrawn.id })).data).toContain('cannot be changed')
  expect((await send(token, { id: returned.id })).status).toBe(200)
  // The same id fails the second time because the trip now in its place is no longer a returned
  // one.
  expect((await send(token, { id: returned.id })).data).toContain('cannot be changed')
  expect(trips).toHaveLength(length)
  expect(trips.find(({ id }) => id === returned.id)).toMatchObject({ status: 0, description: 'Training' })
})

test('an assistant asks for the manager, a delegate does not', async () => {
  const [mei, kumar] = [await signIn('mei'), await signIn('kumar')]
  // The query names the manager for whom the trip is sent. Mei's trip then belongs to Farid and
  // keeps her as its sender, while Kumar gets a 403 for Grace.
  const managedBy = (username: string) => `&pa_manager_employment_id=${person(username).employmentId}`
  await send(mei, {}, managedBy('farid'))
  expect(server.company.travel.trips.at(-1)).toMatchObject({
    person: { username: 'farid' },
    submittedBy: { username: 'mei' },
  })
  expect((await send(kumar, {}, managedBy('grace'))).status).toBe(403)
})

test('a trip can be asked for again as the server tells of it', async () => {
  const token = await signIn('aina')
  const own = server.company.travel.trips.filter((trip) => trip.person === person('aina'))
  // The record carries the trip's number as user_travel_request_id and not as id, so each sending
  // adds a new trip, even for one already decided. The filtered copy doesn't grow while the loop
  // adds to the list.
  for (const trip of own) {
    const record = (await call(`GET ${TRAVEL}/request/${trip.id}`, { token })).data
    expect((await send(token, record)).message).toBe('Success')
    // Nothing that was asked for is missing from the record.
    expect(trip).toMatchObject(readPlan(record))
  }
})
