/*
 * Shows the user's shifts for today in two sections, split by whether a shift is over at one fixed
 * moment. That moment is taken when the screen mounts; it gives the date at the top and decides
 * through isPast which section takes a shift. The section then passes its isOver on to every
 * ShiftRow, which words the times and dates with the helpers of RosteredShift.
 */
import dayjs from 'dayjs'
import { useState } from 'react'
import { SectionList, StyleSheet, View } from 'react-native'

import { list, record, type ValueOf } from '../../../api/readers'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { writeInWords } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { Heading } from '../../../ui/Heading'
import { Icons } from '../../../ui/Icons'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { isPast, lastDayOf, lengthOf, type RosteredShift, rosteredShift, timeRange } from './RosteredShift'

/**
 * The list that the container gets as its prop, with each entry read by rosteredShift.
 */
export const reads = record({ rosteringShiftList: list(rosteredShift) })

/** The shifts of a day: those that are still to be worked, and those that are over. */
export default function TodaysShiftsContainer({ rosteringShiftList }: ValueOf<typeof reads>) {
  // React calls dayjs once, on the first render, so later renders keep the same moment. A shift
  // that ends while the screen is open therefore stays among the upcoming ones until the screen
  // mounts anew.
  const [now] = useState(dayjs)
  // Both sections filter the same list by opposite values of isOver, so of three shifts with one
  // over, two come first and one follows. The order within a section is that of the list.
  const sections = [
    { title: t('timetracking.upcoming_shifts'), icon: 'icon-upcoming-calendar-icon', isOver: false } as const,
    { title: t('timetracking.past_shifts'), icon: 'icon-past-shift-icon', isOver: true } as const,
  ].map((section) => ({
    ...section,
    data: rosteringShiftList.filter((shift) => isPast(shift, now) === section.isOver),
  }))
  return (
    <ScreenLayout headerText={t('timetracking.todays_shift')}>
      <AppText textStyle={styles.day}>{writeInWords(now.format('YYYY-MM-DD'), 'ddd • D MMM YYYY')}</AppText>
      <SectionList
        sections={sections}
        keyExtractor={({ id }) => String(id)}
        renderSectionHeader={({ section: { title, icon } }) => (
          <View style={styles.header}>
            <Icons name={icon} size={18} color={colors.velmoraOrange} />
            <Heading textStyle={styles.title}>{title}</Heading>
          </View>
        )}
        renderItem={({ item, section: { isOver } }) => <ShiftRow shift={item} isOver={isOver} />}
      />
    </ScreenLayout>
  )
}

/**
 * Takes isOver from its section instead of asking isPast again, so the grey background can't
 * disagree with the header above.
 */
function ShiftRow({ shift, isOver }: { shift: RosteredShift; isOver: boolean }) {
  return (
    <View style={[styles.shift, isOver && styles.over]}>
      <AppText textStyle={styles.time}>{timeRange(shift)}</AppText>
      <AppText textStyle={styles.text}>{`Start Date: ${writeInWords(shift.date)}`}</AppText>
      <AppText textStyle={styles.text}>{`End Date: ${writeInWords(lastDayOf(shift))}`}</AppText>
      <View style={styles.foot}>
        <Icons name="icon-team-line" size={16} color={colors.velmoraFontGrey} />
        <AppText textStyle={[styles.text, styles.team]}>{shift.team_name}</AppText>
        <AppText textStyle={styles.text}>{lengthOf(shift)}</AppText>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  day: { padding: 20, fontWeight: '600', textAlign: 'center' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 20, backgroundColor: colors.velmoraWhite },
  title: { fontWeight: '700' },
  shift: { gap: 4, padding: 20, borderBottomWidth: 1, borderColor: colors.velmoraBorderGrey },
  over: { backgroundColor: colors.velmoraBackgroundGrey },
  time: { fontWeight: '600' },
  text: { fontSize: 14, color: colors.velmoraTagFontGrey },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  team: { flex: 1 },
})
