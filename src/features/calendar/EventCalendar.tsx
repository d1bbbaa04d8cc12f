/*
 * Shows a grid of one month and, below it, a row for each entry of the chosen day, both for the
 * company's calendar and for that of leave. The parent owns the entries; they are sorted by date
 * on each render, and the grid's dots and the rows are read from the same map. The chosen date is
 * the state that drives the rest: the month of the grid is cut from it. Turning the month
 * therefore first moves the chosen day and then tells the parent, whose entries for that month
 * come back as props.
 */
import { useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'

import { firebaseLogEvent } from '../../platform/analytics'
import { OnBehalfBanner } from '../../requests/OnBehalfBanner'
import type { ManagerDetails } from '../../requests/ManagerDetails'
import { t } from '../../texts/translator'
import { todaysDate } from '../../ui/calendarDates'
import { colors } from '../../ui/colors'
import { EmptyState } from '../../ui/EmptyState'
import { LoadFailure } from '../../ui/LoadFailure'
import { MonthGrid } from '../../ui/MonthGrid'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { type CalendarEntry, entriesByDate } from './CalendarEntry'
import { calendarRange } from './calendarRange'
import { EventRow } from './EventRow'

const names = {
  leave: { title: 'Leave Calendar', className: 'LeaveCalendarScreen' },
  team: { title: 'Company Calendar', className: 'TeamCalendarScreen' },
}

interface Props {
  kind: keyof typeof names
  /** Nothing while those of the month that shows are on their way. */
  entries?: CalendarEntry[]
  /** The colours of the dots below a day. */
  dotsOf: (entries: CalendarEntry[]) => string[]
  /** The month "2024-03" comes to show. */
  onMonthChange?: (month: string) => void
  manager?: ManagerDetails
  busy: boolean
  /** Why entries are missing, and how to try again. */
  failure?: string
  reload: () => void
}

/** A month of events, and below it what takes place on the chosen day. */
export function EventCalendar({ kind, entries, dotsOf, onMonthChange, manager, busy, failure, reload }: Props) {
  // Keeps the date of the first render, so a screen that stays open past midnight goes on treating
  // the day before as today.
  const [today] = useState(todaysDate)
  const [range] = useState(calendarRange)
  const [selected, setSelected] = useState(today)
  // While entries are undefined the map is empty and the grid is drawn without dots. The list's
  // empty state looks at entries itself, to tell a month that is still loading from a day with
  // nothing on it.
  const dates = entriesByDate(entries ?? [])
  const shown = dates.get(selected) ?? []

  function select(date: string) {
    firebaseLogEvent(`click_${kind}_calendar_day_session`)
    setSelected(date)
  }

  function showMonth(month: string) {
    firebaseLogEvent(`click_${kind}_calendar_month_session`)
    // The chosen day has to lie in the new month, or the grid would stay where it is. With today
    // at 2024-03-15, "2024-03" chooses the 15th and "2024-04" chooses 2024-04-01. As this goes
    // through select, a change of month logs the event of a day too.
    select(today.startsWith(month) ? today : `${month}-01`)
    onMonthChange?.(month)
  }

  // A date without entries gets the dots of an empty list and an empty label. The band marks a
  // single day, so that day is both its first and its last.
  function markOf(date: string) {
    const all = dates.get(date) ?? []
    return {
      dots: dotsOf(all),
      label: all.map(({ title }) => title).join(', '),
      band: date === selected ? { isFirst: true, isLast: true } : undefined,
    }
  }

  const { title, className } = names[kind]
  const screen = `${kind}_calendar_screen`
  return (
    <ScreenLayout
      headerText={title}
      busy={busy}
      firebase={{ sceneName: screen, className, logEvent: `view_${screen}` }}
    >
      <OnBehalfBanner manager={manager} />
      <FlatList
        data={shown}
        keyExtractor={(entry, index) => `${index} ${entry.title}`}
        renderItem={({ item }) => <EventRow entry={item} isLeaveOnly={kind === 'leave'} />}
        ListHeaderComponent={
          <>
            <MonthGrid
              {...range}
              month={selected.slice(0, 7)}
              onMonthChange={showMonth}
              markOf={markOf}
              onPressDay={select}
            />
            {failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
          </>
        }
        ListEmptyComponent={
          entries && !failure ? (
            <View style={styles.empty}>
              <EmptyState
                imageUri={require('../../resources/assets/No_Internet.png')}
                emptyStateText={t('leaves.leave_event')}
              />
            </View>
          ) : null
        }
        contentContainerStyle={styles.content}
      />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 16, backgroundColor: colors.velmoraLighterGrey },
  empty: { margin: 20, borderWidth: 2, borderColor: colors.velmoraBorderDarkGrey, borderRadius: 16 },
})
