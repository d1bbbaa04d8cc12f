/*
 * Describes three kinds of profile record as data: a person's own details, identity papers and
 * vehicles. Saving in records.ts runs each field's `read` and then `settle`; listing runs `show`.
 * A key added to `fields` is thereby read, checked and shown without further code.
 */
import { refuse } from '../../routes'
import { typesOf } from '../lookups'
import { code, day, entryOf, flag, pastDay, required, shownAs, words } from './fields'
import { place, settlePlace } from './places'
import type { RecordKind } from './RecordKind'

const NRIC = 1

/**
 * Places are sent as `country_id` but come back as `birth_country` and `birth_country_id`, because
 * `shownAs` hands its own key to `show`.
 */
export const personalInfo: RecordKind = {
  path: 'user-personal-info',
  section: 'personal_info',
  isSingle: true,
  fields: {
    name: required(words),
    preferred_name: required(words),
    gender_id: entryOf(typesOf('user-genders')),
    title_id: entryOf(typesOf('user-titles')),
    marital_status_id: entryOf(typesOf('user-marital-statuses')),
    ethnic_id: entryOf(typesOf('user-ethnics')),
    religion_id: entryOf(typesOf('user-religions')),
    country_id: shownAs('birth_country', place.country_id),
    state_id: shownAs('birth_state', place.state_id),
    city_id: shownAs('birth_district', place.city_id),
    date_of_birth: required(pastDay),
    nationality_id: shownAs('primary_nationality', entryOf(typesOf('user-nationalities'))),
    bumiputera_status: code(0, 1),
  },
  shared: { name: 'name', preferred_name: 'preferredName', date_of_birth: 'birthday', attachment: 'picture' },
  pictureName: 'attachment_name',
  settle: settlePlace,
}

export const identifications: RecordKind = {
  path: 'user-identification',
  section: 'identification_info',
  fields: {
    identification_type_id: shownAs('type', required(entryOf(typesOf('identification-types')))),
    id_number: required(words),
    date_of_expiry: day,
    issued_by: words,
  },
  settle: (values) => {
    // The fields have been read by now, so the type is a numeric id and an empty `issued_by` is
    // null: type 2 without it is refused, while type 1 loses both values even if they were sent.
    if (values.identification_type_id === NRIC) Object.assign(values, { date_of_expiry: null, issued_by: null })
    else if (!values.date_of_expiry || !values.issued_by) throw refuse('Please say who issued this, and until when.')
  },
}

/**
 * `type` has to be filled in everywhere, the next three only where the company shows the field of
 * that name.
 */
export const vehicles: RecordKind = {
  path: 'user-vehicle-info',
  section: 'vehicle_info',
  none: 'You have no vehicle on record yet.',
  fields: {
    type: required(code(1, 2)),
    brand: required(words, 'vehicle_brand'),
    model: required(words, 'vehicle_model'),
    registration_number: required(words, 'vehicle_registration_number'),
    is_primary: flag,
  },
  primary: 'is_primary',
}
