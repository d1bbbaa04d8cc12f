/** In the order of the numbers by which the server knows them. Their names are texts such as `travel.travel_type.return`. */
export const travelTypes = ['return', 'one_way', 'multi_city'] as const

export type TravelType = (typeof travelTypes)[number]
