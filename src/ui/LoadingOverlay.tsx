import { useEffect } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'

import { announce } from '../platform/announce'
import { t } from '../texts/translator'
import { colors } from './colors'

/** Covers the screen and takes every touch while something runs. What lies below belongs into an `InertView`. */
export function LoadingOverlay() {
  useEffect(() => announce(t('accessibility.loading')), [])
  return (
    <View style={styles.layer} role="progressbar" aria-label={t('accessibility.loading')}>
      <View style={styles.box}>
        <ActivityIndicator size="large" color={colors.velmoraOrange} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 5,
    elevation: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  box: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.velmoraWhite,
  },
})
