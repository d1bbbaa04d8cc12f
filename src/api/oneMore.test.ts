/*
 * Checks that `find` takes for the new item only one that was not in the list before `send`, and
 * that says what was meant. For "1a" before and "1a 2a" after, both say "a", but 1 was known
 * already, so 2 is found.
 */
import { oneMore } from './oneMore'
import { atHand, type Reply } from './reply'

type Held = Reply<{ id: number; says: string }[]>

/** "1a 2b": what the first says is a, and so on. */
const holding = (written: string): Held =>
  atHand(written.split(' ').flatMap(([id, says = '']) => (id ? [{ id: Number(id), says }] : [])))
const refused: Held = { ok: false, body: { status: 404 }, message: '' }
const silent: Held = { ok: false, message: 'No reply' }

test.each<[string, Held, Held, number | undefined]>([
  ['has arrived', holding('1b'), holding('2a 1b'), 2],
  ['has arrived beside one that says the same', holding('1a'), holding('1a 2a'), 2],
  ['has arrived as the first, before which the list was refused', refused, holding('1a'), 1],
  ['has not arrived, though an older one says the same', holding('1a'), holding('1a'), undefined],
  ['has not arrived, though something else has', holding('1a'), holding('1a 2b'), undefined],
])('what was sent %s', async (_, before, now, expected) => {
  // `send` takes the first list and `find` the second, so the order of the two calls matters.
  const lists = [before, now]
  const { send, find } = oneMore({
    list: async () => lists.shift() ?? silent,
    isMeant: ({ says }) => says === 'a',
    send: async () => atHand('sent'),
  })
  expect(await send()).toMatchObject({ data: 'sent' })
  const found = await find()
  expect(found).toMatchObject({ ok: true })
  // Where nothing was found, `data` is undefined, and so is the id.
  expect(Object(found).data?.id).toBe(expected)
})

test('nothing is sent while the server says nothing', async () => {
  const { send } = oneMore({ list: async () => silent, isMeant: () => false, send: async () => atHand('sent') })
  expect(await send()).toMatchObject({ ok: false, isUnsent: true })
})
