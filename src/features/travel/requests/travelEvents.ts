/*
 * Works out the names that analytics gets for one list, from its context alone, and sends nothing
 * itself. Whether manager_details is set picks between the user's own spelling and the one on
 * behalf of a manager, and request_type_id picks the names of the summary screen. The result is
 * one flat object, save for withdraw and reject, which hold three names each.
 */
import { isTeam, type RequestListContext, titleWord } from '../../../requests/RequestListContext'

/**
 * What analytics is told on the lists, the summary and the timeline of trips. The company's reports know the names as
 * they are spelt here.
 */
export function travelEvents(context: RequestListContext<'travels'>) {
  const list = titleWord(context)
  const name = (own: string, onBehalf: string) => (context.manager_details ? onBehalf : own)
  // Three names for one question: answers('withdraw') on the user's own behalf gives
  // click_withdraw_my_travel, click_yes_withdraw_my_travel and click_no_withdraw_my_travel.
  const answers = (action: string) => ({
    ask: name(`click_${action}_my_travel`, `click_${action}_travel_on_behalf`),
    agree: name(`click_yes_${action}_my_travel`, `click_yes_${action}_travel_on_behalf`),
    refuse: name(`click_no_${action}_my_travel`, `click_no_${action}_travel_on_behalf`),
  })
  // A stem for two names below: for a team list without a manager they become
  // click_history_team_travel and click_cancel_history_team_travel.
  const history = isTeam(context)
    ? name('history_team_travel', 'history_team_behalf_travel')
    : name('history_my_travel', 'history_travel_on_behalf')

  // Looked up by request_type_id at once, so just one entry is kept. The second has a single
  // spelling for summaryOpened, with or without a manager.
  const summary = {
    1: {
      summaryScreen: 'my_requests_travel_screen',
      summaryClass: 'MyRequestsTravelScreen',
      summaryOpened: name('view_my_travel_summary_screen', 'view_my_travel_summary_on_behalf'),
    },
    2: {
      summaryScreen: 'team_requests_travel_screen',
      summaryClass: 'TeamRequestsTravelScreen',
      summaryOpened: 'view_team_requests_travel_screen',
    },
    3: {
      summaryScreen: 'withdrawn_travel_screen',
      summaryClass: 'WithdrawnTravelScreen',
      summaryOpened: name('view_withdrawn_travel_summary_screen', 'view_withdrawn_travel_summary_on_behalf'),
    },
  }[context.request_type_id]

  // The part for "on behalf" sits in a different place from name to name, so the pairs are written
  // out and can't be derived from each other. On behalf, listScreen also drops the word of the
  // list.
  return {
    listScreen: name(`${list}_travel_screen`, 'on_behalf_of_requests_travel_screen'),
    listOpened: name(`view_${list}_travel_screen`, `view_${list}_travel_on_behalf`),
    filter: isTeam(context)
      ? name('click_team_travel_filter', 'click_team_on_behalf_travel_filter')
      : name('click_my_travel_filter', 'click_travel_filter_on_behalf'),
    search: 'click_search_travels_list',
    openDates: `click_${history}`,
    cancelDates: `click_cancel_${history}`,
    clearDates: name('click_clear_history_travel_requests', 'click_clear_history_travel_on_behalf'),
    startBulk: name('click_bulk_approve_travel', 'click_bulk_approve_on_behalf_travel'),
    approveSelected: name('click_approve_bulk_approve_travel', 'click_approve_bulk_on_behalf_travel'),
    confirmBulk: name('click_yes_bulk_approve_travel', 'click_yes_bulk_on_behalf_travel'),
    cancelBulk: name('click_cancel_bulk_approve_travel', 'click_cancel_bulk_on_behalf_travel'),
    leaveBulk: name('click_x_bulk_approve_travels', 'click_x_bulk_approve_on_behalf_travel'),

    ...summary,
    withdraw: answers('withdraw'),
    reject: answers('reject'),
    resubmit: name('click_resubmit_withdrawn_travel', 'click_resubmit_travel_on_behalf'),

    openRoute: name('click_approval_routing_my_travel', 'click_approval_routing_travel_on_behalf'),
    routeScreen: name('approval_routing_my_travel_screen', 'on_behalf_of_approval_routing_screen'),
    routeOpened: name('view_approval_routing_my_travel_screen', 'view_approval_routing_travel_on_behalf'),
  }
}
