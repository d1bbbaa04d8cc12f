/*
 * Shows what was recorded for a session that is over. The timesheet isn't handed over by the scene
 * before but loaded here, and loaded again through useRecordChanges. Rows then turns it into list
 * items, with the timeline between the team and the duration. Every way out runs through finish.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import { useRecordChanges } from '../../../api/recordChanges'
import { useLoad } from '../../../api/useLoad'
import { firebaseLogEvent } from '../../../platform/analytics'
import { useScene } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { BottomButtonBar } from '../../../ui/BottomButtonBar'
import { todaysDate, writeInWords } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { formatDuration } from '../../../ui/formatDuration'
import { LoadFailure } from '../../../ui/LoadFailure'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import { secondsOf } from '../times'
import type { Timesheet } from '../Timesheet'
import { useTimesheet } from '../useTimesheet'
import { TimeTrackedListItem } from './TimeTrackedListItem'
import { timelineRows } from './timeline'

const firebase = {
  sceneName: 'time_tracking_active_summary_screen',
  className: 'TimeTrackingActiveSummaryScreen',
  logEvent: 'view_active_summary_time_tracking_screen',
}

/** The session that the user has just clocked out of. The only way on is the module's home, which then shows it too. */
export default function TimeTrackedSummaryContainer() {
  const scene = useScene()
  const { load } = useTimesheet()
  const { data: timesheet, isAwaited, failure, reload } = useLoad(load)
  useRecordChanges(reload)

  // returnTo tells whether it could go back to the home; where it couldn't, the home takes the
  // place of this scene.
  function finish() {
    firebaseLogEvent('click_done_summary_time_tracking_screen')
    if (!scene.returnTo('TimeTrackingContainer')) scene.replace('TimeTrackingContainer')
  }
  // Going back runs finish as well, so it logs the same event as the button.
  useGuardedBack(false, finish)

  // The timesheet is tested before the failure: if both are set, the rows stay and the retry comes
  // below them. With a failure alone, a single row still says that the user has clocked out.
  return (
    <ScreenLayout headerText={t('common.summary')} onBack={null} busy={isAwaited} firebase={firebase}>
      <View style={styles.day}>
        <AppText textStyle={styles.date}>{writeInWords(todaysDate(), 'ddd • DD MMM YYYY').toUpperCase()}</AppText>
      </View>
      <ScrollView contentContainerStyle={styles.rows}>
        {timesheet ? (
          <Rows timesheet={timesheet} />
        ) : failure ? (
          <TimeTrackedListItem icon="clock-out" title={t('timetracking.clocked_out')} subtitle="" />
        ) : null}
        {failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
      </ScrollView>
      <BottomButtonBar buttons={[{ text: t('common.done'), onPress: finish }]} />
    </ScreenLayout>
  )
}

function Rows({ timesheet: { summary, team, duration } }: { timesheet: Timesheet }) {
  // Project and team keep their rows and show this label when there is nothing to say, whereas a
  // missing description drops its row.
  const none = t('common.na_label')
  // Project and description are fields of the single steps. The first step that has one speaks for
  // the whole session, so the two may come from different steps.
  const project = summary.find(({ project_name }) => project_name)?.project_name
  const description = summary.find((entry) => entry.description)?.description
  return (
    <>
      <TimeTrackedListItem icon="out-of-office" title={t('common.project')} subtitle={project || none} />
      <TimeTrackedListItem icon="icon-team-line" title={t('timetracking.team')} subtitle={team?.name || none} />
      {timelineRows(summary).map((row, index) => (
        <TimeTrackedListItem key={index} {...row} />
      ))}
      <TimeTrackedListItem title={t('common.duration')} subtitle={formatDuration(secondsOf(duration))} />
      {description ? <TimeTrackedListItem title={t('common.description')} subtitle={description} /> : null}
    </>
  )
}

const styles = StyleSheet.create({
  day: { alignItems: 'center', padding: 16, borderBottomWidth: 1, borderColor: colors.velmoraBorderGrey },
  date: { fontSize: 14, fontWeight: '600', color: colors.velmoraBlack },
  rows: { paddingHorizontal: 20 },
})
