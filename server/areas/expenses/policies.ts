import dayjs from 'dayjs'

import { today } from '../../clock'
import { type Currency, IDR, MYR, SGD, THB, USD } from './money'

/** What a claim may have to carry, by the names under which the application knows them. */
export type Item = 'receipt_number' | 'merchant_name' | 'description' | 'attachment'

interface AnyPolicy {
  id: number
  name: string
  about: string
  /** The application starts with the ringgit, wherever it stands. */
  currencies: Currency[]
  required?: Item[]
  extraFields?: { name: string; isRequired: boolean }[]
  /** Whether a claim names an approved trip. A form may demand one that it was never told to ask for. */
  trip?: 'offered' | 'required' | 'demanded'
  /** Nobody can claim under it any more. */
  isArchived?: boolean
}

export interface GenericPolicy extends AnyPolicy {
  kind: 'generic'
  /** The most that the earlier forms take, in cents. */
  most?: number
}

/** What a distance pays per kilometre, in cents, up to `to` kilometres. */
export interface Band {
  currency: Currency
  to: number | null
  rate: number
}

/** What every kilometre pays on the days from `start` to `end`, both included. */
export interface DatedRate {
  id: number
  currency: Currency
  rate: number
  start: string | null
  end: string | null
  /** Too old to come with the policy; the application has to ask for it. */
  isOld?: boolean
}

export interface Vehicle {
  id: number
  name: string
  bands: Band[]
  rates: DatedRate[]
}

export interface MileagePolicy extends AnyPolicy {
  kind: 'mileage'
  /** From where to where, or only where. */
  places: 1 | 2
  /** From when until when, or only when. */
  dates: 1 | 2
  vehicles: Vehicle[]
  isDynamic: boolean
  parking: boolean
  toll: boolean
}

export interface AllowancePolicy extends AnyPolicy {
  kind: 'allowance'
  places: 1 | 2
  isPerNight: boolean
  /** Cents for a day or night. */
  rates: { currency: Currency; rate: number }[]
  /** The days only say how much can be claimed. */
  isLimit?: boolean
}

export type Policy = GenericPolicy | MileagePolicy | AllowancePolicy

export const meals: GenericPolicy = {
  id: 1,
  kind: 'generic',
  name: 'Client Meals',
  about: 'Food and drinks with clients and suppliers.',
  currencies: [MYR],
  most: 10000,
}

export const training: GenericPolicy = {
  id: 2,
  kind: 'generic',
  name: 'Training and Certification',
  about: 'Courses, examinations and books that your manager agreed to.',
  currencies: [MYR, SGD],
  required: ['receipt_number', 'merchant_name', 'description', 'attachment'],
  extraFields: [
    { name: 'Project Code', isRequired: true },
    { name: 'Cost Centre', isRequired: false },
  ],
}

export const purchases: GenericPolicy = {
  id: 3,
  kind: 'generic',
  name: 'Online Purchases',
  about: 'Advertising, software and anything else that was ordered online, in any currency.',
  currencies: [IDR, SGD, MYR, THB, USD],
  required: ['merchant_name'],
}

const conferences: GenericPolicy = {
  id: 4,
  kind: 'generic',
  name: 'Fees for Conferences, Exhibitions and Trade Fairs, Including Memberships',
  about: 'Wherever an approved trip leads.',
  currencies: [MYR, USD],
  trip: 'demanded',
}

export const season: GenericPolicy = {
  id: 5,
  kind: 'generic',
  name: 'Season Parking',
  about: 'Monthly parking at the old office.',
  currencies: [MYR],
  isArchived: true,
}

const car: Vehicle = {
  id: 1,
  name: 'Car',
  bands: [
    { currency: MYR, to: 100, rate: 60 },
    { currency: MYR, to: 200, rate: 50 },
    { currency: MYR, to: null, rate: 40 },
    { currency: SGD, to: 50, rate: 90 },
    { currency: SGD, to: null, rate: 70 },
  ],
  rates: [],
}

/** Has no rate in Singapore. */
const motorcycle: Vehicle = {
  id: 2,
  name: 'Motorcycle',
  bands: [
    { currency: MYR, to: 100, rate: 30 },
    { currency: MYR, to: null, rate: 20 },
  ],
  rates: [],
}

/** The company sold it. */
export const van: Vehicle = { id: 5, name: 'Van', bands: [{ currency: MYR, to: null, rate: 90 }], rates: [] }

export const mileage: MileagePolicy = {
  id: 11,
  kind: 'mileage',
  name: 'Car Mileage',
  about: 'Journeys in your own vehicle, with parking and toll.',
  currencies: [MYR, SGD],
  places: 1,
  dates: 1,
  vehicles: [car, motorcycle],
  isDynamic: false,
  parking: true,
  toll: true,
}

export const visits: MileagePolicy = {
  id: 12,
  kind: 'mileage',
  name: 'Mileage for Visits to Customers, Suppliers and Plantations',
  about: 'Journeys of one or several days from one place to another.',
  currencies: [MYR],
  required: ['description'],
  extraFields: [{ name: 'Who was visited', isRequired: true }],
  trip: 'offered',
  places: 2,
  dates: 2,
  vehicles: [car, motorcycle],
  isDynamic: false,
  parking: false,
  toll: true,
}

/** The first day of a month, counted from the present one. */
const firstOf = (month: number) => dayjs(today()).startOf('month').add(month, 'months').format('YYYY-MM-DD')
const lastOf = (month: number) => dayjs(firstOf(month)).endOf('month').format('YYYY-MM-DD')

/** Fuel prices change the rates every few months. */
export const fuel: MileagePolicy = {
  id: 13,
  kind: 'mileage',
  name: 'Fuel Mileage',
  about: 'The rate follows the price of fuel on the day of the journey.',
  currencies: [MYR, SGD],
  places: 2,
  dates: 1,
  vehicles: [
    {
      id: 3,
      name: 'Company car',
      bands: [],
      rates: [
        { id: 1, currency: MYR, rate: 80, start: firstOf(-1), end: null },
        { id: 2, currency: MYR, rate: 70, start: firstOf(-4), end: lastOf(-2) },
        { id: 3, currency: SGD, rate: 50, start: firstOf(-1), end: null },
        { id: 4, currency: MYR, rate: 60, start: firstOf(-12), end: lastOf(-5), isOld: true },
        { id: 5, currency: SGD, rate: 40, start: firstOf(-12), end: lastOf(-2), isOld: true },
      ],
    },
    { id: 4, name: 'Lorry', bands: [], rates: [{ id: 6, currency: MYR, rate: 95, start: null, end: null }] },
  ],
  isDynamic: true,
  parking: true,
  toll: false,
}

export const food: AllowancePolicy = {
  id: 21,
  kind: 'allowance',
  name: 'Meal Allowance',
  about: 'For every day on which you work outside the office.',
  currencies: [MYR],
  places: 1,
  isPerNight: false,
  rates: [{ currency: MYR, rate: 4500 }],
}

export const lodging: AllowancePolicy = {
  id: 22,
  kind: 'allowance',
  name: 'Lodging Allowance',
  about: 'For every night that you spend away from home without a hotel.',
  // Nobody has agreed on a rate in dollars yet.
  currencies: [MYR, SGD, USD],
  required: ['description'],
  places: 2,
  isPerNight: true,
  rates: [
    { currency: MYR, rate: 12050 },
    { currency: SGD, rate: 9000 },
  ],
}

export const hosting: AllowancePolicy = {
  id: 23,
  kind: 'allowance',
  name: 'Hosting Allowance',
  about: 'What you spent on guests, up to a limit for each day.',
  currencies: [MYR],
  required: ['merchant_name', 'receipt_number', 'attachment'],
  places: 1,
  isPerNight: false,
  rates: [{ currency: MYR, rate: 20000 }],
  isLimit: true,
}

export const abroad: AllowancePolicy = {
  id: 24,
  kind: 'allowance',
  name: 'Overseas Allowance',
  about: 'For every official day of an approved trip.',
  currencies: [MYR, USD],
  trip: 'required',
  places: 1,
  isPerNight: false,
  rates: [
    { currency: MYR, rate: 15000 },
    { currency: USD, rate: 3333 },
  ],
}

/** In the order in which the company made them. */
export const POLICIES: Policy[] = [
  food,
  meals,
  mileage,
  training,
  lodging,
  visits,
  purchases,
  conferences,
  fuel,
  season,
  hosting,
  abroad,
]
