import { t } from '../texts/translator'
import { atHand, ifRefused, isUnsure, notSent, type Reply } from './reply'
import { rememberSession } from './session'

/** How something reaches the server that must not count twice, such as a comment, a new record or a clock-in. */
export interface Delivery<Data> {
  send: () => Promise<Reply<Data>>
  /** Asks the server whether the delivery has arrived. Yields what it has of it, and no data where it doesn't say so. */
  find: () => Promise<Reply<Data | undefined>>
  /**
   * Turns what the server has of an earlier delivery into what the user wants now, where the reply to the earlier one was
   * lost. Without this function the server can only keep both.
   */
  change?: (arrived: Data) => Promise<Reply<Data>>
}

/** What a sender knows of the deliveries of one user. */
interface Memory<Data> {
  isSameUser: () => boolean
  underWay?: { key: string; reply: Promise<Reply<Data>> }
  /** The last delivery without a reply. */
  unanswered?: { key?: string; find: Delivery<Data>['find'] }
}

/**
 * Makes the function `sendOnce` for deliveries that must not count twice. Where the server doesn't reply, `sendOnce` finds
 * out whether the delivery has arrived, and looks for it once more before it is sent again. Where the server doesn't list it,
 * it may still arrive, or be listed later, so the user decides: `mayRepeat`.
 *
 * `what` tells deliveries apart: the second of two quick taps shares the reply to the first, and a delivery of anything else
 * waits for it. What a form sends is one thing, also once the user has corrected it.
 */
export function createSender<Data>(mayRepeat: () => Promise<boolean>, isForm = false) {
  let memory: Memory<Data> = { isSameUser: rememberSession() }

  async function deliver(own: Memory<Data>, key: string, delivery: Delivery<Data>): Promise<Reply<Data>> {
    const { send, find, change } = delivery
    const isRepeated = own.unanswered?.key === key
    if (own.unanswered && (isRepeated || isForm)) {
      const earlier = await own.unanswered.find().then(ifRefused(undefined))
      if (!earlier.ok) return earlier
      const { data } = earlier
      if (data !== undefined && isRepeated) return atHand(data)
      if (data !== undefined && change) {
        // Until a change succeeds, each further delivery is a change, too, even back to what was sent first.
        own.unanswered = { find: async () => earlier }
        return change(data)
      }
      if (!(await mayRepeat())) return notSent()
    }
    const reply = await send()
    if (!isUnsure(reply)) return reply
    own.unanswered = { key, find }
    const found = await find()
    if (found.ok && found.data !== undefined) return atHand(found.data)
    return reply.body ? reply : { ok: false, message: t('common.may_be_done') }
  }

  return async function sendOnce(what: unknown, delivery: Delivery<Data>): Promise<Reply<Data>> {
    // The reply that the last user of the phone was waiting for never comes.
    if (!memory.isSameUser()) memory = { isSameUser: rememberSession() }
    const own = memory
    const key = JSON.stringify(what)
    if (own.underWay?.key === key) return own.underWay.reply
    async function begin() {
      const reply = await deliver(own, key, delivery)
      if (reply.ok) own.unanswered = undefined
      return reply
    }
    const before = own.underWay?.reply
    const mine = { key, reply: before ? before.then(begin, begin) : begin() }
    own.underWay = mine
    try {
      return await mine.reply
    } finally {
      if (own.underWay === mine) own.underWay = undefined
    }
  }
}
