import { findNew } from './oneMore'
import { atHand, type Reply } from './reply'

type Held = Reply<{ id: number; says: string }[]>

/** "1a 2b": what the first says is a, and so on. */
const holding = (written: string): Held =>
  atHand(written.split(' ').flatMap(([id, says = '']) => (id ? [{ id: Number(id), says }] : [])))
const refused: Held = { ok: false, body: { status: 400 }, message: '' }

test.each<[string, Held, Held, number | undefined | 'unknown']>([
  ['has arrived', holding('1b'), holding('2a 1b'), 2],
  ['has arrived beside one that says the same', holding('1a'), holding('1a 2a'), 2],
  ['has not arrived, though an older one says the same', holding('1a'), holding('1a'), undefined],
  ['has not arrived, though something else has', holding('1a'), holding('1a 2b'), undefined],
  ['has not arrived as the first', holding(''), holding(''), undefined],
  ['may have arrived where the list is refused by now', holding('1a'), refused, 'unknown'],
  ['may have arrived where the list has lost all that it held', holding('1a'), holding(''), 'unknown'],
  ['may have arrived where nobody knows what was there before', refused, holding('1a'), 'unknown'],
])('what was sent %s', (_, before, now, expected) => {
  const found = findNew(before, now, ({ says }) => says === 'a')
  expect(found.ok ? found.data?.id : 'unknown').toBe(expected)
})
