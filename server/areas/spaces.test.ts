/*
 * Tries the check-ins through the routes: one space at a time, no entry where it is full, and
 * times in the zone of the space. Both tests use the same server. The first leaves Aina checked
 * out again, and the second writes to the visitors directly, because a check-in by the route would
 * take the present moment.
 */
import { testServer } from '../testServer'

const server = testServer()
const { call, signIn, person } = server

/**
 * The ids follow the order in which the spaces are created, from 1.
 */
const WINDOW = 1
const FULL = 3
const OVERFULL = 4
const CANTEEN = 5

const status = async (token: string) => (await call('GET v1/spaces/active-checkins', { token })).data
const checkIn = (token: string, id: number) => call(`POST v1/spaces/checkin/${id}`, { token, body: { id } })
const checkOut = (token: string) => call('POST v1/spaces/checkout', { token })

test('somebody is in one space at a time, and only where there is room', async () => {
  const token = await signIn('aina')
  const before = await status(token)
  // The canteen has no limit, which is written as a capacity of 0. The one visitor in the last
  // space is Kumar.
  expect(before.check_in_list.map((space: Record<string, number>) => [space.actives_count, space.capacity])).toEqual([
    [4, 10],
    [5, 10],
    [10, 10],
    [11, 10],
    [7, 0],
    [1, 6],
  ])
  expect((await checkOut(token)).message).toBe('You are not checked in anywhere.')
  for (const id of [FULL, OVERFULL]) expect((await checkIn(token, id)).message).toMatch(/is full/)
  expect((await checkIn(token, 99)).status).toBe(404)
  // The refused attempts have changed nothing.
  expect(await status(token)).toEqual(before)

  expect((await checkIn(token, CANTEEN)).status).toBe(200)
  expect((await checkIn(token, WINDOW)).message).toContain('You are checked in to "Canteen".')
  expect(await status(token)).toMatchObject({ check_in_status: true, space_id: CANTEEN, name: 'Canteen' })
  expect((await checkOut(token)).status).toBe(200)
  expect(await status(token)).toEqual(before)
})

test('the time of a check-in is that of the clocks in the space', async () => {
  // Half past six in the evening in UTC is past midnight in both zones, eight and seven hours
  // ahead, so the date is tested along with the hour.
  const since = Date.parse('2026-03-01T18:30:05Z')
  const [canteen, jakarta] = server.company.spaces.slice(CANTEEN - 1)
  canteen?.visitors.set(person('aina'), since)
  // Kumar is there already, and this only replaces his time.
  jakarta?.visitors.set(person('kumar'), since)
  const both = [await status(await signIn('aina')), await status(await signIn('kumar'))]
  expect(both.map(({ check_in, check_in_timezone }) => [check_in, check_in_timezone])).toEqual([
    ['2026-03-02 02:30:05', 'Asia/Kuala_Lumpur'],
    ['2026-03-02 01:30:05', 'Asia/Jakarta'],
  ])
})
