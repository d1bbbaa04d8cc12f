import dayjs from 'dayjs'
import { FlatList, StyleSheet, View } from 'react-native'

import { useLoad } from '../../../api/useLoad'
import { useRecordChanges } from '../../../api/recordChanges'
import { t } from '../../../texts/translator'
import { EmptyState } from '../../../ui/EmptyState'
import { Heading } from '../../../ui/Heading'
import { LoadFailure } from '../../../ui/LoadFailure'
import { Spinner } from '../../../ui/Spinner'
import { ClockInDayCard } from './ClockInDayCard'
import type { TimesheetSession } from './TimesheetDay'
import { useHistory } from './useHistory'

interface Props {
  /** "2024-03" */
  month: string
  onOpen: (session: TimesheetSession) => void
}

/** The days on which the user has worked in a month, the last one first. */
export function SessionHistory({ month, onOpen }: Props) {
  const { loadDays } = useHistory()
  const first = dayjs(`${month}-01`)
  // A session belongs to the day on which it began. That of the last night before the month ends within it.
  const { data, failure, reload } = useLoad(() =>
    loadDays(first.subtract(1, 'day').format('YYYY-MM-DD'), first.endOf('month').format('YYYY-MM-DD')),
  )
  const days = data?.filter(({ date, clock_in_list }) =>
    [date, ...clock_in_list.map(({ end_date }) => end_date)].some((day) => day.startsWith(month)),
  )
  useRecordChanges(reload)
  if (failure) {
    return (
      <View style={styles.failure}>
        <LoadFailure message={failure} onRetry={reload} />
      </View>
    )
  }
  return (
    <FlatList
      data={days?.toReversed()}
      keyExtractor={({ date }) => date}
      contentContainerStyle={styles.days}
      ListHeaderComponent={<Heading textStyle={styles.heading}>{t('timetracking.header_homepage')}</Heading>}
      ListEmptyComponent={
        data ? (
          <EmptyState
            headingText={t('timetracking.no_session')}
            emptyStateText={t('timetracking.session_description')}
          />
        ) : (
          <Spinner size="large" />
        )
      }
      renderItem={({ item }) => <ClockInDayCard {...item} rowOnPress={onOpen} />}
    />
  )
}

const styles = StyleSheet.create({
  failure: { flex: 1 },
  days: { padding: 20 },
  heading: { marginBottom: 16, fontSize: 16, fontWeight: '700' },
})
