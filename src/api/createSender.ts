import { t } from '../texts/translator'
import { atHand, isUnsure, type Reply } from './reply'
import { rememberSession } from './session'

interface Delivery<Data> {
  send: () => Promise<Reply<Data>>
  /** What the server has of it; no data where it hasn't arrived. */
  find: () => Promise<Reply<Data | undefined>>
  /** Changes an earlier one, which has arrived without a reply, into what is wanted now. Without it both count. */
  change?: (arrived: Data) => Promise<Reply<Data>>
}

interface Memory<Data> {
  isOurs: () => boolean
  underWay?: { key: string; outcome: Promise<Reply<Data>> }
  /** The last one without a reply. It may still arrive, so it is looked for before anything else is sent. */
  unheard?: { key?: string; find: Delivery<Data>['find'] }
}

/** What has become of the last one without a reply: nothing where it hasn't arrived, a failure while nobody can say. */
async function look<Data>({ unheard }: Memory<Data>): Promise<Reply<Data> | undefined> {
  const found = await unheard?.find()
  if (found?.ok === false) return { ok: false, message: t('common.may_be_done') }
  return found?.data === undefined ? undefined : atHand(found.data)
}

async function deliver<Data>(memory: Memory<Data>, key: string, delivery: Delivery<Data>): Promise<Reply<Data>> {
  const { send, find, change } = delivery
  const earlier = await look(memory)
  if (earlier && (!earlier.ok || memory.unheard?.key === key)) return earlier
  if (earlier && change) {
    // It is changed until that succeeds, even into what it was at first.
    memory.unheard = { find: async () => earlier }
    return change(earlier.data)
  }
  const reply = await send()
  if (!isUnsure(reply)) return reply
  memory.unheard = { key, find }
  return (await look(memory)) ?? reply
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
    async function go() {
      const reply = await deliver(own, key, delivery)
      if (reply.ok) own.unheard = undefined
      return reply
    }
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
