import { RequestStatus } from '../ui/requestStatus'
import { approval, lacksApprover } from './Approval'

const { pending, approved, rejected } = RequestStatus
const gone = (approval_status: number) => approval({ approval_status, user: null })
const here = (approval_status: number) => approval({ approval_status, user: { name: 'Farid' } })

test.each([
  ['waits for somebody who has left', pending, [here(approved), gone(pending)], true],
  ['was passed on before the approver left', pending, [gone(approved), here(pending)], false],
  ['was rejected before the next approver left', rejected, [here(rejected), gone(pending)], false],
])('a request that %s', (_, status, steps, isStuck) => {
  expect(lacksApprover(status, steps)).toBe(isStuck)
})
