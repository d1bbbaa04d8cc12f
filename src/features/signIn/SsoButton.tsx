/*
 * Draws a bordered button with a service's picture and a text. It knows nothing of the service
 * itself: the picture, the text and the sign-in behind `onPress` all come from the container.
 */
import { type ImageRequireSource, StyleSheet } from 'react-native'

import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { Picture } from '../../ui/Picture'
import { Touchable } from '../../ui/Touchable'

interface Props {
  image: ImageRequireSource
  text: string
  /**
   * Left out, the button works; set, it is also drawn at half opacity.
   */
  disabled?: boolean
  onPress: () => void
}

/** Signs in through another service. */
export function SsoButton({ image, text, disabled, onPress }: Props) {
  return (
    <Touchable role="button" disabled={disabled} onPress={onPress} style={[styles.button, disabled && styles.disabled]}>
      <Picture source={image} size={32} />
      <AppText>{text}</AppText>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.velmoraBorderDarkGrey,
  },
  disabled: { opacity: 0.5 },
})
