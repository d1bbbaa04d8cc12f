import { canSendAgain, readSummary, whyStuck } from './TravelSummary'

const step = (approval_status: number, user: object | null = { name: 'Farid' }) => ({ approval_status, user })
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

it('tells no files from files that nothing is known of', () => {
  const filesOf = (more: object) => readSummary({ ...trip, ...more }).request.attachments
  expect([filesOf({}), filesOf({ attachments: null })]).toEqual([undefined, []])
})

it('takes from the list what the trip itself does not say', () => {
  const listed = { employee_name: 'Aina', attachments: [{ name: 'Ticket.pdf', url: '/ticket.pdf' }] }
  expect(readSummary({ is_editable: 1, request_details: trip }, listed)).toMatchObject({
    request: { attachments: listed.attachments },
    approval: { requester: 'Aina' },
  })
  expect(readSummary({ ...trip, attachments: [] }, listed).request.attachments).toEqual([])
})

it.each([
  ['an approver who has left', 0, [step(1), step(0, null)], true],
  ['one who decided before they left', 0, [step(1, null), step(0)], false],
  ['one whose decision is not needed any more', -1, [step(-1), step(0, null)], false],
])('judges a trip with %s', (_, request_status, approvals, isStuck) => {
  expect(whyStuck(readSummary({ ...trip, request_status, approvals })) !== null).toBe(isStuck)
  // Approvers may still look at it.
  expect(whyStuck(readSummary({ request_details: { ...trip, request_status, approvals } }))).toBeNull()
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
