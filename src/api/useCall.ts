import { useState } from 'react'
import { useDispatch } from 'react-redux'
import type { ThunkDispatch } from 'redux-thunk'

import { storage } from '../platform/storage'
import type { Controller, Outcome, StoreAction, Thunk } from './createController'
import { type Reply, replyOf } from './reply'

export type Dispatch = ThunkDispatch<unknown, unknown, StoreAction>
export const useAppDispatch = () => useDispatch<Dispatch>()

/** Sends calls of the signed-in user. `busy` is true while one of them is under way. */
export function useCall() {
  const dispatch = useAppDispatch()
  const [running, setRunning] = useState(0)

  /** For a call that isn't a controller's, such as a sign-in, or for several steps that belong together. */
  function track<Result>(work: Promise<Result>): Promise<Result> {
    setRunning((count) => count + 1)
    // With "try" and "finally" the compiler would leave this hook as it is, and whoever uses it be drawn anew each time.
    return work.finally(() => setRunning((count) => count - 1))
  }

  async function send(action: (token?: string) => Thunk<Promise<Outcome>>): Promise<Reply> {
    const account = await storage.get('account_login')
    return replyOf(await dispatch(action(account?.token)))
  }

  function call<Action extends string>(
    controller: Controller<Action>,
    action: NoInfer<Action>,
    parameters?: object,
  ): Promise<Reply> {
    return track(send((token) => controller(token, action, parameters)))
  }

  return { busy: running > 0, call, track }
}

export type Call = ReturnType<typeof useCall>['call']
