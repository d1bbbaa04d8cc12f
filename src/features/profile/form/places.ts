/*
 * Builds the three linked choices of a place. The caller's options are spread first, so the lists,
 * links and rules set here win over them. State and city are missing only where their list may
 * offer something.
 */
import type { Id } from '../../../api/byValue'
import { choice, entryFrom, type ListOptions } from './choice'
import type { Field } from './Field'
import type { LookupName, Lookups } from './useLookups'

type PlaceOptions = Omit<ListOptions, 'list' | 'of' | 'brings' | 'isMissing'> & { name: string }

interface Places {
  country: PlaceOptions
  state: PlaceOptions
  city: PlaceOptions
}

/** Where the list can't be read there may be something to choose. */
async function hasEntries(lookups: Lookups, list: LookupName, of: Id) {
  // A failed read counts as having entries, so an empty field isn't let through merely because its
  // list didn't arrive.
  const reply = await lookups.read(list, of)
  return !reply.ok || reply.data.length > 0
}

/** Country, state and city. Each choice empties those that depend on it. */
export const placeFields = ({ country, state, city }: Places): Field[] => [
  choice(country.name, {
    ...country,
    list: 'countries',
    brings: () => ({ [state.name]: null, [city.name]: null }),
  }),
  choice(state.name, {
    ...state,
    list: 'states',
    of: country.name,
    brings: () => ({ [city.name]: null }),
    isMissing: async (value, { parent, lookups }) => {
      const chosen = entryFrom(parent)
      return !value && (!chosen || hasEntries(lookups, 'states', chosen.id))
    },
  }),
  choice(city.name, {
    ...city,
    list: 'cities',
    of: state.name,
    saysParent: true,
    isMissing: async (value, { parent, lookups }) => {
      const chosen = entryFrom(parent)
      // Without a state no city is asked for; otherwise a country that has no states could never
      // be saved.
      return !value && chosen !== null && hasEntries(lookups, 'cities', chosen.id)
    },
  }),
]
