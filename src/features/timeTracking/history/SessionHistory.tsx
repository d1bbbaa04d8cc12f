/*
 * Loads the days of one month through useHistory and lists them as cards, in the reverse of the
 * order in which they arrive. A press on a session travels from the card through onOpen to the
 * parent.
 */
import { StyleSheet } from 'react-native'

import { useLoad } from '../../../api/useLoad'
import { useRecordChanges } from '../../../api/recordChanges'
import { t } from '../../../texts/translator'
import { EmptyState } from '../../../ui/EmptyState'
import { Heading } from '../../../ui/Heading'
import { LoadedList } from '../../../ui/LoadedList'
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
  const { loadMonth } = useHistory()
  const history = useLoad(() => loadMonth(month))
  // The session form announces changes after each reply to a save, which makes the list load
  // again.
  useRecordChanges(history.reload)

  // toReversed makes a copy. Reversing in place would turn the loaded days around again at each
  // render.
  return (
    <LoadedList
      load={history}
      items={history.data?.toReversed()}
      keyOf={({ date }) => date}
      renderItem={(day) => <ClockInDayCard {...day} rowOnPress={onOpen} />}
      header={<Heading textStyle={styles.heading}>{t('timetracking.header_homepage')}</Heading>}
      emptyState={
        <EmptyState headingText={t('timetracking.no_session')} emptyStateText={t('timetracking.session_description')} />
      }
    />
  )
}

const styles = StyleSheet.create({
  heading: { paddingTop: 20, paddingHorizontal: 20, paddingBottom: 16, fontSize: 16, fontWeight: '700' },
})
