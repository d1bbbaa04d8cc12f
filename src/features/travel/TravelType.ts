import { oneOf, type Read, text } from '../../api/readers'

/** In the order of the numbers by which the server knows them. Their names are texts such as `travel.travel_type.return`. */
export const travelTypes = ['return', 'one_way', 'multi_city'] as const

export type TravelType = (typeof travelTypes)[number]

/** From its number as well as from its name. */
export const travelType: Read<TravelType> = (value) =>
  oneOf(...travelTypes)(travelTypes.find((_, index) => String(index) === text(value)) ?? value)
