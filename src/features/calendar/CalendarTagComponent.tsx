import { StyleSheet } from 'react-native'

import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'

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
  const backgroundColor = calendarTagColor.get(tagType)
  if (!backgroundColor) return null
  return (
    <AppText numberOfLines={1} textStyle={[styles.tag, { backgroundColor }]}>
      {calendarTagDescription.get(tagType) ?? tagType}
    </AppText>
  )
}

const styles = StyleSheet.create({
  tag: {
    height: 25,
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: 14,
    lineHeight: 25,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.velmoraWhite,
  },
})
