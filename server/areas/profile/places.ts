/*
 * Offers the country, state and city fields, and a check that the chosen three lie within each
 * other.
 */
import { refuse } from '../../routes'
import { cities, countries, states } from '../lookups'
import { entryOf } from './fields'
import type { Values } from './RecordKind'

export const place = { country_id: entryOf(countries), state_id: entryOf(states), city_id: entryOf(cities) }

export function settlePlace({ country_id, state_id, city_id }: Values) {
  const state = states.find(({ id }) => id === state_id)
  const city = cities.find(({ id }) => id === city_id)
  // An empty state passes here, but then a city is refused below, as its state's id can't equal
  // null.
  if (state && state.country.id !== country_id) throw refuse(`${state.name} lies in another country.`)
  if (city && city.state.id !== state_id) throw refuse(`${city.name} lies in another state.`)
}
