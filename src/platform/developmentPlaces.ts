/*
 * Looks a text up in a short fixed table and turns each row that holds it into a Place, in the
 * order of the table. Nothing is fetched, and nothing is kept between calls.
 */
import { isDevelopment } from './configuration'
import type { Place } from './Place'

const places: [description: string, latitude: number, longitude: number][] = [
  ['KLCC, Kuala Lumpur, Malaysia', 3.1579, 101.7123],
  ['KL Sentral, Kuala Lumpur, Malaysia', 3.1343, 101.6864],
  ['Kuala Lumpur International Airport, Sepang, Selangor, Malaysia', 2.7456, 101.7072],
  ['Bangsar, Kuala Lumpur, Malaysia', 3.1291, 101.6784],
  ['Petaling Jaya, Selangor, Malaysia', 3.1073, 101.6067],
  ['Shah Alam, Selangor, Malaysia', 3.0733, 101.5185],
  ['Cyberjaya, Selangor, Malaysia', 2.9213, 101.6559],
  ['Putrajaya, Malaysia', 2.9264, 101.6964],
  ['George Town, Penang, Malaysia', 5.4141, 100.3288],
  ['Ipoh, Perak, Malaysia', 4.5975, 101.0901],
  ['Malacca, Malaysia', 2.1896, 102.2501],
  ['Johor Bahru, Johor, Malaysia', 1.4927, 103.7414],
  ['Kuantan, Pahang, Malaysia', 3.8077, 103.326],
  ['Kota Kinabalu, Sabah, Malaysia', 5.9804, 116.0735],
  ['Kuching, Sarawak, Malaysia', 1.5533, 110.3592],
]

/** Takes the place of the places service where that can't be asked. A release makes no places up. */
export async function developmentPlaces(text: string): Promise<Place[]> {
  if (!isDevelopment) return []
  // Both sides are compared in small letters: "kl" finds KLCC and KL Sentral. An empty text is
  // part of every description, so it brings the whole table.
  const wanted = text.toLowerCase()
  return places
    .filter(([description]) => description.toLowerCase().includes(wanted))
    .map(([description, latitude, longitude]) => ({
      description,
      // The coordinates are at hand already, but a Place hands them out through a promise.
      findCoordinates: async () => ({ latitude, longitude }),
    }))
}
