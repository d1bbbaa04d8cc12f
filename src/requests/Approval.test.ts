/*
 * Checks when a request counts as stuck, and which value wins when a request and the record around
 * it both name a field.
 */
import { RequestStatus } from '../ui/requestStatus'
import { approval, lacksApprover, unwrapRequest } from './Approval'

const { pending, approved, rejected } = RequestStatus
/**
 * A step whose approver has no account any more.
 */
const gone = (approval_status: number) => approval({ approval_status, user: null })
const here = (approval_status: number) => approval({ approval_status, user: { name: 'Farid' } })

test.each([
  ['waits for somebody who has left', pending, [here(approved), gone(pending)], true],
  ['was passed on before the approver left', pending, [gone(approved), here(pending)], false],
  ['was rejected before the next approver left', rejected, [here(rejected), gone(pending)], false],
])('a request that %s', (_, status, steps, isStuck) => {
  expect(lacksApprover(status, steps)).toBe(isStuck)
})

test('an approver reads of a request what stands in it, around it, or in a record beside it', () => {
  const [asked, granted] = [{ status: 0 }, { status: 1 }]
  const unwrap = (record: object) => unwrapRequest(record).request
  // `cancellation` is in `FIRST`, so the outer one wins.
  expect(unwrap({ cancellation: asked, request_details: { cancellation: granted } })).toEqual({ cancellation: asked })
  // Null says nothing, so the inner value stays.
  expect(unwrap({ cancellation: null, request_details: { cancellation: granted } })).toEqual({ cancellation: granted })
  // The outer `user` may be the approver; the request's own wins.
  expect(unwrap({ user: { name: 'Farid' }, request_details: { user: { name: 'Aina' } } })).toEqual({
    user: { name: 'Aina' },
  })
  // The fields of the outer `details` fill gaps, such as the null `user`, while the request's own
  // `details` list keeps its name.
  expect(
    unwrap({
      details: { request_code: 'LV-7', user: { name: 'Aina' } },
      request_details: { details: [1], user: null },
    }),
  ).toEqual({ request_code: 'LV-7', user: { name: 'Aina' }, details: [1] })
})
