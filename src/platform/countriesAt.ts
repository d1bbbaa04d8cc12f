import { list, record, text } from '../api/readers'
import { AppConfig, GEOCODE_SERVICE } from './configuration'
import { inTime } from './inTime'
import type { Position } from './position'

const countries = record({ results: list(record({ formatted_address: text })) })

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
  return countries(answer).results.map(({ formatted_address }) => formatted_address)
}
