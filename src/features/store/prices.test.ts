/*
 * Checks the arithmetic of prices: what a product costs, what an amount field keeps of the typed
 * text, and how price texts become cents. Products go through `storeProduct` first, so the cases
 * can be written as loosely as a server might send them.
 */
import { centsOf, readTypedAmount, sumOf } from './prices'
import { storeProduct } from './StoreProduct'

/**
 * Despite their names, the limits are price texts: `centsOf` reads "10.00" as 1000 cents.
 */
const free = { isDynamicAmount: 1, minAmountCents: '10.00', maxAmountCents: '1,000.00' }
const fixed = { isDynamicAmount: 0, originalAmount: '10.00' }

/**
 * Sums are in ringgit, as base, discount and total; null means that nothing can be paid. For half
 * a cent, 10% of 1005 cents is 100.5, which rounds to 101 and leaves 904.
 */
const cases: [what: string, product: object, typed: string, sum: number[] | null][] = [
  ['a capped percentage', { ...free, discount: 10, discountType: 'PERCENT', maxDiscount: '5' }, '100.00', [100, 5, 95]],
  ['no cap', { ...free, discount: '10', discountType: 'PERCENT', maxDiscount: '0.00' }, '1,000.00', [1000, 100, 900]],
  ['half a cent', { ...free, discount: 10, discountType: 'PERCENT' }, '10.05', [10.05, 1.01, 9.04]],
  ['a third', { ...free, discount: '33.333', discountType: 'PERCENT' }, '1,000.00', [1000, 333.33, 666.67]],
  ['more off than it costs', { ...free, discount: 20, discountType: 'FIXED' }, '15.00', [15, 15, 0]],
  ['a discount without a kind', { ...free, discount: 20, discountType: '' }, '15', [15, 0, 15]],
  ['too little', free, '5.00', null],
  ['nothing typed', free, '', null],
  ['an unreadable limit', { ...free, maxAmountCents: '' }, '20', null],
  ['a lower price', { ...fixed, amount: 9, discount: 10, discountType: 'PERCENT' }, '', [10, 1, 9]],
  ['more off than its price', { ...fixed, amount: '-10.00', discount: 20, discountType: 'FIXED' }, '', [10, 10, 0]],
  ['a lower price without a kind of discount', { ...fixed, amount: '9.00', discountType: '' }, '', [10, 1, 9]],
  ['no price before the discount', { ...fixed, originalAmount: '', amount: '9.00' }, '', [9, 0, 9]],
  ['a plain price', { ...fixed, amount: '10.00', discount: 0, discountType: 'FIXED' }, '', [10, 0, 10]],
  ['an unreadable price', { ...fixed, amount: 'soon', discount: 10, discountType: 'PERCENT' }, '', null],
  ['a missing price', { isDynamicAmount: 0 }, '', null],
]

// Rounding is needed, as a product such as 9.04 * 100 may miss the whole number.
test.each(cases)('%s', (_, product, typed, sum) => {
  const [base, discount, total] = sum?.map((ringgit) => Math.round(ringgit * 100)) ?? []
  expect(sumOf(storeProduct(product), typed)).toEqual(sum ? { base, discount, total } : undefined)
})

// Surplus decimals are cut, not rounded: "12.345" leaves "12.34".
test.each([
  ['1500', '1000.00'],
  ['RM 12.345', '12.34'],
  ['0', ''],
  // Half a change: the 5 of 150.00 is being replaced.
  ['10.00', '10.00'],
  ['00.00', '00.00'],
])('typing %j leaves %j', (text, left) => {
  expect(readTypedAmount(text, '1,000.00')).toBe(left)
})

test.each([
  ['1,000.00', 100000],
  ['1,000', 100000],
  ['15,5', 1550],
  ['50.', 5000],
  ['.50', 50],
  ['soon', NaN],
  ['', NaN],
])('%j is %d cents', (price, cents) => {
  // `toBe` compares with `Object.is`, so NaN matches NaN.
  expect(centsOf(price)).toBe(cents)
})
