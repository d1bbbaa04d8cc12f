/*
 * Leaves it to the browser's own `inert` property to put the view out of reach.
 */
import { useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'

import type { InertViewProps } from './InertView'

export function InertView({ inert = false, ...props }: InertViewProps) {
  const view = useRef<View>(null)

  // Runs before the browser paints the change.
  useLayoutEffect(() => {
    const element: unknown = view.current
    if (element instanceof HTMLElement) element.inert = inert
  }, [inert])

  return <View ref={view} {...props} />
}
