/*
 * Shows one session as a form whose parts are inputs or plain text, depending on what
 * changeableParts allows. The values on opening stay fixed, the user's edits are gathered apart in
 * changes, and form is the one laid over the other at each render. Choosing a team loads its
 * projects first, choosing a place looks up its coordinates, and both write into changes. Saving
 * checks the form, sends it together with the changes, announces that records may have changed,
 * and closes the screen only after a success.
 */
import dayjs from 'dayjs'
import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { record, type ValueOf } from '../../../api/readers'
import { recordsMayHaveChanged } from '../../../api/recordChanges'
import { useCall } from '../../../api/useCall'
import { firebaseLogEvent } from '../../../platform/analytics'
import { useScene } from '../../../platform/navigation'
import type { Place } from '../../../platform/places'
import { isTappingOn } from '../../../platform/taps'
import { t } from '../../../texts/translator'
import { AlertText } from '../../../ui/AlertText'
import { AppText } from '../../../ui/AppText'
import { BottomButtonBar } from '../../../ui/BottomButtonBar'
import { colors } from '../../../ui/colors'
import { notify, notifyFailure } from '../../../ui/dialogs'
import { formatDuration } from '../../../ui/formatDuration'
import { Icons } from '../../../ui/Icons'
import { OutlinedDropdown } from '../../../ui/OutlinedDropdown'
import { OutlinedTextInput } from '../../../ui/OutlinedTextInput'
import { PlaceField } from '../../../ui/PlaceField'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { SummaryItem } from '../../../ui/SummaryItem'
import { Palette } from '../../../ui/Theme'
import { TimeWheelModal } from '../../../ui/TimeWheelModal'
import { useAfterClosing } from '../../../ui/useAfterClosing'
import { stayWhileSending, useGuardedBack } from '../../../ui/useGuardedBack'
import { readWhereabouts } from '../office/readWhereabouts'
import { SessionTimes } from '../SessionTimes'
import type { TimeTrackingTeam } from '../Timesheet'
import { changeableParts, formFault, initialForm, type SessionForm } from './sessionForm'
import { TeamField } from './TeamField'
import { type TimesheetSession, timesheetSession } from './TimesheetDay'
import { useProjects } from './useProjects'
import { useSaveSession } from './useSaveSession'

const newSession = {
  sceneName: 'time_tracking_manual_screen',
  className: 'TimeTrackingManualScreen',
  logEvent: 'view_manual_session_time_tracking',
}
/**
 * Serves logged and clocked sessions alike, since the choice between the two depends only on
 * whether the session has an id.
 */
const oldSession = {
  sceneName: 'time_tracking_history_session_screen',
  className: 'TimeTrackingHistory',
  logEvent: 'view_time_tracking_session',
}

/**
 * Saving sends 0 for a form without a project too, so picking this entry and picking nothing are
 * stored alike.
 */
const NO_PROJECT = { id: 0, name: 'No Project' }

/**
 * The component takes the type of its props from this reader, so the two can't drift apart.
 */
export const reads = record({ clock_in_data: timesheetSession })

/** A session that the user logs by hand, or one of the history, which can be corrected as far as the company allows. */
export default function SessionFormContainer({ clock_in_data: session }: ValueOf<typeof reads>) {
  const scene = useScene()
  const { busy, isBusy, track } = useCall()
  const { busy: isLoading, projects, loadProjects } = useProjects()
  const save = useSaveSession(session)
  // Worked out once, because initialForm fills missing dates and times from the clock. Repeated at
  // each render, it would move the start and end of a new session while the user is typing.
  const [opened] = useState(() => initialForm(session))
  /** What the user has changed, apart from the rest: the company may correct that meanwhile. */
  const [changes, setChanges] = useState<Partial<SessionForm>>({})
  // Later keys win even when they hold undefined, so a project cleared in changes doesn't let the
  // opened one show through.
  const form = { ...opened, ...changes }
  // One value for both wheels, so they can't be open together. Undefined means that neither is.
  const [wheel, setWheel] = useState<'start' | 'end'>()

  const can = changeableParts(session)
  // Looks at the session's description and not at the form's, so the field doesn't vanish when the
  // user empties it.
  const hasDescription = form.team?.needsDescription || Boolean(session.description)
  // Compared with the empty text instead of tested for truth, so that a coordinate of 0 still
  // counts.
  const gps = form.latitude !== '' && form.longitude !== '' ? `${form.latitude}, ${form.longitude}` : ''

  // A key in changes counts as an edit even if the user has set the old value again.
  const goBack = useGuardedBack(Object.keys(changes).length > 0 && t('alert.leaves.submit_cancel'), () => {
    firebaseLogEvent('click_back_manual_time_tracking')
    scene.close()
  })

  const loadOwnProjects = useEffectEvent(() => {
    // The project dropdown is only shown while the work can be changed, so otherwise its options
    // aren't needed.
    if (form.team && can.work) void loadProjects(form.team.id)
  })
  // Runs for the team the form opens with. Teams chosen later load their projects through
  // changeTeam.
  useEffect(() => loadOwnProjects(), [])

  // Builds on the state before it, not on the rendered one: chooseLocation calls this again after
  // waiting, and edits made meanwhile must survive.
  const change = (more: Partial<SessionForm>) => setChanges((before) => ({ ...before, ...more }))

  async function changeTeam({ id, name, manual_required_description }: TimeTrackingTeam) {
    // The team changes only once its projects are there. After a failure the old team, project and
    // options stay together.
    if (!(await loadProjects(id))) return
    // Clears the project in the same step, so one of the former team can't be saved with the new
    // team.
    change({ team: { id, name, needsDescription: manual_required_description }, project: undefined })
  }
  // Its projects may fail to load, which an alert tells.
  const chooseTeam = useAfterClosing((team: TimeTrackingTeam) => void changeTeam(team))

  /** A place that was only typed is taken to be where the device is. */
  async function chooseLocation(location: string, findCoordinates?: Place['findCoordinates']) {
    firebaseLogEvent('click_get_location_manual_time_tracking')
    // The old coordinates go at once, so they never stand beside the new place while the search
    // runs or after it fails.
    change({ location, latitude: '', longitude: '' })
    if (!location) return
    const found = await (findCoordinates ? track(findCoordinates()) : track(readWhereabouts()))
    // Without a result both stay empty. That doesn't hold up saving, since formFault only asks for
    // the name of a required location.
    if (found) change({ latitude: found.latitude, longitude: found.longitude })
  }

  async function submit() {
    // Comes before the log event, so a press that is turned away isn't counted as a save.
    if (isBusy() || isTappingOn()) return
    firebaseLogEvent('click_save_manual_time_tracking')
    // No fault yields undefined, and the empty list then leaves title and text undefined, so
    // sending goes on.
    const [title, text] = formFault(session, form) ?? []
    if (title && text) return notify(t(title), t(text))
    // Both are needed: a new session is logged from the form, while for an existing one the
    // changes are laid over its freshly loaded state, with the form as fallback if it isn't found.
    const reply = await stayWhileSending(scene.key, track(save(form, changes)))
    // Also after a failure: a correction whose reply was lost may have counted.
    recordsMayHaveChanged(reply)
    // The screen stays open with the changes in place, so the user can try again.
    if (!reply.ok) return notifyFailure(reply)
    await notify(t('common.success'), reply.message)
    if (session.is_manual) firebaseLogEvent('click_done_time_tracking_session')
    scene.close()
  }

  // The texts run from year to second, so comparing them as text compares the times, and a
  // negative total is shown as 0. The save bar needs no test for the location, because
  // can.location implies can.work. In the wheels, "2024-03-01 17:05:30" starts with the minute
  // "2024-03-01 17:05", so picking that minute changes nothing, while 17:06 is stored as
  // "17:06:00".
  return (
    <ScreenLayout
      headerText={titleOf(session)}
      onBack={goBack}
      busy={busy || isLoading}
      firebase={session.id ? oldSession : newSession}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <SessionTimes
          start={dayjs(form.start)}
          end={dayjs(form.end)}
          total={formatDuration(Math.max(0, dayjs(form.end).diff(form.start, 'second')))}
          onPressStart={can.work ? () => setWheel('start') : undefined}
          onPressEnd={can.work ? () => setWheel('end') : undefined}
        />
        <AlertText
          text={can.work && form.end < form.start && t('timetracking.invalid_endperiod_text')}
          textStyle={{ color: Palette.red }}
        />
        {session.edited_by ? (
          <View style={styles.editor}>
            <View style={styles.mark}>
              <Icons name="exclamation-mark" size={10} color={colors.velmoraWhite} />
            </View>
            <AppText textStyle={styles.small}>
              {t('timetracking.timesheet_edited', { edited_by: session.edited_by })}
            </AppText>
          </View>
        ) : null}

        {can.work ? (
          <TeamField value={form.team?.name} onSelect={chooseTeam} />
        ) : (
          <SummaryItem heading={t('timetracking.team')} content={form.team?.name} />
        )}
        {!hasDescription ? null : can.description ? (
          <OutlinedTextInput
            header={t('common.description')}
            multiline
            value={form.description}
            onChangeText={(description) => change({ description })}
          />
        ) : (
          <SummaryItem heading={t('common.description')} content={form.description || '-'} />
        )}
        {can.location ? (
          <PlaceField
            header={t('common.location')}
            placeholder={t('timetracking.location_placeholder')}
            value={form.location}
            onChange={(...place) => void chooseLocation(...place)}
          />
        ) : (
          <SummaryItem heading={t('common.location')} content={form.location || t('common.na_label')} />
        )}
        <SummaryItem heading={t('timetracking.gps_header')} content={gps || t('common.na_label')} />
        {can.work ? (
          <OutlinedDropdown
            header={t('common.project')}
            placeholder={t('timetracking.select_project')}
            value={form.project?.name}
            options={[NO_PROJECT, ...projects].map((project) => ({ label: project.name, value: project }))}
            // A project belongs to its team.
            onSelect={(project) => change({ team: form.team, project })}
          />
        ) : (
          <SummaryItem heading={t('common.project')} content={form.project?.name || t('common.na_label')} />
        )}
      </ScrollView>
      {can.work || (can.description && hasDescription) ? (
        <BottomButtonBar buttons={[{ text: t('common.save'), onPress: () => void submit() }]} />
      ) : null}
      {(['start', 'end'] as const).map((side) => (
        <TimeWheelModal
          key={side}
          mode="datetime"
          title={t(side === 'start' ? 'timetracking.start_time' : 'timetracking.end_time')}
          visible={wheel === side}
          value={form[side]}
          onChange={(minute) => {
            // A time that was only looked at keeps its seconds.
            if (!form[side].startsWith(minute)) change({ [side]: `${minute}:00` })
          }}
          onClose={() => setWheel(undefined)}
        />
      ))}
    </ScreenLayout>
  )
}

function titleOf({ id, is_manual }: TimesheetSession): string {
  // Sessions started by QR code get this title as well, as only the manual flag is asked.
  if (!is_manual) return t('timetracking.automatic_clock_in_summary')
  return t(id ? 'timetracking.manual_clock_in_type_summary' : 'timetracking.manual_clock_in_type')
}

/**
 * The mark is a circle because its radius is half its side of 20. The text beside it may shrink,
 * so a long name wraps.
 */
const styles = StyleSheet.create({
  form: { padding: 20, gap: 4 },
  small: { flexShrink: 1, fontSize: 12, color: colors.velmoraTagFontGrey },
  editor: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  mark: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors.velmoraButtonRed,
  },
})
