import { useEffect } from 'react'
import { Keyboard, View, type ViewProps } from 'react-native'

export interface InertViewProps extends ViewProps {
  /** Nothing in the view can be reached: by touch, by keyboard or by a screen reader. */
  inert?: boolean
}

/** A view that can be put out of reach while something runs or lies above it. */
export function InertView({ inert = false, ...props }: InertViewProps) {
  useEffect(() => {
    if (inert) Keyboard.dismiss()
  }, [inert])

  return <View {...props} aria-hidden={inert} pointerEvents={inert ? 'none' : 'auto'} />
}
