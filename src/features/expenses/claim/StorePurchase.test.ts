/*
 * Checks what the claim form starts with after a store purchase, for policies with and without
 * ringgit.
 */
import { policyCurrency } from '../Currency'
import { purchaseEntered } from './StorePurchase'

/**
 * Singapore dollars are selected and come first in the list, so the first case proves that ringgit
 * is looked up by its code.
 */
const sgd = policyCurrency({ currency: { id: 1, code: 'SGD' }, selected: 1 })
const myr = policyCurrency({ currency: { id: 2, code: 'MYR' } })

it.each([
  ['in ringgit, whatever the policy starts with', [sgd, myr], '18.9', { currency: myr.currency, amount: '18.90' }],
  ['without an amount where the policy pays in no ringgit', [sgd], '18.9', {}],
  ['of nothing where the price is missing', [myr], '', { currency: myr.currency, amount: '0.00' }],
])('begins the claim of a purchase %s', (_, currencies, discountedAmount, money) => {
  // Fixes today's date for receipt_date; months count from 0, so 2 is March.
  jest.useFakeTimers({ now: new Date(2024, 2, 5) })
  const purchase = { item: { title: 'Coffee voucher' }, transaction: { discountedAmount } }
  expect(purchaseEntered({ currencies }, purchase)).toEqual({
    receipt_date: '2024-03-05',
    merchant_name: 'Coffee voucher',
    description: 'Tavlo Store purchase',
    ...money,
  })
})
