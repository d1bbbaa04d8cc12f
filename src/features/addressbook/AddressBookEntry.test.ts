/*
 * Runs bare names through the same reader as the server's reply, then sorts and groups them.
 */
import { list } from '../../api/readers'
import { addressBookEntry, inSections } from './AddressBookEntry'

const sectionsOf = (names: string[]) =>
  inSections(list(addressBookEntry)(names.map((name) => ({ name })))).map(
    ({ title, entries }) => `${title}: ${entries.map(({ name }) => name).join(', ')}`,
  )

// Capitals precede small letters, so "Alpha" comes before "alpha"; "É" sorts after "Z", and a
// blank name falls under "#".
test.each([
  [
    ['Bravo', 'alpha', 'Alpha'],
    ['A: Alpha, alpha', 'B: Bravo'],
  ],
  [
    ['Zul', '(Contractor) Lee', '3M Desk', 'Élodie', '1st Aid'],
    ['1: 1st Aid', '3: 3M Desk', '(: (Contractor) Lee', 'Z: Zul', 'É: Élodie'],
  ],
  [
    ['Aina', ''],
    ['#: ', 'A: Aina'],
  ],
])('the sections of %j', (names, sections) => {
  expect(sectionsOf(names)).toEqual(sections)
})
