import { type Id, isSame } from '../../../api/byValue'
import { listFrom } from '../../../api/replyShapes'
import { convertApiDateTime } from '../../../ui/convertApiDateTime'

/** An approved travel request, as the server lists those that a claim can be linked to. */
export interface ApprovedTravelRequest {
  user_travel_request_id: Id
  request_code: string
  /** "Return" */
  travel_type_string?: string
  travel_location: string
  start: string
  end: string
  /** The length in days of each range of official dates. */
  total_official_dates?: number[] | null
}

/** The one that a claim is linked to. */
export interface SelectedTravelRequest {
  id: Id
  /** Its code. */
  name: string
  travel_location: string
  /** "2024-03-01", as the end. */
  start: string
  end: string
  total_official_dates: number[]
}

export const selectTravelRequest = (request: ApprovedTravelRequest): SelectedTravelRequest => ({
  id: request.user_travel_request_id,
  name: request.request_code,
  travel_location: request.travel_location,
  start: convertApiDateTime(request.start, 'YYYY-MM-DD'),
  end: convertApiDateTime(request.end, 'YYYY-MM-DD'),
  total_official_dates: listFrom(request.total_official_dates).map(Number),
})

/** The one that a draft is linked to, as it stands now. Nothing once it can't be chosen any more: the server refuses it. */
export function renewTravelRequest(
  selected?: SelectedTravelRequest,
  offered?: ApprovedTravelRequest[],
): SelectedTravelRequest | undefined {
  if (!selected || !offered) return selected
  const request = offered.find(({ user_travel_request_id: id }) => isSame(id, selected.id))
  return request && selectTravelRequest(request)
}
