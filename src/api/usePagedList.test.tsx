/*
 * Drives the paged list against a small server whose numbers, failures and log of requested pages
 * each test can alter. The tests change the server first and then call `update`, `loadMore`,
 * `setItems` or `refresh`, comparing the rows shown with what the server now holds. Between them
 * they cover hidden rows, shifted pages, failed loads and loads that overlap.
 */
import { act, renderHook } from '@testing-library/react-native'

import { atHand, notSent, type Reply } from './reply'
import { usePagedList } from './usePagedList'

/**
 * Without a body this counts as unanswered, whereas the 403 below is an answer, and so a refusal.
 */
const silence: Reply<number[]> = { ok: false, message: 'Not now' }
const refusal: Reply<number[]> = { ok: false, message: 'Not yours', body: { status: 403 } }

/** Pages of ten numbers from 0 on. Yields the server, too, and what it was asked for. */
async function openList(source: { count: number; shows: (number: number) => boolean; amount?: number }) {
  const numbers = Array.from({ length: source.count }, (_, index) => index)
  const server = { numbers, asked: [] as number[], failure: undefined as Reply<number[]> | undefined }
  const load = async (page: number): Promise<Reply<number[]>> => {
    server.asked.push(page)
    if (server.failure) return server.failure
    // Pages count from 1: page 2 ends at 20 and brings 10 to 19. With 50 numbers, page 5 is the
    // first to report no more.
    const end = page * 10
    const has_more = Number(end < server.numbers.length)
    return { ...atHand(server.numbers.slice(end - 10, end)), body: { pagination: { has_more } } }
  }
  const { result } = renderHook(() => usePagedList({ query: '', load, keyOf: String, ...source }))
  // Lets the first load finish before a test looks at the list.
  await act(async () => {})
  return { server, list: () => result.current }
}

it('reads on for whoever reaches the end, past all that is hidden', async () => {
  const { server, list } = await openList({ count: 200, shows: (number) => number < 40 || number >= 150 })
  expect(server.asked).toEqual([1, 2, 3])
  // Page 4 brings 30 to 39. Pages 5 to 15 hold only hidden numbers, so the next visible rows, 150
  // to 159, come with page 16.
  await act(async () => list().loadMore())
  await act(async () => list().loadMore())
  expect(list().shown.slice(-11)).toEqual([39, ...Array.from({ length: 10 }, (_, index) => 150 + index)])
})

it('reads until it has all rows that there are to be seen, and no further', async () => {
  const { server, list } = await openList({
    count: 500,
    // Shows one row per page up to 390, so 40 rows take exactly 40 pages. The server still has
    // more then, but nothing in it would be visible.
    shows: (number) => number % 10 === 0 && number < 400,
    amount: 40,
  })
  expect(list().shown).toHaveLength(40)
  await act(async () => list().loadMore())
  expect(server.asked).toHaveLength(40)
})

it('follows what others take away far down, and skips nothing behind it', async () => {
  const { server, list } = await openList({ count: 50, shows: () => true })
  // Four rows fewer move the rest up: page 4 now starts at 34. Adding it to the old rows would
  // lose 30 to 33.
  server.numbers = server.numbers.filter((number) => number < 12 || number > 15)
  await act(async () => list().update('others'))
  await act(async () => list().loadMore())
  await act(async () => list().loadMore())
  expect(list().shown).toEqual(server.numbers)
})

it('skips nothing when it reads on after a change that it could not follow', async () => {
  const { server, list } = await openList({ count: 50, shows: () => true })
  server.numbers = server.numbers.filter((number) => number !== 5)
  // The update fails, so the list still holds the old rows when it reads on. Page 4 now starts at
  // 31, and 30 would be missing if it were simply added.
  server.failure = silence
  await act(async () => list().update('others'))
  server.failure = undefined
  await act(async () => list().loadMore())
  expect(list().shown).toEqual(server.numbers.slice(0, 40))
})

it('asks for nothing when a row is deleted, and skips nothing when it reads on', async () => {
  const { server, list } = await openList({ count: 50, shows: () => true })
  await act(async () => list().loadMore())
  // One number comes and one goes, so page 5 still starts at 40. Reading that page alone would fit
  // at the seam but never show 99.
  server.numbers = [99, ...server.numbers.filter((number) => number !== 5)]
  await act(async () => list().setItems((items) => items.filter((number) => number !== 5)))
  // Deleting a row locally must cause no request; these four are from opening the list and reading
  // on once.
  expect(server.asked).toEqual([1, 2, 3, 4])
  await act(async () => list().loadMore())
  expect(list().shown).toEqual(server.numbers)
})

it.each([
  ['the server is silent', silence],
  ['there is no connection', notSent('Not now')],
])('says to whoever waits for it, and to nobody else, that it could not be read anew when %s', async (_, failure) => {
  const { server, list } = await openList({ count: 10, shows: () => true })
  server.failure = failure
  await act(async () => list().update('others'))
  // Nobody waits for this load, so its failure stays unmentioned.
  expect(list()).toMatchObject({ failed: null, loading: null })
  await act(async () => list().update('user'))
  expect(list()).toMatchObject({ failed: 'update', message: 'Not now' })
  // It is still missing, whoever else changes something.
  await act(async () => list().update('others'))
  expect(list().failed).toBe('update')
  expect(list().shown).toHaveLength(10)
})

it('keeps nothing that the server refuses to hand out again, whoever asks', async () => {
  const { server, list } = await openList({ count: 10, shows: () => true })
  // Unlike silence, a refusal empties the list even when others caused the load.
  server.failure = refusal
  await act(async () => list().update('others'))
  expect(list()).toMatchObject({ shown: [], message: 'Not yours' })
  // An empty list would say that there is nothing.
  server.failure = silence
  await act(async () => list().update('others'))
  expect(list()).toMatchObject({ failed: 'first', message: 'Not now' })
  server.failure = undefined
  // Not awaited, so that the load is still under way when `loading` is checked.
  act(() => list().refresh())
  expect(list().loading).toBe('first')
  await act(async () => {})
  expect(list()).toMatchObject({ shown: server.numbers, failed: null })
})

it('shows what comes slowly to somebody who keeps returning to the application, and asks once more', async () => {
  // Holds the answers back, so the test decides when each load ends.
  const answers: ((reply: Reply<number[]>) => void)[] = []
  const load = () => new Promise<Reply<number[]>>((resolve) => answers.push(resolve))
  const { result } = renderHook(() => usePagedList({ query: '', load, keyOf: String }))
  // Three updates during the first load lead to one further load, not three, and that one starts
  // only after the first reply is shown.
  for (let returns = 0; returns < 3; returns++) act(() => result.current.update('others'))
  await act(async () => answers[0]?.(atHand([1])))
  expect(result.current.shown).toEqual([1])
  await act(async () => answers[1]?.(atHand([2])))
  expect(result.current.shown).toEqual([2])
  expect(answers).toHaveLength(2)
})

it('follows what others change while the next page comes and the user marks a row', async () => {
  const { server, list } = await openList({ count: 50, shows: () => true })
  // Leaves page 4 under way while the server gains a row and an update arrives.
  act(() => list().loadMore())
  server.numbers = [99, ...server.numbers]
  act(() => list().update('others'))
  // A new array with the same rows, as when a row is marked. It must not make the list forget the
  // update: the 40 rows expected run from 99 to 38.
  await act(async () => list().setItems((items) => [...items]))
  expect(list().shown).toEqual(server.numbers.slice(0, 40))
})
