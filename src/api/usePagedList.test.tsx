import { act, renderHook } from '@testing-library/react-native'

import { atHand, type Reply } from './reply'
import { usePagedList } from './usePagedList'

const refusal: Reply<number[]> = { ok: false, message: 'Not now' }

/** Pages of ten numbers from 0 on. Yields what has been asked for, too. */
async function openList(source: { count: number; shows: (number: number) => boolean; amount?: number }) {
  const server = { asked: [] as number[], isDown: false }
  const load = async (page: number): Promise<Reply<number[]>> => {
    server.asked.push(page)
    if (server.isDown) return refusal
    const numbers = Array.from({ length: 10 }, (_, index) => (page - 1) * 10 + index)
    return { ...atHand(numbers), body: { pagination: { has_more: Number(page * 10 < source.count) } } }
  }
  const { result } = renderHook(() => usePagedList({ query: '', load, keyOf: String, ...source }))
  await act(async () => {})
  return { server, list: () => result.current }
}

it('reads on for whoever reaches the end, past all that is hidden', async () => {
  const { server, list } = await openList({ count: 200, shows: (number) => number < 40 || number >= 150 })
  expect(server.asked).toEqual([1, 2, 3])
  await act(async () => list().loadMore())
  await act(async () => list().loadMore())
  expect(list().shown.slice(-11)).toEqual([39, ...Array.from({ length: 10 }, (_, index) => 150 + index)])
})

it('reads until it has all rows that there are to be seen, and no further', async () => {
  const { server, list } = await openList({
    count: 500,
    shows: (number) => number % 10 === 0 && number < 400,
    amount: 40,
  })
  expect(list().shown).toHaveLength(40)
  await act(async () => list().loadMore())
  expect(server.asked).toHaveLength(40)
})

it('says that it could not be read anew to whoever waits for it, and to nobody else', async () => {
  const { server, list } = await openList({ count: 10, shows: () => true })
  server.isDown = true
  await act(async () => list().update('others'))
  expect(list()).toMatchObject({ failed: null, loading: null })
  await act(async () => list().update('user'))
  expect(list()).toMatchObject({ failed: 'quiet', message: 'Not now' })
  // It is still missing, whoever else changes something.
  await act(async () => list().update('others'))
  expect(list().failed).toBe('quiet')
  expect(list().shown).toHaveLength(10)
})
