/*
 * Puts a camera reader into a modal and passes on one code for each opening. The scanner inside
 * asks for the camera when it mounts, then shows the reader or a message, and nothing until the
 * answer comes. What the reader finds goes up through `take`, which a ref opens and shuts. Neither
 * component closes the modal: the owner does, through `visible`.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { CodeReader } from '../platform/CodeReader'
import { mayUseCamera } from '../platform/pickers'
import { t } from '../texts/translator'
import { AppText } from './AppText'
import { colors } from './colors'
import { SceneModal } from './SceneModal'
import { Touchable } from './Touchable'

interface Props {
  visible: boolean
  onClose: () => void
  /** Given the first code after each opening. The screen closes the scanner. */
  onSuccess?: (code: { data: string }) => void
}

/** Reads a QR code, over the whole screen. */
export function QRScannerModal({ visible, onClose, onSuccess }: Props) {
  // A ref, since a second read may come before the next render, when a state would still hold its
  // old value.
  const isWaiting = useRef(false)
  useEffect(() => {
    isWaiting.current = visible
  }, [visible])

  function take(data: string) {
    if (!isWaiting.current) return
    // Shut before the owner is told, so that a read which arrives meanwhile stops at the line
    // above.
    isWaiting.current = false
    onSuccess?.({ data })
  }

  return (
    <SceneModal
      transparent
      animationType="slide"
      aria-label={t('accessibility.scanner')}
      visible={visible}
      onRequestClose={onClose}
    >
      <Scanner onRead={take} onClose={onClose} />
    </SceneModal>
  )
}

function Scanner({ onRead, onClose }: { onRead: (data: string) => void; onClose: () => void }) {
  const { top, bottom } = useSafeAreaInsets()
  const [isAllowed, setIsAllowed] = useState(false)
  // Wins over `isAllowed`: once it is set, the reader is taken away, and only a new mount of the
  // scanner tries again.
  const [problem, setProblem] = useState('')

  useEffect(() => {
    void mayUseCamera().then((allowed) => {
      setIsAllowed(allowed)
      if (!allowed) setProblem(t('common.permission_camera'))
    })
  }, [])

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.view}>
        {problem ? (
          <AppText textStyle={styles.problem}>{problem}</AppText>
        ) : isAllowed ? (
          <CodeReader onRead={onRead} onError={() => setProblem(t('common.please_retry'))} />
        ) : null}
      </View>
      <Touchable role="button" onPress={onClose} style={styles.close}>
        <AppText textStyle={styles.closeText}>{t('common.close')}</AppText>
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.velmoraBlack },
  view: { flex: 1, justifyContent: 'center' },
  problem: { margin: 20, textAlign: 'center', color: colors.velmoraWhite },
  close: { minHeight: 60, alignItems: 'center', justifyContent: 'center' },
  closeText: { fontWeight: 'bold', color: colors.velmoraWhite },
})
