/*
 * Holds the date check to its limit and its messages: from 1 March, 14 April is 44 days away and
 * passes, while 15 April is 45 and fails.
 */
import { validateRequeryDate } from './validateRequeryDate'

it.each([
  ['2023-03-01', '2023-04-14', ''],
  ['2023-03-01', '2023-03-01', ''],
  ['2023-03-01', '2023-04-15', 'Date range cannot exceed 45 days'],
  ['2023-03-10', '2023-03-01', 'Please select a valid date range'],
  ['', '2023-03-01', 'Please select a start date'],
  ['', '', 'Please select a start date'],
  ['2023-03-01', '', 'Please select an end date'],
])('says of the days from "%s" to "%s": "%s"', (start, end, errorText) => {
  expect(validateRequeryDate(start, end)).toEqual({ error: errorText !== '', errorText })
})
