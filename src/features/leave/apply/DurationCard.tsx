import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import { convertApiDateTime } from '../../../ui/convertApiDateTime'
import { EditLink } from '../../../ui/EditLink'
import { Icons } from '../../../ui/Icons'
import { Touchable } from '../../../ui/Touchable'
import { lengthOf } from '../EnteredDay'
import { daysText, type LeavePolicy } from '../LeavePolicy'
import { LeaveDayRow } from './LeaveDayRow'
import type { FormDay } from './LeaveForm'

/** Where only whole days are taken, the first and the last one say it all; unless a half needs its times. */
function showsEachDay(policy: LeavePolicy, days: FormDay[], isOtherYear: boolean): boolean {
  const { is_replacement_policy, allow_half_day, required_time, subLeaves, balance = 0 } = policy
  if (is_replacement_policy) return true
  if (required_time && days.some(({ time_type }) => time_type !== 0)) return true
  return subLeaves.length > 0 && !isOtherYear ? lengthOf(days) <= balance : allow_half_day
}

interface Props {
  policy: LeavePolicy
  days: FormDay[]
  isOtherYear: boolean
  /** The parts of the days can't be changed. */
  isFixed: boolean
  onChange: (days: FormDay[]) => void
  onEdit?: () => void
}

/** How long the leave is, and the days that it takes. */
export function DurationCard({ policy, days, isOtherYear, isFixed, onChange, onEdit }: Props) {
  const [isOpen, setIsOpen] = useState(true)
  const isDetailed = showsEachDay(policy, days, isOtherYear)
  const ends = [
    { title: t('common.start_date'), date: days[0]?.date },
    { title: t('common.end_date'), date: days.at(-1)?.date },
  ]
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Touchable role="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.toggle}>
          <Icons name={isOpen ? 'arrow-up' : 'dropdown'} size={14} color={colors.velmoraFontGrey} />
          <AppText textStyle={styles.title}>{t('common.duration')}</AppText>
          <AppText textStyle={styles.count}>{daysText(lengthOf(days))}</AppText>
        </Touchable>
        {onEdit ? <EditLink label={t('common.duration')} onPress={onEdit} /> : null}
      </View>
      {isOpen && isDetailed
        ? days.map((day) => (
            <LeaveDayRow
              key={day.date}
              day={day}
              isFixed={isFixed}
              needsTimes={policy.required_time}
              onChange={(change) => onChange(days.map((one) => (one === day ? { ...one, ...change } : one)))}
            />
          ))
        : null}
      {isOpen && !isDetailed
        ? ends.map(({ title, date }) => (
            <View key={title} style={styles.end}>
              <AppText textStyle={styles.endTitle}>{title}</AppText>
              <AppText textStyle={styles.endDate}>{convertApiDateTime(date, 'D MMM YYYY')}</AppText>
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
  count: { fontSize: 14, fontWeight: '600', color: colors.vemloraCalendarTagAL },
  end: { flexDirection: 'row', gap: 12, paddingVertical: 12, borderTopWidth: 1, borderColor: colors.velmoraBorderGrey },
  endTitle: { flex: 1, fontSize: 14, color: colors.velmoraTextGrey },
  endDate: { fontSize: 14, fontWeight: '600' },
})
