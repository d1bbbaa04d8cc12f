/*
 * Sends workflow calls to a test server and compares the replies with the requests it holds in
 * `server.company.workflow`. One test covers refusals, one follows a booking through two approvers
 * and then a withdrawal, and the last checks `lengthOf` directly.
 */
import { approvalId } from '../../requests/approvals'
import { testServer } from '../../testServer'
import { lengthOf } from './records'

const server = testServer()
const { call, signIn } = server

const WORKFLOW = 'v1/users/workflow'

/**
 * Ids are the positions of the forms in `FORMS`, counted from 1, so a form inserted above one of
 * these shifts its number.
 */
const ROOM = 2
const DISPOSAL = 9
const VACCINATION = 11

/**
 * The keys are the ids made from the labels: "Date of Set-Up" becomes `date_of_set_up`.
 */
const booking = {
  reason: 'Photo workshop',
  category: 'Training',
  date_of_set_up: null,
  tea_break: '10:30',
  period: { start: '2030-03-01 09:00', end: '2030-03-01 17:30' },
}

const send = (token: string, template_id: number, values?: object) => {
  const fields = values && Object.entries(values).map(([field_id, value]) => ({ field_id, value }))
  return call(`POST ${WORKFLOW}/requests?`, { token, body: { template_id, fields } })
}

test('a refused request says why and is not kept', async () => {
  const token = await signIn('aina')
  const { requests } = server.company.workflow
  const count = requests.length
  // Each case but the first spoils one field of a valid booking, so the refusal can only come from
  // that field.
  const cases: [template: number, changes: object, refusal: string][] = [
    [99, {}, 'This kind of workflow does not exist any more.'],
    [ROOM, { reason: ' ' }, 'Please fill in Reason.'],
    [ROOM, { category: 'Party' }, '"Party" can\'t be taken for Category.'],
    [ROOM, { date_of_set_up: '2030-02-30' }, '"2030-02-30" can\'t be taken for Date of Set-Up.'],
    [ROOM, { tea_break: '25:00' }, '"25:00" can\'t be taken for Tea Break.'],
    [ROOM, { period: null }, 'Please fill in Period.'],
    [ROOM, { period: { ...booking.period, start: '' } }, 'Period needs a start and an end.'],
    [ROOM, { period: { ...booking.period, end: '2030-03-01 08:59' } }, 'Period ends before it starts.'],
  ]
  for (const [template, changes, refusal] of cases) {
    expect((await send(token, template, { ...booking, ...changes })).data).toBe(refusal)
  }
  // The workflow starts with seeded requests, hence the comparison with the earlier count and not
  // with zero.
  expect(requests).toHaveLength(count)

  // The signature is mandatory, yet null is accepted, as it is given on paper.
  const disposal = { asset_number: 'FD-1', reason: 'Broken', signature_of_the_asset_owner: null }
  for (const [template, values] of [[ROOM, booking], [DISPOSAL, disposal], [VACCINATION]] as const) {
    expect((await send(token, template, values)).status).toBe(200)
  }
})

test('a request goes from its owner to one approver after the other, and back', async () => {
  const [danial, joshua, farid] = [await signIn('danial'), await signIn('joshua'), await signIn('farid')]
  await send(danial, ROOM, booking)
  const { requests } = server.company.workflow
  // The reply to sending carries no id. New requests are pushed to the end, so the last one is
  // Danial's.
  const { id } = requests.at(-1)!
  const approval = approvalId({ id })
  const find = async (token: string, list: string) =>
    (await call(`GET ${WORKFLOW}/${list}`, { token })).data.find(
      (item: Record<string, number>) => item.company_approval_routing_request_id === approval,
    )
  // An approval has an id of its own, made from the request's id and the approver's place: 0 for
  // Joshua, 1 for Farid.
  const decide = (token: string, is_approved: number, remarks = '') =>
    call(`POST ${WORKFLOW}/requests/${approvalId({ id }, token === farid ? 1 : 0)}/approve-reject-request?`, {
      token,
      body: { is_approved, remarks },
    })

  expect(await find(farid, 'approval-requests?&status[]=0')).toBeUndefined()
  // It isn't Farid's turn until Joshua has decided.
  expect((await decide(farid, 1)).status).toBe(404)
  await decide(joshua, 1)
  // Joshua's own approval is 1 while the request as a whole is still 0, as Farid has yet to
  // decide.
  expect(await find(joshua, 'approval-requests?&status[]=0')).toMatchObject({
    is_editable: false,
    status: 1,
    details: { request_status: 0, user: { name: 'Danial Haikal bin Mazlan' } },
  })
  // The refused attempt leaves the turn open, so the next call can still reject.
  expect((await decide(farid, 0)).data).toBe('Please say why you reject the request.')
  await decide(farid, 0, 'The room is taken')
  expect((await call(`GET ${WORKFLOW}/requests/${id}?`, { token: danial })).data).toMatchObject({
    display_name: 'Training Room Booking',
    request_status: -1,
    details: [{}, {}, { field_value: null }, {}, { field_value: booking.period, total_time: '8 hours 30 minutes' }],
    approvals: [{ approval_status: 1 }, { approval_status: -1, remarks: 'The room is taken' }],
  })

  const withdraw = (request: number) =>
    call(`DELETE ${WORKFLOW}/requests/${request}/withdraw?`, { token: danial, body: {} })
  // The request has been rejected by now, which is too late for a withdrawal.
  expect((await withdraw(id)).status).toBe(400)
  await send(danial, VACCINATION)
  const second = requests.at(-1)!.id
  expect((await withdraw(second)).status).toBe(200)
  const listed = async (query: string) =>
    (await call(`GET ${WORKFLOW}/requests?${query}`, { token: danial })).data.map(
      (item: Record<string, number>) => item.user_workflow_request_id,
    )
  expect(await listed('')).not.toContain(second)
  // Danial's seeded requests include no withdrawn one, so the list holds exactly this one.
  expect(await listed('&status[]=-2')).toEqual([second])
})

// Parts that are zero are left out, unless nothing else remains. From 22:00 to 00:30 two days
// later is 26 hours 30 minutes, hence 1 day 2 hours 30 minutes.
test.each([
  ['2030-03-01 09:00', '2030-03-01 09:01', '1 minute'],
  ['2030-03-01 22:00', '2030-03-03 00:30', '1 day 2 hours 30 minutes'],
  ['2030-03-01 09:00', '2030-03-01 09:00', '0 minutes'],
])('from %s to %s it takes %s', (start, end, length) => {
  expect(lengthOf({ start, end })).toBe(length)
})
