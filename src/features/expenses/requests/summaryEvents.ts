import { kindWord, type RequestListContext } from '../../../requests/RequestListContext'

/**
 * What analytics is told on the summaries, groups and timelines of claims. The company's reports know the names as they
 * are spelt here.
 */
export function summaryEvents(context: RequestListContext<'expense'>) {
  const kind = kindWord(context)
  const name = (own: string, onBehalf: string) => (context.manager_details ? onBehalf : own)
  return {
    summaryScreen: name('my_expense_summary_screen', 'on_behalf_of_requests_expenses_screen'),
    summaryOpened: name(`view_${kind}_expense_summary_screen`, `view_${kind}_exp_summary_on_behalf`),
    openRoute: name('click_approval_routing_my_expense', 'click_approval_routing_expense_on_behalf'),
    resubmit: name('click_resubmit_withdrawn_expenses', 'click_resubmit_on_behalf_expenses'),
    // Both the question and its "Yes" are logged under the first name.
    askWithdraw: name('click_yes_withdraw_my_expense_summary', 'click_withdraw_expense_summary_on_behalf'),
    withdraw: name('click_yes_withdraw_my_expense_summary', 'click_yes_withdraw_expense_on_behalf'),
    keepPending: name('click_no_withdraw_my_expense_summary', 'click_no_withdraw_expense_on_behalf'),

    routeScreen: name('approval_routing_my_expense_screen', 'on_behalf_of_approval_routing_screen'),
    routeOpened: name('view_approval_routing_my_expense', 'view_approval_routing_expense_on_behalf'),
  }
}
