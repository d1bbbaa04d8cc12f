import { useRef } from 'react'

import { useScene } from '../platform/navigation'
import { rememberSession } from './session'

/**
 * For what takes time and isn't a call, such as the position or a rate. A question needs none of it: it goes by itself when
 * the user leaves, and two quick taps ask it but once.
 */
export function useWaiting() {
  const { isOnTop, hasLeft } = useScene()
  const newest = useRef<object>(undefined)

  /**
   * For what the user has agreed to. The function that comes back says whether they still want it: they have neither gone
   * back from the screen nor begun something else, and nobody else has signed in. A message or the lock changes nothing.
   */
  function begin(): () => boolean {
    const isSameUser = rememberSession()
    const own = {}
    newest.current = own
    return () => isSameUser() && newest.current === own && !hasLeft()
  }

  return {
    begin,

    /** For what leads to a question or another screen: the result of the work, unless the user has gone elsewhere. */
    async waitFor<Result>(work: Promise<Result>): Promise<Result | undefined> {
      const isWanted = begin()
      const result = await work
      return isWanted() && isOnTop() ? result : undefined
    },
  }
}
