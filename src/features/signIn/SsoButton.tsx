import { Image, type ImageSourcePropType, StyleSheet } from 'react-native'

import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { Touchable } from '../../ui/Touchable'

interface Props {
  image: ImageSourcePropType
  text: string
  disabled?: boolean
  onPress: () => void
}

/** Signs in through another service. */
export function SsoButton({ image, text, disabled, onPress }: Props) {
  return (
    <Touchable role="button" disabled={disabled} onPress={onPress} style={[styles.button, disabled && styles.disabled]}>
      <Image source={image} style={styles.image} alt="" />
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
  image: { width: 32, height: 32 },
})
