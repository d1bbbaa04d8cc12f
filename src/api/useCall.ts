import { useState } from 'react'
import { useDispatch } from 'react-redux'
import type { ThunkDispatch } from 'redux-thunk'

import { storage } from '../platform/storage'
import { t } from '../texts/translator'
import { type ApiResponse, bodyOf, refusalText } from './apiResponse'
import { type Controller, NO_REPLY, type Outcome, type StoreAction, type Thunk } from './createController'

/** How one call went. A refusal and a missing reply both carry a text for the user. */
export type Reply<Data> =
  | { ok: true; data: Data; body: ApiResponse<Data>; message: string }
  | { ok: false; body?: ApiResponse; message: string }

export function replyOf<Data>(outcome: Outcome): Reply<Data> {
  const body = outcome === NO_REPLY ? undefined : bodyOf(outcome)
  const message = refusalText(body) ?? t('common.please_retry')
  return body?.status === 200
    ? { ok: true, data: body.data as Data, body: body as ApiResponse<Data>, message }
    : { ok: false, body, message }
}

export type Dispatch = ThunkDispatch<unknown, unknown, StoreAction>
export const useAppDispatch = () => useDispatch<Dispatch>()

/** Sends calls of the signed-in user. `busy` is true while one of them is under way. */
export function useCall() {
  const dispatch = useAppDispatch()
  const [running, setRunning] = useState(0)

  /** For a call that isn't a controller's, such as a sign-in, or for several steps that belong together. */
  async function track<Result>(work: Promise<Result>): Promise<Result> {
    setRunning((count) => count + 1)
    try {
      return await work
    } finally {
      setRunning((count) => count - 1)
    }
  }

  async function send<Data>(action: (token?: string) => Thunk<Promise<Outcome>>): Promise<Reply<Data>> {
    const account = await storage.get('account_login')
    return replyOf<Data>(await dispatch(action(account?.token)))
  }

  function call<Data = unknown, Action extends string = string>(
    controller: Controller<Action>,
    action: NoInfer<Action>,
    parameters?: object,
  ): Promise<Reply<Data>> {
    return track(send<Data>((token) => controller(token, action, parameters)))
  }

  return { busy: running > 0, call, track }
}
