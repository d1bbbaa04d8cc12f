/*
 * Loads the timesheet and branches on it. A user who is clocked in is led to the running session
 * once the Wi-Fi address can be read; anybody else gets a month's history and the ways to clock
 * in. A failed reading sets a flag that replaces the content with an error and a retry button,
 * until a later reading succeeds.
 */
import dayjs from 'dayjs'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { useRecordChanges } from '../../api/recordChanges'
import { useLoad } from '../../api/useLoad'
import { useWaiting } from '../../api/useWaiting'
import { firebaseLogEvent } from '../../platform/analytics'
import { open, useIsOnTop } from '../../platform/navigation'
import { readWifiAddress } from '../../platform/network'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { BottomButtonBar } from '../../ui/BottomButtonBar'
import { colors } from '../../ui/colors'
import { EmptyState } from '../../ui/EmptyState'
import { Icons } from '../../ui/Icons'
import { LoadFailure } from '../../ui/LoadFailure'
import { OptionSheet } from '../../ui/OptionSheet'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { MonthFilter } from './history/MonthFilter'
import { SessionHistory } from './history/SessionHistory'
import { type TimesheetSession, timesheetSession } from './history/TimesheetDay'
import type { Timesheet } from './Timesheet'
import { useTimesheet } from './useTimesheet'

const firebase = {
  sceneName: 'time_tracking_history_screen',
  className: 'TimeTrackingClockInScreen',
  logEvent: 'view_time_tracking_history',
}

/**
 * Stands for a session that doesn't exist yet, so the manual form opens with the same kind of data
 * as for one from the history.
 */
const newSession = timesheetSession({ is_manual: 1 })

/** Leads somebody who is clocked in to the running session. Shows everybody else what they have worked, and clocks them in. */
export default function TimeTrackingContainer() {
  const { waitFor } = useWaiting()
  const { load } = useTimesheet()
  const { data: timesheet, isAwaited, failure, reload } = useLoad(load)
  // Somebody who left while clocking in may be clocked in by now.
  useRecordChanges(reload)
  const [month, setMonth] = useState(() => dayjs().format('YYYY-MM'))
  const [isChoosing, setIsChoosing] = useState(false)
  const [isNetworkUnknown, setIsNetworkUnknown] = useState(false)

  async function openSession() {
    // Both outcomes become a boolean, so a failed reading is an answer here and not a rejection.
    const reading = readWifiAddress().then(
      () => true,
      () => false,
    )
    const isKnown = await waitFor(reading)
    // Compared with false on purpose: an undefined result neither shows the network error nor
    // opens the session.
    setIsNetworkUnknown(isKnown === false)
    if (isKnown) open('TimeTrackingListContainer')
  }

  const isShown = useIsOnTop()
  const isClockedIn = timesheet?.is_clock_in
  // An effect event calls the latest openSession without making it a dependency, which would run
  // the effect after each render.
  const lead = useEffectEvent(() => void openSession())
  // Runs again when the screen returns to the top, so a user who is still clocked in is led on
  // once more. A retry can't rely on this, as neither dependency changes; its button calls
  // openSession itself.
  useEffect(() => {
    if (isShown && isClockedIn) lead()
  }, [isShown, isClockedIn])

  // Passes on just the teams of one kind: with hasCode true, a team whose qr_code_enable is false
  // is left out. The team screen takes its kind from the first of them when it refreshes.
  function openTeams({ teams }: Timesheet, hasCode: boolean) {
    open('TimeTrackingTeamContainer', {
      filtered_teams: teams.filter(({ qr_code_enable }) => qr_code_enable === hasCode),
    })
  }

  function openForm(clock_in_data: TimesheetSession) {
    firebaseLogEvent('click_clock_in_manual_time_tracking')
    open('ManualClockInContainer', { clock_in_data })
  }

  function openReport() {
    firebaseLogEvent('click_report_time_tracking')
    open('GenerateReportContainer', {})
  }

  // The order of the checks counts: a load failure goes before the network error, and both before
  // the empty screen of somebody who is still loading or about to be led away.
  function content() {
    if (failure) return <LoadFailure message={failure} onRetry={reload} />
    if (isNetworkUnknown) {
      return (
        <EmptyState
          headingText={t('timetracking.connection_error')}
          emptyStateText={t('timetracking.office_internet_connection')}
        />
      )
    }
    if (!timesheet || isClockedIn) return null
    // The month is also the key of the history, so choosing another month mounts a fresh one
    // instead of keeping the old one's state. The options of the sheet carry functions as values,
    // and onPick simply calls the chosen one.
    return (
      <>
        <MonthFilter month={month} onChange={setMonth} />
        <View style={styles.hint}>
          <Icons name="about" size={16} color={colors.velmoraFontBlue} />
          <AppText textStyle={styles.hintText}>{t('timetracking.rostering_banner')}</AppText>
        </View>
        <SessionHistory
          key={month}
          month={month}
          onOpen={(session) => {
            firebaseLogEvent('click_time_tracking_session')
            openForm(session)
          }}
        />
        <BottomButtonBar
          buttons={[
            {
              text: t('timetracking.clock_in'),
              color: colors.velmoraOrange,
              onPress: () => {
                firebaseLogEvent('click_clock_in_time_tracking_history')
                setIsChoosing(true)
              },
            },
          ]}
        />
        <OptionSheet
          visible={isChoosing}
          title={t('timetracking.clock_in_options')}
          options={[
            { label: t('timetracking.automatic_clock_in'), value: () => openTeams(timesheet, false) },
            { label: t('timetracking.manual_clock_in'), value: () => openForm(newSession) },
            { label: 'QR Clock In', value: () => openTeams(timesheet, true) },
          ]}
          onPick={(start) => start()}
          onDismiss={(hasPicked) => {
            // The sheet is hidden either way, but only leaving it without a choice is logged as
            // closing.
            if (!hasPicked) firebaseLogEvent('click_close_clock_in_modal_time_tracking')
            setIsChoosing(false)
          }}
        />
      </>
    )
  }

  return (
    <ScreenLayout
      headerText={t('timetracking.header')}
      backEvent="click_back_time_tracking_history"
      actions={
        isNetworkUnknown ? [] : [{ label: t('report.generate_report'), iconName: 'download', onPress: openReport }]
      }
      busy={isAwaited}
      firebase={firebase}
    >
      {content()}
      {isNetworkUnknown ? (
        <BottomButtonBar buttons={[{ text: t('timetracking.retry'), onPress: () => void openSession() }]} />
      ) : null}
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: 20,
    backgroundColor: colors.velmoraTagBlue,
  },
  hintText: { flex: 1, fontSize: 12 },
})
