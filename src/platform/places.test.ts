/*
 * Asks `suggestPlaces` for places and the first of them for its coordinates, with `fetch` replaced
 * by prepared answers. Malformed answers have to end in an empty list or undefined, not in an
 * error.
 */
import { AppConfig } from './configuration'
import { suggestPlaces } from './places'

const klcc = { description: 'KLCC, Kuala Lumpur', place_id: 'a' }

it.each([
  [
    { predictions: [klcc] },
    { result: { geometry: { location: { lat: 3.1, lng: 101.7 } } } },
    { latitude: 3.1, longitude: 101.7 },
  ],
  [{ predictions: [klcc] }, { status: 'NOT_FOUND' }, undefined],
  [{ predictions: [klcc] }, { result: { geometry: null } }, undefined],
  [{ predictions: null, error_message: 'The key has expired.' }, {}, undefined],
  ['Busy', {}, undefined],
])('takes what the places service answers: %j, %j', async (suggestions, details, coordinates) => {
  Object.assign(AppConfig, { GOOGLE_API_KEY: 'key' })
  // Both requests go through this one function, so the path in the address decides which answer it
  // gives.
  globalThis.fetch = async (address) =>
    ({ json: async () => (String(address).includes('/details/') ? details : suggestions) }) as Response
  const places = await suggestPlaces('KLCC')
  expect(places.map(({ description }) => description)).toEqual(
    Object(suggestions).predictions ? ['KLCC, Kuala Lumpur'] : [],
  )
  // Without places the optional call yields undefined, as the last two rows expect.
  expect(await places[0]?.findCoordinates()).toEqual(coordinates)
})
