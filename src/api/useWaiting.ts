import { useRef } from 'react'

import { useScene } from '../platform/navigation'
import { rememberSession } from './session'

/**
 * For what takes time and isn't a call, such as the position or a rate. A question needs none of it: it goes by itself when
 * the user leaves, and two quick taps ask it but once.
 */
export function useWaiting() {
  const { isOnTop } = useScene()
  const newest = useRef<object>(undefined)

  /**
   * The result of the work; nothing when the user has left the screen meanwhile, or wants something else by now, or when
   * somebody else has signed in.
   */
  async function waitFor<Result>(work: Promise<Result>): Promise<Result | undefined> {
    const isSameUser = rememberSession()
    newest.current = work
    const result = await work
    return isSameUser() && isOnTop() && newest.current === work ? result : undefined
  }

  return { waitFor }
}
