/*
 * Checks how a trip's record and its item in the list are joined into one summary, and what may be
 * done with the trip from there. readSummary accepts a bare request or one wrapped for an
 * approver; whyStuck and canSendAgain then judge the summary by the list in which it was opened.
 */
import { travelRequestItem } from './travelRequests'
import { canSendAgain, readSummary, whyStuck } from './TravelSummary'

/**
 * Null, an empty text and a missing field all have to be read as empty lists.
 */
const trip = { request_code: 'TR-7', request_status: 0, travel_legs: [{ official_dates: null }], approvals: '' }

/**
 * The same trip is judged differently by these three lists.
 */
const [own, theirs, withdrawn] = [{ request_type_id: 1 }, { request_type_id: 2 }, { request_type_id: 3 }] as const
const returned = { withdraw_by_travel_desk: '1' }

it('brings what an owner and what an approver gets to one shape', () => {
  const request = {
    request_code: 'TR-7',
    approvals: [],
    travel_legs: [{ official_dates: [], accommodation_dates: [] }],
  }
  expect(readSummary(trip)).toMatchObject({ request, files: [] })

  const ticket = { name: 'Ticket.pdf', url: '/ticket.pdf' }
  const listed = travelRequestItem({
    request_user_details: { user: { name: 'Aina' } },
    travel_request_details: { attachments: [ticket] },
  })
  // An approver's record wraps the trip and has the company beside it, from where it must move
  // into the request.
  const record = { is_editable: '1', company_name: 'Foods', request_details: trip }
  expect(readSummary(record, listed)).toMatchObject({
    request: { ...request, company_name: 'Foods' },
    files: [ticket],
    approval: { requester: 'Aina', isAwaited: true },
  })
})

it('tells only the owner that the approver has left', () => {
  // An approval that is still pending but has no user means that nobody can decide.
  const stuck = { ...trip, approvals: [{ approval_status: 0, user: null }] }
  expect(whyStuck(readSummary(stuck), own)).not.toBeNull()
  expect(whyStuck(readSummary({ request_details: stuck }), theirs)).toBeNull()
  // Nobody has to decide on it any more, though it says that it is pending.
  expect(whyStuck(readSummary(stuck), withdrawn)).toBeNull()
})

it.each([
  ['rejected', { request_status: -1 }, undefined, true],
  ['withdrawn', { request_status: -2 }, {}, true],
  ['withdrawn, though it says that it is pending', {}, {}, true],
  ['returned by the travel desk', returned, returned, true],
  ['returned, and sent again since', {}, returned, false],
  ['in no list that is known', {}, undefined, false],
])('knows whether a trip among the withdrawn ones can be sent again: %s', (_, more, listed, expected) => {
  // An undefined item stays undefined, which differs from an empty one: the former is in no known
  // list, the latter is listed without a mark. When the item says returned but the trip doesn't,
  // the trip decides.
  const summary = readSummary({ ...trip, ...more }, listed && travelRequestItem(listed))
  expect(canSendAgain(summary, withdrawn)).toBe(expected)
})
