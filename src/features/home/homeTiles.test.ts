/*
 * Checks which tiles homeTiles gives and in what order, and how gridLayout arranges a given number
 * of them.
 */
import { gridLayout } from './gridLayout'
import { homeTiles } from './homeTiles'

const module = (config_name: string, display_name = config_name, active = true) => ({
  config_name,
  display_name,
  active,
})

/**
 * Each entry serves a rule: expenses is switched off, news and unheard_of have no entry in the
 * tile table, and ewa has a long name that its tile replaces with "EWA". None of the first three
 * may turn up in an expected list.
 */
const modules = [
  module('leaves', 'Cuti'),
  module('travels'),
  module('expenses', 'Claims', false),
  module('news'),
  module('timetracker'),
  module('ewa', 'Earned Wage Access'),
  module('unheard_of'),
]

test.each([
  ['in the order of the company', [], true, ['Cuti', 'travels', 'timetracker', 'EWA']],
  ['without the time tracker for whoever has no team', [], false, ['Cuti', 'travels', 'EWA']],
  ['favourites first, in their own order', ['ewa', 'travels'], true, ['EWA', 'travels', 'Cuti', 'timetracker']],
  ['a time tracker that was chosen needs no team', ['timetracker'], false, ['timetracker', 'Cuti', 'travels', 'EWA']],
  ['a favourite that was switched off is left out', ['expenses', 'leaves'], false, ['Cuti', 'travels', 'EWA']],
])('home tiles: %s', (_, favourites, hasTeam, titles) => {
  expect(homeTiles({ modules, hasTeam }, favourites).map(({ title }) => title)).toEqual(titles)
})

// The counts sit around the limits: 8 tiles still fill two rows of four, while 9 show 7 and leave
// the eighth place for "More".
test.each([
  [1, { isLarge: true, columns: 2, shown: 1, hasMore: false }],
  [4, { isLarge: true, columns: 2, shown: 4, hasMore: false }],
  [5, { isLarge: true, columns: 3, shown: 5, hasMore: false }],
  [7, { isLarge: false, columns: 4, shown: 7, hasMore: false }],
  [8, { isLarge: false, columns: 4, shown: 8, hasMore: false }],
  [9, { isLarge: false, columns: 4, shown: 7, hasMore: true }],
])('a grid of %i tiles', (count, layout) => {
  expect(gridLayout(count)).toEqual(layout)
})
