import { type ReactNode, useEffect } from 'react'

const ACTIVITY = ['pointerdown', 'touchmove', 'keydown', 'wheel'] as const

interface Props {
  onActivity: () => void
  children: ReactNode
}

/** On a desktop typing and scrolling count like touches. */
export function ActivityObserver({ onActivity, children }: Props) {
  useEffect(() => {
    const options = { capture: true, passive: true }
    for (const event of ACTIVITY) addEventListener(event, onActivity, options)
    return () => {
      for (const event of ACTIVITY) removeEventListener(event, onActivity, options)
    }
  }, [onActivity])
  return children
}
