import { canSendAgain, readSummary, whyStuck } from './TravelSummary'

const trip = { request_code: 'TR-7', request_status: 0, travel_legs: [{ official_dates: null }], approvals: '' }

it('brings what an owner and what an approver gets to one shape', () => {
  const request = {
    request_code: 'TR-7',
    approvals: [],
    travel_legs: [{ official_dates: [], accommodation_dates: [] }],
  }
  expect(readSummary(trip)).toMatchObject({ request })
  const record = {
    is_editable: '1',
    company_name: 'Foods',
    request_user_details: { user: { name: 'Aina' } },
    request_details: trip,
  }
  expect(readSummary(record)).toMatchObject({
    request: { ...request, company_name: 'Foods' },
    approval: { requester: 'Aina', isAwaited: true },
  })
})

const ticket = { name: 'Ticket.pdf', url: '/ticket.pdf' }

it.each([
  [undefined, [ticket]],
  [null, [ticket]],
  ['', [ticket]],
  [[], [ticket]],
  [[{ name: null, url: '/visa' }], [{ name: '', url: '/visa' }]],
])('takes from the list what the trip itself does not say: it has the files %j', (attachments, expected) => {
  const listed = { employee_name: 'Aina', attachments: [ticket] }
  expect(readSummary({ is_editable: 1, request_details: { ...trip, attachments } }, listed)).toMatchObject({
    request: { attachments: expected },
    approval: { requester: 'Aina' },
  })
})

it('tells only the owner that the approver has left', () => {
  const stuck = { ...trip, approvals: [{ approval_status: 0, user: null }] }
  expect(whyStuck(readSummary(stuck))).not.toBeNull()
  expect(whyStuck(readSummary({ request_details: stuck }))).toBeNull()
})

it.each([
  ['rejected', -1, {}, true],
  ['withdrawn', -2, {}, true],
  ['returned by the travel desk', 0, { withdraw_by_travel_desk: '1' }, true],
  ['returned, and sent again since', 0, { withdraw_by_travel_desk: 0 }, false],
  ['returned, sent again and approved', 1, {}, false],
])('knows whether a trip among the withdrawn ones can be sent again: %s', (_, request_status, more, expected) => {
  expect(canSendAgain(readSummary({ ...trip, request_status, ...more }).request, true)).toBe(expected)
})
