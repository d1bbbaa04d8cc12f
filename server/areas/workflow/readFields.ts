/*
 * Checks what was sent for a request against the fields of its template and gives back one filled
 * field for each, in the template's order. Anything that doesn't fit is thrown as a refusal, so
 * the first wrong field ends the reading.
 */
import dayjs from 'dayjs'

import { isDay } from '../../clock'
import { refuse, text } from '../../routes'
import type { FilledField, Period } from './requests'
import { FieldType, type Template, type TemplateField } from './templates'

const MINUTE = 'YYYY-MM-DD HH:mm'

/**
 * Strict parsing wants exactly this form: "9:05" isn't taken for "09:05".
 */
const isTime = (time: string) => dayjs(time, 'HH:mm', true).isValid()
const isMinute = (minute: string) => dayjs(minute, MINUTE, true).isValid()

function readPeriod(value: unknown, label: string): Period | null {
  // Object turns a missing value into an empty object, so a period that wasn't sent reads as two
  // empty texts.
  const { start, end } = Object(value)
  const period = { start: text(start), end: text(end) }
  if (!period.start && !period.end) return null
  if (!isMinute(period.start) || !isMinute(period.end)) throw refuse(`${label} needs a start and an end.`)
  // Both have the same form from year to minute, so comparing them as text compares the times. An
  // equal start and end is allowed.
  if (period.end < period.start) throw refuse(`${label} ends before it starts.`)
  return period
}

function readValue({ label, type, options }: TemplateField, value: unknown): FilledField['value'] {
  if (type === FieldType.period) return readPeriod(value, label)
  const given = text(value).trim()
  // Spaces alone count as nothing filled in.
  if (!given) return null
  const isValid = {
    [FieldType.text]: () => true,
    [FieldType.time]: isTime,
    [FieldType.date]: isDay,
    [FieldType.choice]: (choice: string) => options.includes(choice),
    [FieldType.signature]: () => true,
  }[type]
  if (!isValid(given)) throw refuse(`"${given}" can't be taken for ${label}.`)
  return given
}

/** What was filled in, field by field. Whoever has to sign is asked to do so once the request has arrived. */
export function readFields({ fields }: Template, sent: unknown): FilledField[] {
  // Entries for fields that the template doesn't have are ignored, and of two for the same field
  // the first counts.
  const entries = Array.isArray(sent) ? sent : []
  return fields.map((field) => {
    const value = readValue(field, entries.find((entry) => entry?.field_id === field.id)?.value)
    // A missing signature is let through even if it is mandatory, because it is given later.
    if (value === null && field.isMandatory && field.type !== FieldType.signature) {
      throw refuse(`Please fill in ${field.label}.`)
    }
    return { field, value }
  })
}
