/*
 * Draws a question with its options as radio buttons or checkboxes and reports a tap as a whole
 * new selection. It keeps no selection of its own: `chosen` comes from the form, `choose` works
 * out the next one, and `onChangeValue` hands it back. The type of the answer settles the roles,
 * the icons and the hint together.
 */
import { useId } from 'react'
import { StyleSheet, View } from 'react-native'

import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { Icons } from '../../ui/Icons'
import { Palette } from '../../ui/Theme'
import { Touchable } from '../../ui/Touchable'
import { AnswerType, type CheckinQuestion, choose } from './questions'

interface Props {
  question: CheckinQuestion
  /**
   * The texts of the chosen options, not their positions; empty while nothing is chosen.
   */
  chosen: string[]
  onChangeValue: (chosen: string[]) => void
}

/** A question with options, of which one or several are chosen. */
export function ChoiceQuestion({ question, chosen, onChangeValue }: Props) {
  // Names the group by its title for screen readers. A form draws several questions, so each needs
  // an id of its own.
  const heading = useId()
  // Whatever isn't `AnswerType.one` gets checkboxes, so the form has to keep text questions and
  // unknown types away from here.
  const isSingle = question.answer_type === AnswerType.one
  const [on, off] = isSingle
    ? (['check-circle', 'circle-outline'] as const)
    : (['checkbox-marked-outline', 'checkbox-blank-outline'] as const)
  return (
    <View role={isSingle ? 'radiogroup' : 'group'} aria-labelledby={heading} style={styles.question}>
      <AppText aria-hidden textStyle={styles.order}>
        {question.order}
      </AppText>
      <View style={styles.block}>
        <AppText id={heading} textStyle={styles.title}>
          {question.question}
        </AppText>
        {isSingle ? <AppText textStyle={styles.hint}>{t('checkin.radio_helper')}</AppText> : null}
        {question.options.map((option) => {
          // An option is recognised by its text, which is its key as well, so the texts within one
          // question have to differ.
          const isChosen = chosen.includes(option)
          return (
            <Touchable
              key={option}
              role={isSingle ? 'radio' : 'checkbox'}
              aria-checked={isChosen}
              onPress={() => onChangeValue(choose(question, chosen, option))}
              style={styles.option}
            >
              <Icons name={isChosen ? on : off} size={22} color={isChosen ? Palette.primary : colors.velmoraFontGrey} />
              <AppText textStyle={styles.optionText}>{option}</AppText>
            </Touchable>
          )
        })}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  question: { flexDirection: 'row', gap: 14 },
  order: { fontSize: 26, fontWeight: '700', color: colors.velmoraTagFontGrey },
  block: { flex: 1, minWidth: 0 },
  title: { fontSize: 15, fontWeight: '700' },
  hint: { marginTop: 4, fontSize: 12, color: colors.velmoraTagFontGrey },
  option: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  optionText: { flex: 1, fontSize: 14 },
})
