/*
 * Drives a running session: each step ends in take, which sends it through clock and hands the
 * result to onStep. A break needs only a confirmation, while a clock-out first has to get through
 * enterOffice. A rostered session that isn't past its shift then ends at once, and one that is
 * past it goes on to the overtime claim. Any other session fills in the form and, where the
 * timesheet asks for it, scans a QR code, after which enterOffice is asked again.
 */
import dayjs from 'dayjs'
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { firebaseLogEvent } from '../../../platform/analytics'
import { open, useScene } from '../../../platform/navigation'
import { isTappingOn } from '../../../platform/taps'
import { t } from '../../../texts/translator'
import { type BarButton, BottomButtonBar } from '../../../ui/BottomButtonBar'
import { colors } from '../../../ui/colors'
import { confirm, notify } from '../../../ui/dialogs'
import { QRScannerModal } from '../../../ui/QRScannerModal'
import { useAfterClosing } from '../../../ui/useAfterClosing'
import { useUnsent } from '../../../ui/useUnsent'
import type { Whereabouts } from '../office/readWhereabouts'
import type { useOffice } from '../office/useOffice'
import { beginningOf } from '../steps'
import { tellUnrecorded } from '../tellUnrecorded'
import { momentOf } from '../times'
import { type ProcessFlag, ROSTERED, Step, type Timesheet } from '../Timesheet'
import type { useClock } from '../useClock'
import { type ClockOutForm, ClockOutModal } from './ClockOutModal'
import { isPastShift } from './isPastShift'
import { SessionBanner } from './SessionBanner'
import { shiftEnd } from './shiftEnd'
import { TimeTrackedListItem } from './TimeTrackedListItem'
import { timelineRows } from './timeline'

const blankForm: ClockOutForm = { description: '' }

interface Props {
  timesheet: Timesheet
  /** Hears of the session after each step, as far as it is known. */
  onStep: (timesheet?: Timesheet) => void
  clock: ReturnType<typeof useClock>['clock']
  enterOffice: ReturnType<typeof useOffice>['enter']
}

/** Timer and timeline of the running session, with what can be done next: take a break, go on after it, clock out. */
export function RunningSession({ timesheet, onStep, clock, enterOffice }: Props) {
  const { team, clock_in_team_id, clock_in_shift_time_id, summary } = timesheet
  const scene = useScene()
  const [isFormOpen, setIsFormOpen] = useState(false)
  const [isScanning, setIsScanning] = useState(false)

  // Undefined while the summary is empty; the banner then gets no clock-in time.
  const [clockIn] = summary
  // The company may correct its beginning meanwhile.
  const [name] = useState(() => `session since ${beginningOf(timesheet)}`)
  const [form, setForm] = useUnsent(name, blankForm)
  const isRostered = timesheet.clock_in_type === ROSTERED
  // Only the last step counts: a break is running as long as nothing has followed its start.
  const isOnBreak = summary.at(-1)?.status_code === Step.startBreak

  async function take(step: ProcessFlag, details: object, whereabouts?: Whereabouts, qrCode = '') {
    // A rostered session names its shift and team under keys of its own. A team id of 0 goes out
    // as null in both cases.
    const session = isRostered
      ? { rostering_shift_time_id: clock_in_shift_time_id, rostering_team_id: clock_in_team_id || null }
      : { team_id: clock_in_team_id || null }
    // The key goes along with every step of such a timesheet, though breaks and rostered
    // clock-outs bring no scanned code.
    const code = timesheet.is_qr_code ? { check_in_data: qrCode } : {}
    onStep(await clock(step, { ...session, ...code, ...details }, whereabouts, timesheet))
  }

  async function takeBreak() {
    // isOnBreak stays that of the render whose button was pressed, so the question, the log events
    // and the step agree even if a newer timesheet arrives while the dialog is open.
    const word = isOnBreak ? 'end' : 'start'
    firebaseLogEvent(`click_${word}_break_time_tracking`)
    const isSure = await confirm(t(isOnBreak ? 'timetracking.end_your_break' : 'timetracking.start_your_break'))
    firebaseLogEvent(`click_${isSure ? 'yes' : 'cancel'}_${word}_break_time_tracking`)
    if (isSure) await take(isOnBreak ? Step.endBreak : Step.startBreak, {})
  }

  async function clockOut() {
    // The clock-in had its button there, too, and a shift ends unasked.
    if (isTappingOn()) return
    const entry = await enterOffice(team)
    if (!entry) return
    // For a team that tracks overtime without a buffer, and a shift that ends at 17:00:00, a
    // clock-out at 16:59:59 is sent from here, while one at 17:00:01 goes on to the claim.
    if (isRostered && !isPastShift(timesheet, dayjs())) return finish(entry.whereabouts)
    // All others have to say something first.
    if (!scene.isOnTop()) return tellUnrecorded()
    if (!isRostered) return setIsFormOpen(true)
    // The last day is worked out by shiftEnd, because the timesheet's own field can be empty: a
    // night shift clocked into on 1 March at 21:55 that ends at 6 AM gives 2024-03-02.
    open('OvertimeClaimContainer', {
      shiftData: {
        id: clock_in_shift_time_id,
        team_id: clock_in_team_id,
        clock_in_shift_date_end: shiftEnd(timesheet).format('YYYY-MM-DD'),
        clock_in_shift_end_time: timesheet.clock_in_shift_end_time,
      },
    })
  }

  // Without a chosen project, company_project_id goes out as 0.
  const finish = (whereabouts?: Whereabouts, qrCode?: string) =>
    take(
      Step.clockOut,
      { description: form.description, company_project_id: Number(form.project?.id ?? 0) },
      whereabouts,
      qrCode,
    )

  /** The user may have gone elsewhere while the questions were open. */
  async function finishHere(qrCode?: string) {
    const entry = await enterOffice(team)
    if (entry) await finish(entry.whereabouts, qrCode)
  }

  // The form is already closed when this runs. After the notice the user has to press the
  // clock-out button again, but what was entered is still in the form.
  async function checkForm() {
    if (timesheet.require_description && !form.description.trim()) {
      return notify(t('common.oops'), t('timetracking.description_required'))
    }
    if (!timesheet.is_qr_code) return finishHere()
    if (!scene.isOnTop()) return tellUnrecorded()
    firebaseLogEvent('view_qr_scan_time_tracking_screen')
    setIsScanning(true)
  }

  // checkForm can bring up a notice or the scanner just after the form was told to hide, so it
  // isn't called directly.
  const endSession = useAfterClosing(checkForm, { hasAgreed: true })
  const sendCode = useAfterClosing((code: string) => finishHere(code), { hasAgreed: true })

  const breakButton: BarButton = {
    text: t(isOnBreak ? 'timetracking.end_break' : 'timetracking.start_break'),
    onPress: () => void takeBreak(),
  }
  // Left out of the bar during a break, so the break has to end before the session can.
  const clockOutButton: BarButton = {
    text: t('timetracking.clock_out'),
    outlined: true,
    color: colors.velmoraFontGrey,
    onPress: () => void clockOut(),
  }

  return (
    <>
      <SessionBanner
        team={team?.name}
        isOnBreak={isOnBreak}
        clockedInAt={clockIn && momentOf(clockIn.date, clockIn.time)}
      />
      <ScrollView contentContainerStyle={styles.timeline}>
        {timelineRows(summary).map((row, index) => (
          <TimeTrackedListItem key={index} {...row} />
        ))}
      </ScrollView>
      <BottomButtonBar buttons={isOnBreak ? [breakButton] : [breakButton, clockOutButton]} />
      <ClockOutModal
        visible={isFormOpen}
        projects={timesheet.projects}
        form={form}
        onChange={(changes) => setForm((before) => ({ ...before, ...changes }))}
        onAnswer={(isDone) => {
          setIsFormOpen(false)
          if (isDone) endSession()
        }}
      />
      <QRScannerModal
        visible={isScanning}
        onClose={() => {
          firebaseLogEvent('click_close_qr_scan_time_tracking_screen')
          setIsScanning(false)
        }}
        onSuccess={({ data }) => {
          setIsScanning(false)
          sendCode(data)
        }}
      />
    </>
  )
}

const styles = StyleSheet.create({ timeline: { paddingHorizontal: 20 } })
