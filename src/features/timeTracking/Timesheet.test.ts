/*
 * Checks how timesheetFrom sorts projects, reads dates, settles the description rule and rejects
 * replies without a timesheet.
 */
import { timesheetFrom } from './Timesheet'

test('projects are in order, also where their names are numbers; one without a name is left out', () => {
  const named = (name: unknown) => ({ id: 7, name })
  const timesheet = timesheetFrom({ data: {}, team_project_list: ['road show', null, 2024, 'Catalogue'].map(named) })
  expect(timesheet?.projects.map(({ name }) => name)).toEqual(['2024', 'Catalogue', 'road show'])
})

test.each([
  ['2024-03-01', '2024-03-01'],
  ['16/11/2023 08:00:00', '2023-11-16'],
  ['19 Dec 2026', '2026-12-19'],
  [null, ''],
])('a step of the day %j', (written, date) => {
  expect(timesheetFrom({ data: { summary: [{ date: written }] } })?.summary).toMatchObject([{ date }])
})

// The id '3' matches 3. In the second row 0 reads as false and still beats the team's rule, since
// only a missing value falls back to it.
test.each([
  [{ teams: [{ id: '3', required_description: '1' }] }, true],
  [{ teams: [{ id: '3', required_description: '1' }], require_description: 0 }, false],
  [{ teams: null }, undefined],
])('whether the clock-out needs a description: %j', (data, isNeeded) => {
  expect(timesheetFrom({ data: { clock_in_team_id: 3, ...data } })?.require_description).toBe(isNeeded)
})

// An empty array is truthy, so it needs its own check.
test.each([null, '', []])('%j is no timesheet', (data) => {
  expect(timesheetFrom({ data })).toBeUndefined()
})
