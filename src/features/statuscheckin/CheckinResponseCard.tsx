/*
 * Draws one posted check-in as a card: photo, name and answers of a person, the time, and a button
 * to change it where the caller passes `onEdit`. Each answered question goes to `Answer`, which
 * chooses the presentation by the type of the question. The card keeps no state and doesn't look
 * at `allow_edit` itself.
 */
import { StyleSheet, View } from 'react-native'

import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { Icons } from '../../ui/Icons'
import { PersonPhoto } from '../../ui/PersonPhoto'
import { RichText } from '../../ui/RichText'
import { Touchable } from '../../ui/Touchable'
import type { AnsweredQuestion, CheckinResponse } from './Checkin'
import { AnswerType } from './questions'

interface Props {
  response: CheckinResponse
  /** Where the user may change it. */
  onEdit?: () => void
}

/** What one person has posted. */
export function CheckinResponseCard({ response, onEdit }: Props) {
  // `updated_at` is shown as the text that the server sent, without parsing it.
  const { employee, answers, updated_at } = response
  return (
    <View style={styles.card}>
      <PersonPhoto uri={employee.profile_picture} size={40} />
      <View style={styles.content}>
        <AppText textStyle={styles.name}>{employee.name}</AppText>
        {answers.map((answered, index) => (
          <View key={index} style={styles.answer}>
            <AppText textStyle={styles.title}>{answered.title}</AppText>
            <Answer {...answered} />
          </View>
        ))}
      </View>
      <View style={styles.side}>
        <AppText textStyle={styles.time}>{updated_at}</AppText>
        {onEdit ? (
          <Touchable role="button" aria-label={t('common.edit')} onPress={onEdit} style={styles.edit}>
            <Icons name="edit" size={18} color={colors.velmoraLinkBlue} />
          </Touchable>
        ) : null}
      </View>
    </View>
  )
}

function Answer({ type, answers }: AnsweredQuestion) {
  // Options that weren't chosen have been filtered out while reading, so an empty list means that
  // nothing was answered.
  if (answers.length === 0) return <AppText textStyle={styles.text}>-</AppText>
  // The form posts these answers as HTML, which plain text would show with its tags.
  if (type === AnswerType.text) {
    return answers.map(({ answer }, index) => <RichText key={index} text={answer} />)
  }
  // Either part may be empty: "Lunch" and "Yes" give "Lunch: Yes", while "Yes" without a question
  // stands alone, with no colon.
  return answers.map(({ question, answer }, index) => (
    <AppText key={index} textStyle={styles.text}>
      {[question, answer].filter(Boolean).join(': ')}
    </AppText>
  ))
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 16,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderColor: colors.velmoraBorderGrey,
  },
  content: { flex: 1, minWidth: 0, gap: 8 },
  name: { fontSize: 14, fontWeight: '700' },
  answer: { gap: 2 },
  title: { fontSize: 12, color: colors.velmoraTagFontGrey },
  text: { fontSize: 14, lineHeight: 20 },
  side: { alignItems: 'flex-end' },
  time: { maxWidth: 80, fontSize: 11, textAlign: 'right', color: colors.velmoraTagFontGrey },
  edit: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
})
