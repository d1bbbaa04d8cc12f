import { useRef, useState } from 'react'

import { financialsActionExecute } from '../../../actions/financials'
import { locationsActionExecute } from '../../../actions/locations'
import { typesActionExecute } from '../../../actions/types'
import { userActionExecute } from '../../../actions/user'
import type { Id } from '../../../api/byValue'
import { list } from '../../../api/readers'
import { as, type Reply } from '../../../api/reply'
import { type Call, useCall } from '../../../api/useCall'
import { type LookupEntry, lookupEntry } from '../../../reducers/typesReducer'

/** The lists that the server keeps for the fields of forms. */
const lists = {
  titles: (call: Call) => call(typesActionExecute, 'get_all_user_titles'),
  genders: (call: Call) => call(typesActionExecute, 'get_all_gender_types'),
  maritalStatuses: (call: Call) => call(typesActionExecute, 'get_all_marital_status'),
  religions: (call: Call) => call(typesActionExecute, 'get_all_religion_types'),
  ethnicGroups: (call: Call) => call(typesActionExecute, 'get_all_ethnic_types'),
  nationalities: (call: Call) => call(typesActionExecute, 'get_all_nationality_types'),
  contactTypes: (call: Call) => call(typesActionExecute, 'get_all_contact_types'),
  addressTypes: (call: Call) => call(typesActionExecute, 'get_all_address_types'),
  relationships: (call: Call) => call(typesActionExecute, 'get_all_relationship_types'),
  identificationTypes: (call: Call) => call(userActionExecute, 'get_userIdentification_type'),
  beneficiaryRelationships: (call: Call) => call(userActionExecute, 'get_userBeneficiaryRelationshipType'),
  banks: (call: Call) => call(financialsActionExecute, 'get_all_banks'),
  taxBranches: (call: Call) => call(locationsActionExecute, 'get_all_income_tax_branches'),
  countries: (call: Call) => call(locationsActionExecute, 'get_all_countries'),
  states: (call: Call, country?: Id) => call(locationsActionExecute, 'get_all_states', { id: country }),
  cities: (call: Call, state?: Id) => call(locationsActionExecute, 'get_all_cities', { id: state }),
}

export type LookupName = keyof typeof lists

export interface Lookups {
  /** Reads a list once for the form. One that couldn't be read is asked for again. */
  read: (name: LookupName, of?: Id) => Promise<Reply<LookupEntry[]>>
  /** How reading it went; nothing until then. */
  known: (name: LookupName, of?: Id) => Reply<LookupEntry[]> | undefined
}

/** The lists of one form. Those of another country or state are lists of their own, so no late reply takes their place. */
export function useLookups(): Lookups {
  const { call } = useCall()
  const [replies, setReplies] = useState<Record<string, Reply<LookupEntry[]> | undefined>>({})
  const reading = useRef(new Map<string, Promise<Reply<LookupEntry[]>>>())

  async function start(name: LookupName, of: Id | undefined, key: string) {
    // A failure is forgotten as soon as the list is asked for again.
    setReplies((before) => (before[key] ? { ...before, [key]: undefined } : before))
    const reply = await lists[name](call, of).then(as(list(lookupEntry)))
    if (!reply.ok) reading.current.delete(key)
    setReplies((before) => ({ ...before, [key]: reply }))
    return reply
  }

  return {
    read(name, of) {
      const key = `${name} ${of}`
      const known = reading.current.get(key) ?? start(name, of, key)
      reading.current.set(key, known)
      return known
    },
    known: (name, of) => replies[`${name} ${of}`],
  }
}
