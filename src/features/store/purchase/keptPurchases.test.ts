import { storage } from '../../../platform/storage'
import { keep, noteRead, purchasesOf, report } from './keptPurchases'
import { storePurchase } from './Purchase'

const BUYER = 7
const opened = (begunAt: number) =>
  storePurchase({ buyer: BUYER, item: { id: 5 }, state: 'open', begunAt: Date.now() + begunAt })
const [first, second] = [opened(1), opened(2)]

const states = async () =>
  Object.fromEntries((await purchasesOf(BUYER)).map(({ begunAt, state }) => [begunAt === first.begunAt ? 1 : 2, state]))

beforeEach(async () => {
  await storage.remove('unfinished_purchases')
  for (const purchase of [first, second]) await keep(purchase)
})

test('what has happened to a purchase counts until the buyer has read just that', async () => {
  const paid = await report(second, 'paid', { referenceId: 'a' })
  // Another tab opens the same page once more, which then speaks of a failure.
  await keep(second)
  expect(await report(second, 'declined')).toEqual(paid)
  const delivered = await report(paid, 'delivered')
  await noteRead(paid)
  expect(await states()).toEqual({ 1: 'open', 2: 'delivered' })
  await noteRead(delivered)
  // The first page for the same may still take money.
  expect(await states()).toEqual({ 1: 'open' })
})
