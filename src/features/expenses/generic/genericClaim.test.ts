/*
 * Follows a receipt claim from its policy, or from a claim sent before, through the form to the
 * faults and the body. The tests share one policy that requires all it can of a receipt, and
 * change a copy where they need less.
 */
import { claimBody } from '../claim/ClaimForm'
import { currency } from '../Currency'
import { expensePolicy } from '../ExpensePolicy'
import { expenseClaim } from '../requests/ExpenseClaim'
import { genericFaults } from './genericClaim'
import { genericEnteredBefore, initialGeneric } from './GenericForm'

const MYR = currency({ id: 1, code: 'MYR' })
const SGD = currency({ id: 2, code: 'SGD' })

/**
 * The flags come as 1 and as "1", and both have to count as required.
 */
const policy = expensePolicy({
  company_expense_policy_id: '3',
  currencies: [{ currency: MYR }, { currency: SGD }],
  required_receipt_number: 1,
  required_merchant_name: '1',
  required_description: 1,
  required_attachment: 1,
  extra_fields: [{ name: 'Project Code' }],
})

// No fault names the currency, since a new form starts with one of the policy's. The blank
// "Project Code" brings none either, as it isn't marked as required.
it('asks for all that is missing, in the order of the form', () => {
  expect(genericFaults(policy, initialGeneric(policy))).toEqual([
    'Please select a Receipt date',
    'Receipt number is required',
    'Merchant name is required',
    'Amount must be a positive value',
    'Description is required',
    'Attachment is required',
  ])
})

it('sends no claim without a currency', () => {
  // With no currencies the new form has none to start with. Other faults remain, so the test looks
  // for this one message only.
  const none = expensePolicy({ ...policy, currencies: [], required_receipt_number: 0 })
  expect(genericFaults(none, initialGeneric(none))).toContain(
    'No limit/rate set for this expense. Please contact your administrator',
  )
})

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
  expect(genericEnteredBefore(expenseClaim(sent), policy)).toMatchObject({
    receipt_date: '2024-03-05',
    amount: '129.90',
    currency: SGD,
  })
})

// MYR is marked as selected and wins although SGD comes first. The numbers 2024 and 2210 come back
// as text.
it('sends a claim again with what it held', () => {
  const before = expenseClaim({
    available_currencies: [{ currency: SGD }, { currency: MYR, selected: 1 }],
    is_sst: '1',
    receipt_number: 2024,
    merchant_name: 'Kedai Buku',
    extra_fields: [{ name: 'Project Code', value: 2210 }],
  })
  const form = initialGeneric(policy, genericEnteredBefore(before, policy))
  // The policy requires a description and an attachment, yet both go out empty here: claimBody
  // builds the body and leaves the checking to genericFaults.
  expect(claimBody(policy, form)).toEqual({
    company_expense_policy_id: '3',
    currency_id: MYR.id,
    is_sst: true,
    receipt_number: '2024',
    merchant_name: 'Kedai Buku',
    description: '',
    attachments: [],
    user_travel_request_id: null,
    extra_fields: [{ name: 'Project Code', value: '2210' }],
  })
})
