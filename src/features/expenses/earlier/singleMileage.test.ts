/*
 * Checks the sums of a journey, single and return.
 */
import { singleMileage } from './singleMileage'

// "12,7 km" is cut to 12 whole kilometres, and 12 x 0.8 = 9.60.
test.each([
  ['13', false, '10.40', '10.40'],
  ['13', true, '20.80', '20.80'],
  ['12,7 km', false, '9.60', '9.60'],
  ['', true, '0.00', '0.00'],
])('%s km, there and back: %s', (distance, isReturn, subTotal, total) => {
  expect(singleMileage(distance, isReturn)).toEqual({ subTotal, total })
})

test('parking and toll are added', () => {
  expect(singleMileage('13', true, '5.00', '2.00')).toEqual({ subTotal: '20.80', total: '27.80' })
})
