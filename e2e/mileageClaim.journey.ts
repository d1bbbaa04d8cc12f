/*
 * Drives the mileage claim form as a user would and compares what it shows with what the server
 * has stored. The first journey works with rates in distance bands, the other two with a rate that
 * depends on the day of travel, which fillFuelMileage therefore leaves open. They share the
 * company's list of claims and the control, which refuses, holds or counts the requests for a
 * rate. A refusal has to be set before the step that asks for the rate.
 */
import { expect, type Page } from '@playwright/test'
import dayjs from 'dayjs'

import { choose } from './choose'
import { chooseDate } from './chooseDate'
import { choosePlace } from './choosePlace'
import { openClaimForm, submitClaim } from './claimForm'
import { journey } from './journey'
import { press } from './press'

async function enterPlace(page: Page, field: string, place: string) {
  await press(page, field)
  await choosePlace(page, place)
}

async function enterDate(page: Page, date: string) {
  await press(page, /^Travel From Date/)
  await chooseDate(page, date)
}

const today = dayjs().format('YYYY-MM-DD')
const lastYear = dayjs().subtract(8, 'months').format('YYYY-MM-DD')
/**
 * Method and path together, as the control wants them. The paths of recorded calls come without
 * the method, so they are compared with the end of this.
 */
const rates = 'GET v1/users/expenses/company-expense-policies/dynamic-rate'

/** All but the day, on which the rate depends. */
async function fillFuelMileage(page: Page) {
  await openClaimForm(page, /^Fuel Mileage/)
  await enterPlace(page, 'Travel From', 'Ipoh')
  await enterPlace(page, 'Travel To', 'Melaka')
  // The field takes tenths of a kilometre, so 1230 is shown as 123.0 km.
  await page.getByLabel('Total Distance (km)').fill('1230')
}

journey('claims a distance by its bands, with parking and toll', async ({ page, company }) => {
  await openClaimForm(page, /^Car Mileage/)
  await enterPlace(page, 'Travel Location', 'Ipoh')
  await enterDate(page, today)
  await page.getByLabel('Total Distance (km)').fill('2505')
  // 2505 is 250.5 km: 100 x 0.60 = 60.00, 100 x 0.50 = 50.00, and the remaining 50.5 x 0.40 =
  // 20.20.
  for (const line of ['0 - 100km x MYR 0.60', '100.0 - 200km x MYR 0.50', '> 200.0km x MYR 0.40', 'MYR 20.20']) {
    await expect(page.getByText(line, { exact: true })).toBeVisible()
  }
  await page.getByLabel('Parking').fill('500')
  await page.getByLabel('Toll').fill('250')
  // The bands give 130.20. Parking typed as 500 adds 5.00 and toll typed as 250 adds 2.50, which
  // makes 137.70.
  const total = page.getByText('MYR 137.70', { exact: true })
  await expect(total).toBeVisible()

  await press(page, /^Currency/)
  await press(page, /SGD/)
  await expect(page.getByText('SGD 192.85')).toBeVisible()
  await press(page, /^Vehicle Type/)
  await press(page, 'Motorcycle')
  await expect(page.getByText('No limit/rate set for this expense.')).toBeVisible()
  await press(page, 'OK')
  // Without a rate there is a dash in place of an amount, and submitting only brings the same
  // message again.
  await expect(page.getByText('SGD -').first()).toBeVisible()
  await press(page, 'Submit Claim')
  await expect(page.getByText('No limit/rate set for this expense.')).toBeVisible()
  await press(page, 'OK')

  await choose(page, page.getByRole('button', { name: /^Vehicle Type/ }), 'Car')
  await press(page, /^Currency/)
  await press(page, /MYR/)
  await expect(total).toBeVisible()
  await submitClaim(page)
  await press(page, 'OK')
  await expect(page.getByRole('heading', { name: 'My Requests' })).toBeVisible()
  // The newest claim is the last one. Its total is in cents, so 13770 is MYR 137.70.
  expect(company.expenses.claims.at(-1)).toMatchObject({ expenses: [{ total: 13770, date: today }] })
})

journey('asks for the rate of an older day, and sends nothing without one', async ({ page, company, control }) => {
  const asked = () => control.calls.filter(({ path }) => rates.endsWith(path)).length
  // Taken before anything is filled in, to show later that no claim was added.
  const { length } = company.expenses.claims
  await fillFuelMileage(page)
  await expect(page.getByRole('button', { name: /^Currency/ })).toBeDisabled()
  await enterDate(page, today)
  await expect(page.getByText('123.0 km x MYR 0.80')).toBeVisible()
  // The rate for today is shown without a request of its own.
  expect(asked()).toBe(0)

  await enterDate(page, dayjs().subtract(3, 'years').format('YYYY-MM-DD'))
  await press(page, 'OK')
  expect(asked()).toBe(1)
  await press(page, 'Submit Claim')
  await expect(page.getByText('No limit/rate set for this expense.')).toBeVisible()
  await press(page, 'OK')
  // Submitting without a rate asks for it once more before giving up, hence the second call.
  expect(asked()).toBe(2)
  expect(company.expenses.claims).toHaveLength(length)

  // The same day again is another try.
  for (const refusal of ['The rates are being changed.', 'The rates are still being changed.']) {
    control.refuse(rates, refusal)
    await enterDate(page, lastYear)
    await expect(page.getByText(refusal)).toBeVisible()
    await press(page, 'OK')
  }
  await expect(page.getByText('MYR -').first()).toBeVisible()
  await press(page, 'Submit Claim')
  // Both refusals are used up, so this submission gets the rate: 123.0 x 0.60 = 73.80. The new
  // amount is shown for confirmation before the claim is sent.
  await expect(page.getByRole('alertdialog')).toContainText('MYR 73.80')
  await press(page, 'OK')
  await submitClaim(page)
  await press(page, 'OK')
  expect(company.expenses.claims.at(-1)).toMatchObject({ expenses: [{ total: 7380, date: lastYear }] })
  await press(page, /^Fuel Mileage.*MYR 73.80/)
  await expect(page.getByText('123.0 km x MYR 0.60')).toBeVisible()
})

journey('claims nothing as long as nobody knows the price', async ({ page, company, control }) => {
  const { length } = company.expenses.claims
  await fillFuelMileage(page)
  control.refuse(rates, 'The rates are being changed.')
  await enterDate(page, lastYear)
  await press(page, 'OK', 'Save', 'Yes', 'OK')
  // Opening the draft asks for the rate again, and this refusal keeps it unknown.
  control.refuse(rates, 'The rates are being changed.')
  // The draft says when it was saved, and no amount.
  await press(page, /^Fuel Mileage.* \d{4}$/, 'OK')

  const { arrived, release } = control.hold(rates)
  await press(page, 'Submit Claim')
  await arrived
  // The user leaves while the rate is still on its way. When it arrives after that, it must not
  // complete the submission.
  await page.keyboard.press('Escape')
  // Listens before the release, or the answer could pass unnoticed.
  const answered = page.waitForResponse(/dynamic-rate/)
  release()
  await answered
  await press(page, 'Back', 'My Requests')
  await expect(page.getByRole('button', { name: /^Client Meals/ }).first()).toBeVisible()
  expect(company.expenses.claims).toHaveLength(length)
})
