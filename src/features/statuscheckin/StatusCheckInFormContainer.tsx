/*
 * Shows the questions of a check-in, collects the answers and posts them as a new entry or as a
 * change to an earlier one. Whether `editQuestionId` is given decides which request loads the
 * questions and which one sends the answers. Loading fills the `answers` map by question id, edits
 * go through `change`, and `post` checks the answers, sends them and replaces the form with the
 * list.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { statusCheckinActionExecute } from '../../actions/statusCheckin'
import type { Id } from '../../api/byValue'
import { day, id, list, maybe, record, type ValueOf } from '../../api/readers'
import { recordsMayHaveChanged } from '../../api/recordChanges'
import { as, onlyIf, type Reply } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { useScene } from '../../platform/navigation'
import { RichTextInput } from '../../platform/RichTextInput'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { BottomButtonBar } from '../../ui/BottomButtonBar'
import { todaysDate, writeInWords } from '../../ui/calendarDates'
import { colors } from '../../ui/colors'
import { notify, notifyFailure } from '../../ui/dialogs'
import { EmptyState } from '../../ui/EmptyState'
import { Heading } from '../../ui/Heading'
import { LoadFailure } from '../../ui/LoadFailure'
import { cleanMarkup } from '../../ui/cleanMarkup'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { stayWhileSending, useGuardedBack } from '../../ui/useGuardedBack'
import { useSender } from '../../ui/useSender'
import { checkinFields, type CheckinResponse, fetchResponses } from './Checkin'
import { ChoiceQuestion } from './ChoiceQuestion'
import {
  answerFields,
  type Answers,
  answersFrom,
  AnswerType,
  areAnswered,
  checkinQuestion,
  saysTheSame,
} from './questions'

export const reads = record({
  ...checkinFields,
  /** The entry that is being changed, and its day; a new one is for today. */
  editQuestionId: maybe(id),
  checkinDate: maybe(day),
})

/** The questions of the day. */
export default function StatusCheckInFormContainer({ editQuestionId, checkinDate, ...checkin }: ValueOf<typeof reads>) {
  // The rest, `checkin`, holds just the fields of the questionnaire, so it can go on to the list
  // as it is.
  const { checkinName, checkinSettingId, totalPeople } = checkin
  const form = useScene()
  const { busy, isBusy, call } = useCall()
  const postOnce = useSender()
  const [answers, setAnswers] = useState<Answers>(new Map())
  const [isChanged, setIsChanged] = useState(false)
  // Before the first change this is `false`, and there is nothing to ask about on leaving.
  const goBack = useGuardedBack(isChanged && t('helpdesk.alert_discard'))
  // The ids are encoded here because the requests below build their query strings by hand.
  // `fetchResponses` gets the raw id, since it does its own encoding.
  const settingId = encodeURIComponent(checkinSettingId)
  // Compared with undefined rather than tested for truth: an id of 0 would become "0", which still
  // counts as an entry to change.
  const entryId = editQuestionId === undefined ? undefined : encodeURIComponent(editQuestionId)
  const { data, failure, reload } = useLoad(
    () =>
      (entryId
        ? call(statusCheckinActionExecute, 'get_checkinEditResponse', { queryString: `question_id=${entryId}` })
        : call(statusCheckinActionExecute, 'get_checkinForm', { queryString: `setting_id=${settingId}` })
      ).then(as(list(checkinQuestion))),
    (questions) => setAnswers(answersFrom(questions)),
  )
  // Types that this form can't draw are left out here, and so from the check and from what is
  // sent. Until the questions are loaded the list is empty, which hides the post button too.
  const questions = data?.filter(({ answer_type }) => Object.values(AnswerType).includes(answer_type)) ?? []

  function change(id: Id, answer: string[]) {
    // React skips drawing when it gets the same object, so the map is copied instead of changed in
    // place. Starting from `before` keeps changes that follow each other quickly.
    setAnswers((before) => new Map(before).set(id, answer))
    setIsChanged(true)
  }

  function send(): Promise<Reply> {
    const body = answerFields(questions, answers)
    // A change can be posted again without harm.
    if (entryId) {
      // Here the setting id stands bare before the question mark, unlike in the requests that pass
      // it as `setting_id`.
      const queryString = `${settingId}?question_id=${entryId}`
      return call(statusCheckinActionExecute, 'put_checkinEditResponse', { queryString, ...body })
    }
    // Recognises the entry that was just posted: it may be edited, it is of today, and its answers
    // are the same. An equal one of yesterday doesn't pass.
    const isOurs = (entry: CheckinResponse) =>
      entry.allow_edit && entry.day === todaysDate() && saysTheSame(entry, questions, answers)
    // A new entry, unlike a change, could end up there twice. `find` therefore offers a way to
    // look for it among the responses, on the first page, where the newest days are.
    return postOnce(body, {
      send: () =>
        call(statusCheckinActionExecute, 'post_checkinResponse', { queryString: `setting_id=${settingId}`, ...body }),
      find: () => fetchResponses(call, checkinSettingId, 1).then(onlyIf((entries) => entries.some(isOurs))),
    })
  }

  async function post(): Promise<void> {
    // A second tap while a request is running does nothing.
    if (isBusy()) return
    if (!areAnswered(questions, answers)) return notify(t('checkin.failed_validation'))
    const reply = await stayWhileSending(form.key, send())
    // Called ahead of the early return, because a request that seems to have failed may still have
    // reached the server.
    recordsMayHaveChanged(reply)
    // The form stays open with its answers, so the user can post them again.
    if (!reply.ok) return notifyFailure(reply, t('common.error'))
    await notify(t('checkin.submit_success'))
    // Nobody comes back to a form that has been posted.
    form.replace('StatusCheckInListContainer', checkin)
  }

  // A changed entry shows its own day, "2026-12-19" as "Saturday, 19 December 2026"; if that day
  // wasn't handed over, the line is left out.
  const date = entryId
    ? checkinDate && writeInWords(checkinDate, 'dddd, DD MMMM YYYY')
    : `${t('common.today')}, ${writeInWords(todaysDate(), 'DD MMMM YYYY')}`

  return (
    <ScreenLayout headerText={t('space.check_ins')} busy={busy} onBack={goBack}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <View style={styles.header}>
          <Heading textStyle={styles.name}>{checkinName}</Heading>
          {totalPeople === undefined ? null : (
            <AppText textStyle={styles.detail}>{t('checkin.asking_people', { amount: totalPeople })}</AppText>
          )}
          {date ? <AppText textStyle={styles.detail}>{t('checkin.entry_for', { date })}</AppText> : null}
        </View>
        {failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
        {data && questions.length === 0 ? <EmptyState emptyStateText={t('checkin.empty_checkin')} /> : null}
        {questions.map((question) => {
          const id = question.checkin_detail_id
          // A question that has no answer yet may be missing from the map; the empty list leaves
          // its options unchecked or its text blank.
          const answer = answers.get(id) ?? []
          // A text answer is a list too, with the HTML as its single item, so `change` serves both
          // kinds of question. The input takes its content just as a starting value, cleaned
          // first, and reports edits by `onChange`.
          return question.answer_type === AnswerType.text ? (
            <View key={id} style={styles.text}>
              <AppText textStyle={styles.question}>{question.question}</AppText>
              <RichTextInput
                label={question.question}
                placeholder={t('checkin.paragraph_placeholder')}
                initialHtml={cleanMarkup(answer[0] ?? '')}
                onChange={(html) => change(id, [html])}
              />
            </View>
          ) : (
            <ChoiceQuestion
              key={id}
              question={question}
              chosen={answer}
              onChangeValue={(chosen) => change(id, chosen)}
            />
          )
        })}
      </ScrollView>
      {questions.length > 0 ? (
        <BottomButtonBar buttons={[{ text: t('checkin.post_button'), onPress: () => void post() }]} />
      ) : null}
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  page: { gap: 24, padding: 20 },
  header: { gap: 6, paddingBottom: 16, borderBottomWidth: 1, borderColor: colors.velmoraBorderGrey },
  name: { fontSize: 18, fontWeight: '700' },
  detail: { fontSize: 14, color: colors.velmoraTextGrey },
  text: { gap: 10 },
  question: { fontSize: 15, fontWeight: '700' },
})
