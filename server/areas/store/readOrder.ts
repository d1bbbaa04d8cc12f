import type { Person } from '../../people'
import { refuse, text } from '../../routes'
import { readCents } from '../expenses/money'
import { type Product, PRODUCTS } from './catalogue'
import { priceAfterDiscount, ringgit } from './prices'
import type { Order } from './store'

/** The ways to pay: credit card and FPX. */
const BANKS = ['2', '16']

function readPrice({ title, price }: Product, amount: unknown): number {
  // The application may send the highest amount as it has got it: "1,000.00".
  const cents = readCents(text(amount).replace(',', ''))
  if (Number.isNaN(cents)) throw refuse('Please enter an amount such as 1000.00.')
  if (typeof price === 'number') {
    if (cents !== price) throw refuse(`${title} costs ${ringgit(price)}, not ${ringgit(cents)}.`)
  } else if (cents < price.from || cents > price.to) {
    throw refuse(`Please enter an amount from ${ringgit(price.from)} to ${ringgit(price.to)}.`)
  }
  return cents
}

/** What was sent as an order. Refuses what the store doesn't sell like this. */
export function readOrder(person: Person, body: Record<string, unknown>): Order {
  const product = PRODUCTS.find(({ id }) => String(id) === text(body.productId))
  if (!product) throw refuse('This product is not sold any more.')
  const price = readPrice(product, body.amount)
  const due = priceAfterDiscount(product, price)
  const account = text(body.account_number).trim()
  if (text(body.userMSISDN).trim().length < 9) throw refuse('Please enter a valid phone number.')
  if (product.brings === 'credit' && !account) throw refuse('Please enter an account number.')
  if (due > 0 && !BANKS.includes(text(body.bankId))) throw refuse(`Please choose how to pay ${ringgit(due)}.`)
  return { person, product, price, due, account }
}
