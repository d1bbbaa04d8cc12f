/*
 * Describes how people and those close to them can be reached: at work, privately, by post and in
 * an emergency. The two kinds with a place share its fields and settlePlace, so a rule changed
 * there holds for both.
 */
import { refuse } from '../../routes'
import { typesOf } from '../lookups'
import { email, entryOf, phone, required, shownAs, words } from './fields'
import { place, settlePlace } from './places'
import type { RecordKind } from './RecordKind'

export const workContacts: RecordKind = {
  path: 'user-work-contacts',
  section: 'work_contact',
  fields: { contact_no: required(phone), email: required(email) },
  shared: { contact_no: 'phone', email: 'email' },
  // People sign in with it.
  settle: (values, { company, person }) => {
    // The person's own address is left out of the comparison, so saving it unchanged works. The
    // refusal is thrown because settle returns nothing.
    if (company.people.some((other) => other !== person && other.email === values.email)) {
      throw refuse('A colleague has this e-mail address.')
    }
  },
  // The address is the employer's and can't be edited here.
  derive: (_, { employer }) => ({ address: employer.address }),
}

export const personalContacts: RecordKind = {
  path: 'user-personal-contacts',
  section: 'personal_contact',
  fields: {
    contact_type_id: required(entryOf(typesOf('user-contact-types'))),
    contact_no: required(phone),
    email: required(email, 'personal_contact_email_address'),
  },
}

/**
 * `country_id` has to follow the spread of `place`, since the later key replaces the optional one.
 */
export const addresses: RecordKind = {
  path: 'user-addresses',
  section: 'personal_contact',
  fields: {
    address_type_id: required(entryOf(typesOf('address-types'))),
    address: required(words),
    ...place,
    country_id: required(place.country_id, 'personal_address_country'),
    postal_code: required(words, 'personal_address_postcode'),
  },
  settle: settlePlace,
}

/**
 * Only the name must be given; unlike in `addresses`, the country and postcode may stay empty.
 */
export const emergencyContacts: RecordKind = {
  path: 'user-emergency-contacts',
  section: 'emergency_contact',
  fields: {
    name: required(words),
    contact_relationship_id: shownAs('relationship', entryOf(typesOf('relationship-types'))),
    contact_no: phone,
    email,
    address: words,
    ...place,
    postal_code: words,
  },
  settle: settlePlace,
}
