/*
 * Lays out a sign-in screen: status bar, offline banner and a scrolling form that ends with the
 * app's version. While `busy` is set, `InertView` holds the content inert and an overlay is drawn.
 * The overlay comes after `InertView` and outside it, so it lies on top and isn't made inert
 * itself.
 */
import type { ReactNode } from 'react'
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { AppConfig } from '../../platform/configuration'
import { InertView } from '../../platform/InertView'
import { useSceneTitle } from '../../platform/sceneTitle'
import { t } from '../../texts/translator'
import { AppStatusBar } from '../../ui/AppStatusBar'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { LoadingOverlay } from '../../ui/LoadingOverlay'
import { OfflineBanner } from '../../ui/OfflineBanner'

/** The frame of the two screens that stand before the application. */
export function SignInScreen({ busy, children }: { busy: boolean; children?: ReactNode }) {
  // Added to the form's own padding of 24: an inset of 34 makes 58, and without an inset it stays
  // 24.
  const { bottom } = useSafeAreaInsets()
  useSceneTitle(t('login.username'))

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <InertView inert={busy} style={styles.content}>
        <AppStatusBar />
        <OfflineBanner />
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.form, { paddingBottom: 24 + bottom }]}
        >
          {children}
          <AppText textStyle={styles.version}>{AppConfig.VERSION}</AppText>
        </ScrollView>
      </InertView>
      {busy ? <LoadingOverlay /> : null}
    </KeyboardAvoidingView>
  )
}

/**
 * `flexGrow` stretches a short form to the full height so that it can be centred, and still lets a
 * long one scroll.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.velmoraWhite },
  content: { flex: 1 },
  form: { flexGrow: 1, justifyContent: 'center', gap: 8, paddingTop: 24, paddingHorizontal: '8%' },
  version: { fontSize: 12, textAlign: 'center', color: colors.velmoraTagFontGrey },
})
