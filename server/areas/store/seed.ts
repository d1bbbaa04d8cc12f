/*
 * Builds a store with the stock counts of the catalogue, no payments and the past purchases of one
 * person. Each row is priced by priceAfterDiscount and stored by addPurchase, which new purchases
 * pass through too; what the row itself states, such as a code, replaces what addPurchase makes
 * up.
 */
import { now, writeTime } from '../../clock'
import { type Person, personNamed } from '../../people'
import { type Product, PRODUCTS } from './catalogue'
import { priceAfterDiscount } from './prices'
import { addPurchase, type Purchase, type Store } from './store'

const daysAgo = (days: number) => writeTime(now().subtract(days, 'days'))

type Row = [title: string, price: number, boughtDaysAgo: number, more?: Partial<Purchase>]

/** The oldest first. */
const AINA: Row[] = [
  // Expired unused.
  ['Pasar Gift Card', 5000, 400, { code: '4410-2275-9031' }],
  ['Dinner for Two', 12000, 40, { code: '7302-1186-4450', redeemedAt: daysAgo(33) }],
  ['Groceries, RM20 Off', 8000, 25, { code: '9913-0047-6628', pin: '502217', usedAt: daysAgo(20) }],
  ['Helang RM10', 1000, 12, { account: '012-345 6789' }],
  ['Kopi Kita Breakfast', 1500, 3, { code: '2856-7719-0342', pin: '640935' }],
]

function productTitled(title: string): Product {
  const product = PRODUCTS.find((one) => one.title === title)
  if (!product) throw new Error(`The store has no ${title}`)
  return product
}

export function createStore(people: Person[]): Store {
  // A product without a stock number stays out of the map and never runs out; one with 0 goes in,
  // since isSoldOut looks for exactly 0.
  const limited = PRODUCTS.flatMap((product): [Product, number][] =>
    product.stock === undefined ? [] : [[product, product.stock]],
  )
  const store: Store = { stock: new Map(limited), payments: [], purchases: [] }
  const person = personNamed(people, 'aina')
  // addPurchase puts each one in front, so rows from old to new leave the newest first.
  for (const [title, price, days, more] of AINA) {
    const product = productTitled(title)
    const order = { person, product, price, due: priceAfterDiscount(product, price), account: '' }
    addPurchase(store, order, { boughtAt: daysAgo(days), ...more })
  }
  return store
}
