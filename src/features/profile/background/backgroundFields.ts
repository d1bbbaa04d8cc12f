import type { TextKey } from '../../../texts/translator'
import { todaysDate } from '../../../ui/calendarDates'
import { date } from '../fields/date'
import { fixedChoice } from '../fields/fixedChoice'

/** A new record begins with today. */
export const dateField = (name: string, title: TextKey) => date(name, { title, placeholder: title, first: todaysDate })

/** One of a few texts, which a record holds as they are. The form begins with the first unless told otherwise. */
export function textChoice(name: string, title: TextKey, texts: () => string[], first = 0) {
  const entries = () => texts().map((one) => ({ id: one, name: one }))
  return fixedChoice(name, { title, entries, first: () => entries()[first] ?? { id: '', name: '' } })
}
