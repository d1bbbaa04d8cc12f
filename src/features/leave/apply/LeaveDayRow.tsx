/*
 * Draws one day of a leave as a row: the date, a radio group with the parts it can be, and two
 * time pickers below when a half day needs its hours. The row keeps no state of its own. It shows
 * what is in day and hands each press or picked time to onChange as a partial day, which the owner
 * has to merge and pass back before the change shows.
 */
import { useId } from 'react'
import { StyleSheet, View } from 'react-native'

import { DayPartMark } from '../../../requests/DayPartMark'
import { type TextKey, t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { weekdayOf, writeInWords } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { OutlinedDatePicker } from '../../../ui/OutlinedDatePicker'
import { Touchable } from '../../../ui/Touchable'
import type { DayPart, LeaveDay } from '../LeaveDay'

/**
 * Typed over the whole of DayPart, so a part added to that type doesn't compile here until it has
 * a text.
 */
const partTexts: Record<DayPart, TextKey> = { 1: 'common.am', 2: 'common.pm', 0: 'common.full' }

interface Props {
  day: LeaveDay
  /** What it can be, from left to right. */
  parts: DayPart[]
  /** Half days need the time from when until when. */
  needsTimes: boolean
  /**
   * Locks both time pickers, which still show their values. The part of the day can still be
   * changed.
   */
  areTimesFixed: boolean
  /**
   * Carries just the fields that change. A picked end arrives as { end_time } alone, so it has to
   * be merged into the day, not put in its place.
   */
  onChange: (change: Partial<LeaveDay>) => void
}

/** One day of a leave: all of it, the morning or the afternoon. */
export function LeaveDayRow({ day, parts, needsTimes, areTimesFixed, onChange }: Props) {
  // Names the radio group after the written date, so that a screen reader can tell apart rows
  // whose options read the same.
  const date = useId()
  // The full day also empties both times, since the pickers vanish with it and old hours would
  // stay in the day unseen. Going from 1 to 2 sends the part alone and leaves the times to the
  // owner.
  const choose = (time_type: DayPart) =>
    onChange(time_type === 0 ? { time_type, start_time: '', end_time: '' } : { time_type })

  return (
    <View style={styles.day}>
      <View style={styles.line}>
        <View style={styles.date}>
          <AppText textStyle={styles.weekday}>{weekdayOf(day.date)}</AppText>
          <AppText id={date} textStyle={styles.small}>
            {writeInWords(day.date)}
          </AppText>
        </View>
        <View role="radiogroup" aria-labelledby={date} style={styles.parts}>
          {parts.map((part) => {
            const isChosen = part === day.time_type
            return (
              <Touchable
                key={part}
                role="radio"
                aria-checked={isChosen}
                disabled={parts.length === 1}
                onPress={() => choose(part)}
                style={[styles.part, isChosen && styles.chosen]}
              >
                <DayPartMark part={part} size={16} />
                <AppText textStyle={[styles.small, isChosen && styles.chosenText]}>{t(partTexts[part])}</AppText>
              </Touchable>
            )
          })}
        </View>
      </View>
      {needsTimes && day.time_type !== 0 ? (
        <View style={styles.times}>
          {(['start_time', 'end_time'] as const).map((field) => (
            <OutlinedDatePicker
              key={field}
              mode="time"
              placeholder={t(`timetracking.${field}`)}
              value={day[field]}
              disabled={areTimesFixed}
              onChange={(time) => onChange({ [field]: time })}
              containerStyle={styles.time}
            />
          ))}
        </View>
      ) : null}
    </View>
  )
}

/**
 * An unchosen part has a transparent border of the same width, so nothing shifts when the orange
 * one appears.
 */
const styles = StyleSheet.create({
  day: { paddingVertical: 8, borderTopWidth: 1, borderColor: colors.velmoraBorderGrey },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  date: { flexGrow: 1, gap: 2 },
  weekday: { fontSize: 14, fontWeight: '600' },
  small: { fontSize: 12, color: colors.velmoraTextGrey },
  parts: { flexDirection: 'row' },
  part: {
    minWidth: 56,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 8,
  },
  chosen: { borderColor: colors.velmoraOrange, backgroundColor: colors.velmoraLightOrange },
  chosenText: { fontWeight: '600' },
  times: { flexDirection: 'row', gap: 12, marginTop: 8 },
  time: { flex: 1 },
})
