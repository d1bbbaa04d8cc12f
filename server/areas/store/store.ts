import { randomInt, randomUUID } from 'node:crypto'

import dayjs from 'dayjs'

import { writeTime } from '../../clock'
import { nextId } from '../../nextId'
import type { Person } from '../../people'
import { timestamp } from '../../requests/approvals'
import { refuse } from '../../routes'
import type { Product } from './catalogue'

/** What somebody wants to buy, at a price that the store agrees to. */
export interface Order {
  person: Person
  product: Product
  /** Before the discount. */
  price: number
  due: number
  /** Where credit goes. */
  account: string
}

export interface Purchase extends Order {
  id: number
  boughtAt: string
  code: string
  pin: string
  /** When the buyer marked it as used. */
  usedAt?: string
  /** When the partner took it. */
  redeemedAt?: string
}

export interface Payment {
  reference: string
  order: Order
  isPaid: boolean
  /** What it bought, once the application has asked for that. */
  purchase?: Purchase
}

export interface Store {
  /** How many are left of the products that can run out. */
  stock: Map<Product, number>
  payments: Payment[]
  /** The newest first. */
  purchases: Purchase[]
}

export const isSoldOut = ({ stock }: Store, product: Product) => stock.get(product) === 0

function refuseIfSoldOut(store: Store, product: Product) {
  if (isSoldOut(store, product)) throw refuse(`${product.title} is sold out.`)
}

function takeFromStock(store: Store, product: Product) {
  refuseIfSoldOut(store, product)
  const left = store.stock.get(product)
  if (left) store.stock.set(product, left - 1)
}

const digits = (count: number) => String(randomInt(10 ** count)).padStart(count, '0')

/** When a code can last be used. */
export const expiryOf = ({ days }: Product, boughtAt: string) =>
  days === undefined ? undefined : writeTime(dayjs(boughtAt).add(days, 'days').endOf('day'))

export function addPurchase({ purchases }: Store, order: Order, more?: Partial<Purchase>): Purchase {
  const { brings } = order.product
  const purchase: Purchase = {
    ...order,
    id: nextId(purchases),
    boughtAt: timestamp(),
    code: brings === 'credit' ? '' : `${digits(4)}-${digits(4)}-${digits(4)}`,
    pin: brings === 'pin' ? digits(6) : '',
    ...more,
  }
  purchases.unshift(purchase)
  return purchase
}

/** For an order that costs nothing. */
export function buyAtOnce(store: Store, order: Order): Purchase {
  takeFromStock(store, order.product)
  return addPurchase(store, order)
}

export function startPayment(store: Store, order: Order): Payment {
  refuseIfSoldOut(store, order.product)
  const payment = { reference: randomUUID(), order, isPaid: false }
  store.payments.push(payment)
  return payment
}

/** Takes the money, and the product from the stock with it: who has paid gets it, however late the application asks. */
export function pay(store: Store, payment: Payment) {
  if (payment.isPaid) return
  takeFromStock(store, payment.order.product)
  payment.isPaid = true
}

/** What a payment has bought. It is the same however often it is asked for, as an answer may get lost. */
export function purchaseFor(store: Store, person: Person, reference: string, productId: string): Purchase {
  const payment = store.payments.find((one) => one.reference === reference && one.order.person === person)
  if (!payment || String(payment.order.product.id) !== productId) {
    throw refuse('Unknown Payment', 400, { messageDesc: 'We have no such payment of yours for this product.' })
  }
  if (!payment.isPaid) throw refuse('Not Paid Yet', 400, { messageDesc: 'We have not received your payment.' })
  return (payment.purchase ??= addPurchase(store, payment.order))
}

export function markAsUsed(purchase?: Purchase) {
  if (!purchase) throw refuse('This voucher does not exist.')
  const { product, usedAt, redeemedAt } = purchase
  if (product.brings !== 'pin') throw refuse(`${product.title} cannot be marked as used.`)
  if (usedAt || redeemedAt) throw refuse('This voucher has already been used.')
  purchase.usedAt = timestamp()
}
