/*
 * Tests which faults a mileage form has and what is sent for it, from a new form as well as from a
 * claim sent before. Two policies are shared: one asks for a single place and date, the other for
 * two of each. The prices are passed in by hand, so the bodies don't depend on any rates.
 */
import { type ExpensePolicy, expensePolicy } from '../ExpensePolicy'
import { expenseClaim } from '../requests/ExpenseClaim'
import { mileageBody, mileageFaults } from './mileageClaim'
import { initialMileage, mileageEnteredBefore, type MileageForm } from './MileageForm'
import { priceJourney } from './mileageRates'

/**
 * Parking isn't included, which the tests of the body rely on. The vehicles have no rates, written
 * once as null and once as an empty list.
 */
const policy = expensePolicy({
  company_expense_policy_id: '11',
  display_name: 'Car Mileage',
  currencies: [{ currency: { id: 1, code: 'MYR' } }],
  vehicles: [
    { id: 1, vehicle_type: 'Car', details: null },
    { id: 2, vehicle_type: 'Lorry', details: [] },
  ],
  include_toll: '1',
  required_description: 1,
  expense_distance_unit: [{ id: 4 }],
})
/**
 * The two settings come as text and as a number, and both have to be understood.
 */
const severalDays = expensePolicy({ ...policy, travel_location: '2', travel_date: 2 })

/**
 * Mixes text with numbers and two ways to write a date, as the form has to bring them all into one
 * shape.
 */
const before = expenseClaim({
  vehicle: { id: '2', vehicle_type: 'Lorry' },
  travel_from: 'Ipoh',
  travel_to: 'Melaka',
  date_from: '05 Mar 2024',
  date_to: '2024-03-06',
  distance: 250.5,
  parking_amount: '5',
  toll_amount: 2.5,
  description: 'Visit',
})

// Without entered values the form starts with the first vehicle, so no vehicle is asked for.
it('asks for all that is missing, in the order of the form', () => {
  expect(mileageFaults(policy, initialMileage(policy))).toEqual([
    'Please select a travel date',
    'Please fill in Travel location field',
    'Please key in travel distance',
    'Description is required',
  ])
  // Entered values replace that default as a whole. As they name no vehicle, "Choose vehicle" is
  // now among the faults.
  expect(mileageFaults(severalDays, initialMileage(severalDays, { distance: '1.0', description: 'Visit' }))).toEqual([
    'Please select a travel date',
    'Please select a travel to date',
    'Please fill in Travel to field',
    'Please fill in Travel from field',
    'Choose vehicle',
  ])
})

// Each form fills in what the one before it was told to, so the next message in the order comes
// up.
it('tells only the first thing that an earlier form misses, and takes parking and toll alone', () => {
  const earlier: ExpensePolicy = { ...severalDays, include_parking: true, generation: 'earlier' }
  const places = { travel_from: 'Ipoh', travel_to: 'Melaka' }
  const rest = { date_from: '2024-03-05', date_to: '2024-03-06', vehicle_type_id: 1, description: 'Visit' }
  const faultsWith = (entered: Partial<MileageForm>) => mileageFaults(earlier, initialMileage(earlier, entered))
  expect(faultsWith({})).toEqual(['Please fill in Travel from location'])
  expect(faultsWith(places)).toEqual(['Please select a date'])
  expect(faultsWith({ ...places, ...rest })).toEqual(['Please key in distance'])
  // The distance is still 0.0, but parking brings the total to 5.00, and that is enough.
  expect(faultsWith({ ...places, ...rest, parking_amount: '5.00' })).toEqual([])
})

// The vehicle's id "2" has to match the policy's 2. The total is 130.20 + 2.50 = 132.70, without
// the 5 once claimed for parking.
it('sends a claim again with what it held', () => {
  const form = initialMileage(severalDays, mileageEnteredBefore(before, severalDays))
  expect(mileageFaults(severalDays, form)).toEqual([])
  expect(mileageBody(severalDays, form, { subTotal: '130.20' })).toEqual({
    travel_from: 'Ipoh',
    travel_to: 'Melaka',
    date_from: '2024-03-05',
    date_to: '2024-03-06',
    expense_value_mileage_id: 2,
    distance: '250.5',
    distance_unit_id: 4,
    sub_total: '130.20',
    // The policy doesn't include it any more.
    parking_amount: '0.00',
    toll_amount: '2.50',
    total_amount: '132.70',
  })
})

// A distance of 250.5 without a rate must give no price at all, not one of zero.
it('has no price for a claim whose vehicle came without rates', () => {
  expect(priceJourney({ ...before, currency: policy.currencies[0]?.currency })).toBeUndefined()
})

// The claim has two places and two dates, but this policy asks for one of each. Cutting the list
// to the first vehicle removes the Lorry of the claim, and nothing else is at fault.
it('leaves out what the policy asks only once, and a vehicle that it no longer lists', () => {
  const form = initialMileage(policy, mileageEnteredBefore(before, policy))
  const body = mileageBody(policy, form, { subTotal: '0.00' })
  expect(body).not.toHaveProperty('travel_from')
  expect(body).not.toHaveProperty('date_to')
  expect(mileageFaults({ ...policy, vehicles: policy.vehicles.slice(0, 1) }, form)).toEqual(['Choose vehicle'])
})
