/*
 * Keeps the lists of choices for the profile's forms and describes one entry of them. The two
 * halves don't meet here: the slice stores each list as it came, and `lookupEntry` is for the code
 * that reads one.
 */
import { id, maybe, record, text, type ValueOf } from '../api/readers'
import { data } from './rules'
import { slice } from './slice'

/** One choice of a list that the server keeps for the profile's forms. */
export const lookupEntry = record({
  id,
  name: text,
  /** Banks have one. */
  code: maybe(text),
})
export type LookupEntry = ValueOf<typeof lookupEntry>

const initial = {
  contactTypes: [] as unknown,
  addressTypes: [] as unknown,
  relationshipTypes: [] as unknown,
  userTitleTypes: [] as unknown,
  genderTypes: [] as unknown,
  maritalStatus: [] as unknown,
  religionTypes: [] as unknown,
  ethnicTypes: [] as unknown,
  nationalityTypes: [] as unknown,
}

/**
 * Each list has a call and a field of its own, so they may arrive in any order. None has a `fail`:
 * a refused call leaves its list as it was, empty at first.
 */
export const typesReducer = slice(initial, {
  TYPES_GET_CONTACT_TYPES: data('contactTypes'),
  TYPES_GET_ADDRESS_TYPES: data('addressTypes'),
  TYPES_GET_RELATIONSHIP_TYPES: data('relationshipTypes'),
  TYPES_GET_USER_TITLES: data('userTitleTypes'),
  TYPES_GET_USER_GENDER_TYPES: data('genderTypes'),
  TYPES_GET_USER_MARITAL_STATUS: data('maritalStatus'),
  TYPES_GET_USER_RELIGION: data('religionTypes'),
  TYPES_GET_USER_ETHNIC_TYPES: data('ethnicTypes'),
  TYPES_GET_USER_NATIONALITIES: data('nationalityTypes'),
})
