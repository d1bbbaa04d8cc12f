/*
 * Checks which parts of a session can be changed and which alert a faulty form gets. Both tables
 * pass raw records through timesheetSession, so flags such as '1', 0, null or undefined are read
 * the way the form's own parameter is. The second table then lays changes over initialForm, as the
 * screen does.
 */
import dayjs from 'dayjs'

import { changeableParts, formFault, initialForm } from './sessionForm'
import { timesheetSession } from './TimesheetDay'

/**
 * Fixed, so the results don't depend on the day of the run. The 40 seconds show that an end is
 * judged by its minute: 17:00 passes and 17:01 doesn't.
 */
const now = dayjs('2024-03-02 17:00:40')
const day = { id: 7, start_date: '2024-03-01', end_date: '2024-03-01', start_time: '09:00:00', end_time: '17:00:00' }
const logged = { ...day, is_manual: '1', manual_edit_enable: 1 }
/**
 * The team_id matters: without one, initialForm builds no team, and the required description would
 * go unnoticed.
 */
const clocked = { ...day, is_manual: 0, edit_enable: '1', team_id: 3, required_description: '1' }

test.each<[string, object, parts: string[]]>([
  ['a new one', { is_manual: 1 }, ['work', 'description', 'location']],
  ['a logged one that is open', logged, ['work', 'description']],
  ['a logged one that is closed', { ...logged, manual_edit_enable: '0' }, []],
  ['a logged one whose flag is empty', { ...logged, manual_edit_enable: null }, []],
  ['a logged one that says nothing', { ...logged, manual_edit_enable: undefined }, ['work', 'description', 'location']],
  ['a clocked one that is open', clocked, ['description']],
  ['a clocked one that is closed', { ...clocked, edit_enable: 0 }, []],
  ['a clocked one that says nothing', { ...clocked, edit_enable: undefined }, []],
])('what can be changed of %s', (_, session, parts) => {
  const can = changeableParts(timesheetSession(session))
  // Keeps the order in which changeableParts returns its keys, so the expected parts must be
  // listed in that order.
  expect(Object.entries(can).flatMap(([part, isOpen]) => (isOpen ? [part] : []))).toEqual(parts)
})

test.each<[string, object, changes: object, text: string]>([
  ['the start moves behind the end', logged, { start: '2024-03-01 18:00:00' }, 'invalid_endperiod_content'],
  ['it ends in this minute', logged, { end: '2024-03-02 17:00:00' }, ''],
  ['it ends in the next minute', logged, { end: '2024-03-02 17:01:00' }, 'invalid_datetime_selection'],
  ['190 letters stand between blanks', logged, { description: ` ${'a'.repeat(190)} ` }, ''],
  ['there are 191 letters', logged, { description: 'a'.repeat(191) }, 'description_max'],
  ['its required place can only be shown', { ...logged, require_manual_location: 1 }, {}, ''],
  [
    'the required place is missing',
    { is_manual: 1, require_manual_location: 1 },
    { end: '2024-03-02 17:00:00' },
    'location_required',
  ],
  [
    'a clocked session of 20 seconds is described',
    { ...clocked, end_time: '09:00:20' },
    { description: 'By mistake' },
    '',
  ],
  ['the required description is blank', clocked, { description: '  ' }, 'description_required'],
])('what is wrong when %s', (_, written, changes, text) => {
  // Rows that give only flags take their id and times from day. They still count as new when
  // manual_edit_enable is absent.
  const session = timesheetSession({ ...day, ...written })
  const form = { ...initialForm(session, now), ...changes }
  // The second item of a fault is its text. An empty text in the table stands for no fault.
  expect(formFault(session, form, now)?.[1]).toBe(text ? `timetracking.${text}` : undefined)
})
