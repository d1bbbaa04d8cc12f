import { type ReactNode, useEffect } from 'react'

const ACTIVITY = ['pointerdown', 'touchmove', 'keydown', 'wheel'] as const

/** Milliseconds. After a tap or a key a browser takes the user for active for longer. */
const INTERVAL = 1000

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

  // A frame, which takes the focus, keeps its events to itself. The browser says only whether the user is active there.
  useEffect(() => {
    let timer: ReturnType<typeof setInterval>
    const rest = () => clearInterval(timer)
    const watch = () => {
      rest()
      timer = setInterval(() => navigator.userActivation?.isActive && onActivity(), INTERVAL)
    }
    addEventListener('blur', watch)
    addEventListener('focus', rest)
    return () => {
      rest()
      removeEventListener('blur', watch)
      removeEventListener('focus', rest)
    }
  }, [onActivity])

  return children
}
