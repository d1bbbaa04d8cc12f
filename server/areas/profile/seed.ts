import type { Person } from '../../people'
import { personalInfo, type RecordKind, type Values, vehicles } from './kinds'
import { addRecord, type Profile } from './records'

const KUALA_LUMPUR = { country_id: 1, state_id: 113, city_id: 11300 }

const isWoman = ({ name }: Person) => /binti|a\/p|Nur|Dayang/.test(name) || /(Ling|Yi|Fun|Min|Wen|Hoon)$/.test(name)

const about = (person: Person): [RecordKind, Values][] => [
  [
    personalInfo,
    {
      title_id: isWoman(person) ? 2 : 1,
      gender_id: isWoman(person) ? 2 : 1,
      marital_status_id: 1 + (person.id % 2),
      ethnic_id: 1,
      religion_id: 1,
      nationality_id: 1,
      bumiputera_status: 1,
      ...KUALA_LUMPUR,
    },
  ],
]

const AINA: [RecordKind, Values][] = [
  [vehicles, { type: 1, brand: 'Perodua', model: 'Myvi', registration_number: 'WXY 4821', is_primary: 1 }],
  [vehicles, { type: 2, brand: 'Modenas', model: 'Kriss', registration_number: 'BKA 1170', is_primary: 0 }],
]

export function createProfile(people: Person[]): Profile {
  const profile: Profile = { records: [] }
  for (const person of people) {
    for (const [kind, values] of [...about(person), ...(person.username === 'aina' ? AINA : [])]) {
      addRecord(profile, { kind, person, values })
    }
  }
  return profile
}
