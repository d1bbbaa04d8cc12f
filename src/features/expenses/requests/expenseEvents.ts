/*
 * Gives the lists, the summary and the approval route of a claim their analytics names from one
 * context. `expenseRequests` takes the list names from here and `ExpenseSummary` those for
 * opening, withdrawing and resubmitting. Everything is worked out anew from the context and the
 * filter on each call, and nothing is logged here.
 */
import { kindWord, type RequestListContext, titleWord } from '../../../requests/RequestListContext'

/**
 * What analytics is told on the lists, the summaries and the timelines of claims. The company's reports know the names as
 * they are spelt here. `filter` is the chosen status, as a word.
 */
export function expenseEvents(context: RequestListContext<'expense'>, filter = '') {
  // Two words describe the context: `kind` goes into the summary names and tells a team list
  // apart, while `list` goes into the list names, such as "my_requests" in
  // "click_history_my_requests_expense".
  const kind = kindWord(context)
  const isTeam = kind === 'team'
  const list = titleWord(context)
  // For names that merely gain an ending. With the filter "on_hold", a team list gives
  // "click_team_expenses_on_hold", and "click_team_expenses_on_hold_on_behalf" for a manager.
  const onBehalf = context.manager_details ? '_on_behalf' : ''
  // For names whose wording changes altogether. Many of the manager's versions are fixed text, so
  // `listScreen`, for one, is then the same whichever list is open.
  const name = (own: string, forManager: string) => (context.manager_details ? forManager : own)
  return {
    listScreen: name(`${list}_expenses_screen`, 'on_behalf_of_manager_expenses_screen'),
    listOpened: name(`view_${list}_expenses_screen`, `view_${list}_expenses_on_behalf`),
    filter: `click_${isTeam ? 'team_' : ''}expenses_${filter}${onBehalf}`,
    search: 'click_search_expenses_list',
    openMore: `click_${list}_expenses_more_icon`,
    closeMore: `click_x_${list}_expenses_more`,
    openDates: name(`click_history_${list}_expense`, 'click_history_expenses_on_behalf'),
    cancelDates: name(
      `click_cancel_history_${list}_expense`,
      `click_cancel_history_${isTeam ? 'teamexp' : 'expenses'}_on_behalf`,
    ),
    clearDates: `click_x_history_${isTeam ? 'team_' : ''}expenses${onBehalf}`,
    startBulk: name('click_bulk_approve_expenses', 'click_bulk_approve_on_behalf_expenses'),
    approveSelected: name('click_approve_bulk_approve_expenses', 'click_approve_bulk_on_behalf_expenses'),
    cancelBulk: name('click_cancel_bulk_approve_expenses', 'click_cancel_bulk_on_behalf_expenses'),
    confirmBulk: name('click_yes_bulk_approve_expenses', 'click_yes_bulk_on_behalf_expenses'),
    leaveBulk: 'click_x_bulk_approve_expenses',

    summaryScreen: name('my_expense_summary_screen', 'on_behalf_of_requests_expenses_screen'),
    summaryOpened: name(`view_${kind}_expense_summary_screen`, `view_${kind}_exp_summary_on_behalf`),
    // For the user's own claims both the question and its "Yes" have the first name.
    withdraw: {
      ask: name('click_yes_withdraw_my_expense_summary', 'click_withdraw_expense_summary_on_behalf'),
      agree: name('click_yes_withdraw_my_expense_summary', 'click_yes_withdraw_expense_on_behalf'),
      refuse: name('click_no_withdraw_my_expense_summary', 'click_no_withdraw_expense_on_behalf'),
    },
    resubmit: name('click_resubmit_withdrawn_expenses', 'click_resubmit_on_behalf_expenses'),

    openRoute: name('click_approval_routing_my_expense', 'click_approval_routing_expense_on_behalf'),
    routeScreen: name('approval_routing_my_expense_screen', 'on_behalf_of_approval_routing_screen'),
    routeOpened: name('view_approval_routing_my_expense', 'view_approval_routing_expense_on_behalf'),
  }
}
