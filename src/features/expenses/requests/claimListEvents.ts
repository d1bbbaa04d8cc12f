/*
 * Builds the analytics names for a claim list from its heading, its type and whether a manager is
 * being stood in for. Some names have a separate wording for a manager, some only gain a suffix,
 * and a few stay the same in every case.
 */
import type { RequestListContext } from '../../../requests/RequestListContext'

/**
 * What analytics is told on the lists of claims. The company's reports know the names as they are spelt here; `filter` is
 * the chosen status as a word.
 */
export function claimListEvents(
  { header_text, request_type_id, manager_details }: RequestListContext<'expense'>,
  filter = '',
) {
  const isTeam = request_type_id === 2
  // A heading "My Requests" becomes "my_requests". The heading is part of several names, so
  // rewording it renames those events.
  const title = header_text.toLowerCase().replaceAll(' ', '_')
  const onBehalf = manager_details ? '_on_behalf' : ''
  // Picks between two full names, for pairs that differ by more than the suffix in `onBehalf`.
  const name = (own: string, forManager: string) => (manager_details ? forManager : own)
  return {
    screen: name(`${title}_expenses_screen`, 'on_behalf_of_manager_expenses_screen'),
    opened: name(`view_${title}_expenses_screen`, `view_${title}_expenses_on_behalf`),
    filter: `click_${isTeam ? 'team_' : ''}expenses_${filter}${onBehalf}`,
    search: 'click_search_expenses_list',
    openMore: `click_${title}_expenses_more_icon`,
    closeMore: `click_x_${title}_expenses_more`,
    openDates: name(`click_history_${title}_expense`, 'click_history_expenses_on_behalf'),
    cancelDates: name(
      `click_cancel_history_${title}_expense`,
      `click_cancel_history_${isTeam ? 'teamexp' : 'expenses'}_on_behalf`,
    ),
    clearDates: `click_x_history_${isTeam ? 'team_' : ''}expenses${onBehalf}`,
    startBulk: name('click_bulk_approve_expenses', 'click_bulk_approve_on_behalf_expenses'),
    approveSelected: name('click_approve_bulk_approve_expenses', 'click_approve_bulk_on_behalf_expenses'),
    cancelBulk: name('click_cancel_bulk_approve_expenses', 'click_cancel_bulk_on_behalf_expenses'),
    confirmBulk: name('click_yes_bulk_approve_expenses', 'click_yes_bulk_on_behalf_expenses'),
    leaveBulk: 'click_x_bulk_approve_expenses',
  }
}
