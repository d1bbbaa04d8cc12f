/*
 * Checks which action a claim offers in each kind of list, with the claim parsed by `expenseClaim`
 * first, so the reading of odd flags is tested along with the choice.
 */
import { requestContext, type RequestKind } from '../../../requests/RequestListContext'
import { claimAction } from './claimAction'
import { expenseClaim } from './ExpenseClaim'

/**
 * Pending, editable and outside a group; each case overrides only what it is about.
 */
const awaited = { status: 0, is_editable: true, is_child: false }

// An undefined `is_child` replaces the false above and must block the decision, whereas null
// counts as "not in a group".
it.each<[string, RequestKind, object, string | undefined]>([
  ["a team's claim that waits for the approver", 'team_requests', {}, 'decide'],
  ['one that waits for somebody else', 'team_requests', { is_editable: 0 }, undefined],
  ['one of a group', 'team_requests', { is_child: true }, undefined],
  ['one that may be of a group', 'team_requests', { is_child: undefined }, undefined],
  ['one that is said to be of none', 'team_requests', { is_child: null }, 'decide'],
  ['a rejected one of the team', 'team_requests', { status: -1, is_editable: false }, undefined],
  ["one's own pending claim", 'my_requests', {}, 'withdraw'],
  ["one's own rejected claim", 'my_requests', { status: -1 }, 'resubmit'],
  ["one's own approved claim", 'my_requests', { status: 1 }, undefined],
  ['a withdrawn claim, whatever its status', 'withdrawn_request', {}, 'resubmit'],
])('says what can be done with %s', (_, kind, more, action) => {
  expect(claimAction(expenseClaim({ ...awaited, ...more }), requestContext('expense', kind))).toBe(action)
})
