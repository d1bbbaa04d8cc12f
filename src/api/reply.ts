import { t } from '../texts/translator'
import { type ApiResponse, isText } from './apiResponse'
import { NOT_SENT, type Outcome } from './createController'
import type { Read } from './readers'

/**
 * How one call went. A refusal and a missing reply both carry a text for the user. What `data` holds is unknown until
 * a reader has looked at it: `as(list(colleague))`.
 */
export type Reply<Data = unknown> =
  | { ok: true; data: Data; body: ApiResponse; message: string }
  | { ok: false; body?: ApiResponse; message: string; isUnsent?: true }

export function replyOf(outcome: Outcome): Reply {
  if (outcome === NOT_SENT) return notSent(t('common.noInternet'))
  const body = typeof outcome === 'number' ? undefined : outcome
  if (body?.status === 200) return { ok: true, data: body.data, body, message: body.words ?? '' }
  const message = body?.words ?? t(body?.status === 413 ? 'common.too_large' : 'common.please_retry')
  // There were too many calls for the server to look at this one.
  return body?.status === 429 ? notSent(message) : { ok: false, body, message }
}

/** Takes the place of a reply where nothing was sent after all. */
export const notSent = (message = ''): Reply<never> => ({ ok: false, message, isUnsent: true })

// A call that fails was refused, or has no answer. Without an answer the call was never sent, or nobody is sure what
// has become of it.

/** Whether the server has said nothing, or failed. */
export const isUnanswered = (reply: Reply): boolean => !reply.ok && (!reply.body || (reply.body.status ?? 0) >= 500)

/** Whether the call was never sent, or never looked at, so that the server can't have done anything. */
export const isUnsent = (reply: Reply): boolean => !reply.ok && reply.isUnsent === true

/** Whether the server may have done what it was asked, without saying so. */
export const isUnsure = (reply: Reply): boolean => isUnanswered(reply) && !isUnsent(reply)

/** A success without a call, for data that is at hand where a reply is expected. */
export const atHand = <Data>(data: Data): Reply<Data> => ({ ok: true, data, body: {}, message: '' })

/**
 * The reply to a look that comes before something is sent: `fetchCases(…).then(ifRefused([]))`. While no answer comes,
 * nothing is sent. What the server refuses to show stands in nobody's way: there may be none.
 */
export const ifRefused =
  <Instead>(instead: Instead) =>
  <Data>(reply: Reply<Data>): Reply<Data | Instead> => {
    if (reply.ok) return reply
    return isUnanswered(reply) ? notSent(reply.message) : atHand(instead)
  }

/**
 * The data of a reply where a condition holds for it, and no data where it doesn't. For a look whether something has
 * arrived: `fetchCase(…).then(onlyIf(({ status }) => status === WITHDRAWN))`.
 */
export const onlyIf =
  <Data>(isSo: (data: Data) => boolean | undefined) =>
  (reply: Reply<Data>): Reply<Data | undefined> =>
    reply.ok ? atHand(isSo(reply.data) ? reply.data : undefined) : reply

/**
 * The reply to a call that does no harm when it is sent twice, such as a withdrawal. A failure counts as a success
 * where `isSo` finds the thing done: the reply may have been lost, and the server also refuses what was done elsewhere.
 */
export async function doneIf(isSo: () => Promise<Reply>, sent: Promise<Reply>): Promise<Reply> {
  const reply = await sent
  if (reply.ok) return reply
  const now = await isSo()
  return now.ok && now.data ? atHand(undefined) : reply
}

/** The reply of a call that brings a text, such as a token. Without it the call has failed. */
export function asText(reply: Reply): Reply<string> {
  if (!reply.ok) return reply
  return isText(reply.data) ? { ...reply, data: reply.data } : { ok: false, message: t('common.please_retry') }
}

/** The reply of a call with what it brings: `call(…).then(as(list(colleague)))`. */
export const as =
  <Value>(read: Read<Value>) =>
  (reply: Reply): Reply<Value> =>
    reply.ok ? { ...reply, data: read(reply.data) } : reply

/** Like `as`, for what stands beside `data`: `call(…).then(bodyAs(record({ news: list(newsItem) })))`. */
export const bodyAs =
  <Value>(read: Read<Value>) =>
  (reply: Reply): Reply<Value> =>
    reply.ok ? { ...reply, data: read(reply.body) } : reply
