/*
 * Pins the limits at which a space changes its colour and counts as full, and the conversion of a
 * local time in a named zone into a moment.
 */
import { occupancyOf, spaceEntry } from './Space'
import { startOf } from './startOf'

// Half of 10 places is 5, so 4 people stay green and 5 turn amber; 11 are simply full.
test.each([
  [4, '#4caf50', false],
  [5, '#ff9d00', false],
  [9, '#ff9d00', false],
  [10, '#e53935', true],
  [11, '#e53935', true],
])('%i of 10 people', (actives_count, color, isFull) => {
  expect(occupancyOf(spaceEntry({ available_capacity: '10', actives_count }))).toEqual({
    label: `${actives_count} of 10`,
    color,
    isFull,
  })
})

test.each([
  ['2024-03-01 09:00:00', 'Asia/Kuala_Lumpur', '2024-03-01T01:00:00.000Z'],
  ['2024-07-01 09:00:00', 'Europe/London', '2024-07-01T08:00:00.000Z'],
])('%s in %s', (time, zone, moment) => {
  expect(new Date(startOf(time, zone)).toISOString()).toBe(moment)
})

test('a time that cannot be read', () => {
  expect(startOf('', 'Asia/Kuala_Lumpur')).toBeNaN()
  expect(startOf('2024-03-01 09:00:00', 'Nowhere')).toBeNaN()
})
