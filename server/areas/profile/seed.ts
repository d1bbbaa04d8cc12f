/*
 * Builds the profile that a company starts with: a list of records, and a map from each person to
 * the answers for the custom fields. The values are worked out from the name, username, id,
 * birthday and employer of a person, so nothing is drawn at random. createProfile walks the people
 * in their order, gathers the seeds of each from newcomer, laterPapers and AINA, and passes them
 * on to addRecord one by one. That order matters, because each person's emergency contact is the
 * one who stands before them.
 */
import dayjs from 'dayjs'

import { type Person, personNamed } from '../../people'
import { banks, idOf, placeOf, taxBranches, typesOf } from '../lookups'
import { AINA, AINA_SAYS } from './aina'
import { bankAccounts, statutoryInfo } from './compensation'
import { addresses, emergencyContacts, personalContacts, workContacts } from './contacts'
import { CUSTOM_FIELDS, type CustomValue } from './customFields'
import { identifications, personalInfo } from './details'
import type { RecordKind, Values } from './RecordKind'
import { addRecord, type Profile } from './records'

/**
 * A seed names no person. createProfile adds the one it is at, which lets AINA be a plain list.
 */
type Seed = [kind: RecordKind, values: Values]

/** Names tell enough to make up the rest. */
const BACKGROUNDS: [name: RegExp, ethnic: string, religion: string, nationality: string][] = [
  [/ (Tamang|Gurung)$/, 'Other', 'Hinduism', 'Nepalese'],
  [/ (Singh|Kaur) a\//, 'Indian', 'Sikhism', 'Malaysian'],
  [/ a\/[lp] /, 'Indian', 'Hinduism', 'Malaysian'],
  [/ bin(ti)? /, 'Malay', 'Islam', 'Malaysian'],
  [/ anak /, 'Iban', 'Christianity', 'Malaysian'],
  [/ (Majalap|Gontian|Lojiwin)$/, 'Kadazan', 'Christianity', 'Malaysian'],
  [/ (Fernandez|D'Souza|Lian)$/, 'Other', 'Christianity', 'Malaysian'],
  [/./, 'Chinese', 'Buddhism', 'Malaysian'],
]
/**
 * Must be spelled as in the second column of BACKGROUNDS. An ethnic group that is not here gives a
 * bumiputera_status of 0.
 */
const BUMIPUTERA = ['Malay', 'Iban', 'Kadazan']
/**
 * Usernames of women whose names hold neither "binti" nor "a/p". Whoever is missed by both tests
 * counts as a man, in the title and gender as well as in the last digit of the nric.
 */
const WOMEN =
  'mei grace theresa xinyi melissa sookfun evelyn pohling hannah yeeling rosalind lina siewhoon maria'.split(' ')

const isWoman = ({ name, username }: Person) => / (binti|a\/p) /.test(name) || WOMEN.includes(username)

function personalValues(person: Person): Values {
  // The first row that fits wins, so the order of the rows counts: a name with " Singh a/l " must
  // meet the row for Sikhs before the wider one for " a/l ". The last row fits whatever the others
  // let through.
  const [, ethnic = '', religion = '', nationality = ''] = BACKGROUNDS.find(([name]) => name.test(person.name)) ?? []
  return {
    title_id: idOf(typesOf('user-titles'), isWoman(person) ? 'Ms' : 'Mr'),
    gender_id: idOf(typesOf('user-genders'), isWoman(person) ? 'Female' : 'Male'),
    marital_status_id: idOf(typesOf('user-marital-statuses'), person.username === 'aina' ? 'Married' : 'Single'),
    ethnic_id: idOf(typesOf('user-ethnics'), ethnic),
    religion_id: idOf(typesOf('user-religions'), religion),
    nationality_id: idOf(typesOf('user-nationalities'), nationality),
    bumiputera_status: BUMIPUTERA.includes(ethnic) ? 1 : 0,
    ...placeOf('Kuala Lumpur'),
  }
}

/** The number starts with the birthday, and its last digit is odd for men. */
const nric = (person: Person) =>
  `${dayjs(person.birthday).format('YYMMDD')}-14-${5000 + 2 * person.id + (isWoman(person) ? 0 : 1)}`

/**
 * Decides the town and postal code of a home and the branch for income tax, which therefore agree
 * with each other.
 */
const isOfFoods = ({ employer }: Person) => employer.code === 'CEF'

/**
 * The id serves as the house number, so two people never share an address.
 */
const home = (person: Person): Values => ({
  address: `${person.id} Jalan Kenanga 4`,
  ...placeOf(isOfFoods(person) ? 'Petaling Jaya' : 'Kuching'),
  postal_code: isOfFoods(person) ? '46000' : '93450',
})

/**
 * What each person has from the start. The nric comes from birthday, id and gender: a woman with
 * the id 7, born on 14 May 1990, gets 900514-14-5014, and a man 900514-14-5015. Its last part
 * keeps to four digits for ids below 2500. The address of the friend follows the friend's
 * employer, not the person's.
 */
const newcomer = (person: Person, friend: Person): Seed[] => [
  [personalInfo, personalValues(person)],
  [identifications, { identification_type_id: 1, id_number: nric(person) }],
  [workContacts, {}],
  [
    emergencyContacts,
    {
      name: friend.name,
      contact_relationship_id: idOf(typesOf('relationship-types'), 'Friend'),
      contact_no: friend.phone ?? null,
      email: friend.email,
      ...home(friend),
    },
  ],
]

/** What Human Resources ask for later. */
const laterPapers = (person: Person): Seed[] => [
  [
    personalContacts,
    { contact_type_id: 1, contact_no: `019-${3000000 + person.id * 4127}`, email: `${person.username}@surat.example` },
  ],
  [addresses, { address_type_id: 1, ...home(person) }],
  [
    bankAccounts,
    {
      account_name: person.name,
      account_number: String(164000000000 + person.id * 7104233),
      bank_id: idOf(banks, 'Bank Merdeka'),
    },
  ],
  [
    statutoryInfo,
    {
      contribute_to_epf: 1,
      epf_number: String(17000000 + person.id * 5209),
      epf_contribution: 11,
      contribute_to_socso: 1,
      socso_number: nric(person).replaceAll('-', ''),
      contribute_to_eis: 1,
      income_tax_number: `SG ${20400000000 + person.id * 913370}`,
      income_tax_branch_id: idOf(taxBranches, isOfFoods(person) ? 'Petaling Jaya' : 'Kuching'),
    },
  ],
]

const HOUSE_RULES = { address: '/pages/files/house-rules.pdf', size: 830 }

/**
 * The keys must match the names in CUSTOM_FIELDS to the letter. One that matches none is dropped
 * without a word.
 */
const EVERYBODY_SAYS: Record<string, CustomValue> = {
  'T-Shirt Size': { value: '2' },
  'Access Card': { value: 'Blue' },
  Meals: { value: '1' },
  'Bus Stop': { value: 'Taman Jaya' },
  'House Rules': { value: 'Read and signed', file: HOUSE_RULES },
}

/**
 * The map has the field itself as its key, not its name, and holds an entry for each field, with
 * null where nothing was said. People share the answer objects, so replace an answer rather than
 * change it in place.
 */
const customValues = (said: Record<string, CustomValue>) =>
  new Map(CUSTOM_FIELDS.map((field) => [field, said[field.name] ?? { value: null }]))

export function createProfile(people: Person[]): Profile {
  const profile: Profile = { records: [], customValues: new Map() }
  people.forEach((person, index) => {
    const isAina = person.username === 'aina'
    // The first person has nobody before them, and gets Mei as their friend.
    const records = newcomer(person, people[index - 1] ?? personNamed(people, 'mei'))
    // Farid keeps only the records of a newcomer, and so has no personal contact, address, bank
    // account or statutory information.
    if (person.username !== 'farid') records.push(...laterPapers(person))
    if (isAina) records.push(...AINA)
    // The values are copied because AINA is a constant of its module: without the copy, two
    // profiles would start from the same objects.
    for (const [kind, values] of records) addRecord(profile, { kind, person, values: { ...values } })
    // Her own answers come last and win over the common ones. Where she says nothing, the common
    // answer stays.
    profile.customValues.set(person, customValues(isAina ? { ...EVERYBODY_SAYS, ...AINA_SAYS } : EVERYBODY_SAYS))
  })
  return profile
}
