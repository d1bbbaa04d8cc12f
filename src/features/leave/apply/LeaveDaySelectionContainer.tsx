import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { record } from '../../../api/readers'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open, useScene } from '../../../platform/navigation'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { BottomButtonBar } from '../../../ui/BottomButtonBar'
import { todaysDate, yearOf } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { convertApiDateTime } from '../../../ui/convertApiDateTime'
import { notify, warn } from '../../../ui/dialogs'
import { type DayMark, MonthGrid } from '../../../ui/MonthGrid'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import type { IncompleteLeave } from '../IncompleteLeave'
import { type LeavePolicy, requestedPolicy } from '../LeavePolicy'
import { checkSelection, isEmergency } from './checkSelection'
import type { LeaveDayMark } from './dayFacts'
import type { EnteredLeave, LeaveApplication } from './LeaveApplication'
import { type DayRange, nextRange } from './nextRange'
import type { SelectedLeaveDay } from './pickDays'
import { useDayFacts } from './useDayFacts'

export const reads = record({ selected_leave_type: requestedPolicy })

const firebase = {
  sceneName: 'apply_calendar_leaves_screen',
  className: 'ApplyCalendarMyLeavesSelectionScreen',
  logEvent: 'view_apply_calendar_leaves_screen',
}

const DAY_OFF = '#FFC0CB'

const NOTHING: DayRange = { start: '', end: '' }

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

const writeDay = (date: string) => convertApiDateTime(date, 'D MMM YYYY')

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
  const { selected_leave_type: policy, leave_request_type, incomplete, entered } = application
  const manager = leave_request_type.manager_details
  const { consecutive_days: count } = policy
  const { busy, facts, loadYear, daysOf } = useDayFacts(policy, manager)
  const [today] = useState(todaysDate)
  const [month, setMonth] = useState((entered?.days[0]?.date ?? today).slice(0, 7))
  const [chosen, setChosen] = useState<DayRange>(NOTHING)
  // A request whose reply was lost may have taken the days. "Next" would then ask for others.
  const range = facts(chosen.start).isAppliedDay ? NOTHING : chosen
  /** What the user has entered into the form before coming back from it. */
  const [kept, keep] = useState<EnteredLeave>()
  const goBack = useGuardedBack(kept !== undefined && t('alert.leaves.submit_cancel'))

  const openForm = (days: SelectedLeaveDay[]) =>
    open(form, {
      ...application,
      selected_dates: days,
      entered: kept ?? entered,
      isChanged: Boolean(kept),
      onLeave: keep,
    })

  /** The form takes the place of the calendar, since there is nothing to choose. */
  async function complete(leave: IncompleteLeave) {
    const { incompleteLeaveDate: date, incompleteLeaveTimeType: time_type } = leave
    const days = await daysOf(date, date)
    if (!days) return scene.close()
    const times = { start_time: leave.incompleteLeaveStartTime, end_time: leave.incompleteLeaveEndTime }
    scene.replace('ApplyLeaveSummary', {
      ...application,
      selected_dates: days.filter((day) => day.date === date).map((day) => ({ ...day, time_type })),
      entered: { days: [{ date, time_type, ...times }], description: '', attachments: [] },
    })
  }

  /** Selects a range and yields its days. Where the policy fixes their number, the range ends with the last of them. */
  async function choose({ start, end }: DayRange): Promise<SelectedLeaveDay[] | undefined> {
    if (!count) setChosen({ start, end })
    const days = await daysOf(start, end)
    if (!count || !days) return days
    const last = days.at(-1)
    if (!last) return void (await notify(t('alert.leaves.insufficient_balance')))
    setChosen({ start, end: last.date })
    return days
  }

  const begin = useEffectEvent(async () => {
    if (incomplete) return complete(incomplete)
    const [first, last] = [entered?.days[0], entered?.days.at(-1)]
    if (!first || !last) return loadYear(yearOf(today))
    const days = await choose({ start: first.date, end: last.date })
    if (days) openForm(days)
  })
  useEffect(() => {
    void begin()
  }, [])

  function showMonth(next: string) {
    setMonth(next)
    void loadYear(yearOf(next))
  }

  function pressDay(day: string) {
    if (count) void choose({ start: day, end: day })
    else setChosen(chooseDay(range, day))
  }

  async function goOn() {
    firebaseLogEvent('click_submit_calendar_leaves_screen')
    const days = await daysOf(range.start, range.end)
    if (!days) return
    const fault = checkSelection(policy, days, today)
    if (fault) return notify(t(fault))
    if (isEmergency(policy, range.start, today) && !(await warn(t('alert.leaves.emergency_leave')))) return
    openForm(days)
  }

  function markOf(date: string): DayMark {
    const look = lookOf(facts(date))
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
          onPressDay={pressDay}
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
