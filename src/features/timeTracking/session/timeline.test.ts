/*
 * Checks the subtitle of a break that has ended, also with one of its times missing, on entries
 * that timelineEntry has read.
 */
import { timelineEntry } from '../Timesheet'
import { timelineRows } from './timeline'

test.each([
  ['12:00:00', '12:45:30', '12:45 PM - 00h : 45m : 30s'],
  [null, '12:45:30', '12:45 PM'],
  ['12:00:00', null, ''],
])('a break from %s to %s', (start, end, subtitle) => {
  const steps = [
    { status_code: 2, time: start },
    { status_code: '3', time: end },
  ].map(timelineEntry)
  expect(timelineRows(steps).at(-1)).toMatchObject({ icon: 'break', subtitle, date: '' })
})
