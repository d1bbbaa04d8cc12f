/*
 * Checks ages in full years, months and days, with a leap day and month ends among the birthdays.
 */
import { ageText, fullYears } from './age'

// In the last row, two months after 31 December 2023 is cut to 29 February 2024, which leaves one
// day to 1 March.
test.each([
  ['1990-01-02', '2024-03-07', '34 Y, 2 M and 5 D'],
  ['2024-03-07', '2024-03-07', '0 Y, 0 M and 0 D'],
  ['2000-02-29', '2023-02-28', '23 Y, 0 M and 0 D'],
  ['1999-12-31', '2024-03-01', '24 Y, 2 M and 1 D'],
])('somebody born on %s is on %s %s old', (birthday, today, age) => {
  expect(ageText(birthday, today)).toBe(age)
})

it('has full years on the birthday', () => {
  expect([fullYears('1994-06-15', '2024-06-15'), fullYears('1994-06-16', '2024-06-15')]).toEqual([30, 29])
})
