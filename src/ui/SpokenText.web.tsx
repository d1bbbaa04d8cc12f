import { StyleSheet } from 'react-native'

import { AppText } from './AppText'
import type { SpokenTextProps } from './SpokenText'

/** In a browser only controls and pictures can have another name than their text. */
export const SpokenText = ({ spoken, ...text }: SpokenTextProps) => (
  <>
    <AppText aria-hidden {...text} />
    <AppText numberOfLines={1} textStyle={styles.unseen}>
      {spoken}
    </AppText>
  </>
)

const styles = StyleSheet.create({ unseen: { position: 'absolute', width: 1, height: 1, opacity: 0 } })
