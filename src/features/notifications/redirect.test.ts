/*
 * Checks how links become scenes and how an opened push message finds its notification. The first
 * table covers links that open something, the second those that lead to the inbox or nowhere, and
 * the third the match between a message's link and the items of the inbox.
 */
import { notificationItem } from './inbox'
import { openedNotification } from './openedNotification'
import { targetOf } from './redirect'

const info = {
  id: 5,
  url: 'https://tavlo.example/page',
  display_name: 'Family Day',
  document_id: 7,
  folder_id: 8,
  is_custom: true,
}
const claim = (expense_type_id: unknown, is_group_expense = false) => ({ expense_type_id, is_group_expense })

// The kind in a link isn't the request_type_id of the scene: in leave/2/77 the 2 stands for
// withdrawn requests, whose id is 3, and the 3 in leave/3/77 gives 2. The props listed are only
// part of what is returned, which toMatchObject allows.
test.each([
  [
    'leave/1/77',
    {},
    'LeaveModuleSummaryContainer',
    { leaveRequestID: '77', leave_request_type: { request_type_id: 1 } },
  ],
  [
    'leave/2/77',
    {},
    'LeaveModuleSummaryContainer',
    { leave_request_type: { request_type_id: 3, requestedSummary: 'get_leaveRequestSummary' } },
  ],
  [
    'leave/3/77',
    {},
    'LeaveModuleSummaryContainer',
    { leave_request_type: { request_type_id: 2, requestedSummary: 'get_leaveApprovalRequestSummary' } },
  ],
  ['travel/2/9', {}, 'TravelSummaryContainer', { requestId: '9', travel_request_type: { request_type_id: 3 } }],
  ['expense/1/4', claim(1), 'ExpenseGenericSummary', { requestId: '4', expense_request_type: { request_type_id: 1 } }],
  ['expense/2/4', claim('2'), 'ExpenseMileageSummary', { expense_request_type: { request_type_id: 3 } }],
  ['expense/3/4', claim(3), 'ExpenseAllowanceSummary', { expense_request_type: { request_type_id: 2 } }],
  ['expense/1/4', claim(1, true), 'ExpenseGroupingListContainer', { requestId: '4' }],
  ['document/1/1', info, 'DocumentViewContainer', { documentData: { document_id: 7, folder_id: 8, is_custom: true } }],
  ['checklist/some/more/1/12', {}, 'ChecklistItemsContainer', { id: '12', isDeepLink: true }],
  ['case/1/1', info, 'CaseManagementHomeContainer', { caseId: 5, isDeepLink: true }],
  ['rostering/1/1', info, 'RosteringModuleContainer', { url: info.url, isDeepLink: true }],
  ['news/1/1', info, 'WebViewContainer', { source: info.url, headerText: 'Family Day', event: 'news' }],
])('%s opens its scene', (link, further, scene, props) => {
  const url = `tavloapp://${link}`
  // The details are tried both as JSON text, as a push message brings them, and as a record, as
  // the inbox does.
  expect(targetOf(url, JSON.stringify(further))).toMatchObject({ scene, props })
  expect(targetOf(url, further)).toMatchObject({ scene, props })
})

test.each([
  ['an unknown word', 'tavloapp://workflow/1/1', '{}', undefined],
  ['a word that every record has', 'tavloapp://constructor/1/1', '{}', undefined],
  ['another scheme', 'https://tavlo.example/leave/1/1', '{}', undefined],
  ['a kind that requests do not have', 'tavloapp://leave/4/1', '{}', undefined],
  ['a request without a number', 'tavloapp://leave/1/', '{}', undefined],
  ['details that cannot be read', 'tavloapp://document/1/1', '{"document', undefined],
  ['a claim of an unknown type', 'tavloapp://expense/1/1', '{"expense_type_id":4}', null],
])('%s: the inbox (undefined) or nothing (null)', (_, url, details, target) => {
  // toBe keeps undefined and null apart, which matters because redirect opens the inbox for the
  // first and nothing for the second.
  expect(targetOf(url, details)).toBe(target)
})

const item = (id: number, link?: string) => notificationItem({ id, link: link && `tavloapp://${link}` })

// Word, kind and id must all be equal, so 17 doesn't pass for 7, and pieces in between, as in
// leave/details/1/7, don't count. The link calendar/ splits into "calendar" and an empty piece, so
// its kind is "calendar" and its id is empty; calendar/1/7 therefore differs, and item 3 is found.
test.each([
  ['leave/1/7', [item(1, 'leave/1/17'), item(2, 'expense/1/7'), item(3), item(4, 'leave/1/7')], 4],
  ['leave/1/7', [item(1, 'leave/3/7'), item(2, 'leave/1/7')], 2],
  ['leave/1/7', [item(1, 'leave/3/7')], undefined],
  ['leave/1/7', [item(1, 'leave/details/1/7')], 1],
  ['calendar/', [item(1, 'calendar/1/7'), item(2), item(3, 'calendar/')], 3],
])('the notification of %s', (link, items, id) => {
  expect(openedNotification(items, `tavloapp://${link}`)?.id).toBe(id)
})
