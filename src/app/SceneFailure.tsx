/*
 * Shows a retry message within the usual layout when SceneBoundary has caught an error. Retrying
 * calls back to the boundary, which then renders its children again. Back is offered only if
 * another scene lies beneath, and logging out only on 'navigationBar', whose own menu can't be
 * reached while this stands in its place.
 */
import { StyleSheet, View } from 'react-native'

import { useCall } from '../api/useCall'
import { useLogout } from '../features/signIn/useLogout'
import { type SceneKey, stack, useScene } from '../platform/navigation'
import { t } from '../texts/translator'
import { confirm } from '../ui/dialogs'
import { LoadFailure } from '../ui/LoadFailure'
import { ScreenLayout } from '../ui/ScreenLayout'

/** Stands in for a scene that can't be shown. The way out of it stays open: back, or out of the main screen. */
export function SceneFailure({ scene, onRetry }: { scene: SceneKey; onRetry: () => void }) {
  const { close } = useScene()
  const { busy, track } = useCall()
  const logout = useLogout()

  // Asks the same question as the menu, and does nothing if the user declines.
  async function logOut() {
    if (await confirm(t('nav_bar.logout_alert'))) await track(logout())
  }

  return (
    <ScreenLayout
      headerText="Tavlo"
      onBack={stack().length > 1 ? close : null}
      actions={scene === 'navigationBar' ? [{ label: t('drawer.log_out'), onPress: () => void logOut() }] : []}
      busy={busy}
    >
      <View style={styles.page}>
        <LoadFailure message={t('common.please_retry')} onRetry={onRetry} />
      </View>
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } })
