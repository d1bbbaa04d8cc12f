/*
 * Checks that linkedNow finds the trip by id, even as 5 against "5", and takes over its new end
 * date.
 */
import { linkedNow, selectTravelRequest } from './TravelRequest'

const trip = (id: number | string, end: string) => ({
  user_travel_request_id: id,
  request_code: `TR-${id}`,
  travel_location: 'Penang',
  start: '2024-03-01',
  end,
  total_official_dates: [2],
})

it('keeps a draft to a trip as it is now', () => {
  const linked = selectTravelRequest(trip(5, '2024-03-10'))
  expect(linkedNow(linked, [trip(4, '2024-03-02'), trip('5', '2024-03-03')])).toMatchObject({ end: '2024-03-03' })
  expect(linkedNow(linked, [trip(4, '2024-03-02')])).toBeUndefined()
  // Without a list the very same object comes back, whereas a list lacking the trip gives
  // undefined.
  expect(linkedNow(linked, undefined)).toBe(linked)
  expect(linkedNow(undefined, [trip(4, '2024-03-02')])).toBeUndefined()
})
