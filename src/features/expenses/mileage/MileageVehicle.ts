import type { Id } from '../../../api/byValue'
import { recordFrom } from '../../../api/replyShapes'

/** A distance band with its rate. Bands come in the order of their distance. */
export interface MileageTierRow {
  currency_id: Id
  /** In kilometres. */
  minDistance: number | string
  /** Null for the last one, which has no end. */
  maxDistance: number | string | null
  /** Per kilometre. */
  rate: number | string
}

/** A rate that holds from one day to another. */
export interface DynamicMileageRateRow {
  currency_id: Id
  /** The vehicle's. */
  expense_value_dynamic_mileage_id: Id
  rate: number | string
  /** "2024-03-01"; null where that side is open. */
  effective_date_start: string | null
  effective_date_end: string | null
}

/** A vehicle for which a policy pays, with its rates in all currencies. */
export interface MileageVehicle {
  id: Id
  vehicle_type: string
  details: (MileageTierRow | DynamicMileageRateRow)[]
}

export const readVehicle = (data: unknown): MileageVehicle => recordFrom<MileageVehicle>(data, { details: [] })
