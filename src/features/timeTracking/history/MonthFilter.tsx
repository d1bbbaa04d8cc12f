/*
 * Shows a year button beside a horizontal list of months and reports a choice as one text such as
 * "2024-03". The chosen month belongs to the parent: year and month are split out of the prop at
 * each render, and onChange joins the new half to the unchanged other one. The only state kept
 * here is whether the year sheet is open.
 */
import dayjs from 'dayjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { firebaseLogEvent } from '../../../platform/analytics'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { writeInWords } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { HorizontalFilterList } from '../../../ui/HorizontalFilterList'
import { Icons } from '../../../ui/Icons'
import { OptionSheet } from '../../../ui/OptionSheet'
import { Touchable } from '../../../ui/Touchable'

const YEARS_AROUND = 5
/**
 * Two digits each, because the value is joined into "2024-03" and compared with the half split out
 * of it. A plain "3" would match neither.
 */
const MONTHS = ['01', '02', '03', '04', '05', '06', '07', '08', '09', '10', '11', '12']

interface Props {
  /** "2024-03" */
  month: string
  onChange: (month: string) => void
}

/** Chooses the month whose sessions are shown, in one of the years around the present one. */
export function MonthFilter({ month: chosen, onChange }: Props) {
  // "2024-03" gives "2024" and "03". The defaults stand in for a half that is missing.
  const [year = '', month = ''] = chosen.split('-')
  const [isOpen, setIsOpen] = useState(false)
  const firstYear = dayjs().year() - YEARS_AROUND
  // Both ends are included: in 2024 the list has 2 * 5 + 1 = 11 years, from 2019 to 2029.
  const years = Array.from({ length: 2 * YEARS_AROUND + 1 }, (_, index) => String(firstYear + index))
  return (
    <View style={styles.row}>
      <Touchable
        role="button"
        aria-label={`${t('accessibility.year')}, ${year}`}
        onPress={() => setIsOpen(true)}
        style={styles.year}
      >
        <AppText textStyle={styles.text}>{year}</AppText>
        <Icons name="dropdown" size={10} color={colors.velmoraFontGrey} />
      </Touchable>
      <View style={styles.months}>
        <HorizontalFilterList
          options={MONTHS.map((value) => ({ label: writeInWords(`2000-${value}-01`, 'MMM'), value }))}
          selected={month}
          onSelect={(value) => {
            firebaseLogEvent('click_month_filter_time_tracking')
            // With "2024-03" chosen, a tap on May reports "2024-05".
            onChange(`${year}-${value}`)
          }}
        />
      </View>
      <OptionSheet
        visible={isOpen}
        title={t('accessibility.year')}
        options={years.map((value) => ({ label: value, value }))}
        selected={year}
        onPick={(value) => onChange(`${value}-${month}`)}
        onDismiss={() => setIsOpen(false)}
      />
    </View>
  )
}

/**
 * Without minWidth 0 the month list could refuse to shrink below its content beside the year.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'stretch' },
  year: {
    minWidth: '28%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderBottomWidth: 1,
    borderRightWidth: 1,
    borderColor: colors.velmoraBorderGrey,
  },
  text: { fontWeight: '600' },
  months: { flex: 1, minWidth: 0 },
})
