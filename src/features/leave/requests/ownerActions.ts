/*
 * Holds the rules for what an owner can do about a leave request. Cancelling and withdrawing are
 * entries of a table, each with its condition, its texts, its call and its events, so the summary
 * screen runs any of them by the same steps. Sending again stands apart, since it also depends on
 * the list and leads to a new request; the balance is checked when that button is pressed, not
 * when it is offered.
 */
import { number, record } from '../../../api/readers'
import type { TextKey } from '../../../texts/translator'
import { RequestStatus } from '../../../ui/requestStatus'
import { requestedPolicy } from '../LeavePolicy'
import { leaveTerms } from '../leaveTerms'
import type { leaveEvents } from './leaveEvents'
import type { LeaveRequest } from './LeaveRequest'

/**
 * Keys, not the names sent; the screen looks up the name for its own context.
 */
type Event = keyof ReturnType<typeof leaveEvents>

/** What the owner of a request can do about it. */
export interface OwnerAction {
  text: TextKey
  when: (request: LeaveRequest) => boolean
  needsRemarks?: boolean
  /** Takes the `days`. */
  question: TextKey
  note?: TextKey
  api: 'post_cancelLeaveRequest' | 'get_withdrawLeaveRequest'
  done: TextKey
  events: { press: Event; ask: Event; refuse: Event }
}

const { approved, pending, rejected } = RequestStatus

/**
 * The first match wins, yet the order is free as long as the conditions exclude one another, as
 * they do here: pending, approved without a cancellation, and approved with a pending one.
 */
const ownerActions: OwnerAction[] = [
  {
    text: 'leaves.my_request.cancel',
    // Replacement credit (3) cannot be cancelled. Any earlier cancellation rules out another, even
    // a rejected one.
    when: ({ request_status, request_type, cancellation }) =>
      request_status === approved && request_type === 1 && !cancellation,
    needsRemarks: true,
    question: 'alert.leaves.cancel_leave',
    api: 'post_cancelLeaveRequest',
    done: 'alert.leaves.cancel_success',
    events: { press: 'cancel', ask: 'askCancel', refuse: 'keepApproved' },
  },
  {
    text: 'leaves.my_request.withdraw',
    when: ({ request_status }) => request_status === pending,
    question: 'alert.leaves.withdraw_leave',
    note: 'alert.leaves.confirm_withdrawn',
    api: 'get_withdrawLeaveRequest',
    done: 'alert.leaves.withdrawn_success',
    events: { press: 'withdraw', ask: 'askWithdraw', refuse: 'keepPending' },
  },
  {
    text: 'leaves.my_request.withdraw',
    // The strict comparison matters because pending is 0: a missing cancellation gives undefined
    // and does not match.
    when: ({ request_status, cancellation }) => request_status === approved && cancellation?.status === pending,
    question: 'alert.leaves.withdraw_cancellation',
    note: 'alert.leaves.stays_approved',
    api: 'get_withdrawLeaveRequest',
    done: 'alert.leaves.cancellation_withdrawn',
    events: { press: 'withdraw', ask: 'askCancel', refuse: 'keepApproved' },
  },
]

export const ownerActionOf = (request: LeaveRequest): OwnerAction | undefined =>
  ownerActions.find(({ when }) => when(request))

/** A rejected request can be sent again from any list, a withdrawn one only from the list of those. */
export const canSendAgain = ({ request_status, withdrawn_at }: LeaveRequest, isWithdrawnList = false): boolean =>
  request_status === rejected || (isWithdrawnList && Boolean(withdrawn_at))

/**
 * Reads the balance from the policy's record inside the request, as the one at the request's top
 * level may be older.
 */
const withPolicy = record({ leave_policy_details: record({ balance: number }) })

/** True unless the policy's own record says that no days are left. */
export function hasBalance(request: LeaveRequest, today: string): boolean {
  const { balance } = withPolicy(request).leave_policy_details
  // `balance` must follow the spread to replace an older one: 5 in the request and 0 in the
  // policy's record count as used up. For days of 2024 the same 0 no longer blocks when today is
  // in 2025.
  return !leaveTerms({ ...requestedPolicy(request), balance }, request.details, today).isUsedUp
}
