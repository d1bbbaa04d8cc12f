/*
 * Checks the order in which `getCurrency` chooses, with MYR always first in the list and SGD
 * second.
 */
import { getCurrency, policyCurrency } from './Currency'

const MYR = { id: 1, code: 'MYR' }
const SGD = { id: 2, code: 'SGD' }

// The flags come as numbers, strings and booleans on purpose of coverage: '0' has to count as
// unset, or the last two rows would choose otherwise.
it.each([
  ['the chosen one', { is_primary: 1 }, { selected: '1' }, SGD],
  ["the company's own", { selected: '0' }, { is_primary: true }, SGD],
  ['the first', {}, { selected: 0, is_primary: '0' }, MYR],
])('starts a claim in %s', (_, first, second, currency) => {
  expect(
    getCurrency([policyCurrency({ currency: MYR, ...first }), policyCurrency({ currency: SGD, ...second })]),
  ).toMatchObject(currency)
})
