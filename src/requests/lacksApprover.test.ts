/*
 * Checks that a request counts as stuck only while it is pending and a vacant step is pending too;
 * a vacant step that was decided, or that a rejection left pending, doesn't count.
 */
import { RequestStatus } from '../ui/requestStatus'
import { lacksApprover } from './lacksApprover'

const { pending, approved, rejected } = RequestStatus
const gone = (status: number) => ({ status, isVacant: true })
const here = (status: number) => ({ status, isVacant: false })

test.each([
  ['waits for somebody who has left', pending, [here(approved), gone(pending)], true],
  ['was passed on before the approver left', pending, [gone(approved), here(pending)], false],
  ['was rejected before the next approver left', rejected, [here(rejected), gone(pending)], false],
])('a request that %s', (_, status, steps, isStuck) => {
  expect(lacksApprover(status, steps)).toBe(isStuck)
})
