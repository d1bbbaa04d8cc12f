/*
 * Buys from the store in many ways and checks that each payment leads to one purchase, whatever is
 * refused, lost, delayed or left halfway. An order goes from an item through a question about its
 * price to a way to pay, then to the bank's page in a frame, and last to a purchase request. The
 * journeys break this chain at different points and look at the company's lists of payments and
 * purchases as well as at the screen. Several also cover coming back: after a reload, a lock, a
 * sign-out or a visit to another page.
 */
import { expect, type Page } from '@playwright/test'

import { notify } from '../server/areas/inbox/notify'
import { personNamed } from '../server/people'
import { journey } from './journey'
import { openStore } from './openStore'
import { press } from './press'
import { sendMessage } from './sendMessage'
import { signIn, signInAgain } from './signIn'
import { tapTwice } from './tapTwice'

/**
 * Routes are named with their method when an answer is arranged, but recorded calls have the path
 * alone, 'v1/services/payment'.
 */
const PAYMENT = 'POST v1/services/payment'
const PURCHASE = 'POST v1/services/purchase'
const SINGAPORE = { latitude: 1.29, longitude: 103.85 }

const amount = (page: Page) => page.getByRole('textbox', { name: 'Amount to pay' })
/**
 * Screens below the current one can stay in the document, and a click on a locator with two
 * matches fails. So only the visible button counts.
 */
const payNow = (page: Page) => page.getByRole('button', { name: 'Pay now' }).filter({ visible: true })
/**
 * The bank's page is in a frame, and its buttons decide the outcome: 'Pay', 'Fail' or 'Stay
 * silent'.
 */
const payment = (page: Page, answer: string) => page.frameLocator('iframe').getByRole('button', { name: answer })

/**
 * Goes from an item to the choice of a way to pay. The price is the text on the screen, such as
 * 'RM15.00', so a wrong one stops the journey here.
 */
async function confirmPrice(page: Page, price: string) {
  await press(page, 'Pay now')
  await expect(page.getByText(`Are you sure you want to pay ${price} for`)).toBeVisible()
  await press(page, 'Confirm')
  // While it fades, the question still takes every key.
  await expect(page.locator('[aria-modal]')).toHaveCount(0)
}

/**
 * Starts at the home of the store and ends at the bank's page, with nothing paid yet.
 */
async function orderCoffee(page: Page, price = 'RM15.00') {
  await press(page, /^Kopi Kita/)
  await confirmPrice(page, price)
  await press(page, /^FPX/)
}

journey('shows the store in one piece, with banners that say what they are for', async ({ page, control }) => {
  const { arrived, release } = control.hold('GET v1/services/getCategories')
  const transactions = page.getByRole('heading', { name: 'My Transactions' })
  await openStore(page)
  // Only once the request is known to wait does the missing heading mean anything. Before that it
  // could be missing because the page is still loading.
  await arrived
  await expect(transactions).toHaveCount(0)
  release()
  await expect(transactions).toBeVisible()
  await expect(page.getByRole('img', { name: 'Gift Vouchers' }).first()).toBeVisible()
})

journey('hides nothing that has come while its categories are asked for once more', async ({ page, control }) => {
  control.refuse('GET v1/services/getCategories', 'The shelves are being filled.')
  await openStore(page)
  const { arrived, release } = control.hold('GET v1/services/getCategories')
  await press(page, 'Try again')
  await arrived
  // This item doesn't come with the categories, so it must stay within reach while they are still
  // awaited.
  await press(page, /^Kopi Kita/)
  await expect(payNow(page)).toBeVisible()
  release()
  await press(page, 'Back')
  await expect(page.getByRole('button', { name: 'Gift Vouchers' })).toBeVisible()
})

journey('pays once for a gift card, and gets it in the end', async ({ page, company, control }) => {
  // The store may have sold things before, so the end is compared with this count.
  const bought = company.store.purchases.length
  await openStore(page)
  await press(page, 'Gift Vouchers')
  await press(page, /^Shopping/)
  await press(page, /^Pasar Gift Card/)
  await expect(page.getByRole('textbox', { name: 'Phone Number' })).not.toHaveValue('')
  await amount(page).fill('5.00')
  await expect(payNow(page)).toBeDisabled()
  // More than the maximum is brought down to it: 1500 becomes 1000.00. The price is then 5 less,
  // 995.00, just as 100 costs 95.00 further down.
  await amount(page).fill('1500')
  await expect(amount(page)).toHaveValue('1000.00')
  await confirmPrice(page, 'RM995.00')
  control.refuse(PAYMENT, 'The bank is closed.')
  await press(page, /^FPX/)
  await press(page, 'OK')
  // The request names the value of the card, 1000.00, and not the reduced price that the user
  // agreed to.
  expect(control.calls.findLast(({ path }) => path === 'v1/services/payment')?.body).toMatchObject({
    amount: '1000.00',
  })

  await press(page, 'Back')
  await amount(page).click()
  await amount(page).fill('100')
  await confirmPrice(page, 'RM95.00')
  // Two taps may start only one payment. The two calls counted below are the refused one and this
  // one.
  await tapTwice(page.getByRole('button', { name: /^Credit Card/ }).filter({ visible: true }))
  await payment(page, 'Fail').click()
  await expect(page.getByRole('heading', { name: 'Payment Failure' })).toBeVisible()
  expect(control.calls.filter(({ path }) => path === 'v1/services/payment')).toHaveLength(2)
  await press(page, 'Try again')
  await expect(amount(page)).toHaveValue('100.00')

  await confirmPrice(page, 'RM95.00')
  await press(page, /^FPX/)
  await expect(payment(page, 'Stay silent')).toBeVisible()
  // Escape asks whether to leave the payment. 'Cancel' stays, and the bank's page must still work
  // afterwards.
  await page.keyboard.press('Escape')
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click()
  // Two failures wait in line for the purchase. The card may have been handed over at the first,
  // so asking again must not buy another: the count at the end is just one higher.
  control.loseReply(PURCHASE)
  control.disconnect(PURCHASE)
  await payment(page, 'Pay').click()
  await expect(page.getByRole('heading', { name: 'Please try again later' })).toBeVisible()
  await press(page, 'Try again')
  await press(page, 'OK')

  // Not even a user who signs out loses what is paid.
  await page.reload()
  await page.getByRole('link', { name: 'Logout now' }).click()
  // After signing out the application no longer knows the user, so the full form is needed here
  // and not the short one.
  await signIn(page, 'aina')
  await expect(page.getByRole('status').getByText('Pasar Gift Card: Payment Successful')).toBeVisible()
  await press(page, 'More')
  await press(page, 'Store')
  await expect(page.getByRole('heading', { name: 'Payment Successful' })).toBeVisible()
  expect(company.store.purchases).toHaveLength(bought + 1)
  await press(page, 'Claim in Expense')
  await press(page, /^Client Meals/)
  const entered = () => page.getByRole('textbox').evaluateAll((fields) => fields.map((one) => Object(one).value))
  // The claim takes over what was paid, 95.00, and not the 100.00 on the card. It is polled
  // because the form may be filled in after it opens.
  await expect.poll(entered).toEqual(expect.arrayContaining(['Pasar Gift Card', '95.00']))
})

journey('uses what costs nothing', async ({ page, company, control }) => {
  await openStore(page)
  await press(page, 'Gift Vouchers')
  await press(page, /^Shopping/)
  await press(page, /^Groceries/)
  await amount(page).fill('15.00')
  await confirmPrice(page, 'RM0.00')
  await expect(page.getByRole('main').getByText('Your code is ready to use!')).toBeVisible()
  // With nothing to pay, the order skips the choice of a bank. The request still goes out with the
  // full amount and an empty bank.
  expect(control.calls.findLast(({ path }) => path === 'v1/services/payment')?.body).toMatchObject({
    amount: '15.00',
    bankId: '',
  })
  // The question still fades.
  await expect(page.locator('[aria-modal]')).toHaveCount(0)
  await page.keyboard.press('Escape')
  await expect(page.getByRole('heading', { name: 'Store', exact: true })).toBeVisible()

  await press(page, /^My Vouchers/)
  await press(page, 'Filter by Status')
  await press(page, 'Available')
  const groceries = page.getByRole('button', { name: /^Shopping Groceries/ }).filter({ visible: true })
  await groceries.click()
  await press(page, 'Mark as used')
  await press(page, 'Confirm')
  await expect(page.getByRole('button', { name: 'Used', exact: true })).toBeDisabled()
  await press(page, 'Back')
  await expect(page.getByRole('button', { name: /Kopi Kita Breakfast/ }).filter({ visible: true })).toBeVisible()
  await expect(groceries).toHaveCount(0)
  // The newest purchase comes first in this list.
  expect(company.store.purchases[0]).toMatchObject({ usedAt: expect.any(String) })

  // What was bought stays at hand, even if the store refuses to list it.
  await press(page, 'Back')
  control.refuse('GET v1/services/history', 'The till is closed.')
  await press(page, /^My Vouchers/)
  await expect(page.getByText('The till is closed.')).toBeVisible()
  await expect(groceries).toHaveCount(2)
})

journey('the store closes abroad, but not while somebody is paying', async ({ page }) => {
  // Does nothing until the lookup of the user's place arrives. Then the handler puts in the
  // function that lets that request go on.
  let tell = () => {}
  await page.route('**/development/geocode?*', async (route) => {
    await new Promise<void>((resolve) => (tell = resolve))
    await route.continue()
  })
  await openStore(page, SINGAPORE)
  await press(page, /^Kopi Kita/)
  await confirmPrice(page, 'RM15.00')
  // The place becomes known in the middle of an order. The payment has to run to its end, and only
  // closing the result brings the news that the store is shut.
  tell()
  await press(page, /^FPX/)
  await payment(page, 'Pay').click()
  await expect(page.getByRole('heading', { name: 'Payment Successful' })).toBeVisible()
  await press(page, 'Close')
  await expect(page.getByText('Only for use in Malaysia')).toBeVisible()
  await press(page, 'OK')
  await expect(page.getByRole('button', { name: 'Expenses', exact: true })).toBeVisible()
  await page.reload()
  await signInAgain(page)
  await expect(page.getByRole('button', { name: 'Expenses', exact: true })).toBeVisible()
})

journey('another order is another payment, while the first is on its way', async ({ page, company, control }) => {
  // The price is a whole number as text, '10', which the question shows as RM10.00.
  async function order(account: string, price: string) {
    await press(page, /^Helang Any Amount/)
    await amount(page).fill(price)
    await page.getByRole('textbox', { name: 'Account / Phone Number for Reload' }).fill(account)
    await confirmPrice(page, `RM${price}.00`)
    await press(page, /^FPX/)
  }
  await openStore(page)
  await press(page, 'Prepaid Reloads')
  await press(page, /^Helang/)
  control.disconnect(PURCHASE)
  await order('0121111111', '10')
  await payment(page, 'Pay').click()
  await expect(page.getByRole('heading', { name: 'Please try again later' })).toBeVisible()
  // Closing the failed result makes the application ask for the first purchase again. Holding that
  // request leaves it unsettled while the second order is made.
  const answer = control.hold(PURCHASE)
  await press(page, 'Close')
  await answer.arrived
  await press(page, 'Prepaid Reloads')
  await press(page, /^Helang/)
  await order('0192222222', '50')
  await payment(page, 'Pay').click()
  // The second result must not be mistaken for the first, which is still on its way.
  await expect(page.getByRole('main').getByText('RM 50.00')).toBeVisible()
  answer.release()
  await press(page, 'Close')
  // What was bought meanwhile is told to whoever comes back.
  await expect(page.getByRole('main').getByText('RM 10.00')).toBeVisible()
  // The two newest purchases. They are sorted because the held one may be recorded before or after
  // the other.
  const accounts = company.store.purchases.slice(0, 2).map(({ account }) => account)
  expect(accounts.sort()).toEqual(['0121111111', '0192222222'])
})

journey('a payment that nobody has heard of is looked at before the next one', async ({ page, company }) => {
  // The journey reads and changes this list directly. New payments are added at its end, so 0 is
  // the first order and 1 the second.
  const { payments } = company.store
  const question = page.getByText('You may have paid for this already', { exact: true })
  await openStore(page)
  await orderCoffee(page)
  await expect(payment(page, 'Pay')).toBeVisible()
  // By the bank's own application.
  Object.assign(payments[0] ?? {}, { isPaid: true })
  await page.reload()
  await signInAgain(page)
  await press(page, 'More', 'Store')
  await orderCoffee(page)
  await press(page, 'Look')
  await expect(page.getByRole('heading', { name: 'Payment Successful' })).toBeVisible()
  // Looking found the earlier payment and started no new one.
  expect(payments).toHaveLength(1)

  // Whoever has left a page knows what they do.
  await press(page, 'Close')
  await orderCoffee(page)
  await expect(payment(page, 'Pay')).toBeVisible()
  // Leaves the bank's page on purpose and picks another way to pay. The question still comes,
  // because the first attempt might yet be paid.
  await press(page, 'Back', 'OK', /^Credit Card/)
  await expect(question).toBeVisible()
  await press(page, 'Pay again')
  await payment(page, 'Pay').click()
  await expect(page.getByRole('heading', { name: 'Payment Successful' })).toBeVisible()
  // The first was paid outside the page, the second was left, and the third was paid after 'Pay
  // again'.
  expect(payments.map(({ isPaid }) => isPaid)).toEqual([true, false, true])
  // The bank takes the first one after all.
  Object.assign(payments[1] ?? {}, { isPaid: true })
  await press(page, 'Close')
  await orderCoffee(page)
  await press(page, 'Look')
  await expect(page.getByRole('heading', { name: 'Payment Successful' })).toBeVisible()
  // Money taken for the abandoned attempt has to yield a purchase too, so all three payments now
  // have one.
  expect(payments.filter(({ purchase }) => purchase)).toHaveLength(3)
  await press(page, 'Close')
  await orderCoffee(page)
  await expect(payment(page, 'Pay')).toBeVisible()

  // The lock has been due for long, and falls before the result can show.
  await page.clock.install()
  // Eleven minutes. The bank's page can still be used after them, so an open payment holds the
  // lock back, and it falls once the payment is done.
  await page.clock.fastForward('11:00')
  await payment(page, 'Pay').click()
  await signInAgain(page)
  await expect(page.getByRole('heading', { name: 'Payment Successful' })).toBeVisible()

  // A payment below what a message has opened doesn't hold it back.
  await press(page, 'Close', 'More', 'Store')
  await orderCoffee(page)
  await expect(payment(page, 'Pay')).toBeVisible()
  // Opens a leave request on top of the payment. The same eleven minutes now lock the application,
  // as the payment is no longer what the user sees.
  await sendMessage(company, 'aina', 'leave/1/4')
  await expect(page.getByText(/-00004/)).toBeVisible()
  await page.clock.fastForward('11:00')
  await signInAgain(page)
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()

  // Neither does a page that has nothing to do with the payment.
  await press(page, 'More', 'Store', /^Kopi Kita/)
  await confirmPrice(page, 'RM15.00')
  const news = {
    module: 'news',
    title: 'News',
    message: 'Read it',
    link: 'news/1/1',
    info: { url: '/pages/news/family-day' },
  }
  notify(company, personNamed(company.people, 'aina'), news, true)
  // This page is in a frame just as the bank's is, so a frame alone must not be taken for a
  // payment.
  await expect(page.locator('iframe')).toBeVisible()
  await page.clock.fastForward('11:00')
  await expect(page.getByText('Welcome Back')).toBeVisible()
})

journey('an order that is refused for its price goes out at the new one', async ({ page, control }) => {
  // Read anew for each answer, so a change shows the next time the featured items are fetched.
  let price = '13.00'
  await page.route('**/services/featured', async (route) => {
    const response = await route.fetch()
    // Only the list is altered. The server itself still asks for 15.00, which is why an order at
    // 13.00 is refused.
    await route.fulfill({ response, body: (await response.text()).replaceAll('15.00', price) })
  })
  await openStore(page)
  await orderCoffee(page, 'RM13.00')
  await expect(page.getByText('costs RM15.00, not RM13.00')).toBeVisible()
  price = '14.00'
  await press(page, 'OK', 'Back')
  await expect(page.getByRole('main').getByText('RM 14.00')).toBeVisible()
  await press(page, 'Pay now')
  const question = page.getByText('Are you sure you want to pay')
  await expect(question).toContainText('RM14.00')
  price = '15.00'
  // Coming back to the application fetches the prices again. The question has to go, since
  // agreeing to it would mean agreeing to a price that no longer holds.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await expect(question).toBeHidden()
  await expect(page.getByRole('main').getByText('RM 15.00')).toBeVisible()
  price = '14.00'
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await expect(page.getByRole('main').getByText('RM 14.00')).toBeVisible()
  // The old price is back, but the question that was closed must not return with it.
  await expect(question).toBeHidden()
  price = '15.00'
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await expect(page.getByRole('main').getByText('RM 15.00')).toBeVisible()
  await confirmPrice(page, 'RM15.00')
  await press(page, /^FPX/)
  await expect(payment(page, 'Pay')).toBeVisible()
  expect(control.calls.findLast(({ path }) => path === 'v1/services/payment')?.body).toMatchObject({ amount: '15.00' })
})

journey('what the store refuses is told once', async ({ page, control }) => {
  // Names match by part, so this finds 'My Transactions', which tells that the home of the store
  // is showing.
  const purchases = page.getByRole('heading', { name: 'Transactions' })
  await openStore(page)
  await orderCoffee(page)
  control.refuse(PURCHASE, 'The café is closed.')
  await payment(page, 'Pay').click()
  await expect(page.getByRole('heading', { name: 'The café is closed.' })).toBeVisible()
  // A different reason is news, so it has to be told even though the order was refused once
  // already.
  control.refuse(PURCHASE, 'The café has moved.')
  await press(page, 'Try again')
  await expect(page.getByText('The café has moved.')).toBeVisible()
  await press(page, 'OK')
  // It may have been handed over unheard.
  await expect(purchases).toBeVisible()
  control.refuse(PURCHASE, 'The café is closed.')
  // Going back to the home of the store asks for the purchase again, so listening starts before
  // that.
  const repeated = page.waitForResponse('**/v1/services/purchase')
  await press(page, 'Back')
  // Before this answer the text would be absent anyway. Only now does its absence show that a
  // reason already told isn't repeated.
  await repeated
  await expect(page.getByText('The café is closed.')).toHaveCount(0)

  // It is handed over in the end, and whoever has read that can buy another one.
  await press(page, /^My Vouchers/)
  // Returning to the home of the store tries once more. No refusal is left in line, so the
  // purchase succeeds.
  await press(page, 'Back')
  const result = page.getByRole('heading', { name: 'Payment Successful' })
  await expect(result).toBeVisible()
  await press(page, 'Close')
  await orderCoffee(page)
  await expect(payment(page, 'Pay')).toBeVisible()
  // The home of the store also tells it to whoever comes back to the application there.
  control.refuse(PURCHASE, 'The café is closed.')
  // One refusal is for the purchase after paying and one for the attempt that closing brings. The
  // attempt after those can succeed.
  control.refuse(PURCHASE, 'The café is still closed.')
  await payment(page, 'Pay').click()
  await press(page, 'Close')
  // The event may come before the home of the store is ready for it, so it is sent again whenever
  // the result hasn't shown within a second.
  await expect(async () => {
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    await expect(result).toBeVisible({ timeout: 1000 })
  }).toPass()

  // Nobody has heard why the next one fails, nor what it was.
  await press(page, 'Close')
  await press(page, /^Kopi Kita/)
  await confirmPrice(page, 'RM15.00')
  await press(page, /^FPX/)
  // The first attempt ends without a reason. The refusal that meets the next one is therefore new
  // to the user.
  control.disconnect(PURCHASE)
  await payment(page, 'Pay').click()
  await expect(page.getByRole('heading', { name: 'Please try again later' })).toBeVisible()
  control.refuse(PURCHASE, 'It was sold before.')
  await press(page, 'Close')
  // The user has moved on by now, so the message has to name the item as well as the reason.
  await expect(page.getByRole('alertdialog', { name: 'It was sold before.' })).toContainText('Kopi Kita Breakfast')
  await press(page, 'OK')
  await expect(purchases).toBeVisible()
})
