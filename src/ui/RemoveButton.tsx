import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

import { announce } from '../platform/announce'
import { catchSecondTap } from '../platform/taps'
import { t } from '../texts/translator'
import { Touchable } from './Touchable'

interface Props {
  /** What goes. */
  name: string
  onRemove: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Takes one thing out of several, unasked. */
export function RemoveButton({ name, onRemove, style, children }: Props) {
  function remove() {
    onRemove()
    catchSecondTap()
    announce(t('accessibility.removed', { name }))
  }

  return (
    <Touchable role="button" aria-label={t('accessibility.remove', { name })} onPress={remove} style={style}>
      {children}
    </Touchable>
  )
}
