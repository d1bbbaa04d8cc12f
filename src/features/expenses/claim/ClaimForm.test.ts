/*
 * Checks the parts that all kinds of claims share: opening a form, listing its faults and building
 * the body that is sent.
 */
import { record } from '../../../api/readers'
import { type ExpensePolicy, expensePolicy } from '../ExpensePolicy'
import { claimBody, claimFaults, claimFields, faultsOf, initialClaim } from './ClaimForm'

const policy = expensePolicy({
  company_expense_policy_id: '7',
  display_name: 'Meals',
  currencies: null,
  extra_fields: [{ name: 'Project Code' }, { name: 'project code', is_required: '1' }, { name: 'Guests' }],
  require_travel_request: 1,
  required_description: 1,
})

/**
 * Reading first fills in blanks for what a case leaves out; the policy then sets the extra fields
 * and the tax answer.
 */
const formWith = (entered: object, under = policy) => initialClaim(under, record(claimFields)(entered))

it('gives each extra field what was entered into it before', () => {
  const valuesAfter = (...entered: [name: string, value: string][]) =>
    formWith({ extra_fields: entered.map(([name, value]) => ({ name, value })) }).extra_fields.map(({ value }) => value)
  // Two names differ only in case, so a match at the same place wins over a search by name.
  expect(valuesAfter(['Project Code', 'A'], ['project code', 'b'], ['Guests', '3'])).toEqual(['A', 'b', '3'])
  // The company has removed a field meanwhile.
  expect(valuesAfter(['Table', '12'], ['Guests', '3'])).toEqual(['', '', '3'])
})

it('asks for what the policy requires, and takes blanks for nothing', () => {
  const form = formWith({ description: '  ' })
  const { travelRequest, receiptNumber, description, attachment } = claimFaults(policy, form)
  const checks = [travelRequest, receiptNumber, description, attachment]
  // The extra field leads although it isn't among the checks passed in; the rest follow their
  // order there.
  expect(faultsOf(policy, form, checks)).toEqual([
    'project code is required',
    'Please select a Travel request',
    'Description is required',
  ])
  // An earlier form stops at missing extra fields.
  expect(faultsOf({ ...policy, generation: 'earlier' }, form, checks)).toEqual(['project code is required'])
})

it('says that the tax is included only in the currency in which it is asked', () => {
  const bodyIn = (code: string) => claimBody(policy, formWith({ is_sst: true, currency: { id: 1, code } }))
  expect([bodyIn('MYR').is_sst, bodyIn('SGD').is_sst]).toEqual([true, false])
})

it('says nothing of the tax where an earlier form has not asked, but keeps what was said before', () => {
  const earlier: ExpensePolicy = { ...policy, generation: 'earlier' }
  const saidAfter = (is_sst?: boolean) =>
    claimBody(earlier, formWith({ is_sst, currency: { id: 1, code: 'MYR' } }, earlier)).is_sst
  // Undefined must survive as "not asked"; under the other rules opening the form would turn it
  // into false.
  expect([saidAfter(), saidAfter(false), saidAfter(true)]).toEqual([undefined, false, true])
})
