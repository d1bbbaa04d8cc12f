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
    return () => {
      element.inert = false
      const isLost = document.activeElement === document.body
      if (isLost && focused instanceof HTMLElement && element.contains(focused)) focused.focus()
    }
  }, [inert])

  return <View ref={view} {...props} />
}
