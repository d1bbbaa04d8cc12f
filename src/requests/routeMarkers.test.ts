/*
 * Checks the colours of a request's timeline and of its cancellation's. `look` turns the markers
 * into rows of colour names, so that each expected row reads like the drawing from top to bottom.
 * Status numbers go in through `steps`, one for each approver.
 */
import { colors } from '../ui/colors'
import { approvalMarkers, cancellationMarkers } from './routeMarkers'

/**
 * Both reds share a name, so these tests don't tell them apart. A colour missing here leaves a gap
 * in the row and fails the comparison.
 */
const names = new Map<string | undefined, string>([
  [colors.velmoraFontBlue, 'blue'],
  [colors.velmoraBorderDarkGrey, 'grey'],
  [colors.velmoraFontGrey, 'pale'],
  [colors.velmoraFontRed, 'red'],
  [colors.velmoraButtonRed, 'red'],
  [colors.velmoraTavloGreen, 'green'],
  [colors.velmoraWhite, 'white'],
])

const steps = (...decisions: number[]) => decisions.map((approval_status) => ({ approval_status }))

/** "line above, disc and dot, line below, label" of each step; then the last row with its badge. */
function look({ steps, last }: ReturnType<typeof approvalMarkers>): string[] {
  const name = (...parts: (string | undefined)[]) => parts.map((color) => names.get(color)).join(' ')
  return [
    ...steps.map(({ marker, labelColor }) =>
      name(marker.lineAbove, marker.circle, marker.dot, marker.lineBelow, labelColor),
    ),
    `${name(last.lineAbove, last.circle, last.dot, last.badge)} ${last.icon}`,
  ]
}

// The line above a later step is blue once the last step but one is decided. With steps 1, 0 that
// is the approved one, so the second row starts blue; with 1, 0, 0 it is still pending, so the row
// starts grey.
it.each([
  [
    'approved by the only approver',
    steps(1),
    { status: 1 },
    ['blue blue blue blue blue', 'blue blue white green tick'],
  ],
  [
    'awaiting the second of two',
    steps(1, 0),
    { status: 0 },
    ['blue blue blue blue blue', 'blue blue white grey pale', 'grey grey grey blue pending'],
  ],
  [
    'awaiting the second of three',
    steps(1, 0, 0),
    { status: 0 },
    [
      'blue blue blue blue blue',
      'grey blue white grey pale',
      'grey grey grey grey pale',
      'grey grey grey blue pending',
    ],
  ],
  [
    'rejected by the second',
    steps(1, -1),
    { status: -1 },
    ['blue blue blue blue blue', 'blue blue blue blue red', 'blue blue white red cancel'],
  ],
  [
    'withdrawn before anybody decided',
    steps(0),
    { status: -2, isReached: false },
    ['blue blue white grey pale', 'blue grey grey blue withdrawn'],
  ],
])('draws the way of a request %s', (_, route, outcome, expected) => {
  expect(look(approvalMarkers(route, outcome))).toEqual(expected)
})

it('highlights the awaited step of a cancellation in place of those of the request', () => {
  // Passing a cancellation turns off the highlight: the pending step gets a grey dot instead of a
  // white one.
  const [, awaited] = look(approvalMarkers(steps(1, 0), { status: 1 }, steps(0)))
  expect(awaited).toBe('blue grey grey grey pale')
  expect(look(cancellationMarkers(steps(1, 0, 0), { status: 0 }))).toEqual([
    'blue blue blue blue blue',
    'blue blue white grey pale',
    'grey grey grey grey pale',
    'grey grey white blue pending',
  ])
  // With no step pending, the line above stays blue. The last row looks the same as while waiting,
  // since only an approved cancellation changes it.
  expect(look(cancellationMarkers(steps(-1), { status: -1 }))).toEqual([
    'blue red red red red',
    'grey grey white blue pending',
  ])
})
