/*
 * Checks how the store is asked for paid purchases and which earlier purchase is found, using the
 * real kept list in storage and plain functions in place of the server call. Each test starts from
 * the same two open purchases of one product.
 */
import { atHand } from '../../../api/reply'
import { storage } from '../../../platform/storage'
import { askStore, findEarlier } from './askStore'
import { keep, report } from './keptPurchases'
import { storePurchase } from './Purchase'

const BUYER = 7
const opened = (begunAt: number) =>
  storePurchase({ buyer: BUYER, item: { id: 5 }, state: 'open', begunAt: Date.now() + begunAt })
const [first, second] = [opened(1), opened(2)]

beforeEach(async () => {
  await storage.remove('unfinished_purchases')
  // Kept one after the other, because the order of the list decides which one `findEarlier` falls
  // back on.
  for (const purchase of [first, second]) await keep(purchase)
})

test('before the same is paid again, what is paid for certain is looked at rather than a page that was left', async () => {
  const silence = async () => ({ ok: false as const, message: '' })
  expect(await findEarlier(silence, opened(3))).toEqual(second)
  const paid = await report(first, 'paid', { referenceId: 'a' })
  await keep(opened(3))
  // The list is now second, paid, third: `report` moved the paid one behind the second. The last
  // entry would be the third, but an owed purchase goes before it.
  expect(await findEarlier(silence, opened(4))).toEqual(paid)
})

test('several screens may ask for the same purchase; the store hears of it once', async () => {
  const paid = await report(first, 'paid', { referenceId: 'a' })
  const call = jest.fn(async () => atHand({ id: 9 }))
  // Both start before any reply, so the second call finds the first one's promise and shares it.
  const answers = await Promise.all([askStore(call, paid), askStore(call, paid)])
  expect(answers.map(({ transactionId }) => transactionId)).toEqual([9, 9])
  expect(call).toHaveBeenCalledTimes(1)
})

test.each([
  [
    'the store itself',
    { status: 400, isInList: true, messageDesc: 'Come back tomorrow.' },
    'Closed',
    'Come back tomorrow.',
  ],
  ['anything else', { status: 404 }, undefined, 'Closed'],
])('the words of %s say why something is refused', async (_, body, reason, details) => {
  const paid = await report(first, 'paid', { referenceId: 'b' })
  const answer = await askStore(async () => ({ ok: false, message: 'Closed', body }), paid)
  expect(answer).toMatchObject({ state: 'refused', details })
  expect(answer.reason).toBe(reason)
})
