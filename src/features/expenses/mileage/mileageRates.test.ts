/*
 * Checks the pricing of mileage from the bands and dated rates up to a whole journey, then the
 * rounding and the grand total beneath it. Rates are built with the same readers that turn server
 * data into rates, so the tables may mix numbers, strings and nulls as input. Each table row names
 * a rule and gives the amount worked out by hand, as text with two decimals.
 */
import { currency } from '../Currency'
import { calculateGrandTotal, calculateTierRates, handleRoundingUp, priceJourney } from './mileageRates'
import { mileageRate, mileageVehicle } from './MileageVehicle'

const MYR = currency({ id: 1, code: 'MYR' })
/**
 * Its id differs from the currency_id of 1 that the helpers below give their rates, so no band
 * matches it.
 */
const SGD = currency({ id: 2, code: 'SGD' })

const band = (minDistance: number | string | null, maxDistance: number | string | null, rate: number | string) =>
  mileageRate({ minDistance, maxDistance, rate, currency_id: 1 })

/**
 * The middle band is given as text on purpose: distances have to come out as numbers and rates as
 * text, whichever way they arrive.
 */
const bands = [band(0, 100, 0.6), band('100.01', '200', '0.5'), band(200.01, null, 0.4)]
const closed = [band(0, 10, 0.6), band(10.01, 20, 0.5)]
/**
 * 10 to 11 belongs to no band. The band from 11 starts at "11.0" (10.99 to one decimal), so the
 * stretch before it is unpaid.
 */
const withGaps = [band(0, 10, 0.6), band(11, 20, 0.5), band(21, null, 0.3)]

it.each([
  ['nothing', 0, bands, '0.00', []],
  ['less than is written', 0.04, bands, '0.00', []],
  ['the shortest distance', 0.05, bands, '0.03', ['0.03']],
  ['one band', 50, bands, '30.00', ['30.00']],
  ['a band to its end', 100, bands, '60.00', ['60.00']],
  ['the beginning of the next', 100.1, bands, '60.05', ['60.00', '0.05']],
  ['the band without an end', 250.5, bands, '130.20', ['60.00', '50.00', '20.20']],
  ['nothing beyond the last band', 30, closed, '11.00', ['6.00', '5.00']],
  ['nothing between two bands', 10.5, withGaps, '6.00', ['6.00']],
  ['nothing at the start of a band', 100.1, [band(0, 100, 0.6), band(100.1, 200, 0.5)], '60.00', ['60.00']],
  ['what lies after a gap', 15, withGaps, '8.00', ['6.00', '2.00']],
  [
    'each band to the cent',
    1.5,
    [band(0, 0.5, 0.01), band(0.51, 1, 0.01), band(1.01, null, 0.01)],
    '0.03',
    ['0.01', '0.01', '0.01'],
  ],
])('distance bands pay %s', (_, distance, rows, subTotal, parts) => {
  const price = calculateTierRates(distance, rows, 'MYR')
  expect(price.subTotal).toBe(subTotal)
  expect(price.tierBreakdown.map(({ tierTotal }) => tierTotal)).toEqual(parts)
})

// The first band keeps the number 0, since only a start other than zero is turned into text;
// 100.01 becomes "100.0".
it('says where the bands begin and end', () => {
  expect(calculateTierRates(250.5, bands, 'MYR').tierBreakdown).toMatchObject([
    { minDistance: 0, maxDistance: 100, tierRate: '0.6', currency: 'MYR' },
    { minDistance: '100.0', maxDistance: 200, tierRate: '0.5' },
    { minDistance: '200.0', maxDistance: undefined },
  ])
})

/**
 * The vehicle id is text here while the vehicle below has the number 7, so the match must not
 * depend on the type.
 */
const dated = (rate: number, start: string | null, end: string | null, currency_id = 1, vehicle = '7') =>
  mileageRate({
    expense_value_dynamic_mileage_id: vehicle,
    rate,
    effective_date_start: start,
    effective_date_end: end,
    currency_id,
  })

const march = [dated(0.7, '2024-03-01', '2024-03-31')]
const withTimes = [dated(0.7, '2024-03-01 00:00:00', '2024-03-31 00:00:00')]
/**
 * A missing start or end is replaced by the travel day itself in the comparison, which leaves that
 * side open.
 */
const open = [dated(0.5, null, '2024-02-29'), dated(0.8, '2024-04-01', null)]

it.each([
  ['on its first day', march, '2024-03-01', '8.61'],
  ['on its last day', march, '31 Mar 2024', '8.61'],
  ['on its first day, written with a time', withTimes, '2024-03-01', '8.61'],
  ['not the day before', march, '29 Feb 2024', undefined],
  ['not the day after', march, '2024-04-01', undefined],
  ['not without a day', [...march, ...open], '', undefined],
  ['from a day that is written in words', [dated(0.7, '1 Mar 2024', '31 Mar 2024')], '2024-03-31', '8.61'],
  ['ever since', open, '2030-01-01', '9.84'],
  ['until its end', open, '2024-02-29', '6.15'],
  ['not between two of them', open, '2024-03-01', undefined],
  ['always where it has no dates', [dated(1, null, null)], '', '12.30'],
  ['in its place', [dated(1, null, null), ...march], '2024-03-05', '12.30'],
  ['only in its currency', [dated(1, null, null, 2), ...march], '2024-03-05', '8.61'],
  ['only for its vehicle', [dated(1, null, null, 1, '8'), ...march], '2024-03-05', '8.61'],
  ['of a claim, which names no vehicle', [dated(0.7, '2024-03-01', null, 1, '')], '2024-03-05', '8.61'],
  ['and no band does', [...bands, ...march], '2024-03-05', '8.61'],
])('a dated rate holds %s', (_, details, date_from, subTotal) => {
  const vehicle = mileageVehicle({ id: 7, vehicle_type: 'Car', details })
  const journey = { distance: 12.3, date_from, vehicle, currency: MYR, is_dynamic_mileage: true }
  expect(priceJourney(journey)?.subTotal).toBe(subTotal)
})

// 102.3 pays 60.00 for the first hundred and 2.3 × 0.5 = 1.15 beyond it. A dated rate has neither
// beginning nor end, so if it slipped in among the bands it would pay the whole distance once
// more, another 102.30.
it.each([
  ['only in the currency of a band', bands, SGD, undefined],
  ['its bands', bands, MYR, '61.15'],
  ['a first band without a beginning', [band(null, 100, 0.6), ...bands.slice(1)], MYR, '61.15'],
  ['no dated rates besides', [...bands, dated(1, null, null)], MYR, '61.15'],
])('a journey is paid by %s', (_, details, currency, subTotal) => {
  const vehicle = mileageVehicle({ id: 7, vehicle_type: 'Car', details })
  const journey = { distance: 102.3, date_from: '', vehicle, currency, is_dynamic_mileage: false }
  expect(priceJourney(journey)?.subTotal).toBe(subTotal)
})

// Halves go up, as 267.5 becomes 268 before it is divided by 100 again.
it.each([
  [2.675, 2.68],
  [12.345, 12.35],
  // In the computer's arithmetic it lies just below.
  [1.005, 1],
])('rounds %d to the cent', (value, rounded) => {
  expect(handleRoundingUp(value)).toBe(rounded)
})

// Number('1 234.50') would be NaN and spoil the whole sum, so the spaces have to go first.
it('adds parking and toll, whose thousands are apart', () => {
  expect(calculateGrandTotal('130.20', '5.00', '2.50')).toBe('137.70')
  expect(calculateGrandTotal('12.65', '5.00', '1 234.50')).toBe('1252.15')
})
