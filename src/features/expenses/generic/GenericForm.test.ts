/*
 * Checks that a receipt sent before comes back as form values: the time leaves its date and its
 * amount gets two decimals.
 */
import { readClaim } from '../requests/ExpenseClaim'
import { genericEnteredBefore } from './GenericForm'

const MYR = { id: 1, code: 'MYR' }
const SGD = { id: 2, code: 'SGD' }

// The second case doesn't offer SGD, so the currency has to come from the claim itself.
it.each([
  ['its currency', [{ currency: MYR, is_primary: 1 }, { currency: SGD }]],
  ['a currency that its policy has given up', [{ currency: MYR, is_primary: 1 }]],
])('sends a receipt again in %s', (_, available_currencies) => {
  const sent = {
    receipt_date: '2024-03-05 00:00:00',
    expense_total_amount: '129.9',
    currency: [SGD],
    available_currencies,
  }
  expect(genericEnteredBefore(readClaim(sent))).toMatchObject({
    receipt_date: '2024-03-05',
    amount: '129.90',
    currency: SGD,
  })
})
