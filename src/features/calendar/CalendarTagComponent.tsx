import { colors } from '../../ui/colors'
import { CalendarPill } from './CalendarPill'

/** Kinds of events and of leave. */
const calendarTagColor = new Map<string, string>([
  ['First Day of Work', colors.vemloraCalendarTagFirstDay],
  ['Holiday', colors.vemloraCalendarTagHoliday],
  ['Birthday', colors.vemloraCalendarTagBirthday],
  ['Anniversary', colors.vemloraCalendarTagWorkAnniversary],
  ['AL', colors.vemloraCalendarTagAL],
  ['GL', colors.vemloraCalendarTagGL],
  ['SL', colors.vemloraCalendarTagSL],
  ['RC', colors.vemloraCalendarTagRC],
  ['EL', colors.vemloraCalendarTagEL],
  ['Event', colors.vemloraCalendarTagCustomEvent],
])

/** Where the tag doesn't say just the kind. */
const calendarTagDescription = new Map([
  ['Anniversary', 'Work Anniversary'],
  ['Event', 'Custom Event'],
])

/** Says what kind of event or leave something is, if it is one that the calendars know. */
export function CalendarTagComponent({ tagType }: { tagType: string }) {
  const color = calendarTagColor.get(tagType)
  return color ? <CalendarPill text={calendarTagDescription.get(tagType) ?? tagType} color={color} /> : null
}
