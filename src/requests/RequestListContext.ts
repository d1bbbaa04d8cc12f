import { t } from '../texts/translator'
import { type ManagerDetails, managerQuery } from './ManagerDetails'

/** The call of each list, and the one that its summaries load a request with. */
const calls = {
  leaves: {
    my_requests: { api: 'get_leaveRequestTransaction', requestedSummary: 'get_leaveRequestSummary' },
    team_requests: { api: 'get_leaveApprovalRequests', requestedSummary: 'get_leaveApprovalRequestSummary' },
    withdrawn_request: { api: 'get_withdrawnLeaveRequest', requestedSummary: 'get_leaveRequestSummary' },
  },
  expense: {
    my_requests: { api: 'get_requests', requestedSummary: 'get_request_detail' },
    team_requests: {
      api: 'get_expenses_approval_request',
      requestedSummary: 'get_expenses_approval_request_summary',
    },
    withdrawn_request: { api: 'get_withdrawn_expense_request', requestedSummary: 'get_withdrawn_expense_summary' },
  },
  travels: {
    my_requests: { api: 'get_travelRequestList', requestedSummary: 'get_travelRequestDetail' },
    team_requests: { api: 'get_approvalRequestList', requestedSummary: 'get_approvalRequestDetail' },
    withdrawn_request: { api: 'get_travelWithdrawnRequestList', requestedSummary: 'get_travelRequestDetail' },
  },
  workflow: {
    my_requests: { api: 'get_requests', requestedSummary: 'get_request_detail' },
    team_requests: {
      api: 'get_workflow_approval_request',
      requestedSummary: 'get_workflow_approval_request_summary',
    },
    withdrawn_request: { api: 'get_requests', requestedSummary: 'get_request_detail' },
  },
} as const

const kinds = {
  my_requests: { request_type_id: 1, title: 'common.my_request' },
  team_requests: { request_type_id: 2, title: 'common.team_request' },
  withdrawn_request: { request_type_id: 3, title: 'common.withdrawn_request' },
} as const

/** The modules whose requests go along an approval route, as the picker of managers calls them. */
export type RequestModule = keyof typeof calls
export type RequestKind = keyof typeof kinds

export type ListCall = { [Module in RequestModule]: (typeof calls)[Module][RequestKind]['api'] }
type SummaryCall = { [Module in RequestModule]: (typeof calls)[Module][RequestKind]['requestedSummary'] }

interface Calls<Module extends RequestModule> {
  api: ListCall[Module]
  requestedSummary: SummaryCall[Module]
}

/** Which list of a module is meant, and for whom. It travels from the module's home to its lists, summaries and forms. */
export interface RequestListContext<Module extends RequestModule = RequestModule> extends Calls<Module> {
  /** The list's title, in the language in which it was opened. */
  header_text: string
  /** 1 the user's own requests, 2 those of the team, 3 withdrawn ones. */
  request_type_id: 1 | 2 | 3
  manager_details?: ManagerDetails
  /** The team requests of every manager for whom the user acts. */
  all_team_request?: boolean
}

export function requestContext<Module extends RequestModule>(
  module: Module,
  kind: RequestKind,
  manager_details?: ManagerDetails,
): RequestListContext<Module> {
  const callsOf: { [Each in RequestModule]: Record<RequestKind, Calls<Each>> } = calls
  const { request_type_id, title } = kinds[kind]
  return {
    ...callsOf[module][kind],
    header_text: t(title),
    request_type_id,
    manager_details,
  }
}

export const isOwn = ({ request_type_id }: Pick<RequestListContext, 'request_type_id'>): boolean =>
  request_type_id === 1
export const isTeam = ({ request_type_id }: Pick<RequestListContext, 'request_type_id'>): boolean =>
  request_type_id === 2
export const isWithdrawn = ({ request_type_id }: Pick<RequestListContext, 'request_type_id'>): boolean =>
  request_type_id === 3

export const allTeamContext = <Module extends RequestModule>(module: Module): RequestListContext<Module> => ({
  ...requestContext(module, 'team_requests'),
  all_team_request: true,
})

/** The word for the list's kind in the names of analytics events. */
export const kindWord = ({ request_type_id }: RequestListContext) =>
  ({ 1: 'my', 2: 'team', 3: 'withdrawn' })[request_type_id]

/** The list's title in those names. It is in the language of the application. */
export const titleWord = ({ header_text }: RequestListContext) => header_text.toLowerCase().replaceAll(' ', '_')

/** For whom a list or a bulk approval is asked: one manager, all of them, or the user, who needs no naming. */
export const scopeQuery = (context: RequestListContext, prefix: '' | '&' = '&'): string =>
  context.all_team_request ? 'all_team_requests=1' : managerQuery(context.manager_details, prefix)
