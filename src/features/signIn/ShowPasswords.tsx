/*
 * Draws one switch for a form's passwords, an eye with a text beside it. It holds no state:
 * whoever uses it owns `areHidden`, changes it in `onPress` and passes a fitting `text`. The icon
 * shows how things stand now, while the text tells what a tap will do.
 */
import { StyleSheet } from 'react-native'

import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { Icons } from '../../ui/Icons'
import { Touchable } from '../../ui/Touchable'

interface Props {
  areHidden: boolean
  /** Says what a tap does now. */
  text: string
  onPress: () => void
}

/** Shows and hides all the passwords of a form at once. */
export const ShowPasswords = ({ areHidden, text, onPress }: Props) => (
  <Touchable role="button" onPress={onPress} style={styles.toggle}>
    <Icons
      name={areHidden ? 'eye-off' : 'eye'}
      size={20}
      color={areHidden ? colors.velmoraFontGrey : colors.velmoraOrange}
    />
    <AppText textStyle={styles.text}>{text}</AppText>
  </Touchable>
)

const styles = StyleSheet.create({
  toggle: { minHeight: 44, flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
  text: { fontSize: 14, color: colors.velmoraTextGrey },
})
