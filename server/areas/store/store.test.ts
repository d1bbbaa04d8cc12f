/*
 * Drives the store over its HTTP routes, as a buyer's application would. The usual path is an
 * order, a POST to the payment page, a purchase with the reference and a look into the history; an
 * order that costs nothing is complete after the first step. The cases count on seeded data: the
 * ids of products, a single dinner left in stock, and aina's purchases 3 and 5.
 */
import { testServer } from '../../testServer'

const server = testServer()

const HELANG = '1'
const BREAKFAST = '5'
const DINNER = '6'
const GIFT_CARD = '8'
const GROCERIES = '9'
/**
 * Aina's purchases by id, which here is their place in the seed: the groceries voucher, used 20
 * days ago, and the breakfast, still unused.
 */
const USED = 3
const AVAILABLE = 5

/**
 * Cases spread their own fields over these, so they name just what they change. An empty bankId,
 * for instance, takes away the way to pay.
 */
const usual = { userMSISDN: '012-345 6789', account_number: '', bankId: '2' }
const dinner = { productId: DINNER, amount: '120.00' }

/** The one element of the store's reply. */
async function ask(token: string, route: string, body?: object) {
  // Only the first space is replaced, so 'GET history' turns into 'GET v1/services/history'. The
  // pattern takes element 0 of the list in which these routes answer.
  const { 0: reply } = await server.call(route.replace(' ', ' v1/services/'), { token, body })
  return reply
}

const order = (token: string, body: object) => ask(token, 'POST payment', { ...usual, ...body })
const purchase = (token: string, productId: string, referenceId: string) =>
  ask(token, 'POST purchase', { productId, referenceId })
const history = async (token: string) => (await ask(token, 'GET history')).data

/** The page that takes the money, and the name under which it tells how that went. */
async function startPayment(token: string, body: object) {
  // The last part of the page's address is the payment's reference, which POST purchase wants
  // later.
  const { topupurl, skipPayment } = (await order(token, body)).data
  return { topupurl, skipPayment, referenceId: topupurl.split('/').pop() }
}

/** What a tap on "Pay" does. */
const pay = async (address: string) => (await fetch(address, { method: 'POST' })).json()

// The cap shows between two rows of the same product: RM33.33 loses 3.33, while RM100.00 loses no
// more than 5.00.
test.each([
  ['a lower price', { productId: HELANG, amount: '10.00', account_number: '0123456789' }, '9.00'],
  ['a percentage', { productId: GIFT_CARD, amount: '33.33' }, '30.00'],
  ['a percentage with a cap', { productId: GIFT_CARD, amount: '100.00' }, '95.00'],
  ['a cap on a fixed price', { productId: '10', amount: '200.00' }, '195.00'],
  ['a fixed discount', { productId: GROCERIES, amount: '1000.00' }, '980.00'],
  ['no discount', { productId: BREAKFAST, amount: '15.00' }, '15.00'],
])('with %s, the page asks for what the purchase then names', async (_, body, due) => {
  const token = await server.signIn('farid')
  const { referenceId, topupurl, skipPayment } = await startPayment(token, body)
  expect(skipPayment).toBe(0)
  expect(await (await fetch(topupurl)).text()).toContain(`RM${due}`)
  // Without this step the purchase below would be refused as not paid yet.
  await pay(topupurl)
  const { data } = await purchase(token, body.productId, referenceId)
  expect(data).toMatchObject({ originalAmount: body.amount, amount: due, discountedAmount: due })
  // An expected array must match in length as well, so this also proves that just one purchase was
  // made.
  expect(await history(token)).toMatchObject([{ id: data.id, amount: due }])
})

test.each([
  ['a discount above the amount', { productId: GROCERIES, amount: '15.00', bankId: '' }],
  ['a product that is free', { productId: '7', amount: '0.00' }],
])('%s is bought without a payment', async (_, body) => {
  const token = await server.signIn('farid')
  // The order itself answers with the purchase. Groceries at RM15.00 less RM20 come to 0.00, not
  // to a negative amount, and then even an empty bankId will do.
  const { data } = await order(token, body)
  expect(data).toMatchObject({ skipPayment: 1, originalAmount: body.amount, discountedAmount: '0.00' })
  expect(await history(token)).toMatchObject([{ id: data.id, voucher: data.voucher }])
})

test('an order at another price, or without what it needs, is refused in words', async () => {
  const token = await server.signIn('farid')
  // '1,000.01' is read as a number, comma and all, and fails on the range; 'ten' is no number,
  // hence its different message.
  const refusals: [body: object, message: string][] = [
    [{ productId: HELANG, amount: '9.00' }, 'Helang RM10 costs RM10.00, not RM9.00.'],
    [{ productId: GIFT_CARD, amount: '9.99' }, 'Please enter an amount from RM10.00 to RM1,000.00.'],
    [{ productId: GIFT_CARD, amount: '1,000.01' }, 'Please enter an amount from RM10.00 to RM1,000.00.'],
    [{ productId: GIFT_CARD, amount: 'ten' }, 'Please enter an amount such as 1000.00.'],
    [{ productId: GIFT_CARD, amount: '100', bankId: '' }, 'Please choose how to pay RM95.00.'],
    [{ productId: HELANG, amount: '10', account_number: ' ' }, 'Please enter an account number.'],
    [{ productId: BREAKFAST, amount: '15', userMSISDN: '01234567 ' }, 'Please enter a valid phone number.'],
    [{ productId: '4', amount: '50', account_number: '1' }, 'Kancil RM50 is sold out.'],
    [{ productId: '99', amount: '10' }, 'This product is not sold any more.'],
  ]
  for (const [body, message] of refusals) expect(await order(token, body)).toMatchObject({ status: 400, message })
  // A refused order leaves neither a payment nor a purchase behind.
  expect(server.company.store.payments).toEqual([])
  expect(await history(token)).toEqual([])
})

test('a payment buys once, for the one who paid, and only once it is paid', async () => {
  const [token, other] = [await server.signIn('farid'), await server.signIn('aina')]
  const { referenceId, topupurl } = await startPayment(token, dinner)
  expect(await purchase(token, DINNER, referenceId)).toMatchObject({
    status: 400,
    message: 'Not Paid Yet',
    messageDesc: expect.any(String),
  })

  await pay(topupurl)
  // Somebody else's payment and a payment for another product get the same answer, even now that
  // the money is in.
  expect((await purchase(other, DINNER, referenceId)).message).toBe('Unknown Payment')
  expect((await purchase(token, BREAKFAST, referenceId)).message).toBe('Unknown Payment')
  const first = await purchase(token, DINNER, referenceId)
  expect(first).toMatchObject({ status: 200, data: { voucher: expect.stringMatching(/\d/), used: 0 } })
  // The payment remembers its purchase, so asking again yields the same voucher and no second
  // entry in the history.
  expect(await purchase(token, DINNER, referenceId)).toEqual(first)
  expect(await history(token)).toHaveLength(1)
})

test('who comes too late for the last one does not pay', async () => {
  const token = await server.signIn('farid')
  // Both can start, because a started payment reserves nothing; the stock goes down in pay.
  const [quick, slow] = [await startPayment(token, dinner), await startPayment(token, dinner)]
  expect((await pay(quick.topupurl)).status).toBe(200)
  expect((await pay(slow.topupurl)).message).toBe('Dinner for Two is sold out.')
  // The refused payment was never marked as paid, so no purchase can come of it.
  expect((await purchase(token, DINNER, slow.referenceId)).message).toBe('Not Paid Yet')
  expect((await purchase(token, DINNER, quick.referenceId)).status).toBe(200)

  const { products } = (await ask(token, 'GET getProducts/3')).data
  expect(products.map(({ outOfStock }: Record<string, unknown>) => outOfStock)).toEqual([false, true, false])
})

test('a voucher with a PIN is marked as used once, by its owner', async () => {
  const [token, other] = [await server.signIn('aina'), await server.signIn('farid')]
  const redeem = (by: string, id: number) => ask(by, 'POST redeem', { id })
  const state = async () => (await ask(token, `GET transaction/${AVAILABLE}`)).data
  // Another person's voucher is refused and stays as it was.
  expect((await redeem(other, AVAILABLE)).status).toBe(400)
  expect(await state()).toMatchObject({ used: 0, usedDate: null })

  expect((await redeem(token, AVAILABLE)).status).toBe(200)
  const used = await state()
  expect(used).toMatchObject({ used: 1, usedDate: expect.any(String), redeemedDate: null })
  // One was used just now, the other in the seed; both refuse in the same words.
  for (const id of [AVAILABLE, USED]) {
    expect((await redeem(token, id)).message).toBe('This voucher has already been used.')
  }
  // The refused second try must not move usedDate.
  expect(await state()).toEqual(used)
})

test("the store refuses in a list, but for a purchase that isn't the user's own", async () => {
  const token = await server.signIn('farid')
  server.control.refuse('GET v1/services/featured', 'We are taking stock.')
  expect(await ask(token, 'GET featured')).toMatchObject({ status: 400, message: 'We are taking stock.' })
  // This reply is a plain object rather than a list, so ask, which takes element 0, could not read
  // it.
  expect(await server.call(`GET v1/services/transaction/${AVAILABLE}`, { token })).toMatchObject({
    status: 404,
    message: 'This purchase does not exist.',
  })
})
