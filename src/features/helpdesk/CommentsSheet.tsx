/*
 * Shows the comments of one case in a sheet over the dimmed screen and sends new ones. The parent
 * owns both the comments and the draft: typing and attaching go up through `setDraft`, and the
 * list that comes back after sending goes up through `onThreads`. Sending takes the draft as it
 * was at the press, posts it, and afterwards removes just that part from the draft, so the user
 * can go on writing meanwhile. Documents open outside the sheet, which therefore closes first.
 */
import { type Dispatch, type SetStateAction, useId, useRef, useState } from 'react'
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { casesActionExecute } from '../../actions/cases'
import { createSender } from '../../api/createSender'
import { oneMore } from '../../api/oneMore'
import { record } from '../../api/readers'
import { recordsMayHaveChanged } from '../../api/recordChanges'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { firebaseLogEvent } from '../../platform/analytics'
import { useScene } from '../../platform/navigation'
import { useAppSelector } from '../../reducers/store'
import { t } from '../../texts/translator'
import { AppTextInput } from '../../ui/AppTextInput'
import { type AttachmentChoice, AttachmentSheet } from '../../ui/AttachmentSheet'
import { colors } from '../../ui/colors'
import { mayRepeat, notifyFailure } from '../../ui/dialogs'
import { Heading } from '../../ui/Heading'
import { HorizontalScrollView } from '../../ui/HorizontalScrollView'
import { Icons } from '../../ui/Icons'
import { previewLocalDocument } from '../../ui/openDocument'
import { PickedAttachments } from '../../ui/PickedAttachments'
import { SceneModal } from '../../ui/SceneModal'
import { Touchable } from '../../ui/Touchable'
import { useAfterClosing } from '../../ui/useAfterClosing'
import { stayWhileSending } from '../../ui/useGuardedBack'
import { useShowDocument } from '../../ui/useShowDocument'
import { asCreated, type CaseDetail, type CaseThreadEntry, caseThreads, fetchCase } from './Case'
import { CaseComment } from './CaseComment'
import { type CommentDraft, isEmpty, saysTheSame, without } from './commentDraft'

/**
 * The `Record` type makes the compiler ask for an event name as soon as `AttachmentChoice` gains a
 * value.
 */
const CHOICE_EVENTS: Record<AttachmentChoice, string> = {
  camera: 'click_attachment_photo_case_details_screen',
  library: 'click_library_case_details_screen',
  files: 'click_files_case_details_screen',
  cancel: 'click_cancel_attachment_case_details_screen',
}

/** Outlives the sheet, as what was typed does. */
const sendOnce = createSender(() => mayRepeat(t('helpdesk.comment')))

/**
 * Reads just the comments out of a case. It serves both the case that is fetched again and the
 * reply to a new comment.
 */
const threadsOf = (data: unknown) => record({ threads: caseThreads })(data).threads

interface Props {
  visible: boolean
  onClose: () => void
  caseId: CaseDetail['id']
  /** The newest first. */
  threads: CaseThreadEntry[]
  /**
   * Receives the whole list, not the added entry, so the parent replaces what it has.
   */
  onThreads: (threads: CaseThreadEntry[]) => void
  draft: CommentDraft
  /**
   * Must accept updater functions. `sendThread` changes the draft after a wait, when the `draft`
   * of its own render may be older than what the user has typed.
   */
  setDraft: Dispatch<SetStateAction<CommentDraft>>
}

/** What the user and the helpdesk have written about a case, and the field for more. */
export function CommentsSheet({ visible, onClose, caseId, threads, onThreads, draft, setDraft }: Props) {
  const scene = useScene()
  const { busy, isBusy, call, track } = useCall()
  const { bottom } = useSafeAreaInsets()
  // Entries whose `user_name` equals this are shown as the user's own.
  const ownName = useAppSelector((state) => state.authReducer.name)
  const heading = useId()
  const [isAttaching, setIsAttaching] = useState(false)
  const [isWriting, setIsWriting] = useState(false)
  const scroll = useRef<ScrollView>(null)
  // Runs whenever the list is laid out or its contents change size, so the newest comment is in
  // view on opening and again after sending. The jump is not animated, and the `?.` covers calls
  // before the list is mounted.
  const showNewest = () => scroll.current?.scrollToEnd({ animated: false })
  // The oldest first, for reading downwards. `toReversed` makes a copy, since `threads` belongs to
  // the parent. `isFirst` compares each entry with the one above it: for the writers X, X, Y it is
  // true, false, true, and the very first entry has nothing above it to equal.
  const inOrder = threads.toReversed()
  // Gets the attachments of all comments in reading order, not just those of the comment that was
  // pressed.
  const showDocument = useShowDocument(inOrder.flatMap(({ attachments }) => attachments))

  // An iPhone shows nothing above the sheet but what belongs to it.
  const openAfterClosing = useAfterClosing((openFile: () => unknown) => void openFile())
  // Serves stored attachments and picked files alike. Closing loses nothing that was typed,
  // because the draft lives in the parent.
  function closeAndOpen(openFile: () => unknown) {
    onClose()
    openAfterClosing(openFile)
  }

  // Sends the draft and then takes it out of the field. On failure the draft stays as it is, so
  // the user can press send again.
  async function sendThread(): Promise<void> {
    // The button is merely marked as disabled while busy, so a second press can still arrive and
    // has to be turned away here. It isn't logged either, whereas a press with an empty draft is.
    if (isBusy()) return
    firebaseLogEvent('click_send_case_details_screen')
    if (isEmpty(draft)) return
    // These belong to the render in which the button was pressed. Whatever the user types during
    // the waits below goes into a newer draft and leaves these values alone.
    const { message, attachments } = draft
    // Hands over three things: how to list the comments of the case, how to recognise this one
    // among them, and how to post it. Recognition goes by the trimmed text and the number of
    // attachments, so a draft "Hi " with one photo matches an entry "Hi" with one attachment.
    const addition = oneMore({
      list: () => fetchCase(call, caseId).then(as(threadsOf)),
      isMeant: (entry) => saysTheSame(entry, draft),
      send: () =>
        call(casesActionExecute, 'post_case_create_case_thread', {
          message,
          user_case_request_id: caseId,
          attachments: attachments.map(({ name, content }) => ({ file_name: name, file_url: content })),
        }).then(asCreated),
    })
    // The comment is identified by its case, its text and the URIs of its files; the contents of
    // the files are left out of this key. `scene.key` ties the wait to the scene that holds the
    // sheet.
    const reply = await stayWhileSending(
      scene.key,
      sendOnce([caseId, message, attachments.map(({ uri }) => uri)], addition),
    )
    // The case may be open twice, or hold more than is shown here.
    recordsMayHaveChanged(reply)
    // Checked after the call above, which therefore gets failed replies as well.
    if (!reply.ok) return notifyFailure(reply)
    // An empty list leaves the comments on show as they are, since a case that has just got a
    // comment can't have none.
    const now = threadsOf(reply.data)
    if (now.length > 0) onThreads(now)
    // Here `now` is the latest draft, not the list above. If "Hello" was sent and the field now
    // reads "Hello again", " again" remains. If the beginning was changed meanwhile, the whole
    // text remains. Attachments are compared by identity, so a file picked during sending is kept.
    setDraft((now) => without(now, draft))
  }

  return (
    <SceneModal transparent animationType="fade" aria-labelledby={heading} visible={visible} onRequestClose={onClose}>
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        <View onStartShouldSetResponder={() => true} onResponderRelease={onClose} style={styles.backdrop} />
        <View style={[styles.panel, { paddingBottom: bottom }]}>
          <View style={styles.header}>
            <Heading id={heading} textStyle={styles.title}>
              {t('helpdesk.comment')}
            </Heading>
            <Touchable
              role="button"
              aria-label={t('common.close')}
              onPress={() => {
                firebaseLogEvent('click_hide_comments_case_details_screen')
                onClose()
              }}
              style={styles.control}
            >
              <Icons name="dropdown" size={16} color={colors.velmoraTextGrey} />
            </Touchable>
          </View>
          <ScrollView
            ref={scroll}
            onLayout={showNewest}
            onContentSizeChange={showNewest}
            keyboardShouldPersistTaps="handled"
            style={styles.thread}
            contentContainerStyle={styles.comments}
          >
            {inOrder.map((entry, index) => (
              <CaseComment
                key={entry.id}
                entry={entry}
                isOwn={entry.user_name === ownName}
                isFirst={entry.user_name !== inOrder[index - 1]?.user_name}
                onOpenDocument={(file) => closeAndOpen(() => showDocument(file))}
              />
            ))}
          </ScrollView>
          <View style={styles.bar}>
            <Touchable
              role="button"
              aria-label={t('leaves.my_request.select_attachment')}
              onPress={() => {
                // The attachment sheet is rendered inside this modal and has its own flag, so the
                // comments stay open beneath it.
                firebaseLogEvent('click_attachment_case_details_screen')
                setIsAttaching(true)
              }}
              style={styles.control}
            >
              <Icons name="plus" size={20} color={colors.velmoraLinkBlue} />
            </Touchable>
            <View style={[styles.box, isWriting && styles.inFocus]}>
              {draft.attachments.length > 0 ? (
                <HorizontalScrollView showsHorizontalScrollIndicator keyboardShouldPersistTaps="handled">
                  <PickedAttachments
                    attachments={draft.attachments}
                    onChange={(change) => setDraft((now) => ({ ...now, attachments: change(now.attachments) }))}
                    onPreview={(file) => closeAndOpen(() => previewLocalDocument(file))}
                  />
                </HorizontalScrollView>
              ) : null}
              {/* Below the attachments a phone would leave it no height. */}
              <View style={styles.line}>
                <AppTextInput
                  multiline
                  placeholder={t('helpdesk.add_comment')}
                  value={draft.message}
                  onChangeText={(message) => setDraft((now) => ({ ...now, message }))}
                  onFocusChange={setIsWriting}
                  onFocus={() => firebaseLogEvent('click_focus_input_case_details_screen')}
                />
              </View>
            </View>
            <Touchable
              role="button"
              aria-label={t('accessibility.send')}
              // Disabled, it would lose the focus.
              aria-busy={busy}
              aria-disabled={busy}
              onPress={() => void sendThread()}
              style={[styles.control, busy && styles.busy]}
            >
              <Icons name="send" size={20} color={colors.velmoraLinkBlue} />
            </Touchable>
          </View>
        </View>
      </KeyboardAvoidingView>
      <AttachmentSheet
        visible={isAttaching}
        title={t('leaves.my_request.select_attachment')}
        onDismiss={() => setIsAttaching(false)}
        attachments={draft.attachments}
        onChange={(change) => setDraft((now) => ({ ...now, attachments: change(now.attachments) }))}
        track={track}
        onChoose={(choice) => firebaseLogEvent(CHOICE_EVENTS[choice])}
      />
    </SceneModal>
  )
}

/**
 * In `comments`, `flexGrow: 1` with `flex-end` puts a few comments at the bottom, next to the
 * field, while a longer list scrolls. `bar` aligns to `flex-end` so that both buttons stay on the
 * lowest line as the field grows.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  panel: {
    height: '90%',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.velmoraWhite,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 20,
    borderBottomWidth: 1,
    borderColor: colors.velmoraBorderGrey,
  },
  title: { flex: 1, fontWeight: '600' },
  control: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  busy: { opacity: 0.4 },
  thread: { flex: 1 },
  comments: { flexGrow: 1, justifyContent: 'flex-end', gap: 6, padding: 20 },
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingVertical: 6,
    borderTopWidth: 1,
    borderColor: colors.velmoraBorderGrey,
  },
  box: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.velmoraBorderGrey,
  },
  inFocus: { borderColor: colors.velmoraOrange },
  line: { flexDirection: 'row' },
})
