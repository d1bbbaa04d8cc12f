import { t } from '../texts/translator'
import { atHand, isUnsure, type Reply } from './reply'
import { rememberSession } from './session'

interface Delivery<Data> {
  send: () => Promise<Reply<Data>>
  /** What the server has of it; no data where it hasn't arrived. */
  find: () => Promise<Reply<Data | undefined>>
  /**
   * Corrects what has arrived without a reply, where the user has changed something since. Without it, what is sent then
   * is another thing and counts, too.
   */
  correct?: (arrived: Data) => Promise<Reply<Data>>
}

interface Memory<Data> {
  isOurs: () => boolean
  underWay?: { key: string; outcome: Promise<Reply<Data>> }
  /** The last one without a reply. It may still arrive, so it is looked for before anything else is sent. */
  lost?: { key: string; find: Delivery<Data>['find'] }
  /** The last one that has arrived without a reply. */
  arrived?: Data
}

/** Looks for the lost one. Fails while nobody can say what has become of it. */
async function look<Data>(memory: Memory<Data>): Promise<Reply<Data | undefined>> {
  const held = await memory.lost?.find()
  if (!held?.ok) return { ok: false, message: t('common.may_be_done') }
  if (held.data !== undefined) Object.assign(memory, { lost: undefined, arrived: held.data })
  return atHand(held.data)
}

async function deliver<Data>(memory: Memory<Data>, key: string, delivery: Delivery<Data>): Promise<Reply<Data>> {
  const { send, find, correct } = delivery
  if (memory.lost) {
    const isSame = memory.lost.key === key
    const held = await look(memory)
    if (!held.ok) return held
    if (isSame && held.data !== undefined) return atHand(held.data)
  }
  if (correct && memory.arrived !== undefined) return correct(memory.arrived)
  const reply = await send()
  if (reply.ok) memory.lost = undefined
  if (!isUnsure(reply)) return reply
  memory.lost = { key, find }
  const held = await look(memory)
  if (!held.ok) return held
  return held.data === undefined ? reply : atHand(held.data)
}

/**
 * Yields a function that sends what must not count twice. Where no reply comes it finds out whether it has arrived, and
 * looks once more before anything is sent again. `what` tells things apart: the second of two quick taps shares what
 * becomes of the first, and anything else waits for it.
 */
export function createSender<Data>() {
  let memory: Memory<Data> = { isOurs: rememberSession() }

  return async function sendOnce(what: unknown, delivery: Delivery<Data>): Promise<Reply<Data>> {
    // What the last user of the phone was waiting for never comes.
    if (!memory.isOurs()) memory = { isOurs: rememberSession() }
    const own = memory
    const key = JSON.stringify(what)
    if (own.underWay?.key === key) return own.underWay.outcome
    const go = () => deliver(own, key, delivery)
    const before = own.underWay?.outcome
    const mine = { key, outcome: before ? before.then(go, go) : go() }
    own.underWay = mine
    try {
      return await mine.outcome
    } finally {
      if (own.underWay === mine) own.underWay = undefined
    }
  }
}
