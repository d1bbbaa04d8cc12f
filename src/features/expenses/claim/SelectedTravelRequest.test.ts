/*
 * Checks that a draft's trip is renewed from the offered ones, dropped when missing there, and
 * kept when there is no list.
 */
import { approvedTravelRequest, renewTravelRequest } from './SelectedTravelRequest'

/**
 * Leaves out total_official_dates, which the reader has to turn into the empty list expected
 * below.
 */
const offered = (user_travel_request_id: string, end: string) =>
  approvedTravelRequest({
    user_travel_request_id,
    request_code: 'TR-5',
    travel_location: 'Penang',
    start: '2024-03-01',
    end,
  })
/**
 * The id is a number here and a string in the offered trip, yet they must match.
 */
const linked = {
  id: 5,
  name: 'TR-5',
  travel_location: 'Penang',
  start: '2024-03-01',
  end: '2024-03-10',
  total_official_dates: [],
}

it('links a draft to its trip as it is now, and to none that can no longer be chosen', () => {
  expect(renewTravelRequest(linked, [offered('5', '2024-03-04')])).toEqual({
    ...linked,
    id: '5',
    end: '2024-03-04',
  })
  expect(renewTravelRequest(linked, [offered('6', '2024-03-04')])).toBeUndefined()
  // They could not be loaded.
  expect(renewTravelRequest(linked)).toEqual(linked)
})
