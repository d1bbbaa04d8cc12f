/*
 * Checks how the company's settings become the view of a section, and which fields that view lets
 * through. The settings are written raw, with 1 and 0, and pass through the `visibilitySetting`
 * reader before `sectionView` gets them.
 */
import { list } from '../../api/readers'
import { visibilitySetting } from '../../reducers/profileSettingsReducer'
import { sectionView, shows } from './sectionView'

const entry = { config_name: 'personal_info', is_visible: 1, is_show_all_fields: 0, fields: ['name'] }
const none = { isVisible: false, showsAll: false, listed: [] }

// Entries for the same section don't merge evenly: one visible entry is enough, but the fields
// come from the first entry that has a list. So a hidden entry with `name` and a visible one with
// `gender` give a visible section that lists `name`. An empty list counts as a list and ends the
// search.
test.each([
  ['nothing without settings', [], none],
  ['nothing of another section', [{ ...entry, config_name: 'vehicle_info' }], none],
  [
    'what one of two entries shows, with the fields of the first',
    [
      { ...entry, is_visible: 0 },
      { ...entry, fields: ['gender'] },
    ],
    { isVisible: true, showsAll: false, listed: ['name'] },
  ],
  [
    'fields from the first entry that has any',
    [{ ...entry, fields: undefined }, entry],
    {
      isVisible: true,
      showsAll: false,
      listed: ['name'],
    },
  ],
  ['no fields where the first entry lists none', [{ ...entry, fields: [] }, entry], { ...none, isVisible: true }],
  [
    'one field under either of its names',
    [{ ...entry, fields: ['prefered_name'] }],
    {
      isVisible: true,
      showsAll: false,
      listed: ['preferred_name'],
    },
  ],
])('a section shows %s', (_, settings, view) => {
  expect(sectionView(list(visibilitySetting)(settings), 'personal_info')).toEqual(view)
})

it('shows a field that is listed, that needs no listing, or where all are shown', () => {
  const listed = { isVisible: true, showsAll: false, listed: ['name'] }
  const cases: [keys: string[] | undefined, shown: boolean][] = [
    [['name'], true],
    [['age', 'name'], true],
    [['age'], false],
    [[], false],
    [undefined, true],
  ]
  // The keys stand on both sides so that a failure tells which case it was.
  for (const [keys, shown] of cases) expect([keys, shows(listed, keys)]).toEqual([keys, shown])
  // Showing all wins even over an empty list of keys, which shows nothing otherwise.
  expect(shows({ ...listed, showsAll: true }, [])).toBe(true)
})
