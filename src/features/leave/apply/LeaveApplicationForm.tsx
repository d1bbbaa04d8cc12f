/*
 * Completes an application with description, attachments and parts of days, then sends it or keeps
 * it as a draft. What the user entered is the only copy that is edited; the days that still hold,
 * the terms and the balance are derived from it and the calendar at each render. Sending goes
 * through `submit`, which gets the faults, the question and `send` as callbacks, and `send` looks
 * the calendar up afresh before it calls the server. Going back hands the entry to the calendar,
 * if there is one below.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { leaveActionExecute } from '../../../actions/leave'
import { recordsChanged } from '../../../api/recordChanges'
import { notSent, type Reply } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { firebaseLogEvent } from '../../../platform/analytics'
import { useHeldInput } from '../../../platform/heldInput'
import { open, useScene } from '../../../platform/navigation'
import { DescriptionField } from '../../../requests/DescriptionField'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import { requestContext } from '../../../requests/RequestListContext'
import { useDraft } from '../../../requests/useDraft'
import { useDraftSaving } from '../../../requests/useDraftSaving'
import { useSubmission } from '../../../requests/useSubmission'
import { t } from '../../../texts/translator'
import { AlertText } from '../../../ui/AlertText'
import { AttachmentList } from '../../../ui/AttachmentList'
import type { AttachmentChoice } from '../../../ui/AttachmentSheet'
import { BottomButtonBar } from '../../../ui/BottomButtonBar'
import { todaysDate } from '../../../ui/calendarDates'
import { confirm } from '../../../ui/dialogs'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { TitleValueRow } from '../../../ui/TitleValueRow'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import { leaveTerms } from '../leaveTerms'
import { applicationBody } from './applicationBody'
import { BalanceCard } from './BalanceCard'
import { DurationCard } from './DurationCard'
import { formFault } from './formFault'
import type { EnteredLeave, LeaveFormProps } from './LeaveApplication'
import { leaveCalendar } from './leaveCalendar'
import { enterDay, heldDays } from './leaveDays'
import { leaveDrafts, writeDraft } from './leaveDrafts'
import { useLeaveCalendar } from './useLeaveCalendar'
import { writeDays } from './writeDays'

const firebase = {
  sceneName: 'apply_my_leaves_summary_screen',
  className: 'ApplyMyLeavesSummaryScreen',
  logEvent: 'view_apply_leaves_summary_screen',
}

const MOST_ATTACHMENTS = 5

/**
 * Logs two events for each choice: that something is being attached, and from which source.
 */
function logAttachment(choice: AttachmentChoice) {
  firebaseLogEvent('click_attachment_apply_leaves')
  firebaseLogEvent(`click_attachment_${choice}_leaves`)
}

/** The form that completes an application for leave, and sends it or keeps it as a draft. */
export default function LeaveApplicationForm(application: LeaveFormProps) {
  const { leave_request_type, incomplete, begun, isEarlier = false, onBack } = application
  const manager = leave_request_type.manager_details
  const scene = useScene()
  const { busy, call, track } = useCall()
  // Policy and calendar come from this hook and not straight from the props, and the rest of the
  // form works with these.
  const { busy: isLooking, policy, calendar, find } = useLeaveCalendar(application)
  const submit = useSubmission(track)
  // The list of drafts is imported only when this function is called, which keeps it out of the
  // form's own imports.
  const save = useDraftSaving(() => import('./LeaveModuleDraftListContainer'))
  // Taken once, so the terms don't shift if the form stays open past midnight.
  const [today] = useState(todaysDate)
  // The prop is only the starting value; after that the form's own state counts.
  const [entered, setEntered] = useState(application.entered)
  const { description, attachments, isChanged = false } = entered
  // `entered.days` keeps everything that was chosen, while `days` is what still holds against the
  // calendar and `gone` what doesn't. Terms, checks and sending use `days`.
  const { days, gone } = heldDays(policy, entered.days, calendar, Boolean(incomplete))
  const terms = leaveTerms(policy, days, today)
  const isReplacement = policy.is_replacement_policy

  const draft = useDraft({
    drafts: leaveDrafts,
    begun,
    manager,
    isChanged,
    keepsDrafts: !incomplete,
    // Gets the entry as it stands, with the days that are gone, not the reduced list.
    write: () => writeDraft(policy, entered),
  })

  // The calendar below keeps everything, and asks before it is given up.
  const goBack = useGuardedBack(!onBack && isChanged && t('alert.leaves.submit_cancel'), () => {
    // Runs before the form closes, so the entry is handed over first. An incomplete leave then
    // returns to the list of policies and skips what lies between.
    onBack?.(entered, gone.length > 0)
    if (incomplete) scene.closeTo('ApplyLeaveRequestListContainer')
    else scene.close()
  })
  useHeldInput(isChanged)

  // Every edit goes through here, because `isChanged` is what the guard on going back, the held
  // input and the draft depend on. The update works on the state before it, so edits in quick
  // succession don't overwrite each other.
  const change = (update: (before: EnteredLeave) => Partial<EnteredLeave>) =>
    setEntered((before) => ({ ...before, ...update(before), isChanged: true }))

  const context = requestContext('leaves', 'my_requests', manager)

  /** Nobody asks for days that they haven't seen, so those of now are looked up first. */
  async function send(): Promise<Reply> {
    // All dates that were entered, including those that have dropped out, so that the lookup
    // covers the whole choice.
    const dates = entered.days.map(({ date }) => date)
    // Applies the same rule as the render, but to the calendar just found, so that both lists can
    // be compared.
    const now = await find(dates, (known) => heldDays(policy, entered.days, known, Boolean(incomplete)).days, {})
    if (!now.ok) return notSent(now.message)
    // Compares the days as text. `days` are those on the screen when the user pressed submit; if
    // the fresh ones read differently, nothing is sent.
    if (writeDays(now.data.days) !== writeDays(days)) {
      // Announces the change to whoever listens for records, and the user has to submit again.
      recordsChanged('others')
      return notSent(t('leaves.apply_leave.days_changed'))
    }
    // Comes after the comparison, so a list that has only now become empty is reported as changed,
    // and this message is left for one that was empty already.
    if (days.length === 0) return notSent(t('leaves.incomplete.invalid_date'))
    return call(
      leaveActionExecute,
      isReplacement ? 'post_applyReplacementLeave' : 'post_applyLeaves',
      applicationBody(application, { ...entered, days }, leaveCalendar(policy, now.data.years)),
    )
  }

  // The number of days appears only in the question about replacement credit.
  const sendForm = () =>
    submit({
      question: isReplacement
        ? t('alert.leaves.confirm_replacement_submit', { days: terms.count })
        : t('alert.leaves.confirm_submit'),
      events: {
        ask: 'click_yes_submit_apply_leaves',
        refuse: 'click_no_submit_apply_leaves',
        send: 'click_yes_submit_apply_leaves',
      },
      findFaults() {
        // At most one fault is reported at a time, as a key that is translated here. The check
        // sees the days that hold, the same that are sent.
        const fault = formFault(policy, { ...entered, days }, Boolean(incomplete))
        return fault ? [t(fault)] : []
      },
      send,
      refusalTitle: t('common.oops'),
      done: t('alert.leaves.submit_success'),
      draft,
      home: 'LeaveModuleHomeContainer',
      openList: () => open('LeaveModuleRequestListContainer', { leave_request_type: context }),
    })

  async function askToSave() {
    const event = manager ? 'click_save_apply_leaves_on_behalf' : 'click_save_apply_leaves'
    firebaseLogEvent(event)
    const isSure = await confirm(t('leaves.my_request.save_draft_request'))
    firebaseLogEvent(event)
    return isSure
  }

  // The question comes from `askToSave`, and `write` stores the draft only when it is called.
  const saveForm = () =>
    save({
      ask: askToSave,
      write: () => track(draft.save()),
      done: t('leaves.apply_leave.save_draft_success'),
      home: 'LeaveModuleHomeContainer',
      // Hands the policy and the years already loaded to the list of drafts, along with the user's
      // or the manager's context.
      openDrafts: () =>
        open('LeaveModuleDraftListContainer', {
          leave_request_type: context,
          known: { selected_leave_type: policy, years: application.years },
        }),
    })

  // Saving from the header isn't offered for an incomplete leave. While the leave exceeds the
  // balance, the bottom button saves a draft instead of submitting, so `sendForm` can't be reached
  // until the days are reduced. Editing the duration is the same as going back, and is there only
  // with a calendar below.
  return (
    <ScreenLayout
      headerText={t('leaves.apply_leave.summary')}
      onBack={goBack}
      actions={incomplete ? [] : [{ label: t('common.save'), onPress: () => void saveForm() }]}
      busy={busy || isLooking}
      firebase={firebase}
    >
      <OnBehalfBanner manager={manager} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <TitleValueRow title={t('leaves.type')} value={policy.display_name} />
        <BalanceCard policy={policy} terms={terms} />
        <DurationCard
          policy={policy}
          terms={terms}
          days={days}
          calendar={calendar}
          arePartsFixed={isEarlier || Boolean(incomplete)}
          areTimesFixed={Boolean(incomplete)}
          onChange={(day) => change((before) => ({ days: enterDay(before.days, day) }))}
          onEdit={onBack && goBack}
        />
        <AlertText text={gone.length > 0 && t('leaves.apply_leave.days_gone', { days: writeDays(gone) })} />
        <AlertText text={terms.isTooLong && t('leaves.apply_leave.exceed_balance')} />
        <DescriptionField
          value={description}
          onChange={(text) => change(() => ({ description: text }))}
          isRequired={Boolean(incomplete)}
          isEarlier={isEarlier}
        />
        <AttachmentList
          heading={t('common.attachment')}
          sheetTitle={t('leaves.my_request.select_attachment')}
          attachments={attachments}
          max={MOST_ATTACHMENTS}
          onChange={(update) => change((before) => ({ attachments: update(before.attachments) }))}
          track={track}
          onChoose={logAttachment}
        />
      </ScrollView>
      <BottomButtonBar
        buttons={[
          terms.isTooLong
            ? { text: t('leaves.apply_leave.save_draft'), onPress: () => void saveForm() }
            : { text: t('common.submit'), onPress: () => void sendForm() },
        ]}
      />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  form: { padding: 20, paddingTop: 8, gap: 16 },
})
