import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { ThunkDispatch } from 'redux-thunk'

import { useScene } from '../platform/navigation'
import type { Controller, StoreAction } from './createController'
import { type Reply, replyOf } from './reply'
import { ownToken, rememberSession } from './session'

export type Dispatch = ThunkDispatch<unknown, unknown, StoreAction>
export const useAppDispatch = () => useDispatch<Dispatch>()

export type Call = <Action extends string>(
  controller: Controller<Action>,
  action: NoInfer<Action>,
  parameters?: object,
) => Promise<Reply>

/**
 * Sends calls of the signed-in user. While one of them is under way, the screen is drawn with a true `busy`. `isBusy()` says
 * so at once: a phone may hear of the second of two quick taps before it has drawn anything.
 */
export function useCall() {
  const dispatch = useAppDispatch()
  const scene = useScene()
  const [goesOn] = useState(rememberSession)
  const underWay = useRef(0)
  const [busy, setBusy] = useState(false)

  /**
   * Counts other work as a call under way: a call that isn't a controller's, such as a sign-in, or several steps that
   * belong together.
   */
  function track<Result>(work: Promise<Result>): Promise<Result> {
    const count = (change: number) => setBusy((underWay.current += change) > 0)
    count(1)
    // React's compiler skips a hook with "try" and "finally", and whoever uses that is drawn anew each time.
    return work.finally(() => count(-1))
  }

  /** Leaves `busy` as it is: nobody waits for the reply, or `useLoad` says so. */
  const callQuietly: Call = async (controller, action, parameters) => {
    const token = await ownToken()
    // A screen asks for nobody but the user who opened it. A component that belongs to no screen outlives its user.
    if (scene.key && !goesOn()) return new Promise(() => {})
    return replyOf(await dispatch(controller(token, action, parameters)))
  }

  const call: Call = (...about) => track(callQuietly(...about))

  return { busy, isBusy: () => underWay.current > 0, call, callQuietly, track }
}
