import dayjs from 'dayjs'

import { type Person, personNamed } from '../../people'
import { cities, typesOf } from '../lookups'
import { addresses, emergencyContacts, personalContacts, workContacts } from './contacts'
import { CUSTOM_FIELDS, type CustomValue } from './customFields'
import { identifications, personalInfo, vehicles } from './details'
import type { Entry } from './fields'
import type { RecordKind, Values } from './RecordKind'
import { addRecord, type Profile } from './records'

type Seed = [kind: RecordKind, values: Values]

function idOf(entries: Entry[], name: string): number {
  const entry = entries.find((one) => one.name === name)
  if (!entry) throw new Error(`No list has ${name}`)
  return entry.id
}

function placeOf(name: string): Values {
  const city = cities.find((one) => one.name === name)
  if (!city) throw new Error(`No state has ${name}`)
  return { country_id: city.state.country.id, state_id: city.state.id, city_id: city.id }
}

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
const BUMIPUTERA = ['Malay', 'Iban', 'Kadazan']
const WOMEN =
  'mei grace theresa xinyi melissa sookfun evelyn pohling hannah yeeling rosalind lina siewhoon maria'.split(' ')

const isWoman = ({ name, username }: Person) => / (binti|a\/p) /.test(name) || WOMEN.includes(username)

function personalValues(person: Person): Values {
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

const everybody = (person: Person, friend: Person): Seed[] => [
  [personalInfo, personalValues(person)],
  [identifications, { identification_type_id: 1, id_number: nric(person) }],
  [workContacts, {}],
  [
    personalContacts,
    { contact_type_id: 1, contact_no: `019-${3000000 + person.id * 4127}`, email: `${person.username}@surat.example` },
  ],
  [
    addresses,
    {
      address_type_id: 1,
      address: `${person.id} Jalan Kenanga 4`,
      ...placeOf(person.employer.code === 'CEF' ? 'Petaling Jaya' : 'Kuching'),
      postal_code: person.employer.code === 'CEF' ? '46000' : '93450',
    },
  ],
  [
    emergencyContacts,
    {
      name: friend.name,
      contact_relationship_id: idOf(typesOf('relationship-types'), 'Friend'),
      contact_no: friend.phone ?? null,
      email: friend.email,
    },
  ],
]

const AINA: Seed[] = [
  [
    identifications,
    {
      identification_type_id: 2,
      id_number: 'A50213377',
      date_of_expiry: '2031-08-14',
      issued_by: 'Jabatan Imigresen Malaysia',
    },
  ],
  [vehicles, { type: 1, brand: 'Kancil Motor', model: 'Seri 1.3', registration_number: 'WXY 4821', is_primary: 1 }],
  [vehicles, { type: 2, brand: 'Layang', model: 'Angin 125', registration_number: 'BKA 1170', is_primary: 0 }],
  [personalContacts, { contact_type_id: 2, contact_no: '03-7956 2210', email: 'keluarga.rahman@surat.example' }],
]

const HOUSE_RULES = { address: '/pages/files/house-rules.pdf', size: 830 }

const EVERYBODY_SAYS: Record<string, CustomValue> = {
  'T-Shirt Size': { value: '2' },
  'Access Card': { value: 'Blue' },
  Meals: { value: '1' },
  'Bus Stop': { value: 'Taman Jaya' },
  'House Rules': { value: 'Read and signed', file: HOUSE_RULES },
}

const AINA_SAYS: Record<string, CustomValue> = {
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
}

const customValues = (said: Record<string, CustomValue>) =>
  new Map(CUSTOM_FIELDS.map((field) => [field, said[field.name] ?? { value: null }]))

export function createProfile(people: Person[]): Profile {
  const profile: Profile = { records: [], customValues: new Map() }
  people.forEach((person, index) => {
    const isAina = person.username === 'aina'
    const friend = people[index - 1] ?? personNamed(people, 'mei')
    for (const [kind, values] of [...everybody(person, friend), ...(isAina ? AINA : [])]) {
      addRecord(profile, { kind, person, values })
    }
    profile.customValues.set(person, customValues(isAina ? { ...EVERYBODY_SAYS, ...AINA_SAYS } : EVERYBODY_SAYS))
  })
  return profile
}
