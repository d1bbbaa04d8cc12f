/*
 * Checks the rules for dates while the form is filled in and before it is sent. Small helpers
 * build legs from day numbers in one month, so that a case reads as days and not as full dates.
 * The legs then go to invalidLegs, tripFault and listFault, which judge dates, and to canAddRange
 * and removeRange, which govern the lists.
 */
import { invalidLegs, listFault, tripFault } from './dateFaults'
import { canAddRange, removeRange } from './dateLists'
import { blankLeg, blankRange, type TravelFormLeg } from './EnteredTravel'

/**
 * Days are compared as text, so the padding matters: '2027-03-05' sorts before '2027-03-10', but
 * '2027-03-5' would sort after it. A blank day stays blank and counts as not chosen.
 */
const march = (day: number | '') => (day === '' ? '' : `2027-03-${String(day).padStart(2, '0')}`)

/**
 * A start and an end, in this order. One that is left out becomes blank in ranges.
 */
type Days = (number | '')[]

const ranges = (days: Days[]) => days.map(([start = '', end = '']) => ({ start: march(start), end: march(end) }))

/** A leg in March. */
function leg(depart: number | '', back: number | '' = '', official?: Days[], accommodation?: Days[]): TravelFormLeg {
  // Giving a list also sets its tick, because rangesOf ignores the ranges of a list without one.
  return {
    ...blankLeg,
    depart_date: march(depart),
    return_date: march(back),
    ...(official && { is_official_date: true, official_dates: ranges(official) }),
    ...(accommodation && { is_accomodation: true, accommodation_dates: ranges(accommodation) }),
  }
}

/** The same leg with every tick cleared. */
const unticked = (one: TravelFormLeg) => ({ ...one, is_official_date: false, is_accomodation: false })

// Each case gives the legs and the numbers expected for them, counted from 1. A leg is compared
// with the one directly before it, by that leg's departure and the ends of its official dates.
describe('the legs whose dates can not be sent', () => {
  // In the last case the third leg leaves on the 3rd, before the second on the 6th. The fourth
  // leaves on the 7th and passes, as it is measured against the 3rd. In the case about work, the
  // official dates end on the 5th and the next leg leaves on the 4th, so leg 2 is named.
  test.each<[string, TravelFormLeg[], number[]]>([
    ['nothing is chosen yet', [leg('')], []],
    ['a day trip', [leg(1, 1, [[1, 1]], [[1, 1]])], []],
    ['the return lies before the departure', [leg(10, 5)], [1]],
    [
      '… with ranges, which name the leg only once',
      [
        leg(
          10,
          5,
          [
            ['', ''],
            ['', ''],
          ],
          [[10, 10]],
        ),
      ],
      [1],
    ],
    [
      'a range begins on the day on which the one before ends',
      [
        leg(1, 5, [
          [1, 3],
          [3, 5],
        ]),
      ],
      [],
    ],
    [
      'a range begins before the one before has ended',
      [
        leg(1, 9, [
          [1, 4],
          [3, 5],
        ]),
      ],
      [1],
    ],
    [
      '… though a blank one stands between them',
      [
        leg(1, 9, [
          [1, 4],
          ['', ''],
          [3, 5],
        ]),
      ],
      [1],
    ],
    ['a range ends before it begins', [leg(1, 10, [[8, 6]])], [1]],
    ['the official dates begin before the departure', [leg(2, 5, [[1, 3]])], [1]],
    [
      'the second official range ends after the return',
      [
        leg(1, 5, [
          [1, 3],
          [3, 6],
        ]),
      ],
      [1],
    ],
    ['the hotel is needed after the return', [leg(1, 5, undefined, [[1, 6]])], [1]],
    ['a range lacks its end', [leg(1, 5, [[1, '']])], [1]],
    ['a range lacks its start', [leg(1, 5, undefined, [['', 5]])], [1]],
    ['the tick of wrong dates is cleared', [unticked(leg(1, 5, [[8, 6]], [['', 9]]))], []],
    ['the second leg leaves before the first', [leg(4), leg(3)], [2]],
    ['two legs leave on one day', [leg(4), leg(4)], []],
    [
      'the second leg leaves before the work of the first is over',
      [
        leg(1, '', [
          [1, 2],
          [3, 5],
        ]),
        leg(4),
      ],
      [2],
    ],
    ['… but its tick is cleared', [unticked(leg(1, '', [[1, 5]])), leg(4)], []],
    ['the first and the third leg are wrong', [leg(5, 4), leg(6), leg(3), leg(7)], [1, 3]],
  ])('%s', (_, legs, expected) => expect(invalidLegs(legs)).toEqual(expected))
})

// Each fault has its own text key, and the order of the checks decides which one shows: first the
// order within a range, then the place within the leg, then a missing day.
test('the form says where the fault lies while it is being filled in', () => {
  const wrongOrder = 'travel.multi_city_travel.invalid_dates_prompt'
  const wrongDay = 'travel.multi_city_travel.invalid_date'
  expect(tripFault(leg(10, 5))).toBe(wrongOrder)
  expect(tripFault(leg(3), leg(4))).toBe(wrongDay)
  // The range from 4 to 3 is out of order in itself, and this is reported before the list is
  // compared with the trip.
  expect(listFault(leg(1, 5, [[4, 3]]), 'official_dates')).toBe(wrongOrder)
  expect(listFault(leg(1, 5, [[4, 6]]), 'official_dates')).toBe(wrongDay)
  // The missing end is skipped when days are compared, so the range passes the first two checks
  // and fails the last.
  expect(listFault(leg(1, 5, [[4, '']]), 'official_dates')).toBe('travel.multi_city_travel.half_range')
})

// What counts is the end of the last range and the number of ranges, blank ones included. With a
// return on the 12th, an end on the 5th leaves room and one on the 12th doesn't.
test.each<[string, TravelFormLeg, boolean]>([
  ['the last one ends before the return', leg(1, 12, undefined, [[1, 5]]), true],
  ['the last one reaches the return', leg(1, 12, undefined, [[1, 12]]), false],
  ['only the official dates reach the return', leg(1, 12, [[1, 12]], [[1, 5]]), true],
  [
    'the last one has no end yet',
    leg(1, 12, undefined, [
      [1, 12],
      [12, ''],
    ]),
    true,
  ],
  ['there is no return', leg(1, '', undefined, [[1, 30]]), true],
  [
    'there are three',
    leg(1, '', undefined, [
      [1, 2],
      [2, 3],
      [3, 4],
    ]),
    false,
  ],
])('room for another range when %s', (_, one, expected) => {
  // Accommodation is asked about in every case, so official dates that reach the return must make
  // no difference.
  expect(canAddRange(one, 'accommodation_dates')).toBe(expected)
})

test('a list loses its tick with its last range, and has a blank one for the next time', () => {
  const one = leg(1, 9, [
    [1, 2],
    [3, 4],
  ])
  // removeRange returns just the fields that change, so they are laid over the leg, as changeLeg
  // does in the form.
  const rest = { ...one, ...removeRange(one, 'official_dates', 0) }
  expect(rest.official_dates).toEqual(ranges([[3, 4]]))
  expect(removeRange(rest, 'official_dates', 0)).toEqual({ is_official_date: false, official_dates: [blankRange] })
})
