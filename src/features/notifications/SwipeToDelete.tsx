import { type ReactNode, useState } from 'react'
import { Animated, PanResponder, StyleSheet, View } from 'react-native'

import { t } from '../../texts/translator'
import { colors } from '../../ui/colors'
import { Icons } from '../../ui/Icons'
import { hasNativeDriver } from '../../ui/hasNativeDriver'
import { Touchable } from '../../ui/Touchable'

const BUTTON = 75

function createSwipe(offset: Animated.Value, setIsOpen: (isOpen: boolean) => void) {
  let start = 0
  const place = (dx: number) => Math.min(0, Math.max(-BUTTON, start + dx))

  function settle(isOpen: boolean) {
    start = isOpen ? -BUTTON : 0
    // Not before the row has arrived: a browser clicks once more where the finger has just left.
    Animated.timing(offset, { toValue: start, duration: 150, useNativeDriver: hasNativeDriver }).start(
      ({ finished }) => finished && setIsOpen(isOpen),
    )
  }

  return PanResponder.create({
    // A tap on a row that stands aside puts it back.
    onStartShouldSetPanResponder: () => start !== 0,
    // Anything steeper is the list being scrolled.
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 10 && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: () => setIsOpen(true),
    onPanResponderMove: (_, { dx }) => offset.setValue(place(dx)),
    onPanResponderRelease: (_, { dx }) => settle(dx !== 0 && place(dx) < -BUTTON / 2),
    onPanResponderTerminate: () => settle(false),
  })
}

/** A row that a swipe to the left moves aside, off a red button that deletes it. */
export function SwipeToDelete({ onDelete, children }: { onDelete: () => void; children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false)
  const [offset] = useState(() => new Animated.Value(0))
  const [swipe] = useState(() => createSwipe(offset, setIsOpen))

  return (
    <View {...swipe.panHandlers}>
      <Touchable
        role="button"
        aria-label={t('notification.delete')}
        aria-hidden={!isOpen}
        disabled={!isOpen}
        onPress={onDelete}
        style={styles.button}
      >
        <Icons name="bin" size={25} color={colors.velmoraWhite} />
      </Touchable>
      <Animated.View style={[{ transform: [{ translateX: offset }] }, isOpen && styles.aside]}>
        {children}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  /** What the finger does now is no tap on the row. */
  aside: { pointerEvents: 'none' },
  button: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.velmoraButtonRed,
  },
})
