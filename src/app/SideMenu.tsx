import { type ReactNode, useEffect, useState } from 'react'
import { Animated, PanResponder, Pressable, StyleSheet, View } from 'react-native'

import { InertView } from '../platform/InertView'
import { t } from '../texts/translator'
import { colors } from '../ui/colors'
import { hasNativeDriver } from '../ui/hasNativeDriver'
import { width } from '../ui/windowSize'

const MENU_WIDTH = width * 0.7
const CLOSING_SWIPE = 30
const DURATION = 250

interface Props {
  isOpen: boolean
  onClose: () => void
  menu: ReactNode
  children: ReactNode
}

/** The menu lies at the left; the main view moves aside for it, and closes it with a tap or a swipe. */
export function SideMenu({ isOpen, onClose, menu, children }: Props) {
  const [opened] = useState(() => new Animated.Value(0))
  const [isMenuShown, setIsMenuShown] = useState(false)

  useEffect(() => {
    if (isOpen) setIsMenuShown(true)
    const animation = Animated.timing(opened, {
      toValue: isOpen ? 1 : 0,
      duration: DURATION,
      useNativeDriver: hasNativeDriver,
    })
    animation.start(({ finished }) => {
      if (finished && !isOpen) setIsMenuShown(false)
    })
    return () => animation.stop()
  }, [isOpen, opened])

  const swipe = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx }) => dx < -5,
    onPanResponderRelease: (_, { dx }) => dx < -CLOSING_SWIPE && onClose(),
  })

  const translateX = opened.interpolate({ inputRange: [0, 1], outputRange: [0, MENU_WIDTH] })
  const opacity = opened.interpolate({ inputRange: [0, 1], outputRange: [0, 0.5] })
  const movedAside = { transform: [{ translateX }] }
  return (
    <View style={styles.frame}>
      {/* Before the menu, so that a screen reader finds the way out first. */}
      <Animated.View
        style={[styles.dimmed, movedAside, { opacity }, !isMenuShown && styles.hidden]}
        {...swipe.panHandlers}
      >
        <Pressable role="button" aria-label={t('common.close')} onPress={onClose} style={styles.fill} />
      </Animated.View>
      <InertView
        inert={isMenuShown && !isOpen}
        role="navigation"
        aria-label={t('accessibility.menu')}
        style={[styles.menu, !isMenuShown && styles.hidden]}
      >
        {menu}
      </InertView>
      <Animated.View style={[styles.main, movedAside]}>
        <InertView inert={isOpen} style={styles.fill}>
          {children}
        </InertView>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  menu: { position: 'absolute', top: 0, bottom: 0, left: 0, width: MENU_WIDTH },
  hidden: { display: 'none' },
  fill: { flex: 1 },
  main: { flex: 1, backgroundColor: colors.velmoraWhite, boxShadow: '0 0 12px rgba(43, 43, 43, 0.3)' },
  dimmed: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: 'black' },
})
