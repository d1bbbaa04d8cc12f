import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { record } from '../../../api/readers'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open, useScene } from '../../../platform/navigation'
import type { BegunRequest } from '../../../requests/BegunRequest'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import { useDraft } from '../../../requests/useDraft'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { BottomButtonBar } from '../../../ui/BottomButtonBar'
import { todaysDate, writeInWords } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { notify, warn } from '../../../ui/dialogs'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { useAnswer } from '../../../ui/useAnswer'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import type { LeaveDay } from '../LeaveDay'
import { requestedPolicy } from '../LeavePolicy'
import { isEmergency, leaveTerms } from '../leaveTerms'
import type { EnteredLeave, LeaveApplication } from './LeaveApplication'
import { leaveCalendar, type Years } from './leaveCalendar'
import { chooseDays, heldDays } from './leaveDays'
import { leaveDrafts, writeDraft } from './leaveDrafts'
import { LeaveMonthGrid } from './LeaveMonthGrid'
import { type DayRange, nextRange, rangeOf } from './nextRange'
import { useLeaveCalendar } from './useLeaveCalendar'

export const reads = record({ selected_leave_type: requestedPolicy })

const firebase = {
  sceneName: 'apply_calendar_leaves_screen',
  className: 'ApplyCalendarMyLeavesSelectionScreen',
  logEvent: 'view_apply_calendar_leaves_screen',
}

const enteredAtFirst = ({ entered, incomplete }: LeaveApplication): EnteredLeave =>
  entered ?? { days: incomplete ? [incomplete.day] : [], description: '', attachments: [] }

const writeDay = (date: string) => writeInWords(date, 'D MMM YYYY')

interface Props extends LeaveApplication {
  /** How a tap changes what is chosen. */
  chooseDay?: typeof nextRange
  /** How to choose, in place of the usual words. */
  instructions?: string
  /** Where the application goes on. */
  form?: 'ApplyLeaveSummary' | 'LeaveSummaryContainer'
}

/** The calendar on which the user chooses the days of a leave. */
export default function LeaveDaySelectionContainer({
  chooseDay = nextRange,
  instructions,
  form = 'ApplyLeaveSummary',
  ...application
}: Props) {
  const scene = useScene()
  const dataOf = useAnswer()
  const [today] = useState(todaysDate)
  const { leave_request_type, incomplete } = application
  const manager = leave_request_type.manager_details
  const { busy, policy, calendar, load, find } = useLeaveCalendar(application)
  /** Some leave always takes the same number of days, and is chosen by its first one. */
  const { consecutive_days: fixedLength } = policy

  // The days of a draft, of an earlier request or from the form stand as they were entered. Once the user has tapped a range,
  // it says which days are taken, and what was entered only keeps its parts.
  const [entered, setEntered] = useState(() => enteredAtFirst(application))
  const [tapped, setTapped] = useState<DayRange>()
  const range = tapped ?? rangeOf(heldDays(policy, entered.days, calendar).days)

  const isChanged = Boolean(entered.isChanged)
  const [begun] = useState<BegunRequest>(application.begun ?? { request: 'new' })
  useDraft({
    drafts: leaveDrafts,
    begun,
    manager,
    isChanged,
    write: () =>
      writeDraft(policy, {
        ...entered,
        days: tapped ? chooseDays(policy, tapped, entered.days, calendar) : entered.days,
      }),
  })
  const goBack = useGuardedBack(isChanged && t('alert.leaves.submit_cancel'))

  /** The days that the leave takes from one to another. */
  const findWithin = ({ start, end }: DayRange) =>
    dataOf(find([start, end], (known) => chooseDays(policy, { start, end }, entered.days, known)))

  /** The days that were entered, as they are. */
  async function findEntered() {
    const dates = entered.days.map(({ date }) => date)
    const found = await dataOf(find(dates, (known) => heldDays(policy, entered.days, known).days))
    return found && { ...found, days: entered.days }
  }

  function openForm({ days, years }: { days: LeaveDay[]; years: Years }) {
    const opened = { ...application, selected_leave_type: policy, entered: { ...entered, days }, years, begun }
    // There is nothing to choose: the form takes the place of the calendar.
    if (incomplete) return scene.replace('ApplyLeaveSummary', opened)
    // From now on the form keeps it.
    setEntered({ ...entered, isChanged: false })
    open(form, {
      ...opened,
      onBack(changed, hasLostDays) {
        setEntered(changed)
        // No others are chosen in place of days that are taken, perhaps by what was sent.
        if (hasLostDays || begun.request !== 'new') setTapped(undefined)
      },
    })
  }

  /** Who comes with days goes on to the form at once. */
  const begin = useEffectEvent(async () => {
    if (!range.start) return dataOf(load([today]))
    const found = await findEntered()
    if (found) openForm(found)
    else if (incomplete) scene.close()
  })
  useEffect(() => {
    void begin()
  }, [])

  function changeRange(next: DayRange) {
    // What stays as it is isn't chosen anew: there might be more days then.
    if (next === range) return
    setTapped(next)
    // A draft or an earlier request holds other days.
    if (application.entered) setEntered({ ...entered, isChanged: true })
  }

  async function pressDay(day: string) {
    if (!fixedLength) return changeRange(chooseDay(range, day))
    const found = await findWithin({ start: day, end: day })
    const last = found?.days.at(-1)
    if (last) changeRange({ start: day, end: last.date })
    else if (found) await notify(t('alert.leaves.insufficient_balance'))
  }

  async function goOn() {
    firebaseLogEvent('click_submit_calendar_leaves_screen')
    const found = await (tapped || fixedLength ? findWithin(range) : findEntered())
    if (!found) return
    const { days } = heldDays(policy, found.days, leaveCalendar(policy, found.years))
    const { fault } = leaveTerms(policy, days, today)
    if (fault) return notify(t(fault))
    if (isEmergency(policy, range.start, today) && !(await warn(t('alert.leaves.emergency_leave')))) return
    // A message may have opened above the question as it faded.
    if (scene.isOnTop()) openForm(found)
  }

  return (
    <ScreenLayout headerText={policy.display_name} onBack={goBack} busy={busy} firebase={firebase}>
      <OnBehalfBanner manager={manager} />
      <ScrollView>
        <LeaveMonthGrid
          policy={policy}
          calendar={calendar}
          range={range}
          today={today}
          onShowMonth={(month) => void dataOf(load([month]))}
          onPressDay={(day) => void pressDay(day)}
        />
        <View style={styles.texts}>
          {instructions ? (
            <AppText textStyle={styles.text}>{instructions}</AppText>
          ) : (
            <Instructions fixedLength={fixedLength} />
          )}
          {range.start ? (
            <View style={styles.chosen}>
              <AppText textStyle={styles.date}>{t('leaves.apply_leave.start_date') + writeDay(range.start)}</AppText>
              {fixedLength || !range.end ? null : (
                <AppText textStyle={styles.date}>{t('leaves.apply_leave.end_date') + writeDay(range.end)}</AppText>
              )}
            </View>
          ) : null}
        </View>
      </ScrollView>
      {range.end ? (
        <BottomButtonBar
          buttons={[{ text: t('common.next'), color: colors.velmoraFontBlue, onPress: () => void goOn() }]}
        />
      ) : null}
    </ScreenLayout>
  )
}

const Instructions = ({ fixedLength }: { fixedLength?: number }) =>
  fixedLength ? (
    <>
      <AppText textStyle={styles.kind}>{t('leaves.apply_leave.consecutive')}</AppText>
      <AppText textStyle={styles.text}>{`${fixedLength} consecutive days will be automatically selected`}</AppText>
      <AppText textStyle={styles.text}>Please choose the start date of the consecutive leave</AppText>
    </>
  ) : (
    <>
      <AppText textStyle={styles.kind}>{t('leaves.apply_leave.non_consecutive')}</AppText>
      <AppText textStyle={styles.text}>{t('leaves.apply_leave.select_dates')}</AppText>
    </>
  )

const styles = StyleSheet.create({
  texts: { padding: 20, gap: 6, borderTopWidth: 1, borderColor: colors.velmoraBorderGrey },
  kind: { fontSize: 14, color: colors.velmoraTagFontGrey },
  text: { fontSize: 14 },
  chosen: { marginTop: 10, gap: 6 },
  date: { fontSize: 14, fontWeight: '600' },
})
