/*
 * Turns typed text into places in two steps: one request fetches the suggestions, and a second
 * fetches coordinates only when a place's `findCoordinates` is called. Both pass through `ask`,
 * which puts a failed request and an odd answer through the same reader. Without a key no request
 * is made.
 */
import { list, number, type Read, record, text } from '../api/readers'
import { AppConfig } from './configuration'
import { developmentPlaces } from './developmentPlaces'
import { inTime } from './inTime'
import type { Coordinates, Place } from './Place'

export type { Place }

const SERVICE = 'https://maps.googleapis.com/maps/api/place'

const suggestions = record({ predictions: list(record({ description: text, place_id: text })) })
const details = record({ result: record({ geometry: record({ location: record({ lat: number, lng: number }) }) }) })

/** What the service answers; a record without contents when it can't be reached. */
async function ask<Answer>(read: Read<Answer>, path: string, parameters: Record<string, string>): Promise<Answer> {
  const query = new URLSearchParams({ ...parameters, language: 'en', key: AppConfig.GOOGLE_API_KEY })
  const asking = inTime(async (signal) => (await fetch(`${SERVICE}/${path}/json?${query}`, { signal })).json())
  // A failure becomes undefined here, and the reader has to make the nested records of it, since
  // the callers reach into them unchecked.
  return read(await asking.catch(() => undefined))
}

async function findCoordinates(placeId: string): Promise<Coordinates | undefined> {
  const { result } = await ask(details, 'details', { place_id: placeId, fields: 'geometry' })
  const { lat, lng } = result.geometry.location
  // Compared with undefined because 0 is a valid coordinate, on the equator for instance.
  return lat === undefined || lng === undefined ? undefined : { latitude: lat, longitude: lng }
}

/** The places that a typed text may mean; none when the service can't be reached. */
export async function suggestPlaces(text: string): Promise<Place[]> {
  if (!AppConfig.GOOGLE_API_KEY) return developmentPlaces(text)
  const { predictions } = await ask(suggestions, 'autocomplete', { input: text })
  return predictions.map(({ description, place_id }) => ({
    description,
    findCoordinates: () => findCoordinates(place_id),
  }))
}
