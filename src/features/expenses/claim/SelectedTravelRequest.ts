import { isSame } from '../../../api/byValue'
import { day, id, list, record, text, type ValueOf } from '../../../api/readers'
import { sum } from '../amounts'

/** Where and when a trip is, whatever names it. */
const trip = {
  travel_location: text,
  start: day,
  end: day,
  /** The length in days of each range of official dates. */
  total_official_dates: list(sum),
}

/** An approved travel request, as the server lists those that a claim can be linked to. */
export const approvedTravelRequest = record({
  user_travel_request_id: id,
  request_code: text,
  /** "Return" */
  travel_type_string: text,
  ...trip,
})
export type ApprovedTravelRequest = ValueOf<typeof approvedTravelRequest>

/** The one that a claim is linked to, with its code for a name. */
export const selectedTravelRequest = record({ id, name: text, ...trip })
export type SelectedTravelRequest = ValueOf<typeof selectedTravelRequest>

export const selectTravelRequest = ({
  user_travel_request_id,
  request_code,
  travel_location,
  start,
  end,
  total_official_dates,
}: ApprovedTravelRequest): SelectedTravelRequest => ({
  id: user_travel_request_id,
  name: request_code,
  travel_location,
  start,
  end,
  total_official_dates,
})

/** The one that a draft is linked to, as it stands now. Nothing once it can't be chosen any more: the server refuses it. */
export function renewTravelRequest(
  selected?: SelectedTravelRequest,
  offered?: ApprovedTravelRequest[],
): SelectedTravelRequest | undefined {
  if (!selected || !offered) return selected
  const request = offered.find(({ user_travel_request_id }) => isSame(user_travel_request_id, selected.id))
  return request && selectTravelRequest(request)
}
