/*
 * Shows one case, opens its comments in a sheet and lets the user withdraw it while it is in
 * review. `fetchCase` fills the details and, through a callback, the thread, which the sheet can
 * also update. The unsent comment and the reason for a withdrawal are held here, so that leaving
 * and withdrawing can take them into account. A withdrawal asks first, then sends, and clears both
 * texts once it has succeeded.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { casesActionExecute } from '../../actions/cases'
import type { Id } from '../../api/byValue'
import { recordsChanged, recordsMayHaveChanged, useRecordChanges } from '../../api/recordChanges'
import { doneIf, onlyIf } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { useScene } from '../../platform/navigation'
import { AttachmentsItem } from '../../requests/AttachmentsItem'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { askRemarks, notify, notifyFailure, warn } from '../../ui/dialogs'
import { Icons } from '../../ui/Icons'
import { LoadFailure } from '../../ui/LoadFailure'
import { OptionSheet } from '../../ui/OptionSheet'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { SummaryItem } from '../../ui/SummaryItem'
import { Touchable } from '../../ui/Touchable'
import { useGuardedBack } from '../../ui/useGuardedBack'
import { useShowDocument } from '../../ui/useShowDocument'
import { useUnsent } from '../../ui/useUnsent'
import { asCreated, type CaseThreadEntry, fetchCase, IN_REVIEW, WITHDRAWN } from './Case'
import { CaseStatusChip } from './CaseStatusChip'
import { isEmpty, noComment } from './commentDraft'
import { CommentsSheet } from './CommentsSheet'

/** One case in full: what was asked, what was written about it since, and how to take it back. */
export default function CaseManagementDetailContainer({ caseId }: { caseId: Id }) {
  const scene = useScene()
  const { busy, call, callQuietly } = useCall()
  // Kept apart from `details`, because `CommentsSheet` sets it too and a load that started earlier
  // may end later.
  const [threads, setThreads] = useState<CaseThreadEntry[]>([])
  // The case's id is part of both keys, so a text begun for one case doesn't turn up in another.
  const [draft, setDraft] = useUnsent(`comment on case ${caseId}`, noComment)
  const [withdrawReason, setWithdrawReason] = useUnsent(`withdrawal of case ${caseId}`, '')
  const [isCommenting, setIsCommenting] = useState(false)
  const [hasOptions, setHasOptions] = useState(false)
  const {
    data: details,
    isAwaited,
    failure,
    reload,
  } = useLoad(
    () => fetchCase(callQuietly, caseId),
    // Comments are only ever added, so a shorter list is an older one.
    (loaded) => setThreads((known) => (loaded.threads.length < known.length ? known : loaded.threads)),
  )
  // A change to the records reported elsewhere loads the case again.
  useRecordChanges(reload)
  const showDocument = useShowDocument(details?.attachments)
  // With an empty draft the first argument is false and there is nothing to ask. Otherwise it is
  // the question to put before the draft is given up. The reason for a withdrawal isn't cleared
  // here.
  const goBack = useGuardedBack(!isEmpty(draft) && t('helpdesk.alert_discard'), () => {
    setDraft(noComment)
    scene.close()
  })

  // Each question can end it: a draft that the user wants to keep, a scene that is no longer on
  // top, or a dialog of remarks that is dismissed. Up to there nothing has been sent or cleared.
  async function withdrawCase(): Promise<void> {
    firebaseLogEvent('click_yes_withdraw_case_details_screen')
    firebaseLogEvent('click_withdraw_case_details_screen')
    if (!isEmpty(draft) && !(await warn(t('helpdesk.alert_discard')))) return
    // A message may have opened above the question as it faded.
    if (!scene.isOnTop()) return
    // `kept` ties the dialog to `withdrawReason`. As that is emptied only after a success, the
    // reason is still there for another try when the request fails.
    const message = await askRemarks({
      description: t('helpdesk.withdrawn'),
      heading: t('helpdesk.comment'),
      placeholder: t('helpdesk.comment'),
      confirmText: t('common.yes'),
      required: t('helpdesk.required_comment'),
      kept: { remarks: withdrawReason, keep: setWithdrawReason },
    })
    // Null means that the user gave no answer, which differs from an empty text.
    if (message === null) return
    // The request is already under way when `doneIf` receives it, whereas the check is a function
    // that can run afterwards. The check loads the case again and passes if its state is
    // `WITHDRAWN`. A reply that isn't ok gets a second look from `asCreated`: with a status of 201
    // in its body it becomes a success, with 400 it stays the failure it was.
    const reply = await doneIf(
      () => fetchCase(call, caseId).then(onlyIf(({ status_display }) => status_display === WITHDRAWN)),
      call(casesActionExecute, 'post_case_delete_case', { id: details?.id, message }).then((reply) =>
        reply.ok ? reply : asCreated(reply),
      ),
    )
    // A failed reply doesn't prove that the case is unchanged, so the records are reported as
    // possibly changed before the message appears. The screen stays open with draft and reason
    // intact.
    if (!reply.ok) {
      recordsMayHaveChanged(reply)
      return notifyFailure(reply)
    }
    setDraft(noComment)
    setWithdrawReason('')
    await notify(t('helpdesk.withdrawn_case'))
    // If `closeTo` doesn't succeed in going back to the helpdesk's home, this scene alone is
    // closed. The change is announced after that, once the user has seen the confirmation.
    if (!scene.closeTo('CaseManagementHomeContainer')) scene.close()
    recordsChanged()
  }

  // A first load that fails leaves just the failure with its retry. If a later one fails, the
  // failure stands above the details already loaded. Before either there is nothing to draw.
  function drawDetails() {
    const fault = failure ? <LoadFailure message={failure} onRetry={reload} /> : null
    if (!details) return fault
    return (
      <>
        {fault}
        <SummaryItem heading={t('helpdesk.status')}>
          <CaseStatusChip status={details.status_display} />
        </SummaryItem>
        <SummaryItem heading={t('helpdesk.case_id')} content={details.request_code} />
        <SummaryItem heading={t('helpdesk.category')} content={details.category_name} />
        <SummaryItem heading={t('helpdesk.subcategory')} content={details.sub_category_name} />
        <SummaryItem heading={t('helpdesk.type')} content={details.case_type} />
        <SummaryItem heading={t('helpdesk.location')} content={details.location} />
        <SummaryItem heading={t('helpdesk.description')} content={details.description} />
        <AttachmentsItem
          heading={t('helpdesk.attachment')}
          attachments={details.attachments}
          onOpenDocument={showDocument}
        />
      </>
    )
  }

  // Offered while the state is `IN_REVIEW`. The sheet it opens carries `withdrawCase` itself as
  // the value of its option, and `onPick` calls what it is given.
  const options = {
    label: t('leaves.my_request.more_actions'),
    iconName: 'options',
    onPress() {
      firebaseLogEvent('click_more_case_details_screen')
      setHasOptions(true)
    },
  } as const

  // A load marks the screen as busy only while there are no details yet, so one in the background
  // leaves the case readable.
  return (
    <ScreenLayout
      headerText={t('helpdesk.case_detail')}
      busy={busy || (isAwaited && !details)}
      actions={details?.status_display === IN_REVIEW ? [options] : []}
      onBack={goBack}
      backEvent="click_back_case_details_screen"
      firebase={{
        sceneName: 'helpdesk_case_details_screen',
        className: 'HelpDeskCaseDetailScreen',
        logEvent: 'view_case_details_screen',
      }}
    >
      <ScrollView contentContainerStyle={styles.page}>{drawDetails()}</ScrollView>
      {details ? (
        <>
          <Touchable
            role="button"
            onPress={() => {
              firebaseLogEvent('click_show_comments_case_details_screen')
              setIsCommenting(true)
            }}
            style={styles.comments}
          >
            <AppText textStyle={styles.commentsText}>{t('helpdesk.comment')}</AppText>
            <Icons name="arrow-up" size={16} color={colors.velmoraTextGrey} />
          </Touchable>
          <CommentsSheet
            visible={isCommenting}
            onClose={() => setIsCommenting(false)}
            caseId={details.id}
            threads={threads}
            onThreads={setThreads}
            draft={draft}
            setDraft={setDraft}
          />
        </>
      ) : null}
      <OptionSheet
        visible={hasOptions}
        title={t('leaves.my_request.more_actions')}
        options={[{ label: t('helpdesk.withdrawn_case_title'), value: withdrawCase, iconName: 'bin' }]}
        onPick={(act) => void act()}
        onDismiss={() => {
          firebaseLogEvent('click_no_withdraw_case_details_screen')
          setHasOptions(false)
        }}
      />
    </ScreenLayout>
  )
}

/**
 * The text takes the free width of the row, which pushes the arrow to its end.
 */
const styles = StyleSheet.create({
  page: { padding: 20 },
  comments: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderColor: colors.velmoraBorderGrey,
    backgroundColor: colors.velmoraWhite,
  },
  commentsText: { flex: 1, fontWeight: '600' },
})
