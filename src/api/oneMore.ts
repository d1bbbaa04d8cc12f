import { type Id, isSame } from './byValue'
import type { Delivery } from './createSender'
import { atHand, notSent, type Reply } from './reply'

interface Listed {
  id: Id
}

interface Addition<Item, Sent> {
  /** Fetches all items of the kind that the server has. */
  list: () => Promise<Reply<Item[]>>
  /** Whether an item says what is sent. An older one may say the same. */
  isMeant: (item: Item) => boolean
  send: () => Promise<Reply<Sent>>
}

/** The item that is meant and wasn't listed before. Fails where the lists don't tell. */
export function findNew<Item extends Listed>(
  before: Reply<Item[]>,
  now: Reply<Item[]>,
  isMeant: (item: Item) => boolean,
): Reply<Item | undefined> {
  if (!before.ok) return before
  if (!now.ok) return now
  // The server holds its items back: they can't all be gone.
  if (before.data.length > 0 && now.data.length === 0) return { ok: false, message: '' }
  const isOld = (item: Item) => before.data.some(({ id }) => isSame(id, item.id))
  return atHand(now.data.find((item) => !isOld(item) && isMeant(item)))
}

/**
 * The delivery of a new item to a list that may hold an equal one already:
 * `sendOnce(what, oneMore({ list, isMeant, send }))`. The list is fetched before the item is sent, so that no older item is
 * taken for the new one.
 */
export function oneMore<Item extends Listed, Sent>(addition: Addition<Item, Sent>): Delivery<Item | Sent> {
  const { list, isMeant, send } = addition
  let before: Reply<Item[]>
  return {
    async send() {
      before = await list()
      return before.ok || before.body ? send() : notSent(before.message)
    },
    find: async () => findNew(before, await list(), isMeant),
  }
}
