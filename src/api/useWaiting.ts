import { useRef } from 'react'

import { useScene } from '../platform/navigation'
import { rememberSession } from './session'

/**
 * Tells whether the user still wants what a screen has been waiting for: the reply of a call, the device's position, a
 * rate. Questions such as `confirm` don't need it, and mustn't be waited for so: they vanish when another scene comes on
 * top, and the second of two quick taps asks nothing.
 */
export function useWaiting() {
  const { isOnTop, hasLeft } = useScene()
  const newestWish = useRef<object>(undefined)

  /**
   * Remembers that the user has agreed to something, such as to clock in. The function that comes back says whether they
   * still want it: they have neither gone back from the screen nor begun something else, and nobody else has signed in. A
   * message or the lock changes nothing.
   */
  function rememberWish(): () => boolean {
    const isSameUser = rememberSession()
    const wish = {}
    newestWish.current = wish
    return () => isSameUser() && newestWish.current === wish && !hasLeft()
  }

  return {
    rememberWish,

    /** For work that leads to a question or another screen: its result, or nothing once the user has gone elsewhere. */
    async waitFor<Result>(work: Promise<Result>): Promise<Result | undefined> {
      const isWanted = rememberWish()
      const result = await work
      return isWanted() && isOnTop() ? result : undefined
    },
  }
}
