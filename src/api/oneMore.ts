import { type Id, isSame } from './byValue'
import type { Delivery } from './createSender'
import { atHand, ifRefused, type Reply } from './reply'

interface Addition<Item, Sent> {
  /** Fetches all items of the kind that the server has. */
  list: () => Promise<Reply<Item[]>>
  /** Whether an item says what is sent. An older one may say the same. */
  isMeant: (item: Item) => boolean | Promise<boolean>
  send: () => Promise<Reply<Sent>>
}

/**
 * The delivery of a new item to a list that may hold an equal one already:
 * `sendOnce(what, oneMore({ list, isMeant, send }))`. The list is fetched before the item is sent, so that no older item is
 * taken for the new one.
 */
export function oneMore<Item extends { id: Id }, Sent>(addition: Addition<Item, Sent>): Delivery<Item | Sent> {
  const { list, isMeant, send } = addition
  let before: Item[] = []
  const isNew = (item: Item) => !before.some(({ id }) => isSame(id, item.id))
  return {
    async send() {
      const held = await list().then(ifRefused([]))
      if (!held.ok) return held
      before = held.data
      return send()
    },
    async find() {
      const now = await list()
      if (!now.ok) return now
      for (const item of now.data.filter(isNew)) if (await isMeant(item)) return atHand(item)
      return atHand(undefined)
    },
  }
}
