/*
 * Puts a line under a multiline input, with a mark for a required text and a count of the
 * characters. The text belongs to the parent, which gets each edit through onChange and hands it
 * back as value; the count is read from that value too.
 */
import { StyleSheet, View } from 'react-native'

import { t } from '../texts/translator'
import { AppText } from '../ui/AppText'
import { colors } from '../ui/colors'
import { OutlinedTextInput } from '../ui/OutlinedTextInput'

/**
 * The helper text is given only the current length, so a limit written in its wording has to
 * change along with this number.
 */
const LONGEST = 1500
/** On the earlier forms, which don't count what is typed. */
const LONGEST_EARLIER = 150

interface Props {
  value: string
  onChange: (description: string) => void
  /**
   * Only draws the word and the orange bar; an empty value isn't held back here.
   */
  isRequired?: boolean
  isEarlier?: boolean
}

/** The description of a request, with how much of its room is used. */
export const DescriptionField = ({ value, onChange, isRequired, isEarlier }: Props) => (
  <View>
    <OutlinedTextInput
      header={t('common.description')}
      multiline
      maxLength={isEarlier ? LONGEST_EARLIER : LONGEST}
      value={value}
      onChangeText={onChange}
    />
    <View style={[styles.foot, isRequired && styles.required]}>
      {isRequired ? <AppText textStyle={styles.small}>Required</AppText> : null}
      {isEarlier ? null : (
        <AppText textStyle={[styles.small, styles.length]}>
          {t('leaves.apply_leave.description_helper', { number: value.length })}
        </AppText>
      )}
    </View>
  </View>
)

const styles = StyleSheet.create({
  foot: { flexDirection: 'row' },
  required: { paddingLeft: 8, borderLeftWidth: 3, borderColor: colors.velmoraOrange },
  small: { fontSize: 12, color: colors.velmoraTagFontGrey },
  length: { flex: 1, textAlign: 'right' },
})
