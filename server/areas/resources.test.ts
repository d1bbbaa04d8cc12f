/*
 * Fetches the addresses that the list of resources holds, and expects each to answer well.
 */
import { testServer } from '../testServer'

const { call, signIn } = testServer()

test('every resource leads somewhere', async () => {
  const { data } = await call('GET v1/company/tools', { token: await signIn('aina') })
  // Searching the written JSON also finds links deep inside, such as those of the contacts.
  const addresses = JSON.stringify(data).match(/http[^"]+/g) ?? []
  const replies = await Promise.all(addresses.map((address) => fetch(address)))
  expect(replies.filter(({ ok }) => !ok).map(({ url }) => url)).toEqual([])
  // Without this, a search that found nothing would pass.
  expect(replies.length).toBeGreaterThan(data.length)
})
