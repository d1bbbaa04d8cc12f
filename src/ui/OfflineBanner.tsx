/*
 * Draws a strip with a translated message while the connection hook reports false, and nothing
 * otherwise.
 */
import { StyleSheet } from 'react-native'

import { useIsConnected } from '../platform/network'
import { t } from '../texts/translator'
import { AppText } from './AppText'
import { colors } from './colors'

export function OfflineBanner() {
  // Compared with false itself, so that a state such as null or undefined shows no banner.
  if (useIsConnected() !== false) return null
  return <AppText textStyle={styles.banner}>{t('common.noInternet')}</AppText>
}

const styles = StyleSheet.create({
  banner: {
    paddingVertical: 5,
    textAlign: 'center',
    color: colors.velmoraWhite,
    backgroundColor: colors.velmoraNoInternetRed,
  },
})
