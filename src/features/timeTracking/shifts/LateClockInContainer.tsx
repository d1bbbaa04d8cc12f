/*
 * Asks why the user is late for a rostered shift, and clocks in with the answer. The shift arrives
 * as a scene parameter, the reason lives in local state, and confirm checks it before anything is
 * sent. The request and the busy state belong to useShiftClockIn.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { record, type ValueOf } from '../../../api/readers'
import { firebaseLogEvent } from '../../../platform/analytics'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { BottomButtonBar } from '../../../ui/BottomButtonBar'
import { notify } from '../../../ui/dialogs'
import { Heading } from '../../../ui/Heading'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { ExplanationField } from '../ExplanationField'
import { momentOf, writeTime } from '../times'
import { rosteredShift } from './RosteredShift'
import { useShiftClockIn } from './useShiftClockIn'

/**
 * The component's props are derived from this record, so the two can't drift apart.
 */
export const reads = record({ shiftData: rosteredShift })

/** Clocks into a shift that has begun already, with the reason for being late. */
export default function LateClockInContainer({ shiftData: shift }: ValueOf<typeof reads>) {
  const { busy, clockIn } = useShiftClockIn(shift)
  const [reason, setReason] = useState('')

  async function confirm() {
    firebaseLogEvent('click_done_late_clockin_time_tracking')
    // Spaces alone don't count as a reason, but an accepted one is sent as typed, without
    // trimming.
    if (!reason.trim()) return notify(t('common.error'), t('common.enter_description'))
    await clockIn({ clock_in_late_reason: reason })
  }

  // The heading names the start of the shift: "09:00:00 AM" is written as "9:00AM".
  return (
    <ScreenLayout
      headerText={t('timetracking.clock_in')}
      busy={busy}
      firebase={{ sceneName: 'time_tracking_active_screen', className: 'TimeTrackingActiveScreen' }}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <Heading textStyle={styles.heading}>
          {t('timetracking.late_clock_in_header', { time: writeTime(momentOf(shift.date, shift.start_time), 'h:mmA') })}
        </Heading>
        <AppText>{t('timetracking.late_clock_in_description')}</AppText>
        <ExplanationField value={reason} onChangeText={setReason} />
      </ScrollView>
      <BottomButtonBar buttons={[{ text: t('common.confirm'), onPress: () => void confirm() }]} />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  form: { padding: 20, gap: 16 },
  heading: { fontSize: 18, fontWeight: '700' },
})
