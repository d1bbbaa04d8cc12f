import { useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'

import type { InertViewProps } from './InertView'

/** The focus, which the browser takes away from what can't be reached, comes back afterwards. */
export function InertView({ inert = false, ...props }: InertViewProps) {
  const view = useRef<View>(null)

  useLayoutEffect(() => {
    const element = view.current
    if (!inert || !(element instanceof HTMLElement)) return
    const focused = document.activeElement
    element.inert = true
    const giveBack = () => {
      const isLost = document.activeElement === document.body
      if (isLost && focused instanceof HTMLElement && element.contains(focused)) focused.focus()
    }
    return () => {
      element.inert = false
      giveBack()
      // An alert that opened meanwhile knows nobody to give the focus back to.
      document.querySelector('dialog')?.addEventListener('close', giveBack)
    }
  }, [inert])

  return <View ref={view} {...props} />
}
