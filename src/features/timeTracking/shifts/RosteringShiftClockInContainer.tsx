/*
 * Shows the day, hours and team of a rostered shift, and clocks into it once the user confirms.
 * The shift comes in as a scene parameter, while the request and the busy state come from
 * useShiftClockIn, which the late clock-in shares. Here clockIn is called without a reason, and
 * nothing on this scene compares the shift with the present time.
 */
import { StyleSheet, View } from 'react-native'

import { record, type ValueOf } from '../../../api/readers'
import { firebaseLogEvent } from '../../../platform/analytics'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { BottomButtonBar } from '../../../ui/BottomButtonBar'
import { writeInWords } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { Heading } from '../../../ui/Heading'
import { Icons } from '../../../ui/Icons'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { rosteredShift, timeRange } from './RosteredShift'
import { useShiftClockIn } from './useShiftClockIn'

/**
 * Also the source of the component's props, so a field added to rosteredShift is known to both.
 */
export const reads = record({ shiftData: rosteredShift })

/** Asks before the user clocks into a shift. */
export default function RosteringShiftClockInContainer({ shiftData: shift }: ValueOf<typeof reads>) {
  const { busy, clockIn } = useShiftClockIn(shift)
  // The day shown is the one on which the shift starts. A night shift from 10 PM on 1 March reads
  // "10:00PM - 6:00AM" under that day, with no mention of the next.
  return (
    <ScreenLayout
      headerText={t('timetracking.clock_in')}
      busy={busy}
      firebase={{ sceneName: 'time_tracking_history_screen', className: 'TimeTrackingHistoryScreen' }}
    >
      <View style={styles.content}>
        <AppText textStyle={styles.day}>{writeInWords(shift.date, 'ddd • D MMM YYYY')}</AppText>
        <Icons name="clock-in" size={80} color={colors.velmoraOrange} />
        <Heading textStyle={styles.question}>Clock into this shift?</Heading>
        <View style={styles.box}>
          <AppText textStyle={styles.day}>{timeRange(shift)}</AppText>
          <AppText textStyle={styles.team}>{shift.team_name}</AppText>
        </View>
      </View>
      <BottomButtonBar
        buttons={[
          {
            text: t('common.confirm'),
            onPress: () => {
              // Counts the press, not a clock-in that succeeded: it is logged before the request,
              // whose outcome isn't awaited here.
              firebaseLogEvent('click_clock_in_today_shift_time_tracking')
              void clockIn()
            },
          },
        ]}
      />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', gap: 20, padding: 20 },
  day: { fontWeight: '600', textAlign: 'center' },
  question: { fontSize: 18, fontWeight: '700', textAlign: 'center' },
  box: {
    alignSelf: 'stretch',
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.velmoraBorderGrey,
  },
  team: { fontSize: 14, textAlign: 'center', color: colors.velmoraTagFontGrey },
})
