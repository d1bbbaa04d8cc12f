/*
 * Draws one entry as it stands on one of its days: the title with the part of the day, tags for
 * kind and status, and the dates of the entry as a whole. The entry's index says which day is
 * meant, and both the part of the day and the count of days depend on it. The colour of a status
 * is exported so that the dots of the leave calendar match the line before a row.
 */
import { StyleSheet, View } from 'react-native'

import { AppText } from '../../ui/AppText'
import { writeInWords } from '../../ui/calendarDates'
import { colors } from '../../ui/colors'
import { RequestStatus } from '../../ui/requestStatus'
import { timeType } from '../../ui/statusLabels'
import type { DayEntry } from './CalendarEntry'
import { CalendarPill } from './CalendarPill'
import { CalendarTagComponent } from './CalendarTagComponent'

/**
 * The key may be undefined so that an entry without a status, such as a holiday, can be looked up
 * as it is and gets no second tag. A status other than these two gets none either, while
 * statusColor gives it the colour of a pending one.
 */
const statusTags = new Map<number | undefined, { text: string; color: string }>([
  [RequestStatus.pending, { text: 'Pending', color: colors.vemloraCalendarStatusPending }],
  [RequestStatus.approved, { text: 'Approved', color: colors.vemloraCalendarStatusApproved }],
])

/** The colour in which the calendar of leave shows a request. */
export const statusColor = (status?: number): string =>
  status === RequestStatus.approved ? colors.vemloraCalendarStatusApproved : colors.vemloraCalendarStatusPending

interface Props {
  entry: DayEntry
  /** Only leave is shown, so a line in the colour of its status stands before it. */
  isLeaveOnly: boolean
}

/** What takes place on the chosen day. */
export function EventRow({ entry, isLeaveOnly }: Props) {
  const { title, kind, days, status, index } = entry
  // Several days are shortened to the first and the last, which relies on their being in order. A
  // single day is written once, without a dash, and an empty list gives an empty text.
  const ends = days.length > 1 ? [days[0], days.at(-1)] : days
  // The index counts from 0, so index 1 of three days reads " (Day 2/3)". A leave counts only the
  // days it takes: Friday and Monday are two days, although the dates beside them span four.
  const place = days.length > 1 ? ` (Day ${index + 1}/${days.length})` : ''
  const tag = statusTags.get(status)
  return (
    <View style={styles.row}>
      {isLeaveOnly ? <View style={[styles.line, { backgroundColor: statusColor(status) }]} /> : null}
      <View style={styles.main}>
        <View style={styles.top}>
          <AppText textStyle={styles.title}>{title + timeType(days[index]?.timeType)}</AppText>
          <View style={styles.tags}>
            <CalendarTagComponent tagType={kind} />
            {tag ? <CalendarPill {...tag} style={[styles.status, isLeaveOnly && styles.square]} /> : null}
          </View>
        </View>
        <AppText textStyle={styles.dates}>{ends.map((day) => writeInWords(day?.date)).join(' - ') + place}</AppText>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    marginTop: 12,
    marginHorizontal: 20,
    padding: 12,
    borderWidth: 2,
    borderColor: colors.velmoraBorderDarkGrey,
    borderRadius: 8,
    backgroundColor: colors.velmoraWhite,
  },
  line: { width: 3, borderRadius: 2 },
  main: { flex: 1, minWidth: 0, gap: 6 },
  top: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 6 },
  title: { flexShrink: 1, fontSize: 14, fontWeight: '500' },
  tags: { flexDirection: 'row', gap: 5 },
  status: { width: 80, paddingHorizontal: 0 },
  square: { borderRadius: 4 },
  dates: { fontSize: 12, color: colors.velmoraTextGrey },
})
