/*
 * Gives the screens of leave their analytics names under fixed keys, so that a caller says
 * `openRequest` and needs no knowledge of the spelling. Two things in the context shape a name:
 * the kind of list, and whether a manager is being acted for. The action table of the owner refers
 * to these keys by type, so a renamed key shows up when compiling, whereas a changed string goes
 * unnoticed there and alters what is reported.
 */
import { kindWord, type RequestListContext } from '../../../requests/RequestListContext'

/**
 * What analytics is told on the lists, the summary and the timelines of leave. The company's reports know the names as
 * they are spelt here.
 */
export function leaveEvents(context: RequestListContext<'leaves'>) {
  // The short word for the list, such as `team` for `team_requests` or `withdrawn` for
  // `withdrawn_request`. Names without it are the same on each list.
  const kind = kindWord(context)
  // Manager details in the context select the second spelling. For a team, `openRequest` is
  // `click_team_leaves_item` without them and `click_teamon_behalf_leaves_item` with them. The two
  // are written out in full because no common prefix or suffix leads from one to the other.
  // Entries that are plain strings do not depend on the manager.
  const name = (own: string, onBehalf: string) => (context.manager_details ? onBehalf : own)
  return {
    listScreen: name(`${kind}_leaves_screen`, `on_behalf_of_${kind}_leaves_screen`),
    listOpened: name(`view_${kind}_requests_leaves_screen`, `view_${kind}_leaves_on_behalf`),
    openRequest: name(`click_${kind}_leaves_item`, `click_${kind}on_behalf_leaves_item`),
    openMore: 'click_team_leaves_more_icon',
    closeMore: 'click_close_expenses_more_options',
    openDates: name(`click_history_${kind}_leaves`, `click_history_${kind}_leaves_on_behalf`),
    cancelDates: name(`click_cancel_history_${kind}_leaves`, `click_cancel_history_${kind}_leaves_on_behalf`),
    clearDates: name(`click_x_history_${kind}_leaves`, `click_x_history_${kind}_leaves_on_behalf`),
    startBulk: 'click_bulk_approve_leaves',
    approveSelected: name('click_approve_bulk_approve_leaves', 'click_bulk_approve_on_behalf_leaves'),
    cancelBulk: name('click_cancel_bulk_approve_leaves', 'click_cancel_bulk_on_behalf_leaves'),
    confirmBulk: name('click_yes_bulk_approve_leaves', 'click_yes_bulk_on_behalf_leaves'),
    leaveBulk: name('click_x_bulk_approve_leaves', 'click_x_bulk_approve_on_behalf_leaves'),

    summaryScreen: name(`${kind}_leave_summary_screen`, 'on_behalf_of_leaves_summary_screen'),
    summaryOpened: name(`view_${kind}_leaves_summary_screen`, `view_${kind}_leaves_summary_on_behalff`),
    openRoute: name('click_approval_routing_my_leave_summary', 'click_approval_routing_leaves_on_behalf'),
    cancel: name('click_cancel_my_leave_summary', 'click_cancel_my_leave_summary_on_behalf_of'),
    withdraw: name('click_withdraw_my_leave_summary', 'click_withdraw_leaves_on_behalf'),
    // In spite of their names, those with "yes" are logged when the question opens.
    askCancel: name('click_yes_cancel_my_leave_summary', 'click_yes_cancel_leave_on_behalf'),
    keepApproved: name('click_no_cancel_my_leave_summary', 'click_no_cancel_leave_on_behalf'),
    askWithdraw: name('click_yes_withdraw_my_leave_summary', 'click_yes_withdraw_leaves_on_behalf'),
    keepPending: name('click_no_withdraw_my_leave_summary', 'click_no_withdraw_leaves_on_behalf'),
    resubmitWithdrawn: name('click_resubmit_withdrawn_leaves', 'click_resubmit_on_behalf_withdrawn_leaves'),

    routeScreen: name('approval_routing_my_leave_screen', 'on_behalf_of_approval_routing_screen'),
    routeOpened: name('view_approval_routing_my_leave_summary', 'view_approval_routing_leaves_on_behalf'),
  }
}
