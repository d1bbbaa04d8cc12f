/*
 * Draws one row for each day of a leave, with the weekday and date at the left, the times in the
 * middle if there are any, and the part of the day at the right. An empty list draws nothing.
 */
import { StyleSheet, View } from 'react-native'

import { DayPartMark } from '../../../requests/DayPartMark'
import { type TextKey, t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { weekdayOf, writeInWords } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import type { DayPart, LeaveDay } from '../LeaveDay'

/**
 * The numbers are those of `time_type`. Because the record is keyed by `DayPart`, a part added to
 * that type will not compile until it has a text here.
 */
const partTexts: Record<DayPart, TextKey> = {
  0: 'leaves.summary_row.full_day',
  1: 'leaves.summary_row.am',
  2: 'leaves.summary_row.pm',
}

/** The days of a leave: which part of each is taken, and from when until when. */
export function LeaveSummaryDayRows({ days }: { days: LeaveDay[] }) {
  // The date is the key of its row, so a date should come once in the list. Times appear when both
  // are filled; a start without an end shows neither.
  return days.map(({ date, time_type, start_time, end_time }) => (
    <View key={date} style={styles.day}>
      <View style={styles.date}>
        <AppText textStyle={styles.weekday}>{weekdayOf(date)}</AppText>
        <AppText textStyle={styles.text}>{writeInWords(date, 'D MMM YYYY')}</AppText>
      </View>
      {start_time && end_time ? (
        <View style={styles.times}>
          <Time label="Start Time" time={start_time} />
          <Time label="End Time" time={end_time} />
        </View>
      ) : null}
      <View style={styles.part}>
        <DayPartMark part={time_type} size={18} />
        <AppText textStyle={styles.text}>{t(partTexts[time_type])}</AppText>
      </View>
    </View>
  ))
}

const Time = ({ label, time }: { label: string; time: string }) => (
  <View>
    <AppText textStyle={styles.label}>{label}</AppText>
    <AppText textStyle={styles.text}>{time}</AppText>
  </View>
)

/**
 * The date takes the width that is left over, and the part keeps at least 56, so the marks stay in
 * line whether or not a row has times.
 */
const styles = StyleSheet.create({
  day: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: colors.velmoraBorderGrey,
  },
  date: { flex: 1, gap: 2 },
  weekday: { fontSize: 14, fontWeight: '700' },
  text: { fontSize: 12, color: colors.velmoraTextGrey },
  times: { flexDirection: 'row', gap: 12 },
  label: { fontSize: 10, color: colors.velmoraTagFontGrey },
  part: { minWidth: 56, alignItems: 'center', gap: 4 },
})
