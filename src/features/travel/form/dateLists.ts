import { blankRange, type ClaimableDateRange, type TravelFormLeg } from './EnteredTravel'

/** The lists of dates that a leg may have, and the tick with which each shows. */
const ticks = { official_dates: 'is_official_date', accommodation_dates: 'is_accomodation' } as const

export type DateList = keyof typeof ticks

const MOST_RANGES = 3

/** The ranges that count: those that show, but for blank ones. */
export const rangesOf = (leg: TravelFormLeg, list: DateList): ClaimableDateRange[] =>
  leg[ticks[list]] ? leg[list].filter(({ start, end }) => start || end) : []

/** Whether there is room for another range: none follows one that ends with the trip. */
export function canAddRange({ return_date, ...leg }: TravelFormLeg, list: DateList): boolean {
  const end = leg[list].at(-1)?.end
  return leg[list].length < MOST_RANGES && !(return_date && end && end >= return_date)
}

export const addRange = (leg: TravelFormLeg, list: DateList): Partial<TravelFormLeg> => ({
  [list]: [...leg[list], blankRange],
})

export const changeRange = (
  leg: TravelFormLeg,
  list: DateList,
  index: number,
  change: Partial<ClaimableDateRange>,
): Partial<TravelFormLeg> => ({
  [list]: leg[list].map((range, at) => (at === index ? { ...range, ...change } : range)),
})

/** With its last range a list loses its tick. */
export function removeRange(leg: TravelFormLeg, list: DateList, index: number): Partial<TravelFormLeg> {
  const rest = leg[list].filter((_, at) => at !== index)
  return rest.length > 0 ? { [list]: rest } : { [ticks[list]]: false, [list]: [blankRange] }
}
