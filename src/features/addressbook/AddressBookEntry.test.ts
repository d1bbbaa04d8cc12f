import { inSections } from './AddressBookEntry'

const sectionsOf = (names: string[]) =>
  inSections(names.map((name, index) => ({ name, employment_info_id: index }))).map(
    ({ title, entries }) => `${title}: ${entries.map(({ name }) => name).join(', ')}`,
  )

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
