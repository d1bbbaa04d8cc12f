import type { ReactNode } from 'react'
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { firebaseLogEvent } from '../platform/analytics'
import { InertView } from '../platform/InertView'
import { useScene } from '../platform/navigation'
import { useSceneTitle } from '../platform/sceneTitle'
import { t } from '../texts/translator'
import { AppStatusBar } from './AppStatusBar'
import { colors } from './colors'
import { HeaderBar, type HeaderProps } from './HeaderBar'
import { LoadingOverlay } from './LoadingOverlay'
import { OfflineBanner } from './OfflineBanner'
import { SearchBar } from './SearchBar'
import type { HeaderSearch } from './useHeaderSearch'
import { type ScreenView, useScreenView } from './useScreenView'

interface Props extends Omit<HeaderProps, 'onBack'> {
  disableHeader?: boolean
  /** Names the screen where no header does. */
  title?: string
  /** Null where there is no way back. */
  onBack?: (() => void) | null
  /** What analytics is told when the back arrow is tapped. The phone's back button isn't counted. */
  backEvent?: string
  /** Adds a search to the header, before its other actions. */
  search?: HeaderSearch
  statusBarColor?: string
  /** Covers the screen while something runs. */
  busy?: boolean
  /** What analytics is told when the screen opens. */
  firebase?: ScreenView
  children?: ReactNode
}

/** The frame of every screen, whose back arrow closes it. What it holds stays above the keyboard. */
export function ScreenLayout(props: Props) {
  const { disableHeader, title, search, statusBarColor, busy, firebase, children, onBack, backEvent, ...rest } = props
  const { close } = useScene()
  const header = { ...rest, onBack: onBack === null ? undefined : goBack }
  const { bottom } = useSafeAreaInsets()
  useScreenView(firebase)
  useSceneTitle(header.headerText ?? title)

  function goBack() {
    if (backEvent) firebaseLogEvent(backEvent)
    if (onBack) onBack()
    else close()
  }

  function drawHeader() {
    if (disableHeader) return null
    if (!search) return <HeaderBar {...header} />
    const { isOpen, text, setText, placeholder, open, cancel } = search
    if (isOpen) {
      return (
        <>
          <SearchBar placeholder={placeholder} value={text} onChangeText={setText} onCancel={cancel} />
          <OfflineBanner />
        </>
      )
    }
    const openSearch = { label: t('common.search'), iconName: 'search', onPress: open } as const
    return <HeaderBar {...header} actions={[openSearch, ...(header.actions ?? [])]} />
  }

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <InertView inert={busy} style={styles.content}>
        <AppStatusBar backgroundColor={statusBarColor} />
        {drawHeader()}
        <KeyboardAvoidingView behavior="padding" style={styles.content}>
          {children}
        </KeyboardAvoidingView>
      </InertView>
      {busy ? <LoadingOverlay onBack={disableHeader ? undefined : header.onBack} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.velmoraWhite },
  content: { flex: 1 },
})
