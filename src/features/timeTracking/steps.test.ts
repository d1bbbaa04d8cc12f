/*
 * Checks when a confirmed step outweighs an answer that lacks it.
 */
import { endSession } from '../../api/session'
import { newest, noteStep } from './steps'
import { Step, type Timesheet, timesheetFrom } from './Timesheet'

/**
 * Well beyond the ten seconds of LONGEST_LAG.
 */
const MINUTE = 60_000

const sessionOf = (...codes: number[]): Timesheet =>
  timesheetFrom({
    data: { summary: codes.map((status_code) => ({ status_code, date: '2024-03-01', time: '09:00:00' })) },
  })!

// Otherwise the shifted clock would leak into later tests.
afterEach(() => jest.restoreAllMocks())

test.each<[string, () => unknown, number[]]>([
  ['holds against an older answer', () => {}, [Step.clockIn, Step.startBreak]],
  ['gives way to it in the end', () => jest.spyOn(Date, 'now').mockReturnValue(Date.now() + MINUTE), [Step.clockIn]],
  ['says nothing of the next user', endSession, [Step.clockIn]],
])('a confirmed step %s', (_, happen, expected) => {
  // Serves as the stale answer too: same beginning and no more entries, so newest prefers the
  // noted session.
  const before = sessionOf(Step.clockIn)
  noteStep(before, Step.startBreak)
  happen()
  expect(newest(before)?.summary.map(({ status_code }) => status_code)).toEqual(expected)
})
