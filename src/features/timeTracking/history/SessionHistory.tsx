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

/** The days of a month on which the user has worked, the last one first. */
export function SessionHistory({ month, onOpen }: Props) {
  const { loadDays } = useHistory()
  const { data, failure, reload } = useLoad(() =>
    loadDays(`${month}-01`, dayjs(`${month}-01`).endOf('month').format('YYYY-MM-DD')),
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
      data={data && [...data].reverse()}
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
  days: { padding: 16 },
  heading: { marginBottom: 16, fontSize: 16, fontWeight: '700' },
})
