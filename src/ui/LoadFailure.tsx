import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import { announceOnPhone } from '../platform/announceOnPhone'
import { catchSecondTap } from '../platform/taps'
import { t } from '../texts/translator'
import { AppText } from './AppText'
import { colors } from './colors'
import { Touchable } from './Touchable'

/** Says why something could not be loaded, where it would have stood, and offers to try again. */
export function LoadFailure({ message, onRetry }: { message: string; onRetry: () => void }) {
  useEffect(() => announceOnPhone(message), [message])
  // It may go at the tap, or only when the answer comes.
  useEffect(() => catchSecondTap, [])
  return (
    <View style={styles.box} role="alert">
      <AppText textStyle={styles.message}>{message}</AppText>
      <Touchable role="button" onPress={onRetry} style={styles.button}>
        <AppText textStyle={styles.retry}>{t('accessibility.retry')}</AppText>
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', padding: 24 },
  message: { textAlign: 'center', color: colors.velmoraTextGrey },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  retry: { fontWeight: '600', color: colors.velmoraLinkBlue },
})
