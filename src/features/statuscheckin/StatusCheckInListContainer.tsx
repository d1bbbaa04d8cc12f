/*
 * Shows the responses to one check-in, page by page, with a heading wherever the day changes. The
 * check-in comes in as the scene's props and is passed on whole to the form, both for a new answer
 * and for a change to an earlier one. Pages come from fetchResponses through usePagedList, and
 * record changes reach the loaded rows through the list's update. Going back skips whatever lies
 * between this scene and the home of the check-ins.
 */
import { StyleSheet, View } from 'react-native'

import { record } from '../../api/readers'
import { useRecordChanges } from '../../api/recordChanges'
import { useCall } from '../../api/useCall'
import { usePagedList } from '../../api/usePagedList'
import { open, useScene } from '../../platform/navigation'
import { useAppSelector } from '../../reducers/store'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { todaysDate, writeInWords } from '../../ui/calendarDates'
import { colors } from '../../ui/colors'
import { EmptyState } from '../../ui/EmptyState'
import { Heading } from '../../ui/Heading'
import { PagedList } from '../../ui/PagedList'
import { PersonPhoto } from '../../ui/PersonPhoto'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { Touchable } from '../../ui/Touchable'
import { useGuardedBack } from '../../ui/useGuardedBack'
import { type Checkin, checkinFields, fetchResponses } from './Checkin'
import { CheckinResponseCard } from './CheckinResponseCard'

/**
 * A field added to checkinFields is read here too, without a change to this line.
 */
export const reads = record(checkinFields)

/**
 * The two days are compared as strings, so a day must be written the way todaysDate writes it to
 * be called today. Other days come out like "5 Mar 2025".
 */
const nameOfDay = (day: string): string => (day === todaysDate() ? t('common.today') : writeInWords(day, 'D MMM YYYY'))

/** What everybody has posted, day by day. */
export default function StatusCheckInListContainer(checkin: Checkin) {
  // The whole object is kept beside its parts because the form is opened with it. totalPeople may
  // be undefined, and the line about the people asked is then left out; a 0 is still shown.
  const { checkinName, checkinSettingId, totalPeople } = checkin
  const scene = useScene()
  const { call } = useCall()
  const photo = useAppSelector((state) => state.myDetailsReducer.personalInfo.data?.attachment)
  const list = usePagedList({
    query: String(checkinSettingId),
    // Fetches for the same check-in that the query names, so the two must change together. The
    // question_id that keys a response is also what the form gets as editQuestionId.
    load: (page) => fetchResponses(call, checkinSettingId, page),
    keyOf: ({ question_id }) => String(question_id),
  })
  useRecordChanges(list.update)
  // The way here may have led through a form.
  const goBack = useGuardedBack(false, () => {
    // With home, list, form and list on the stack, one step back leads to the home. Where closeTo
    // reports that it couldn't go there, only this scene is closed.
    if (!scene.closeTo('StatusCheckInHomeContainer')) scene.close()
  })

  // A day's heading stands above the first response of a run: days A, A, B give headings above the
  // first and the third. At index 0 there is no previous response, so the comparison is with
  // undefined and the heading appears. This relies on responses of one day lying next to each
  // other; A, B, A would name A twice. A response without a day gets no heading, and one without
  // allow_edit gets no onEdit.
  return (
    <ScreenLayout headerText={checkinName} onBack={goBack}>
      <PagedList
        list={list}
        emptyState={<EmptyState emptyStateText={t('checkin.empty_checkin')} />}
        header={
          <View style={styles.header}>
            {totalPeople === undefined ? null : (
              <AppText textStyle={styles.people}>{t('checkin.asking_people', { amount: totalPeople })}</AppText>
            )}
            <View style={styles.own}>
              <PersonPhoto uri={photo} size={40} />
              <Touchable role="button" onPress={() => open('StatusCheckInFormContainer', checkin)} style={styles.add}>
                <AppText textStyle={styles.addText}>{t('checkin.add_your_answer')}</AppText>
              </Touchable>
            </View>
          </View>
        }
        renderItem={(response, index) => (
          <>
            {response.day && response.day !== list.shown[index - 1]?.day ? (
              <Heading textStyle={styles.day}>{nameOfDay(response.day)}</Heading>
            ) : null}
            <CheckinResponseCard
              response={response}
              onEdit={
                response.allow_edit
                  ? () =>
                      open('StatusCheckInFormContainer', {
                        ...checkin,
                        editQuestionId: response.question_id,
                        checkinDate: response.day,
                      })
                  : undefined
              }
            />
          </>
        )}
      />
    </ScreenLayout>
  )
}

/**
 * The button takes the width that the photo and the gap leave. Its radius of 22 is half its
 * minimum height of 44, which rounds its ends fully while the text fits that height.
 */
const styles = StyleSheet.create({
  header: { gap: 14, padding: 20, borderBottomWidth: 1, borderColor: colors.velmoraBorderGrey },
  people: { fontSize: 14, color: colors.velmoraTextGrey },
  own: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  add: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: colors.velmoraBorderDarkGrey,
  },
  addText: { fontSize: 14, color: colors.velmoraTextGrey },
  day: { paddingTop: 16, fontSize: 13, fontWeight: '600', textAlign: 'center', color: colors.velmoraTagFontGrey },
})
