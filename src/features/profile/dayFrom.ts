import dayjs from 'dayjs'
import customParseFormat from 'dayjs/plugin/customParseFormat'

import { textFrom } from '../../api/replyShapes'

dayjs.extend(customParseFormat)

/** How extra fields and records of the background hold a date: "5 Jan 2024". */
export const SHOWN_DATE = 'D MMM YYYY'

/** "2024-01-05" for a date in either form, whatever time the server writes behind it; empty when there is none. */
export function dayFrom(value: unknown): string {
  const text = textFrom(value)
  const day = dayjs(text.match(/^\d{4}-\d\d-\d\d/)?.[0] ?? dayjs(text, SHOWN_DATE))
  return day.isValid() ? day.format('YYYY-MM-DD') : ''
}
