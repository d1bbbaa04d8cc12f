/*
 * Describes the records of spouses, dependents and beneficiaries. All three start from the same
 * fields about a relative, named after their section so that the company's settings can hide each
 * one separately, and then add or replace some. Their age is worked out whenever they are listed.
 */
import dayjs from 'dayjs'

import { today } from '../../clock'
import { beneficiaryRelationships, countries, entries, taxBranches, typesOf } from '../lookups'
import { day, email, entryOf, type Field, flag, pastDay, phone, required, words } from './fields'
import type { RecordKind, Values } from './RecordKind'

/**
 * Counts whole years up to today by the server's own clock, so the age goes up on the birthday
 * itself.
 */
export const ageOf = (birthday: string) => dayjs(today()).diff(birthday, 'years')

/**
 * The age isn't stored, so it can't fall behind. A birth date may be missing where the company
 * hides that field, and then the age is null.
 */
const showAge = ({ date_of_birth }: Values) => ({ age: date_of_birth ? ageOf(String(date_of_birth)) : null })

/** What is known of everybody, whoever it is. */
const relative = (section: string, relationships: Field): RecordKind['fields'] => ({
  name: required(words, `${section}_legal_name`),
  relationship_type_id: required(relationships, `${section}_relationship`),
  gender_id: required(entryOf(typesOf('user-genders')), `${section}_gender`),
  date_of_birth: required(pastDay, `${section}_date_of_birth`),
  id_number: words,
  nationality_id: entryOf(typesOf('user-nationalities')),
  email,
  contact_number: phone,
})

/**
 * `country_of_issuance` has no `_id`, yet `entryOf` still replies with two keys: the name under
 * this one and the id under `country_of_issuance_id`.
 */
const FOREIGNER: RecordKind['fields'] = {
  birth_country_id: entryOf(countries),
  passport_number: words,
  country_of_issuance: entryOf(countries),
  is_disabled: flag,
}

export const spouses: RecordKind = {
  path: 'user-spouses',
  section: 'spouses_details',
  none: 'You have no spouse on record yet.',
  fields: {
    ...relative('spouses_details', entryOf(entries(['Husband', 'Wife']))),
    ...FOREIGNER,
    epf_number: words,
    income_tax_number: words,
    income_tax_branch_id: entryOf(taxBranches),
    use_old_ic: flag,
    old_ic_number: words,
    is_employed: flag,
    employer_name: words,
    designation: words,
    occupation: words,
  },
  derive: showAge,
}

/**
 * The ids are written out because 3 is skipped. They are what requests send and records keep, so
 * renumbering would change the meaning of saved records.
 */
const EMPLOYMENT = [
  { id: 1, name: 'Employed' },
  { id: 2, name: 'Student' },
  { id: 4, name: 'Unemployed' },
  { id: 5, name: 'Not Applicable' },
]
const INSTITUTIONS = [
  'Primary School',
  'Secondary School',
  'Vocational School',
  'Foundation/Matriculation/Preparatory Courses',
  'College/University',
]

export const dependents: RecordKind = {
  path: 'user-dependents',
  section: 'dependents_details',
  fields: {
    ...relative('dependents_details', entryOf(entries(['Parent', 'Child']))),
    ...FOREIGNER,
    marital_status_id: entryOf(entries(['Single', 'Married', 'Separated', 'Divorced', 'Widowed'])),
    employment_status_id: required(entryOf(EMPLOYMENT), 'dependents_details_employment_status'),
    start_date: day,
    end_date: day,
    institution_type_id: entryOf(entries(INSTITUTIONS)),
  },
  derive: showAge,
}

/**
 * The three keys after the spread replace those of `relative`, which leaves them optional. They
 * must stay below it, or the optional ones would win.
 */
export const beneficiaries: RecordKind = {
  path: 'user-beneficiaries',
  section: 'beneficiaries_details',
  fields: {
    ...relative('beneficiaries_details', entryOf(beneficiaryRelationships)),
    id_number: required(words, 'beneficiaries_details_national_id'),
    email: required(email, 'beneficiaries_details_email'),
    contact_number: required(phone, 'beneficiaries_details_contact_number'),
  },
  derive: showAge,
}
