import { useState } from 'react'
import { useDispatch } from 'react-redux'
import type { ThunkDispatch } from 'redux-thunk'

import { storage } from '../platform/storage'
import { t } from '../texts/translator'
import { type ApiResponse, isText, wordsOf } from './apiResponse'
import { type Controller, NO_REPLY, type Outcome, type StoreAction, type Thunk } from './createController'

/**
 * How one call went. A refusal and a missing reply both carry a text for the user. What `data` holds is unknown until
 * a reader has looked at it: `as(list(colleague))`.
 */
export type Reply<Data = unknown> =
  | { ok: true; data: Data; body: ApiResponse; message: string }
  /** The store refuses in a list; anything else is an error that says nothing of what was asked. */
  | { ok: false; body?: ApiResponse; message: string; isInList?: boolean }

export function replyOf(outcome: Outcome): Reply {
  const body = outcome === NO_REPLY ? undefined : outcome
  const message = wordsOf(body) ?? t('common.please_retry')
  return body?.status === 200
    ? { ok: true, data: body.data, body, message }
    : { ok: false, body, message, isInList: body?.isInList }
}

/** For what needs no call, where a reply is expected. */
export const atHand = <Data>(data: Data): Reply<Data> => ({ ok: true, data, body: {}, message: '' })

/** The reply of a call that brings a text, such as a token. Without it the call has failed. */
export function asText(reply: Reply): Reply<string> {
  if (!reply.ok) return reply
  return isText(reply.data) ? { ...reply, data: reply.data } : { ok: false, message: t('common.please_retry') }
}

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
