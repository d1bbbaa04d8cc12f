/*
 * Checks how sums are written with commas and how a masked field turns typed digits into an amount
 * and back into grouped text.
 */
import { numberWithCommas, readMasked, showMasked } from './amounts'

// The minus sign must not draw a comma: -123 stays whole.
it.each([
  [1234567.891, 2, '1,234,567.89'],
  [999, 2, '999.00'],
  [1234.5, 0, '1,235'],
  [-1234.5, 2, '-1,234.50'],
  [-123, 2, '-123.00'],
])('writes %s with %i decimals', (value, decimals, text) => {
  expect(numberWithCommas(value, decimals)).toBe(text)
})

// Only digits count: '0.005' leaves 5, padded to 005 and split into 0.05.
it.each([
  ['what is typed next', '1 234.567', 2, '12345.67', '12 345.67'],
  ['the first digit', '0.005', 2, '0.05', '0.05'],
  ['a deleted digit', '1 234.5', 2, '123.45', '123.45'],
  ['an emptied field', '', 2, '0.00', '0.00'],
  ['kilometres', '1 250.55', 1, '12505.5', '12 505.5'],
])('fills a masked field from the right: %s', (_, typed, decimals, amount, shown) => {
  expect(readMasked(typed, decimals)).toBe(amount)
  expect(showMasked(amount)).toBe(shown)
})
