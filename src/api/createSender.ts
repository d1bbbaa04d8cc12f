import { t } from '../texts/translator'
import { atHand, isUnsure, type Reply } from './reply'
import { rememberSession } from './session'

/** How something reaches the server that must not count twice, such as a comment, a new record or a clock-in. */
export interface Delivery<Data> {
  send: () => Promise<Reply<Data>>
  /** Asks the server whether the delivery has arrived, and yields what the server has of it; no data where it hasn't. */
  find: () => Promise<Reply<Data | undefined>>
  /**
   * Turns what the server has of an earlier delivery into what the user wants now, where the reply to the earlier one was
   * lost. Without this function the server keeps both.
   */
  change?: (arrived: Data) => Promise<Reply<Data>>
}

/** What a sender knows of the deliveries of one user. */
interface Memory<Data> {
  isSameUser: () => boolean
  underWay?: { key: string; reply: Promise<Reply<Data>> }
  /** The last delivery without a reply. It may still arrive, so it is looked for before anything else is sent. */
  unanswered?: { key?: string; find: Delivery<Data>['find'] }
}

/** What the server has of the unanswered delivery: nothing where it hasn't arrived, a failure while nobody can say. */
async function findUnanswered<Data>({ unanswered }: Memory<Data>): Promise<Reply<Data> | undefined> {
  const found = await unanswered?.find()
  if (found?.ok === false) return { ok: false, message: t('common.may_be_done') }
  return found?.data === undefined ? undefined : atHand(found.data)
}

async function deliver<Data>(memory: Memory<Data>, key: string, delivery: Delivery<Data>): Promise<Reply<Data>> {
  const { send, find, change } = delivery
  const earlier = await findUnanswered(memory)
  const isRepeated = memory.unanswered?.key === key
  if (earlier && (!earlier.ok || isRepeated)) return earlier
  if (earlier && change) {
    // Until a change succeeds, each further delivery is a change, too, even back to what was sent first.
    memory.unanswered = { find: async () => earlier }
    return change(earlier.data)
  }
  const reply = await send()
  if (!isUnsure(reply)) return reply
  memory.unanswered = { key, find }
  return (await findUnanswered(memory)) ?? reply
}

/**
 * Makes the function `sendOnce` for deliveries that must not count twice. Where the server doesn't reply, `sendOnce` finds
 * out whether the delivery has arrived, and looks for it once more before it sends anything again. `what` tells deliveries
 * apart: the second of two quick taps shares the reply to the first, and a delivery of anything else waits for it.
 */
export function createSender<Data>() {
  let memory: Memory<Data> = { isSameUser: rememberSession() }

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
