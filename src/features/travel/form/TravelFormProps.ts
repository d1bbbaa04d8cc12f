import type { Id } from '../../../api/byValue'
import type { BegunRequest } from '../../../requests/BegunRequest'
import type { RequestListContext } from '../../../requests/RequestListContext'
import type { TravelSettings } from '../TravelSettings'
import type { TravelType } from '../TravelType'
import type { EnteredTravel } from './EnteredTravel'

/** What the scene `TravelForm` is opened with. */
export interface TravelFormProps {
  travel_type: TravelType
  travel_request_type: RequestListContext<'travels'>
  /** What has been loaded already. Without it the form loads them. */
  settings?: TravelSettings
  /** What was entered before: in a draft, or in a request that is sent again. */
  entered?: EnteredTravel
  begun?: BegunRequest
  /** The request that goes back to the travel desk, which had withdrawn it. Any other is sent as a new one. */
  travelRequestId?: Id
  /**
   * An earlier form: without training codes, hotels and returns between cities. One of them takes a single leg and keeps
   * no drafts; another was never finished.
   */
  earlier?: 'full' | 'one leg' | 'unfinished'
}

/** Whether the form asks when a leg ends. */
export const hasReturn = (type: TravelType, earlier: TravelFormProps['earlier']): boolean =>
  earlier ? type === 'return' : type !== 'one_way'

/** The forms that a screen can lead to. */
export type TravelFormScene = 'TravelForm' | 'MultiCityTravelEditContainer'
