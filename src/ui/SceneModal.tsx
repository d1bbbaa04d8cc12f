import type { ReactNode } from 'react'
import { useEffect, useEffectEvent } from 'react'
import { Modal, type ModalProps, View } from 'react-native'

import { announceOnPhone } from '../platform/announceOnPhone'
import { InertView } from '../platform/InertView'
import { useIsOnTop } from '../platform/navigation'
import { catchSecondTap, noteTap } from '../platform/taps'
import { SecondTapShield } from './SecondTapShield'
import { TouchShield } from './TouchShield'

interface Props extends Omit<ModalProps, 'onRequestClose' | 'onShow'> {
  /** What it is, where no text in it says so. `aria-labelledby` leads browsers to one that does. */
  'aria-label'?: string
  /** The user goes back from it. Nothing where only its own buttons close it. */
  onRequestClose?: () => void
  children: ReactNode
}

/**
 * What a screen shows above itself: a sheet, a dialog, a viewer. When a message opens another scene it goes, as if the
 * user had gone back from it; one that only its own buttons close comes back with its screen.
 */
export function SceneModal({ visible = true, onRequestClose = () => {}, children, ...modal }: Props) {
  const isOnTop = useIsOnTop()
  const isShown = visible && isOnTop
  const leave = useEffectEvent(() => {
    if (visible) onRequestClose()
  })
  useEffect(() => {
    if (!isOnTop) leave()
  }, [isOnTop])
  // It may be gone before the second of two quick taps comes.
  useEffect(() => (isShown ? catchSecondTap : undefined), [isShown])

  return (
    <Modal
      {...modal}
      visible={isShown}
      onShow={() => announceOnPhone(modal['aria-label'])}
      onRequestClose={onRequestClose}
    >
      <View style={{ flex: 1 }} onStartShouldSetResponderCapture={noteTap}>
        {/* While it fades, keys would still press its buttons. */}
        <InertView inert={!isShown} style={{ flex: 1 }}>
          {children}
        </InertView>
        {/* The second of two quick taps would then hit what lies below. */}
        {isShown ? <SecondTapShield /> : <TouchShield />}
      </View>
    </Modal>
  )
}
