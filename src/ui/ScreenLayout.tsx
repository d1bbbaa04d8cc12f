import type { ReactNode } from 'react'
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { AppStatusBar } from './AppStatusBar'
import { colors } from './colors'
import { HeaderBar, type HeaderProps } from './HeaderBar'
import { LoadingOverlay } from './LoadingOverlay'
import { type ScreenView, useScreenView } from './useScreenView'

interface Props extends HeaderProps {
  disableHeader?: boolean
  statusBarColor?: string
  /** Covers the screen while something runs. */
  busy?: boolean
  /** What analytics is told when the screen opens. */
  firebase?: ScreenView
  children?: ReactNode
}

/** The frame of every screen. What it holds stays above the keyboard. */
export function ScreenLayout(props: Props) {
  const { disableHeader, statusBarColor, busy, firebase, children, ...header } = props
  const { bottom } = useSafeAreaInsets()
  useScreenView(firebase)

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <AppStatusBar backgroundColor={statusBarColor} />
      {disableHeader ? null : <HeaderBar {...header} />}
      <KeyboardAvoidingView behavior="padding" style={styles.content}>
        {children}
      </KeyboardAvoidingView>
      {busy ? <LoadingOverlay /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.velmoraWhite },
  content: { flex: 1 },
})
