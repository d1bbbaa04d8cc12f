import { day, id, list, number, record, text, type ValueOf } from '../../../api/readers'

/**
 * What a vehicle pays for a kilometre in one currency: within a band of distance, or from one day to another. Bands come
 * in the order of their distance.
 */
export const mileageRate = record({
  currency_id: id,
  /** As the company has written it. */
  rate: text,
  /** In kilometres. The last band has no end, and the first may have no beginning. */
  minDistance: number,
  maxDistance: number,
  /** The vehicle's, where the rate depends on the day. Those of a claim don't name it. */
  expense_value_dynamic_mileage_id: id,
  /** "2024-03-01"; empty where that side is open. */
  effective_date_start: day,
  effective_date_end: day,
})
export type MileageRate = ValueOf<typeof mileageRate>

/** A vehicle for which a policy pays, with its rates in all currencies. */
export const mileageVehicle = record({ id, vehicle_type: text, details: list(mileageRate) })
export type MileageVehicle = ValueOf<typeof mileageVehicle>
