import { testServer } from '../testServer'

const { call, signIn } = testServer()

test('the address book comes in pages that miss nobody and repeat nobody', async () => {
  const token = await signIn('aina')
  const book = (query: string) => call(`GET v1/address-book/address-lists?${query}`, { token })
  const pages = [await book(''), await book('&search=&page=2'), await book('&search=&page=3')]
  expect(pages.map(({ data, pagination }) => [data.length, pagination.has_more])).toEqual([
    [30, 1],
    [30, 1],
    [5, 0],
  ])
  expect(new Set(pages.flatMap(({ data }) => data.map(({ id }: { id: number }) => id))).size).toBe(65)
  expect((await book('&search=yusof')).data).toEqual([expect.not.objectContaining({ work_contact: expect.anything() })])
})
