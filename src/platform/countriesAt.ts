import { AppConfig, GEOCODE_SERVICE } from './configuration'
import { inTime } from './inTime'
import type { Position } from './position'

/** The English names of the countries in which a position lies; none at sea, or when the service can't tell. */
export async function countriesAt({ coords }: Position): Promise<string[]> {
  const query = new URLSearchParams({
    latlng: `${coords.latitude},${coords.longitude}`,
    key: AppConfig.GOOGLE_GEOCODE_API_KEY,
    result_type: 'country',
    language: 'en',
  })
  const answer = await inTime(async (signal) => {
    const reply = await fetch(`${GEOCODE_SERVICE}?${query}`, { signal })
    return reply.ok ? reply.json() : undefined
  })
  const { results } = Object(answer)
  return Array.isArray(results) ? results.map((result) => String(Object(result).formatted_address)) : []
}
