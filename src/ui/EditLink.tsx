import { StyleSheet } from 'react-native'

import { t } from '../texts/translator'
import { AppText } from './AppText'
import { colors } from './colors'
import { Icons } from './Icons'
import { Touchable } from './Touchable'

interface Props {
  /** "Edit" unless the link adds something. */
  text?: string
  /** What is edited, for those who can't see the link beside it. */
  label?: string
  onPress: () => void
}

/** A pencil and a word, at the right of what they change. */
export function EditLink({ text = t('common.edit'), label, onPress }: Props) {
  return (
    <Touchable role="button" aria-label={label ? `${text}, ${label}` : text} onPress={onPress} style={styles.link}>
      <Icons name="edit" size={12} color={colors.velmoraLinkBlue} />
      <AppText textStyle={styles.text}>{text}</AppText>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  link: { minWidth: 44, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 8 },
  text: { fontSize: 14, fontWeight: '500', color: colors.velmoraLinkBlue },
})
