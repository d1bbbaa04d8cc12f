/*
 * Chains three choices, so that states are read for the chosen country and cities for the chosen
 * state.
 */
import { choice, hasEntries, type ListOptions, NOT_YET } from './choice'
import { entryFrom } from './choiceField'
import type { Field } from './Field'

type PlaceOptions = Omit<ListOptions, 'list' | 'dependsOn' | 'brings' | 'isMissing'> & { name: string }

interface Places {
  country: PlaceOptions
  state: PlaceOptions
  city: PlaceOptions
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
    dependsOn: country.name,
    // Not null: `settle` and the input take over an only city just for NOT_YET, and only if the
    // options say `choosesOnlyOne`.
    brings: () => ({ [city.name]: NOT_YET }),
    isMissing: async (value, { parent, isParentShown, lookups }) => {
      const chosen = entryFrom(parent)
      // With a country, an empty state is missing unless that country's list came back empty;
      // without one, only while the country shows.
      return !value && (chosen ? hasEntries(lookups, 'states', chosen.id) : isParentShown)
    },
  }),
  choice(city.name, {
    ...city,
    list: 'cities',
    dependsOn: state.name,
    saysParent: true,
    isMissing: async (value, { parent, lookups }) => {
      const chosen = entryFrom(parent)
      // Without a state the city isn't missing.
      return !value && chosen !== null && hasEntries(lookups, 'cities', chosen.id)
    },
  }),
]
