import { AppConfig } from './configuration'
import { developmentPlaces } from './developmentPlaces'
import { inTime } from './inTime'
import type { Place, Position } from './Place'

export type { Place }

const SERVICE = 'https://maps.googleapis.com/maps/api/place'

async function ask<Answer>(path: string, parameters: Record<string, string>): Promise<Answer> {
  const query = new URLSearchParams({ ...parameters, language: 'en', key: AppConfig.GOOGLE_API_KEY })
  return inTime(async (signal) => (await fetch(`${SERVICE}/${path}/json?${query}`, { signal })).json())
}

interface Suggestions {
  predictions?: { description: string; place_id: string }[]
}

interface Details {
  result?: { geometry: { location: Position } }
}

async function findPosition(placeId: string): Promise<Position | undefined> {
  const details = await ask<Details>('details', { place_id: placeId, fields: 'geometry' }).catch(() => undefined)
  return details?.result?.geometry.location
}

/** The places that a typed text may mean; none when the service can't be reached. */
export async function suggestPlaces(text: string): Promise<Place[]> {
  if (!AppConfig.GOOGLE_API_KEY) return developmentPlaces(text)
  const { predictions = [] } = await ask<Suggestions>('autocomplete', { input: text }).catch(() => ({}) as Suggestions)
  return predictions.map(({ description, place_id }) => ({ description, findPosition: () => findPosition(place_id) }))
}
