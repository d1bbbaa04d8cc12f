import { useEffect, useState } from 'react'
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native'

import { announce } from '../platform/announce'
import { t } from '../texts/translator'
import { colors } from './colors'
import { useNativeDriver } from './nativeDriver'

/** Milliseconds after which the user is told. Most calls take less, and would only make the screen flash. */
const PATIENCE = 300
const FADING = 150

/** Takes every touch while something runs, and says so when it takes long. What lies below belongs into an `InertView`. */
export function LoadingOverlay() {
  const [opacity] = useState(() => new Animated.Value(0))

  useEffect(() => {
    let takeBack = () => {}
    const timer = setTimeout(() => {
      takeBack = announce(t('accessibility.loading'))
      Animated.timing(opacity, { toValue: 1, duration: FADING, useNativeDriver }).start()
    }, PATIENCE)
    return () => {
      clearTimeout(timer)
      takeBack()
    }
  }, [opacity])

  return (
    <View style={styles.layer}>
      <Animated.View role="progressbar" aria-label={t('accessibility.loading')} style={[styles.shade, { opacity }]}>
        <View style={styles.box}>
          <ActivityIndicator size="large" color={colors.velmoraOrange} />
        </View>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 5, elevation: 6 },
  shade: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  box: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.velmoraWhite,
  },
})
