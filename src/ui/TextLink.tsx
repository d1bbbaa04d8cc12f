import { StyleSheet } from 'react-native'

import { AppText } from './AppText'
import { colors } from './colors'
import { Touchable } from './Touchable'

interface Props {
  text: string
  color?: string
  onPress: () => void
  testID?: string
  /** Among lines that begin at the left. */
  isLeft?: boolean
}

/** A text that leads somewhere, with room for a finger around it. */
export function TextLink({ text, color = colors.velmoraLinkBlue, onPress, testID, isLeft }: Props) {
  return (
    <Touchable role="link" testID={testID} onPress={onPress} style={[styles.link, isLeft && styles.left]}>
      <AppText textStyle={[styles.text, isLeft && styles.leftText, { color }]}>{text}</AppText>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  link: {
    maxWidth: '100%',
    minWidth: 44,
    minHeight: 44,
    alignSelf: 'center',
    justifyContent: 'center',
    // Keeps the frame around the focus off the letters, which stay in line with other texts.
    paddingHorizontal: 6,
    marginHorizontal: -6,
  },
  text: { fontSize: 14, fontWeight: '600', textAlign: 'center' },
  left: { alignSelf: 'flex-start' },
  leftText: { textAlign: 'left' },
})
