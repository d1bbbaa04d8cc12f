import type { Person } from '../../people'
import { refuse } from '../../routes'
import { cities, countries, states, typesOf } from '../lookups'
import { code, entryOf, type Field, flag, pastDay, required, shownAs, type Value, words } from './fields'

export type Values = Record<string, Value>

/** One kind of record that people have in their profile. */
export interface RecordKind {
  /** Below "v1/users/". */
  path: string
  /** The section of the profile in which the records stand. */
  section: string
  /** By the keys of requests. */
  fields: Record<string, Field>
  /** Fields that are known outside the profile too: where a person keeps them. */
  shared?: Record<string, keyof Person>
  /** A picture comes as `attachment`, and its name under this key. */
  pictureName?: string
  /** Only one of a person's records can have this set. */
  onlyOne?: string
  /** Refuses values that don't go together, or changes them so that they do. */
  settle?: (values: Values) => void
}

const PLACE = {
  country_id: entryOf(countries),
  state_id: entryOf(states),
  city_id: entryOf(cities),
}

function settlePlace({ country_id, state_id, city_id }: Values) {
  const state = states.find(({ id }) => id === state_id)
  const city = cities.find(({ id }) => id === city_id)
  if (state && state.country.id !== country_id) throw refuse(`${state.name} lies in another country.`)
  if (city && city.state.id !== state_id) throw refuse(`${city.name} lies in another state.`)
}

export const personalInfo: RecordKind = {
  path: 'user-personal-info',
  section: 'personal_info',
  fields: {
    name: required(words),
    preferred_name: required(words),
    gender_id: entryOf(typesOf('user-genders')),
    title_id: entryOf(typesOf('user-titles')),
    marital_status_id: entryOf(typesOf('user-marital-statuses')),
    ethnic_id: entryOf(typesOf('user-ethnics')),
    religion_id: entryOf(typesOf('user-religions')),
    country_id: shownAs('birth_country', PLACE.country_id),
    state_id: shownAs('birth_state', PLACE.state_id),
    city_id: shownAs('birth_district', PLACE.city_id),
    date_of_birth: required(pastDay),
    nationality_id: shownAs('primary_nationality', entryOf(typesOf('user-nationalities'))),
    bumiputera_status: code(0, 1),
  },
  shared: { name: 'name', preferred_name: 'preferredName', date_of_birth: 'birthday', attachment: 'picture' },
  pictureName: 'attachment_name',
  settle: settlePlace,
}

export const vehicles: RecordKind = {
  path: 'user-vehicle-info',
  section: 'vehicle_info',
  fields: {
    type: required(code(1, 2)),
    brand: required(words, 'vehicle_brand'),
    model: required(words, 'vehicle_model'),
    registration_number: required(words, 'vehicle_registration_number'),
    is_primary: flag,
  },
  onlyOne: 'is_primary',
}
