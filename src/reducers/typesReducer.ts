import type { Id } from '../api/byValue'
import { data } from './rules'
import { slice } from './slice'

/** One choice of a list that the server keeps for the profile's forms. */
export interface LookupEntry {
  id: Id
  name: string
  /** Banks have one. */
  code?: string
}

export const noEntries: LookupEntry[] = []

const initial = {
  contactTypes: noEntries,
  addressTypes: noEntries,
  relationshipTypes: noEntries,
  userTitleTypes: noEntries,
  genderTypes: noEntries,
  maritalStatus: noEntries,
  religionTypes: noEntries,
  ethnicTypes: noEntries,
  nationalityTypes: noEntries,
}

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
