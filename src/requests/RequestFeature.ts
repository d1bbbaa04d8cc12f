import type { Id } from '../api/byValue'
import type { Controller } from '../api/createController'
import { flag, id, maybe, type Read, type RecordOf } from '../api/readers'
import type { SceneProps } from '../platform/navigation'
import type { TextKey } from '../texts/translator'
import type { StatusFilter } from '../ui/requestStatus'
import type { ScreenView } from '../ui/useScreenView'
import type { DateRange } from './DateRangeModal'
import { managerDetails } from './ManagerDetails'
import type { ListCall, RequestListContext, RequestModule } from './RequestListContext'
import type { RequestSummaryLine } from './RequestListRow'

/** What the requests of every module have in common, as the server lists them. */
export const listedRequest = {
  /** An approver's item carries it; bulk approvals name the requests by it. */
  company_approval_routing_request_id: maybe(id),
  /** The user may decide on it now. */
  is_editable: flag,
  /** Whose team it comes from, on the lists of all teams. */
  manager: maybe(managerDetails),
}
export type ListedRequest = RecordOf<typeof listedRequest>

/** What a user does on a list of requests, for the names of analytics events. */
export type ListEvent =
  | 'filter'
  | 'search'
  | 'openRequest'
  | 'openMore'
  | 'closeMore'
  | 'openDates'
  | 'cancelDates'
  | 'clearDates'
  | 'startBulk'
  | 'approveSelected'
  | 'confirmBulk'
  | 'cancelBulk'
  | 'leaveBulk'

/** All that the list of requests needs to know of a module. */
export interface RequestFeature<Module extends RequestModule, Item extends ListedRequest, Bulk extends string = never> {
  controller: Controller<ListCall[Module] | Bulk>
  /** A request in the list of its owner or of an approver. */
  item: Read<Item>
  filters: () => StatusFilter[]
  /** The status of a request, as the filters know it. Without it the list shows all that the server chose. */
  statusOf?: (item: Item) => number | undefined
  /** The statuses that the server is asked for under a filter. Without it only what is loaded is filtered. */
  statusesUnder?: (filter: number) => number[]
  /** What only this module asks of the server, such as "&withdetails=1". */
  extraQuery?: (context: RequestListContext<Module>) => string
  /** The name under which the server takes a search text. Without it only what is loaded is searched. */
  searchKey?: string
  /** In which texts of a request a search looks. Without it the list shows all that the server found. */
  textsOf?: (item: Item) => string[]
  idOf: (item: Item) => Id | undefined
  toRow: (item: Item, context: RequestListContext<Module>) => RequestSummaryLine
  /** Opens the summary. On a list of all teams the context names the manager of the request. */
  open: (item: Item, context: RequestListContext<Module>, dates: DateRange | null) => void
  /** The requests of a range of dates can be asked for, of at most so many days. */
  dates?: { limitDate?: number }
  /** A report can be asked for; what its form is opened with. */
  report?: SceneProps['GenerateReportContainer']
  /** An approver can approve several at once. The texts take a `count`; the note says what else comes of it. */
  bulk?: { api: Bulk; question: TextKey; note?: (items: Item[]) => string | undefined; success: TextKey }
  firebase: (context: RequestListContext<Module>) => ScreenView
  /** `filter` is the chosen filter's label as a word: "all", "on_hold". */
  events: (context: RequestListContext<Module>, filter: string) => Partial<Record<ListEvent, string>>
}
