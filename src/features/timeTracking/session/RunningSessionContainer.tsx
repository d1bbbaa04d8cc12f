import { useState } from 'react'

import { useRecordChanges } from '../../../api/recordChanges'
import { useLoad } from '../../../api/useLoad'
import { useScene } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { notify } from '../../../ui/dialogs'
import { LoadFailure } from '../../../ui/LoadFailure'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import { useOffice } from '../office/useOffice'
import { beginningOf } from '../steps'
import type { Timesheet } from '../Timesheet'
import { useClock } from '../useClock'
import { useTimesheet } from '../useTimesheet'
import { RunningSession } from './RunningSession'
import { showSummary } from './showSummary'

const firebase = {
  sceneName: 'time_tracking_active_screen',
  className: 'TimeTrackingActiveScreen',
  logEvent: 'view_active_session_time_tracking',
}

/** The session that the user is in. Leaving it changes nothing: it goes on until the user clocks out. */
export default function RunningSessionContainer() {
  const scene = useScene()
  const { load } = useTimesheet()
  const { busy: isClocking, clock } = useClock()
  const office = useOffice()
  const [timesheet, setTimesheet] = useState<Timesheet>()
  const { isAwaited, failure, reload } = useLoad(load, (held) => {
    // The end of any other session doesn't say that the user has clocked out of this one.
    if (held.is_clock_in || (timesheet && beginningOf(held) === beginningOf(timesheet))) return show(held)
    if (timesheet) void notify(t('common.has_changed'))
    if (!scene.returnTo('TimeTrackingContainer')) scene.replace('TimeTrackingContainer')
  })
  useRecordChanges((by) => {
    // A step that is taken here brings the session itself.
    if (!isClocking) reload(by)
  })
  const goBack = useGuardedBack(false, () => scene.closeTo('navigationBar'))

  /** Nothing comes of a step that may have counted unheard. */
  function show(held?: Timesheet) {
    if (!held) reload()
    else if (held.is_clock_in) setTimesheet(held)
    else showSummary(scene)
  }

  return (
    <ScreenLayout
      headerText={t('timetracking.header_summary')}
      onBack={goBack}
      busy={isAwaited || isClocking || office.busy}
      firebase={firebase}
    >
      {timesheet ? (
        <RunningSession timesheet={timesheet} onStep={show} clock={clock} enterOffice={office.enter} />
      ) : failure ? (
        <LoadFailure message={failure} onRetry={reload} />
      ) : null}
      {office.dialog}
    </ScreenLayout>
  )
}
