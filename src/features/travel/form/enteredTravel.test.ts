/*
 * Follows a travel request round the form: travelRequest reads it, resubmission turns it into
 * entries, initialForm drops what the settings don't offer, and travelBody writes what is sent.
 * The tests share one set of settings and one earlier request, which some of them vary by
 * spreading it and reading it again, so travelRequest has to accept its own result. The last test
 * stands apart and checks which replies count as loaded settings.
 */
import { travelRequest } from '../TravelRequest'
import { fetchTravelSettings, travelSettings } from '../TravelSettings'
import { blankLeg, blankRange } from './EnteredTravel'
import { initialForm } from './initialForm'
import { resubmission } from './resubmission'
import { travelBody, withOfficialDays } from './travelBody'

/**
 * Region 2 and transport 1 of the earlier request are among these choices, while purpose 99 and
 * the hotel are not. Those two must therefore come out blank.
 */
const settings = travelSettings({
  travel_regions: [{ id: '2', display_name: 'Sabah' }],
  travel_purposes: [{ id: '3', display_name: 'Trade fair' }],
  travel_training_codes: [],
  travel_mode_of_transports: [{ id: '1', display_name: 'Flight' }],
  travel_hotels: ['Wisma Pantai'],
})

const official = { start: '2027-03-01', end: '2027-03-02' }
const nights = { start: '2027-03-01', end: '2027-03-03' }

/** Identifiers as numbers, flags as text, and a date in words. */
const sent = travelRequest({
  user_travel_request_id: 7,
  travel_type: '0',
  travel_region_id: 2,
  travel_purpose_id: 99,
  travel_training_code_id: '-',
  description: null,
  withdraw_by_travel_desk: '1',
  travel_legs: [
    {
      travel_mode_of_transport_id: 1,
      travel_from: 'Ipoh',
      travel_to: 'Sandakan',
      depart_date: '2027-03-01 00:00:00',
      return_date: '4 Mar 2027',
      has_official_date: '0',
      official_dates: [official],
      required_accommodation: '1',
      accommodation_dates: [nights],
      travel_preference: null,
      hotel_preference: 'Closed Hotel',
    },
  ],
})

// Region 2 is sent as '2', because the form takes over the identifier of the choice that matches.
// The training code '-' survives though no codes are offered, as initialForm adds NO_TRAINING to
// them.
test('a request that is sent again keeps all that can still be chosen', () => {
  const { travel_type, entered, travelRequestId } = resubmission(sent)
  expect([travel_type, travelRequestId]).toEqual(['return', 7])
  const form = initialForm(travel_type, settings, entered)
  // The official dates came without their tick, yet they show.
  expect(form.travel_legs).toMatchObject([{ is_official_date: true, is_accomodation: true }])
  // The hotel is blanked by initialForm and then becomes undefined in the body. toEqual passes
  // over undefined properties, so the expected leg doesn't name it.
  expect(travelBody(travel_type, form)).toEqual({
    travel_region_id: '2',
    travel_purpose_id: '',
    travel_training_code_id: '-',
    travel_type: 0,
    description: '',
    travel_legs: [
      {
        travel_mode_of_transport_id: '1',
        travel_from: 'Ipoh',
        travel_to: 'Sandakan',
        depart_date: '2027-03-01',
        return_date: '2027-03-04',
        has_official_date: true,
        official_dates: [official],
        required_accommodation: true,
        accommodation_dates: [nights],
        travel_preference: '',
      },
    ],
  })
})

test('only what the travel desk took back is sent under its own number', () => {
  expect(resubmission(travelRequest({ ...sent, withdraw_by_travel_desk: '0' })).travelRequestId).toBeUndefined()
})

// Type 1 is read as one way. It is initialForm that blanks the return of 4 March, since travelBody
// copies whatever date the leg holds.
test('one way has no return, whatever was entered before', () => {
  const { travel_type, entered } = resubmission(travelRequest({ ...sent, travel_type: 1 }))
  expect(travelBody(travel_type, initialForm(travel_type, settings, entered))).toMatchObject({
    travel_type: 1,
    travel_legs: [{ return_date: '' }],
  })
})

test('dates under a cleared tick are not sent', () => {
  const form = initialForm('multi_city', settings)
  // The ranges are filled in while both ticks stay cleared, so that rangesOf has something to hold
  // back.
  const travel_legs = form.travel_legs.map((leg) => ({
    ...leg,
    official_dates: [official],
    accommodation_dates: [nights],
  }))
  // An unchosen training code is undefined here. Writing the body as JSON and reading it back
  // removes such a key, which shows what really goes out.
  const body = travelBody('multi_city', { ...form, travel_legs })
  expect(body).toMatchObject({
    travel_type: 2,
    travel_legs: [
      {
        has_official_date: false,
        official_dates: [],
        required_accommodation: false,
        accommodation_dates: [],
      },
    ],
  })
  // Nothing was chosen.
  expect(JSON.parse(JSON.stringify(body))).not.toHaveProperty('travel_training_code_id')
})

// A cleared tick is sent as true with an empty list, which stands for the travel dates themselves.
// A set tick stays only if a range that isn't blank remains.
test.each([
  ['the travel dates', false, [], true],
  ['others', true, [blankRange, official], true],
  ['none, where no others were entered', true, [blankRange], false],
])('the official days of the first form are %s', (_, is_official_date, official_dates, has_official_date) => {
  const travel_legs = [withOfficialDays({ ...blankLeg, is_official_date, official_dates })]
  expect(travelBody('one_way', { ...initialForm('one_way', settings), travel_legs }).travel_legs).toMatchObject([
    { has_official_date, official_dates: official_dates.filter(({ start }) => start) },
  ])
})

test.each([
  [null, false],
  [[], false],
  [{ travel_regions: null, travel_purposes: [] }, true],
])('settings that come as %j have loaded: %s', async (data, hasLoaded) => {
  // The request itself succeeds each time, so a false result can come only from the data. A null
  // list inside an object is still accepted.
  const reply = await fetchTravelSettings(async () => ({ ok: true, data, body: {}, message: '' }))
  expect(reply.ok).toBe(hasLoaded)
})
