/*
 * Follows expense claims from the form to the server: one filled in by hand, one saved as a draft
 * with a picture and a trip, and one that starts from a purchase in the store. Shared helpers fill
 * in the receipt and attach the picture. Each journey checks both the list that the user sees and
 * the last claim in the server's records. Refused and held answers are arranged just before the
 * step that sends the request.
 */
import { expect, type Page } from '@playwright/test'
import dayjs from 'dayjs'

import { Status } from '../server/requests/approvals'
import { chooseDate } from './chooseDate'
import { submitClaim } from './claimForm'
import { journey } from './journey'
import { openModule } from './openModule'
import { openScene } from './openScene'
import { press } from './press'
import { search } from './search'
import { signIn, signInAgain } from './signIn'

const today = dayjs().format('YYYY-MM-DD')
const picture = (page: Page) => page.getByRole('button', { name: 'medical-card.png', exact: true })

async function fillReceipt(page: Page) {
  await press(page, 'Receipt Date')
  await chooseDate(page, today)
  await page.getByLabel('Receipt Number').fill('INV-7')
  await page.getByLabel('Merchant Name').fill('Kedai Buku Cahaya')
  // The amount is typed in hundredths: 4550 is shown as 45.50 and stored as a total of 4550.
  await page.getByLabel('Amount').fill('4550')
  await page.getByLabel('Description').fill('Reference books')
}

async function addPicture(page: Page) {
  await press(page, /^Upload Attachment/)
  const chooser = page.waitForEvent('filechooser')
  await press(page, 'Choose From Library')
  // The path is relative to the directory in which the tests are started.
  await (await chooser).setFiles('server/pages/pictures/medical-card.png')
  // Returns only when the picture is in the form, so that a claim sent right afterwards includes
  // it.
  await expect(picture(page)).toBeVisible()
}

journey('claims a receipt, and finds it among the requests', async ({ page, company, control }) => {
  await openModule(page, 'aina', 'Expenses')
  await press(page, 'Submit Expense')
  await press(page, 'Search')
  await search(page, 'certif', /^Client Meals/)
  await press(page, /^Training and Certification/)
  await fillReceipt(page)
  await submitClaim(page)
  // The form reports one missing entry at a time, in this order, and the next message comes only
  // after the OK.
  for (const missing of ['Project Code is required', 'Attachment is required']) {
    await expect(page.getByText(missing)).toBeVisible()
    await press(page, 'OK')
  }
  await page.getByLabel('Project Code').fill('MKT-2210')
  await addPicture(page)
  // The gateway turns the claim away for its size. As that is a certain refusal, the next question
  // must not warn that the claim may have been sent before.
  control.refuseAtGateway('POST v1/users/expenses/requests', 413)
  await submitClaim(page)
  await expect(page.getByText('The files are too large to be sent.')).toBeVisible()
  await press(page, 'OK', 'Submit Claim')
  await expect(page.getByRole('alertdialog').or(page.getByRole('dialog'))).not.toContainText('sent before')
  await press(page, 'Cancel')
  const { arrived, release } = control.hold('POST v1/users/expenses/requests')
  await submitClaim(page)
  // From here the claim is with the server and its answer is held back, which is the moment in
  // which leaving the form would do harm.
  await arrived
  // Whoever could discard the form now would send the claim a second time.
  await page.keyboard.press('Escape')
  release()
  await expect(page.getByText('Expense has been submitted for review.')).toBeVisible()
  await expect(page.getByText('Your changes will be discarded')).toBeHidden()
  await press(page, 'OK')

  await expect(page.getByRole('heading', { name: 'My Requests' })).toBeVisible()
  const { id } = company.expenses.claims.at(-1)!
  // Allows for zeros in front of the id, and the word boundary keeps it from matching a longer
  // number: 12 fits "-0012" but not "-00123".
  const claim = page.getByRole('button', { name: new RegExp(`^Training and Certification.*-0*${id}\\b.*MYR 45.50`) })
  await expect(claim).toContainText('Pending')
  expect(company.expenses.claims.at(-1)).toMatchObject({
    expenses: [{ total: 4550, date: today, receiptNumber: 'INV-7', extraValues: ['MKT-2210', ''], attachments: [{}] }],
  })
  // Back leads to the menu of the module, and not into the form that has been sent.
  await press(page, 'Back')
  await expect(page.getByRole('heading', { name: 'Manage Expenses' })).toBeVisible()
})

journey('keeps a draft with a picture and a trip, and sends it after a restart', async ({ page, company, control }) => {
  const trip = company.travel.trips.find(({ status }) => status === Status.approved)!
  // The trip is not approved while the form opens and becomes so only afterwards. The choice of
  // trips therefore has to ask the server later, and is refused once before it succeeds.
  trip.status = Status.pending
  await openModule(page, 'aina', 'Expenses')
  await press(page, 'Submit Expense')
  await press(page, /^Fees for Conferences/)
  await expect(page.getByLabel('Merchant Name')).toBeVisible()
  trip.status = Status.approved
  control.refuse('GET v1/users/travel/request/approved', 'The travel desk is closed.')
  await press(page, 'Travel Request', 'Try again', /^TR-.*Bangkok/)
  await fillReceipt(page)
  await addPicture(page)
  await press(page, 'Save')
  await press(page, 'Yes')
  await press(page, 'OK')
  const draft = page.getByRole('button', { name: /^Fees for Conferences.*Saved on.*RM 45.50$/ })
  await expect(draft).toBeVisible()

  await page.reload()
  await signInAgain(page)
  await press(page, 'Expenses')
  await press(page, 'Drafts')
  // Opening the draft asks for the approved trips again. Holding that answer gives the user time
  // to go back before the form can appear.
  const { arrived, release } = control.hold('GET v1/users/travel/request/approved')
  await draft.click()
  await arrived
  await page.keyboard.press('Escape')
  // Nothing opens for a user who has gone back.
  await Promise.all([page.waitForResponse(/travel\/request\/approved/), release()])
  // This press works only if the user is still on the menu, so it also shows that the late answer
  // has opened nothing.
  await press(page, 'Drafts')
  await draft.click()
  await expect(picture(page)).toBeVisible()
  await submitClaim(page)
  await press(page, 'OK')
  await expect(page.getByRole('heading', { name: 'My Requests' })).toBeVisible()
  // The empty objects ask only that a trip and exactly one attachment are there, whatever they
  // contain.
  expect(company.expenses.claims.at(-1)).toMatchObject({
    expenses: [{ total: 4550, merchantName: 'Kedai Buku Cahaya', trip: {}, attachments: [{}] }],
  })

  // Once the claim has been sent, its draft must be gone.
  await press(page, 'Back')
  await press(page, 'Drafts')
  await expect(page.getByRole('main').getByText('Nothing is here yet')).toBeVisible()
})

journey('claims a purchase in the store, and comes back to the main screen', async ({ page, company }) => {
  await page.goto('/')
  await signIn(page, 'aina')
  await expect(page.getByRole('button', { name: 'Expenses', exact: true })).toBeVisible()
  // These props stand for a purchase: its title becomes the merchant, and the discounted amount
  // the sum of the claim.
  await openScene(page, 'ExpensePolicyListContainer', {
    expense_request_type: {
      api: 'get_requests',
      requestedSummary: 'get_request_detail',
      header_text: 'My Requests',
      request_type_id: 1,
      isRedirectedFromVoucherPurchase: true,
      item: { title: 'Coffee voucher' },
      transaction: { discountedAmount: '18.90' },
    },
  })
  await press(page, /^Car Mileage/)
  await expect(page.getByText('Please select a supported expense policy')).toBeVisible()
  await press(page, 'OK')
  await press(page, /^Client Meals/)
  // Sent without any entry by hand, so amount, merchant and date all have to come from the
  // purchase.
  await submitClaim(page)
  await press(page, 'OK')
  await expect(page.getByRole('button', { name: /^Client Meals.*MYR 18.90/ })).toBeVisible()
  expect(company.expenses.claims.at(-1)).toMatchObject({ expenses: [{ merchantName: 'Coffee voucher', date: today }] })
  // A single step back has to reach the main screen, as the user did not come through the menu of
  // the expenses.
  await press(page, 'Back')
  await expect(page.getByRole('button', { name: 'Expenses', exact: true })).toBeVisible()
})
