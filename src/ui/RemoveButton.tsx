import { type ReactNode, useState } from 'react'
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
  const [removed, setRemoved] = useState(0)

  function remove() {
    onRemove()
    // Where another thing moves up, its button is a new one. This one had the focus, and a key may be pressed twice, too.
    setRemoved(removed + 1)
    catchSecondTap()
    announce(t('accessibility.removed', { name }))
  }

  return (
    <Touchable
      key={removed}
      role="button"
      aria-label={t('accessibility.remove', { name })}
      onPress={remove}
      style={style}
    >
      {children}
    </Touchable>
  )
}
