import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

import { announce } from '../platform/announce'
import { SECOND_TAP } from '../platform/taps'
import { t } from '../texts/translator'
import { Touchable } from './Touchable'

let removedAt = 0

interface Props {
  /** What goes. */
  name: string
  onRemove: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Takes one thing out of several, unasked. The second of two quick taps would hit the one that has moved up. */
export function RemoveButton({ name, onRemove, style, children }: Props) {
  function remove() {
    if (Date.now() - removedAt < SECOND_TAP) return
    removedAt = Date.now()
    onRemove()
    announce(t('accessibility.removed', { name }))
  }

  return (
    <Touchable role="button" aria-label={t('accessibility.remove', { name })} onPress={remove} style={style}>
      {children}
    </Touchable>
  )
}
