/*
 * Holds the sample profile of one person as plain data. AINA pairs a kind of record with values
 * under that kind's field keys, and a kind may come more than once, as vehicles and dependents do.
 * Most choices from lookup lists are found by name when the module loads, so they follow a
 * reordered list, and a name that no list has throws at once. AINA_SAYS is keyed by the name of a
 * custom field, so renaming a field there needs the same change here. A choice is answered with
 * the option's number as text: '3' for 'Best Time to Call' is 'Evening'.
 */
import { banks, beneficiaryRelationships, countries, idOf, taxBranches, typesOf } from '../lookups'
import { bankAccounts, previousIncome } from './compensation'
import { personalContacts } from './contacts'
import type { CustomValue } from './customFields'
import { identifications, vehicles } from './details'
import { beneficiaries, dependents, spouses } from './family'
import type { RecordKind, Values } from './RecordKind'

/**
 * Looked up once and used by several records below. With the present list this is 1 and FEMALE is
 * 2; after a reordering both would still be right.
 */
const MALE = idOf(typesOf('user-genders'), 'Male')
const FEMALE = idOf(typesOf('user-genders'), 'Female')
/**
 * Spread into the spouse and the dependents, while the beneficiary takes only `nationality_id`,
 * having no country of birth. That id is written out as a number and agrees with 'Malaysian'
 * standing first in 'user-nationalities', so it has to be changed by hand if the list is
 * reordered. The country is looked up by name and needs no such care.
 */
const MALAYSIAN = { nationality_id: 1, birth_country_id: idOf(countries, 'Malaysia') }

/** What Aina's profile holds beyond that of others. */
export const AINA: [kind: RecordKind, values: Values][] = [
  [
    identifications,
    {
      identification_type_id: idOf(typesOf('identification-types'), 'Passport'),
      id_number: 'A50213377',
      date_of_expiry: '2031-08-14',
      issued_by: 'Jabatan Imigresen Malaysia',
    },
  ],
  [vehicles, { type: 1, brand: 'Kancil Motor', model: 'Seri 1.3', registration_number: 'WXY 4821', is_primary: 1 }],
  [vehicles, { type: 2, brand: 'Layang', model: 'Angin 125', registration_number: 'BKA 1170', is_primary: 0 }],
  [
    personalContacts,
    {
      contact_type_id: idOf(typesOf('user-contact-types'), 'Home'),
      contact_no: '03-7956 2210',
      email: 'keluarga.rahman@surat.example',
    },
  ],
  [
    bankAccounts,
    {
      account_name: 'Nur Aina binti Rahman',
      account_number: '514022887310',
      bank_id: idOf(banks, 'Nusa Bank'),
      attachment: '/pages/pictures/receipt.png',
    },
  ],
  [
    previousIncome,
    {
      from_date: '2024-01-01',
      to_date: '2024-09-30',
      total_gross_remuneration: 27900.5,
      total_epf_contribution: 3069,
      total_income_tax_deducted: 412.75,
    },
  ],
  [
    spouses,
    {
      ...MALAYSIAN,
      name: 'Muhammad Irfan bin Salleh',
      relationship_type_id: 1,
      gender_id: MALE,
      date_of_birth: '1989-06-15',
      id_number: '890615-10-5127',
      email: 'irfan.salleh@surat.example',
      contact_number: '017-662 9043',
      passport_number: 'A48810254',
      country_of_issuance: idOf(countries, 'Malaysia'),
      income_tax_number: 'SG 20771940030',
      income_tax_branch_id: idOf(taxBranches, 'Petaling Jaya'),
      epf_number: '18837206',
      is_employed: 1,
      employer_name: 'Klinik Pergigian Damai',
      designation: 'Senior Dentist',
      occupation: 'Dentist',
    },
  ],
  [
    dependents,
    {
      ...MALAYSIAN,
      name: 'Rahman bin Hussin',
      relationship_type_id: 1,
      gender_id: MALE,
      date_of_birth: '1958-02-28',
      id_number: '580228-03-5519',
      contact_number: '03-7956 2210',
      marital_status_id: 5,
      is_disabled: 1,
      employment_status_id: 5,
    },
  ],
  [
    dependents,
    {
      ...MALAYSIAN,
      name: 'Nur Hana binti Muhammad Irfan',
      relationship_type_id: 2,
      gender_id: FEMALE,
      date_of_birth: '2016-11-03',
      id_number: '161103-10-0884',
      marital_status_id: 1,
      employment_status_id: 2,
      start_date: '2023-03-20',
      end_date: '2028-12-31',
      institution_type_id: 1,
    },
  ],
  [
    beneficiaries,
    {
      name: 'Muhammad Irfan bin Salleh',
      relationship_type_id: idOf(beneficiaryRelationships, 'Spouse'),
      gender_id: MALE,
      date_of_birth: '1989-06-15',
      id_number: '890615-10-5127',
      nationality_id: MALAYSIAN.nationality_id,
      email: 'irfan.salleh@surat.example',
      contact_number: '017-662 9043',
    },
  ],
]

/** Her answers to what the company asks, by the name of the field. */
export const AINA_SAYS: Record<string, CustomValue> = {
  'Last Medical Check-Up': {
    value: '5 Jan 2024',
    file: { address: '/pages/files/medical-certificate.pdf', size: 870 },
  },
  'Medical Card': { value: 'MC 7731-02', file: { address: '/pages/pictures/medical-card.png', size: 3761 } },
  'Driving Licence Class': { value: '2' },
  'Parking Sticker': { value: 'B2-114' },
  'Last Fire Drill': { value: '12 Mar 2025' },
  Extension: { value: '214' },
  'Best Time to Call': { value: '3' },
  'Nearest Hospital': { value: 'Hospital Seri Setia' },
  'Account Since': { value: '1 Jul 2019' },
  'Previous Employer': { value: 'Percetakan Kilat' },
  Anniversary: { value: '20 Dec 2014' },
  'School Bus': { value: '1' },
  'Share in Per Cent': { value: '100' },
}
