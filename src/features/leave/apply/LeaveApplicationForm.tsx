import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { leaveActionExecute } from '../../../actions/leave'
import { useCall } from '../../../api/useCall'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open, useScene } from '../../../platform/navigation'
import { DescriptionField } from '../../../requests/DescriptionField'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import { requestContext } from '../../../requests/RequestListContext'
import { useDraft } from '../../../requests/useDraft'
import { useDraftSaving } from '../../../requests/useDraftSaving'
import { useSubmission } from '../../../requests/useSubmission'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { AttachmentList } from '../../../ui/AttachmentList'
import type { AttachmentChoice } from '../../../ui/AttachmentSheet'
import { BottomButtonBar } from '../../../ui/BottomButtonBar'
import { todaysDate } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { confirm } from '../../../ui/dialogs'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { TitleValueRow } from '../../../ui/TitleValueRow'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import { lengthOf } from '../EnteredDay'
import { policyKey } from '../LeavePolicy'
import { applicationBody } from './applicationBody'
import { BalanceCard } from './BalanceCard'
import { isOtherYear } from './checkSelection'
import { DurationCard } from './DurationCard'
import { formFault, isTooLong } from './formFault'
import { initialForm } from './initialForm'
import type { LeaveFormProps } from './LeaveApplication'
import { leaveDrafts } from './leaveDrafts'
import type { LeaveForm } from './LeaveForm'

const firebase = {
  sceneName: 'apply_my_leaves_summary_screen',
  className: 'ApplyMyLeavesSummaryScreen',
  logEvent: 'view_apply_leaves_summary_screen',
}

const MOST_ATTACHMENTS = 5

function logAttachment(choice: AttachmentChoice) {
  firebaseLogEvent('click_attachment_apply_leaves')
  firebaseLogEvent(`click_attachment_${choice}_leaves`)
}

/** The form that completes an application for leave, and sends it or keeps it as a draft. */
export default function LeaveApplicationForm(application: LeaveFormProps) {
  const { selected_leave_type: policy, selected_dates, leave_request_type, incomplete, ...props } = application
  const { entered, draftId, onLeave } = props
  const manager = leave_request_type.manager_details
  const scene = useScene()
  const { busy, call, track } = useCall()
  const submit = useSubmission()
  const save = useDraftSaving()
  const [today] = useState(todaysDate)
  const [form, setForm] = useState(() => initialForm(selected_dates, entered))
  const [isChanged, setIsChanged] = useState(Boolean(props.isChanged))
  const { days, description, attachments } = form
  const count = lengthOf(days)
  const isReplacement = policy.is_replacement_policy

  const draft = useDraft({
    drafts: leaveDrafts,
    draftId,
    manager,
    isChanged: isChanged && !incomplete,
    write: () => ({
      content: {
        policyKey: policyKey(policy),
        policy_display_name: policy.display_name,
        days: days.map(({ date, time_type, start_time, end_time }) => ({ date, time_type, start_time, end_time })),
        description,
      },
      attachments,
    }),
  })

  const goBack = useGuardedBack(isChanged && t('alert.leaves.submit_cancel'), () => {
    onLeave?.()
    if (incomplete) scene.closeTo('ApplyLeaveRequestListContainer')
    else scene.close()
  })

  function change(update: (before: LeaveForm) => Partial<LeaveForm>) {
    setForm((before) => ({ ...before, ...update(before) }))
    setIsChanged(true)
  }

  function chooseOtherDays() {
    if (isChanged) onLeave?.(form)
    scene.close()
  }

  const context = requestContext('leaves', 'my_requests', manager)

  function send() {
    const action = isReplacement ? 'post_applyReplacementLeave' : 'post_applyLeaves'
    return call(leaveActionExecute, action, applicationBody(application, form))
  }

  const sendForm = () =>
    submit({
      question: isReplacement
        ? t('alert.leaves.confirm_replacement_submit', { days: count })
        : t('alert.leaves.confirm_submit'),
      events: {
        ask: 'click_yes_submit_apply_leaves',
        refuse: 'click_no_submit_apply_leaves',
        send: 'click_yes_submit_apply_leaves',
      },
      findFaults() {
        const fault = formFault(policy, form, Boolean(incomplete))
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

  const saveForm = () =>
    save({
      ask: askToSave,
      write: () => track(draft.save()),
      done: t('leaves.apply_leave.save_draft_success'),
      home: 'LeaveModuleHomeContainer',
      openDrafts: () => open('LeaveModuleDraftListContainer', { leave_request_type: context }),
    })

  const isOver = isTooLong(policy, days)
  return (
    <ScreenLayout
      headerText={t('leaves.apply_leave.summary')}
      onBack={goBack}
      actions={incomplete ? [] : [{ label: t('common.save'), onPress: () => void saveForm() }]}
      busy={busy}
      firebase={firebase}
    >
      <OnBehalfBanner manager={manager} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <TitleValueRow title={t('leaves.type')} value={policy.display_name} />
        <BalanceCard policy={policy} count={count} isOtherYear={isOtherYear(days, today)} />
        <DurationCard
          policy={policy}
          days={days}
          isOtherYear={isOtherYear(days, today)}
          isFixed={Boolean(incomplete)}
          onChange={(changed) => change(() => ({ days: changed }))}
          // Without a calendar below there is nothing to go back to.
          onEdit={incomplete || !onLeave ? undefined : chooseOtherDays}
        />
        {isOver ? (
          <AppText role="alert" textStyle={styles.fault}>
            {t('leaves.apply_leave.exceed_balance')}
          </AppText>
        ) : null}
        <DescriptionField
          value={description}
          onChange={(text) => change(() => ({ description: text }))}
          isRequired={Boolean(incomplete)}
          isEarlier={props.isEarlier}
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
          isOver
            ? { text: t('leaves.apply_leave.save_draft'), onPress: () => void saveForm() }
            : { text: t('common.submit'), onPress: () => void sendForm() },
        ]}
      />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  form: { padding: 20, paddingTop: 8, gap: 16 },
  fault: { fontSize: 14, color: colors.velmoraFontRed },
})
