import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { t } from '../texts/translator'
import { AppText } from '../ui/AppText'
import { addDays, todaysDate } from '../ui/calendarDates'
import { colors } from '../ui/colors'
import { convertApiDateTime } from '../ui/convertApiDateTime'
import { CustomModal } from '../ui/CustomModal'
import { OutlinedDatePicker } from '../ui/OutlinedDatePicker'

/** Both days as "2024-03-01". */
export interface DateRange {
  startDate: string
  endDate: string
}

interface Props {
  visible: boolean
  /** The most days from the first to the last. */
  limitDate?: number
  /** The chosen range; null when the user thinks better of it. */
  onAnswer: (range: DateRange | null) => void
}

/** Asks for a range of dates, written as they are in the list. It opens empty, and nothing changes before "Done". */
export function DateRangeModal({ visible, limitDate, onAnswer }: Props) {
  const [startDate, setStartDate] = useState('')
  const [endDate, setEndDate] = useState('')
  const [today] = useState(todaysDate)

  function answer(isDone: boolean) {
    onAnswer(isDone ? { startDate, endDate } : null)
    setStartDate('')
    setEndDate('')
  }

  function chooseStart(date: string) {
    setStartDate(date)
    setEndDate('')
  }

  const earliestEnd = startDate || today
  return (
    <CustomModal
      visible={visible}
      headerText={t('leaves.my_request.date_range')}
      confirmDisabled={!startDate || !endDate}
      onAnswer={answer}
    >
      <View style={styles.fields}>
        <OutlinedDatePicker
          header={t('common.start_date')}
          value={startDate}
          onChange={chooseStart}
          write={convertApiDateTime}
        />
        <OutlinedDatePicker
          header={t('common.end_date')}
          value={endDate}
          onChange={setEndDate}
          write={convertApiDateTime}
          min={earliestEnd}
          max={limitDate ? addDays(earliestEnd, limitDate) : undefined}
        />
        {limitDate ? (
          <AppText textStyle={styles.hint}>{t('common.date_range_helper_text', { day: limitDate })}</AppText>
        ) : null}
      </View>
    </CustomModal>
  )
}

const styles = StyleSheet.create({
  fields: { marginTop: 20, gap: 12 },
  hint: { fontSize: 12, color: colors.velmoraTagFontGrey },
})
