/*
 * Shows one picture in a modal scene with a round cross over it. It keeps no state of its own:
 * `uri` alone decides whether the scene is visible, and both the cross and the modal's close
 * request just call `onClose`.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { t } from '../texts/translator'
import { colors } from './colors'
import { Icons } from './Icons'
import { SceneModal } from './SceneModal'
import { ServerFile } from './ServerFile'
import { Touchable } from './Touchable'

interface Props {
  /** The picture to show; none keeps the viewer closed. */
  uri?: string
  /** Asks for its address anew, when it is one of the server's. */
  onRetry?: () => void
  /**
   * Has to clear `uri` in the owner, since nothing here hides the picture by itself.
   */
  onClose: () => void
}

/** One picture over the whole screen. */
export function ImageViewerModal({ uri, onRetry, onClose }: Props) {
  // The scene may reach under the status bar, so the cross moves down by this inset: with a top of
  // 47 it stands at 63.
  const { top } = useSafeAreaInsets()
  return (
    <SceneModal
      aria-label={t('common.attachment')}
      animationType="fade"
      statusBarTranslucent
      visible={Boolean(uri)}
      onRequestClose={onClose}
    >
      <View style={styles.screen}>
        {uri ? <ServerFile viewer="image" source={uri} onRetry={onRetry} /> : null}
        <Touchable
          role="button"
          aria-label={t('common.close')}
          onPress={onClose}
          style={[styles.close, { top: top + 16 }]}
        >
          <View style={styles.badge}>
            <Icons name="cancel" size={15} color={colors.velmoraWhite} />
          </View>
        </Touchable>
      </View>
    </SceneModal>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.velmoraBlack },
  close: { position: 'absolute', right: 12, width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  badge: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: colors.velmoraFontRed,
  },
})
