import { useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useIsWriting } from '../api/writes'
import { useScene } from '../platform/navigation'
import { catchSecondTap } from '../platform/taps'
import { t } from '../texts/translator'
import { announceLoading, PATIENCE } from './announceLoading'
import { colors } from './colors'
import { Icons } from './Icons'
import { hasNativeDriver } from './hasNativeDriver'
import { Spinner } from './Spinner'
import { Touchable } from './Touchable'

const FADING = 150
/** Milliseconds after which nobody has to wait any longer: an iPhone has no other way back. */
const ENDURANCE = 5000

interface Props {
  /** Leaves the screen, unless something is being sent. */
  onBack?: () => void
}

/** Takes every touch while something runs, and says so when it takes long. What lies below belongs into an `InertView`. */
export function LoadingOverlay({ onBack }: Props) {
  const { top } = useSafeAreaInsets()
  const isWriting = useIsWriting(useScene().key)
  const [isLong, setIsLong] = useState(false)
  const [opacity] = useState(() => new Animated.Value(0))

  useEffect(announceLoading, [])
  // Whoever has gone on tapping would hit what has come below it.
  useEffect(() => catchSecondTap, [])

  useEffect(() => {
    const fadeIn = { toValue: 1, delay: PATIENCE, duration: FADING, useNativeDriver: hasNativeDriver }
    Animated.timing(opacity, fadeIn).start()
  }, [opacity])

  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), ENDURANCE)
    return () => clearTimeout(timer)
  }, [])

  return (
    <View style={styles.layer}>
      <Animated.View style={[styles.shade, { opacity }]}>
        <View style={styles.box}>
          <Spinner size="large" />
        </View>
      </Animated.View>
      {isLong && onBack && !isWriting ? (
        <Touchable role="button" aria-label={t('accessibility.back')} onPress={onBack} style={[styles.back, { top }]}>
          <Icons name="back-arrow" size={20} color={colors.velmoraWhite} />
        </Touchable>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 5, elevation: 6 },
  shade: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  back: { position: 'absolute', left: 0, width: 44, height: 56, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.velmoraWhite,
  },
})
