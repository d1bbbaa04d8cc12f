import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { record } from '../../../api/readers'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open, useScene } from '../../../platform/navigation'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import { type BegunRequest, useDraft } from '../../../requests/useDraft'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { useAnswer } from '../../../ui/useAnswer'
import { BottomButtonBar } from '../../../ui/BottomButtonBar'
import { todaysDate, writeInWords, yearOf } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { notify, warn } from '../../../ui/dialogs'
import { type DayMark, MonthGrid } from '../../../ui/MonthGrid'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import type { LeaveDay } from '../LeaveDay'
import { type LeavePolicy, requestedPolicy } from '../LeavePolicy'
import { isEmergency, leaveTerms } from '../leaveTerms'
import type { EnteredLeave, LeaveApplication } from './LeaveApplication'
import { leaveCalendar, type LeaveDayMark, type Years } from './leaveCalendar'
import { chooseDays, heldDays } from './leaveDays'
import { leaveDrafts, writeDraft } from './leaveDrafts'
import { type DayRange, nextRange, rangeOf } from './nextRange'
import { useLeaveCalendar } from './useLeaveCalendar'

export const reads = record({ selected_leave_type: requestedPolicy })

const firebase = {
  sceneName: 'apply_calendar_leaves_screen',
  className: 'ApplyCalendarMyLeavesSelectionScreen',
  logEvent: 'view_apply_calendar_leaves_screen',
}

const DAY_OFF = '#FFC0CB'

const enteredAtFirst = ({ entered, incomplete }: LeaveApplication): EnteredLeave =>
  entered ?? { days: incomplete ? [incomplete.day] : [], description: '', attachments: [] }

function earliestDay({ emergency_leave, start_apply_date }: LeavePolicy, today: string): string {
  if (emergency_leave) return `${yearOf(today)}-01-01`
  return start_apply_date || `${yearOf(today) - 1}-01-01`
}

function lookOf({ name, isHoliday, isOffRestDay, isAppliedDay, isWorkDay }: LeaveDayMark): DayMark {
  return {
    dots: isHoliday ? [colors.velmoraTavloGreen] : isOffRestDay ? [DAY_OFF] : [],
    isDisabled: isAppliedDay || isWorkDay,
    label: isAppliedDay ? t('accessibility.day_applied') : isOffRestDay ? t('accessibility.day_off') : name,
  }
}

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
  const { leave_request_type, incomplete } = application
  const manager = leave_request_type.manager_details
  const { busy, policy, calendar, load, find } = useLeaveCalendar(application)
  const dataOf = useAnswer()
  const { consecutive_days: count } = policy
  const [today] = useState(todaysDate)
  const [entered, setEntered] = useState(() => enteredAtFirst(application))
  /** What was tapped since. It takes the place of the days that were entered. */
  const [tapped, setTapped] = useState<DayRange>()
  const range = tapped ?? rangeOf(heldDays(policy, entered.days, calendar).days)
  const [month, setMonth] = useState((range.start || today).slice(0, 7))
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

  const choose = ({ start, end }: DayRange) =>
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

  const begin = useEffectEvent(async () => {
    if (!range.start) return dataOf(load([today]))
    const found = await findEntered()
    if (found) openForm(found)
    else if (incomplete) scene.close()
  })
  useEffect(() => {
    void begin()
  }, [])

  function showMonth(next: string) {
    setMonth(next)
    void dataOf(load([next]))
  }

  function changeRange(next: DayRange) {
    // What stays as it is isn't chosen anew: there might be more days then.
    if (next === range) return
    setTapped(next)
    // A draft or an earlier request holds other days.
    if (application.entered) setEntered({ ...entered, isChanged: true })
  }

  async function pressDay(day: string) {
    if (!count) return changeRange(chooseDay(range, day))
    // The policy fixes how many days there are, so the range ends with the last of them.
    const found = await choose({ start: day, end: day })
    const last = found?.days.at(-1)
    if (last) changeRange({ start: day, end: last.date })
    else if (found) await notify(t('alert.leaves.insufficient_balance'))
  }

  async function goOn() {
    firebaseLogEvent('click_submit_calendar_leaves_screen')
    // A leave that always takes so many days is chosen by its first one.
    const found = await (tapped || count ? choose(range) : findEntered())
    if (!found) return
    const { days } = heldDays(policy, found.days, leaveCalendar(policy, found.years))
    const { fault } = leaveTerms(policy, days, today)
    if (fault) return notify(t(fault))
    if (isEmergency(policy, range.start, today) && !(await warn(t('alert.leaves.emergency_leave')))) return
    // A message may have opened above the question as it faded.
    if (scene.isOnTop()) openForm(found)
  }

  function markOf(date: string): DayMark {
    const look = lookOf(calendar(date))
    const { start, end } = range
    const last = end || start
    return start && date >= start && date <= last
      ? { ...look, band: { isFirst: date === start, isLast: date === last } }
      : look
  }

  return (
    <ScreenLayout headerText={policy.display_name} onBack={goBack} busy={busy} firebase={firebase}>
      <OnBehalfBanner manager={manager} />
      <ScrollView>
        <MonthGrid
          month={month}
          onMonthChange={showMonth}
          earliest={earliestDay(policy, today)}
          latest={`${yearOf(today) + 1}-12-31`}
          markOf={markOf}
          onPressDay={(day) => void pressDay(day)}
          arrowColor={colors.velmoraOrange}
        />
        <View style={styles.texts}>
          {instructions ? <AppText textStyle={styles.text}>{instructions}</AppText> : <Instructions count={count} />}
          {range.start ? (
            <View style={styles.chosen}>
              <AppText textStyle={styles.date}>{t('leaves.apply_leave.start_date') + writeDay(range.start)}</AppText>
              {count || !range.end ? null : (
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

const Instructions = ({ count }: { count?: number }) =>
  count ? (
    <>
      <AppText textStyle={styles.kind}>{t('leaves.apply_leave.consecutive')}</AppText>
      <AppText textStyle={styles.text}>{`${count} consecutive days will be automatically selected`}</AppText>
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
