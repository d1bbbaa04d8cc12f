/*
 * Checks the rules by which a purchase moves from state to state, how long it is kept, when it
 * stands in the way of another, what counts as a refusal, and which orders are the same. Purchases
 * are built by `storePurchase` from partial data, as they would be when read from the device.
 */
import { afterEvent, isInTheWay, isKept, isRefusal, isSameOrder, type PurchaseEvent, storePurchase } from './Purchase'

const DAY = 24 * 60 * 60 * 1000
const begun = { begunAt: Date.now(), state: 'open', item: { id: 5 }, originalAmount: '15.00' }

/**
 * Each history starts from "open". The repeated refusal, for example, runs through paid, refused
 * and stuck, and then stays stuck, so that the buyer isn't told twice.
 */
const histories: [what: string, events: PurchaseEvent[], state: string][] = [
  ['a page that says nothing', [], 'open'],
  ['a payment that succeeds right after it has failed', ['declined', 'paid'], 'paid'],
  ['a page that speaks of a failure after the payment', ['paid', 'declined'], 'paid'],
  ['a refusal that nobody has read', ['paid', 'refused'], 'refused'],
  ['a refusal that comes once more', ['paid', 'refused', 'read', 'refused'], 'stuck'],
  ['a change of mind of the store', ['paid', 'refused', 'read', 'delivered'], 'delivered'],
  ['a refusal of what is handed over', ['paid', 'delivered', 'refused'], 'delivered'],
  ['the end', ['paid', 'delivered', 'read', 'delivered'], 'settled'],
  ['a read screen that says that the store still owes it', ['paid', 'read'], 'paid'],
]
test.each(histories)('%s', (_, events, state) => {
  expect(events.reduce((purchase, event) => afterEvent(purchase, event), storePurchase(begun)).state).toBe(state)
})

// The two flags are `isKept` and `isInTheWay`. Age ends the keeping of an open page, but for a
// stuck refusal it only ends the reminder.
test.each([
  ['a page that was just left', {}, true, true],
  ['a page of last week', { begunAt: Date.now() - 8 * DAY }, false, true],
  ['a payment of last month', { state: 'paid', referenceId: 'a', begunAt: Date.now() - 30 * DAY }, true, true],
  ['a refusal of last month', { state: 'stuck', referenceId: 'a', begunAt: Date.now() - 30 * DAY }, true, false],
  ['a payment that an older version has kept', { state: undefined, begunAt: undefined, referenceId: 'a' }, true, true],
  ['a refusal that it has kept', { isRefused: true, begunAt: undefined, referenceId: 'a' }, true, false],
])('%s', (_, fields, kept, inTheWay) => {
  const purchase = storePurchase({ ...begun, ...fields })
  expect([isKept(purchase), isInTheWay(purchase)]).toEqual([kept, inTheWay])
})

// Without a status, 500 is assumed, so a list that says nothing is no refusal. 401 is none either,
// as signing in again may help.
test.each([
  ['a refusal of the store', { status: 400, isInList: true }, true],
  ['a busy store', { status: 500, isInList: true }, false],
  ['a list that says nothing', { isInList: true }, false],
  ['a page that is gone', { status: 404 }, true],
  ['a session that is over', { status: 401 }, false],
  ['silence', undefined, false],
])('%s is a refusal: %s', (_, body, isRefused) => {
  expect(isRefusal({ ok: false, body, message: '' })).toBe(isRefused)
})

test.each([
  ['one number, written in two ways', { account: '+60 12-345 6789' }, true],
  ['another number', { account: '012-345 6780' }, false],
  ['another buyer', { account: '0123456789', buyer: 8 }, false],
  ['another price of the store', { account: '0123456789', originalAmount: '16.00' }, true],
  [
    'another amount of the buyer',
    { account: '0123456789', originalAmount: '16.00', item: { id: 5, isDynamicAmount: 1 } },
    false,
  ],
])('%s, is the same order: %s', (_, fields, isSame) => {
  // The account "0123456789" loses its leading 0, and "+60 12-345 6789" its sign, blanks, dash and
  // 60, so both compare as "123456789".
  const order = { ...begun, buyer: 7, account: '0123456789' }
  expect(isSameOrder(storePurchase({ ...order, ...fields }), storePurchase(order))).toBe(isSame)
})
