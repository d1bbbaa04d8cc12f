/*
 * Takes in a stay with its place, days, times and meal counts, and shows a duration and a total
 * beside them. These values live in the state of the component. A picked day goes through
 * `changeDay`, which keeps it only where `faultOf` has nothing against it, and the duration is
 * worked out anew from the two days on each render. `UnfinishedClaim` draws the frame around the
 * fields and is handed none of their values.
 */
import dayjs from 'dayjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { t, type TextKey } from '../../../texts/translator'
import { notify } from '../../../ui/dialogs'
import { OutlinedDatePicker } from '../../../ui/OutlinedDatePicker'
import { OutlinedDropdown } from '../../../ui/OutlinedDropdown'
import { OutlinedTextInput } from '../../../ui/OutlinedTextInput'
import { useAfterClosing } from '../../../ui/useAfterClosing'
import { FormValueRow } from '../claim/FormValueRow'
import { UnfinishedClaim } from './UnfinishedClaim'

const DAY_RATE = 50
/** Whatever is entered: how it follows was never settled. */
const TOTAL = 300
/**
 * Each name is at once a key of `counts` and the end of a text key, so another meal needs a
 * starting count and a text as well.
 */
const MEALS = ['breakfast', 'lunch', 'dinner'] as const
/**
 * The choices run from 1 to 10; there is no zero.
 */
const COUNTS = Array.from({ length: 10 }, (_, index) => ({ label: String(index + 1), value: index + 1 }))

/** Why a day can't be one end of the stay. */
function faultOf(field: 'from' | 'to', { from, to }: { from: string; to: string }): TextKey | undefined {
  // The start has to be picked first, whatever the end is.
  if (field === 'to' && !from) return 'expense.expense_form_errors.from_date_error'
  // With one day still empty there is nothing to compare. The days are compared as text, which
  // follows the calendar only while they are written year first: 2024-05-03 comes before
  // 2024-05-05. Two equal days don't pass.
  if (!from || !to || from < to) return undefined
  // The text speaks of the field that was just changed, not of the one that was set before.
  return field === 'from'
    ? 'expense.expense_form_errors.date_from_greater_error'
    : 'expense.expense_form_errors.date_to_less_error'
}

/** Meals during a stay, on a form that was never finished. */
export default function MealAllowanceContainer() {
  const [location, setLocation] = useState('')
  const [days, setDays] = useState({ from: '', to: '' })
  const [times, setTimes] = useState({ from: '', to: '' })
  const [counts, setCounts] = useState({ breakfast: 1, lunch: 1, dinner: 1 })
  const tellFault = useAfterClosing((fault: TextKey) => void notify(t(fault)))
  // Both ends count, hence the added one: from 3 May to 5 May the difference is 2 and the duration
  // 3. It stays undefined, shown as a dash, until both days are set.
  const duration = days.from && days.to ? dayjs(days.to).diff(days.from, 'days') + 1 : undefined

  function changeDay(field: 'from' | 'to', day: string) {
    // The check needs the pair as it would become, so the new day is merged in before anything is
    // stored.
    const changed = { ...days, [field]: day }
    const fault = faultOf(field, changed)
    // A refused day is never stored, so `days` keeps the pair it had.
    if (fault) tellFault(fault)
    else setDays(changed)
  }

  return (
    <UnfinishedClaim title={t('expense.expense_form_labels.meal_allowance')}>
      <OutlinedTextInput header={t('common.location')} value={location} onChangeText={setLocation} />
      {(['from', 'to'] as const).map((field) => (
        <View key={field} style={styles.moment}>
          <OutlinedDatePicker
            header={t(`common.${field}`)}
            placeholder={t(`expense.expense_form_labels.pick_${field === 'from' ? 'start' : 'end'}_date`)}
            value={days[field]}
            onChange={(day) => changeDay(field, day)}
            containerStyle={styles.half}
          />
          <OutlinedDatePicker
            mode="time"
            header={`${t(`common.${field}`)}: ${t('expense.expense_form_labels.time')}`}
            placeholder={t('expense.expense_form_labels.pick_time')}
            value={times[field]}
            onChange={(time) => setTimes({ ...times, [field]: time })}
            containerStyle={styles.half}
          />
        </View>
      ))}
      <FormValueRow
        title={t('expense.expense_form_labels.duration_type', { type: t('expense.expense_form_labels.days') })}
        value={`${duration ?? '-'} ${t('expense.expense_form_labels.days')}`}
      />
      <FormValueRow
        title={t('expense.expense_form_labels.day_rates')}
        value={t('expense.expense_form_labels.rm_total_day', { total: DAY_RATE })}
      />
      {MEALS.map((meal) => (
        <OutlinedDropdown
          key={meal}
          header={t(`expense.expense_form_labels.${meal}`)}
          placeholder={t(`expense.expense_form_labels.${meal}`)}
          value={String(counts[meal])}
          options={COUNTS}
          onSelect={(count) => setCounts({ ...counts, [meal]: count })}
        />
      ))}
      <FormValueRow
        title={t('expense.expense_form_labels.total_claimable')}
        value={t('expense.expense_form_labels.rm_total', {
          total: duration || MEALS.some((meal) => counts[meal] > 1) ? TOTAL : '-',
        })}
      />
    </UnfinishedClaim>
  )
}

const styles = StyleSheet.create({ moment: { flexDirection: 'row', gap: 12 }, half: { flex: 1, minWidth: 0 } })
