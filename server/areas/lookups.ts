/*
 * Numbers lists of names and serves them as the choices of forms, while idOf and placeOf let other
 * modules find a number by its name. An id comes from the position in its list, and those of
 * states and cities also contain the id of what they lie in. Putting a name anywhere but at the
 * end therefore renumbers the ones after it, and any id written out or stored elsewhere would then
 * mean something else.
 */
import { ok, type Routes } from '../routes'

export interface Entry {
  id: number
  name: string
}

/**
 * Ids run on from `firstId`: 'Mobile', 'Home' and 'Other' become 1, 2 and 3 by default.
 */
export const entries = (names: string[], firstId = 1) => names.map((name, index) => ({ id: firstId + index, name }))

/**
 * Each key is also the last part of a route's path, so renaming one changes the address that
 * clients call.
 */
const TYPES = {
  'user-contact-types': ['Mobile', 'Home', 'Other'],
  'address-types': ['Home', 'Correspondence', 'Hometown'],
  'relationship-types': ['Spouse', 'Father', 'Mother', 'Brother', 'Sister', 'Son', 'Daughter', 'Relative', 'Friend'],
  'user-titles': ['Mr', 'Ms', 'Mrs', 'Dr', 'Ir', 'Haji', 'Hajah', 'Datin', "Dato'", 'Tan Sri'],
  'user-genders': ['Male', 'Female'],
  'user-marital-statuses': ['Single', 'Married', 'Divorced', 'Widowed'],
  'user-religions': ['Islam', 'Buddhism', 'Christianity', 'Hinduism', 'Sikhism', 'Taoism', 'Other', 'None'],
  'user-ethnics': ['Malay', 'Chinese', 'Indian', 'Iban', 'Bidayuh', 'Kadazan', 'Bajau', 'Orang Asli', 'Other'],
  'user-nationalities': ['Malaysian', 'Singaporean', 'Indonesian', 'Thai', 'Nepalese', 'Indian', 'British', 'Other'],
  'identification-types': ['NRIC', 'Passport', 'Driving licence', 'Work permit'],
}

/** The entries of one of these lists. */
export const typesOf = (list: keyof typeof TYPES) => entries(TYPES[list])

const BENEFICIARIES = ['Spouse', 'Parent', 'Child', 'Sibling', 'Other']
const TAX_BRANCHES = ['Cheras', 'Ipoh', 'Johor Bahru', 'Kota Kinabalu', 'Kuching', 'Petaling Jaya', 'Pulau Pinang']
export const beneficiaryRelationships = entries(BENEFICIARIES)
export const taxBranches = entries(TAX_BRANCHES)

const BANKS = { MRD: 'Bank Merdeka', NSB: 'Nusa Bank', TKB: 'Tiong Kok Bank', SLB: 'Selat Bank', BKR: 'Bank Kerjasama' }
const CURRENCIES = {
  MYR: 'Malaysian Ringgit',
  SGD: 'Singapore Dollar',
  USD: 'US Dollar',
  IDR: 'Indonesian Rupiah',
  THB: 'Thai Baht',
  GBP: 'Pound Sterling',
}

/** Countries with their states, and the cities of those. */
const PLACES: Record<string, Record<string, string[]>> = {
  Malaysia: {
    Johor: ['Johor Bahru', 'Batu Pahat', 'Kluang', 'Muar'],
    Kedah: ['Alor Setar', 'Kulim', 'Langkawi', 'Sungai Petani'],
    Kelantan: ['Kota Bharu', 'Gua Musang', 'Tanah Merah'],
    Melaka: ['Melaka', 'Alor Gajah', 'Jasin'],
    'Negeri Sembilan': ['Seremban', 'Port Dickson', 'Nilai'],
    Pahang: ['Kuantan', 'Bentong', 'Cameron Highlands', 'Temerloh'],
    Perak: ['Ipoh', 'Kampar', 'Taiping', 'Teluk Intan'],
    Perlis: ['Kangar', 'Arau'],
    'Pulau Pinang': ['George Town', 'Bayan Lepas', 'Bukit Mertajam'],
    Sabah: ['Kota Kinabalu', 'Sandakan', 'Tawau', 'Keningau'],
    Sarawak: ['Kuching', 'Miri', 'Sibu', 'Bintulu'],
    Selangor: ['Petaling Jaya', 'Shah Alam', 'Klang', 'Subang Jaya', 'Kajang'],
    Terengganu: ['Kuala Terengganu', 'Kemaman', 'Dungun'],
    'Kuala Lumpur': ['Kuala Lumpur'],
    Labuan: ['Labuan'],
    Putrajaya: ['Putrajaya'],
  },
  Singapore: {},
  Indonesia: { Bali: ['Denpasar'], 'Jakarta Raya': ['Jakarta'], 'Sumatera Utara': ['Medan'], Riau: [] },
  Thailand: { Bangkok: ['Bangkok'], Songkhla: ['Hat Yai'] },
  Brunei: {},
  India: { Karnataka: ['Bengaluru'], 'Tamil Nadu': ['Chennai', 'Madurai'] },
  Nepal: {},
  'United Kingdom': { England: ['London', 'Manchester'], Scotland: ['Edinburgh'] },
}

export const countries = entries(Object.keys(PLACES))
/**
 * The first state of a country gets its id times 100: Johor in country 1 is 100, Selangor is 111,
 * and Bali in country 3 is 300. More than 100 states in one country would run into the ids of the
 * next.
 */
export const states = countries.flatMap((country) =>
  entries(Object.keys(PLACES[country.name] ?? {}), country.id * 100).map((state) => ({ ...state, country })),
)
/**
 * The same step again: Petaling Jaya, the first city of state 111, is 11100. Each city carries its
 * state, and that its country, so placeOf can climb up without searching.
 */
export const cities = states.flatMap((state) =>
  entries(PLACES[state.country.name]?.[state.name] ?? [], state.id * 100).map((city) => ({ ...city, state })),
)

/**
 * Numbered by position like other entries, with the key kept as `code`: NSB is the second bank and
 * gets id 2.
 */
const withCode = (names: Record<string, string>) =>
  Object.entries(names).map(([code, name], index) => ({ id: index + 1, code, name }))

export const banks = withCode(BANKS)

/**
 * Needs the exact spelling and takes the first match. It throws instead of returning undefined, so
 * a misspelt name in constants such as Aina's stops the program while it loads.
 */
export function idOf(list: Entry[], name: string): number {
  const entry = list.find((one) => one.name === name)
  if (!entry) throw new Error(`No list has ${name}`)
  return entry.id
}

/** A city with its state and country, as requests name them. */
export function placeOf(name: string) {
  // Only the city is searched for, and the first of that name wins. 'Ipoh' gives country 1, state
  // 106 and city 10600.
  const city = cities.find((one) => one.name === name)
  if (!city) throw new Error(`No state has ${name}`)
  return { country_id: city.state.country.id, state_id: city.state.id, city_id: city.id }
}

/**
 * Every list in TYPES gets its own route. States and cities are filtered by the id in the query; a
 * missing one matches nothing, since no id is 0, and the reply is an empty list. The nested
 * country or state is left out of replies.
 */
export const lookups: Routes = {
  ...Object.fromEntries(
    Object.entries(TYPES).map(([type, names]) => [`GET v1/users/types/${type}`, () => ok(entries(names))]),
  ),
  'GET v1/users/beneficiary-relationship-types': () => ok(beneficiaryRelationships),
  'GET v1/locations/income-tax-branches': () => ok(taxBranches),
  'GET v1/locations/countries': () => ok(countries),
  'GET v1/locations/states': ({ query }) =>
    ok(
      states
        .filter(({ country }) => country.id === Number(query.get('countryId')))
        .map(({ id, name }) => ({ id, name })),
    ),
  'GET v1/locations/cities': ({ query }) =>
    ok(cities.filter(({ state }) => state.id === Number(query.get('stateId'))).map(({ id, name }) => ({ id, name }))),
  'GET v1/financials/banks': () => ok(banks),
  'GET v1/financials/currencies': () => ok(withCode(CURRENCIES)),
}
