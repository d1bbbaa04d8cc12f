/** From the first to the last chosen day, both "2024-03-01"; empty while nothing is chosen. */
export interface DayRange {
  start: string
  end: string
}

export const rangeOf = (days: { date: string }[]): DayRange => ({
  start: days[0]?.date ?? '',
  end: days.at(-1)?.date ?? '',
})

/** What a tap on a day makes of the range: its one day, its end, or a new beginning. A tap on its end leaves it as it is. */
export function nextRange(range: DayRange, day: string): DayRange {
  const { start, end } = range
  if (day === end) return range
  return start && start === end && day > start ? { start, end: day } : { start: day, end: day }
}

/** The same where the first day is tapped, and then the last one. */
export function nextEnd(range: DayRange, day: string): DayRange {
  const { start, end } = range
  if (day === end) return range
  const isNewStart = !start || day < start || (end !== '' && day > end)
  return isNewStart ? { start: day, end: '' } : { start, end: day }
}
