/*
 * Draws two pickers for one range and reports each change as a whole range, holding no state of
 * its own. A new start goes through startingAt, which may move the end along; a new end is taken
 * as chosen, with one minute after the start as the picker's minimum.
 */
import { t } from '../../texts/translator'
import { OutlinedDatePicker } from '../../ui/OutlinedDatePicker'
import { type DateTimeRange, minuteAfter, startingAt } from './dateTimeRange'

/**
 * Also used for the headings of a period's lines, so a missing end is named just as its picker is.
 */
export const startOf = (label: string) => `${label} ${t('common.start')}`
export const endOf = (label: string) => `${label} ${t('common.end')}`

interface Props {
  title: string
  value: DateTimeRange
  onChange: (value: DateTimeRange) => void
}

/** Two fields for the ends of a range, of which the second can't come before the first. */
export function WorkflowDateTimeRangeField({ title, value: { start, end }, onChange }: Props) {
  return (
    <>
      <OutlinedDatePicker
        mode="datetime"
        placeholder={startOf(title)}
        value={start}
        onChange={(chosen) => onChange(startingAt(chosen, end))}
      />
      <OutlinedDatePicker
        mode="datetime"
        placeholder={endOf(title)}
        value={end}
        min={minuteAfter(start)}
        onChange={(chosen) => onChange({ start, end: chosen })}
      />
    </>
  )
}
