import { kindWord, type RequestListContext, titleWord } from '../../../requests/RequestListContext'

/** What analytics is told on the lists and the summary of workflow requests. `filter` is the chosen one, as a word. */
export function workflowEvents(context: RequestListContext<'workflow'>, filter = '') {
  const list = titleWord(context)
  const kind = kindWord(context)
  return {
    listScreen: `${list}_workflow_screen`,
    listOpened: `view_${list}_workflow_screen`,
    filter: `click_${kind === 'team' ? 'team_workflow' : 'workflow'}_${filter}`,
    search: 'click_search_workflow_list',

    summaryOpened: `view_${kind}_workflow_summary_screen`,
    // Both the question and its "Yes" have the first name.
    withdraw: {
      ask: 'click_yes_withdraw_my_workflow_summary',
      agree: 'click_yes_withdraw_my_workflow_summary',
      refuse: 'click_no_withdraw_my_workflow_summary',
    },
    resubmit: 'click_resubmit_withdrawn_workflow',
    openRoute: 'click_approval_routing_my_workflow',
  }
}
