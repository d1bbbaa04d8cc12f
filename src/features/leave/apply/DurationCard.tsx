/*
 * Shows the length of the leave under a header that folds, and below it one of two views. Where
 * `halfDayChoices` returns choices, each day gets a row in which its part and times can be set;
 * otherwise only the first and the last date are listed. The days belong to the parent: a change
 * in a row goes up through `onChange` as a whole day and comes back in the props.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { writeInWords } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { EditLink } from '../../../ui/EditLink'
import { Icons } from '../../../ui/Icons'
import { Touchable } from '../../../ui/Touchable'
import type { LeaveDay } from '../LeaveDay'
import { daysText, type LeavePolicy } from '../LeavePolicy'
import type { LeaveTerms } from '../leaveTerms'
import { halfDayChoices } from './halfDayChoices'
import type { LeaveCalendar } from './leaveCalendar'
import { LeaveDayRow } from './LeaveDayRow'

interface Props {
  policy: LeavePolicy
  terms: LeaveTerms
  /**
   * Expected in order of date, since the first and the last are taken as the ends of the leave.
   */
  days: LeaveDay[]
  calendar: LeaveCalendar
  /** The parts of the days can't be changed. */
  arePartsFixed: boolean
  /**
   * Passed on to the rows, independently of whether the parts are fixed.
   */
  areTimesFixed: boolean
  /**
   * Gets the full day with the change merged in, not just what changed.
   */
  onChange: (day: LeaveDay) => void
  /**
   * Without it there is no link for editing.
   */
  onEdit?: () => void
}

/** How long the leave is, and the days that it takes. */
export function DurationCard({ policy, terms, days, calendar, ...props }: Props) {
  // Folding hides the rows or the dates only; the number of days stays in the header.
  const [isOpen, setIsOpen] = useState(true)
  const { arePartsFixed, areTimesFixed, onChange, onEdit } = props
  // Falsy when there is nothing to choose, which is what switches to the two dates below.
  const choices = halfDayChoices({ policy, terms, days, calendar, arePartsFixed })
  // The dates are undefined without days, but then the view that uses them isn't drawn. A single
  // day appears as both start and end.
  const ends = [
    { title: t('common.start_date'), date: days[0]?.date },
    { title: t('common.end_date'), date: days.at(-1)?.date },
  ]

  // Rows are keyed by date, so a date may occur only once in the choices.
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Touchable role="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.toggle}>
          <Icons name={isOpen ? 'arrow-up' : 'dropdown'} size={14} color={colors.velmoraFontGrey} />
          <AppText textStyle={styles.title}>{t('common.duration')}</AppText>
          <AppText textStyle={styles.count}>{daysText(terms.count)}</AppText>
        </Touchable>
        {onEdit ? <EditLink label={t('common.duration')} onPress={onEdit} /> : null}
      </View>
      {isOpen && choices
        ? choices.map(({ day, parts }) => (
            <LeaveDayRow
              key={day.date}
              day={day}
              parts={parts}
              needsTimes={policy.required_time}
              areTimesFixed={areTimesFixed}
              onChange={(change) => onChange({ ...day, ...change })}
            />
          ))
        : null}
      {isOpen && !choices && days.length > 0
        ? ends.map(({ title, date }) => (
            <View key={title} style={styles.end}>
              <AppText textStyle={styles.endTitle}>{title}</AppText>
              <AppText textStyle={styles.endDate}>{writeInWords(date, 'D MMM YYYY')}</AppText>
            </View>
          ))
        : null}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, borderWidth: 1, borderColor: colors.velmoraBorderGrey, borderRadius: 8 },
  header: { minHeight: 52, flexDirection: 'row', alignItems: 'center' },
  toggle: { flex: 1, minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { fontSize: 14, fontWeight: '600' },
  count: { fontSize: 14, fontWeight: '600', color: colors.velmoraLinkBlue },
  end: { flexDirection: 'row', gap: 12, paddingVertical: 12, borderTopWidth: 1, borderColor: colors.velmoraBorderGrey },
  endTitle: { flex: 1, fontSize: 14, color: colors.velmoraTextGrey },
  endDate: { fontSize: 14, fontWeight: '600' },
})
