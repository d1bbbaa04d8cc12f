/*
 * Fills in three kinds of allowance claim and compares what the screen shows with the claim that
 * the company then holds. A period includes its first and its last day, and stored totals are in
 * hundredths, so MYR 90.00 is 9000. Each journey waits until the sent claim stands in the list
 * before it reads the newest one with at(-1); without that wait it could read the claims too
 * early.
 */
import { expect, type Page } from '@playwright/test'
import dayjs from 'dayjs'

import { chooseDate } from './chooseDate'
import { choosePlace } from './choosePlace'
import { openClaimForm, submitClaim } from './claimForm'
import { journey } from './journey'
import { press } from './press'
import { signInAgain } from './signIn'

/**
 * A negative number lies in the past: on 10 May, -3 gives the 7th, written as the claim's
 * date_from is.
 */
const dayFromNow = (days: number) => dayjs().add(days, 'days').format('YYYY-MM-DD')
/**
 * Exact, because "2" would otherwise match each text that has a 2 in it.
 */
const duration = (page: Page, days: number) => page.getByRole('main').getByText(String(days), { exact: true })
const total = (page: Page, amount: string) => page.getByText(amount, { exact: true })

async function enterDate(page: Page, field: string, date: string) {
  await press(page, field)
  await chooseDate(page, date)
}

async function enterPlace(page: Page, place: string) {
  await press(page, 'Travel Location')
  await choosePlace(page, place)
}

journey('claims fewer days than it was away', async ({ page, company }) => {
  await openClaimForm(page, /^Meal Allowance/)
  await submitClaim(page)
  // One attempt brings up the three messages in turn, and each has to be closed with "OK".
  for (const fault of ['Travel location', 'start date', 'end date']) {
    await expect(page.getByText(new RegExp(`^Please .*${fault}$`))).toBeVisible()
    await press(page, 'OK')
  }
  await enterPlace(page, 'Ipoh')
  await enterDate(page, 'Start Date', dayFromNow(-3))
  await enterDate(page, 'End Date', dayFromNow(-4))
  await expect(page.getByText('End date should not be less than start date')).toBeVisible()
  await press(page, 'OK')
  await enterDate(page, 'End Date', dayFromNow(-1))
  // From three days ago to yesterday makes 3 days at 45.00. The dates also set the upper limit, so
  // the number can only go down: 2 days make 90.00, while the start date stays.
  await expect(total(page, 'MYR 135.00')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Increase' })).toBeDisabled()
  await press(page, 'Decrease')
  await expect(duration(page, 2)).toBeVisible()
  await expect(total(page, 'MYR 90.00')).toBeVisible()
  await submitClaim(page)
  await press(page, 'OK')

  await expect(page.getByRole('button', { name: /^Meal Allowance.*MYR 90.00/ })).toBeVisible()
  expect(company.expenses.claims.at(-1)).toMatchObject({
    expenses: [{ total: 9000, fields: { duration: 2, date_from: dayFromNow(-3), travel_to: 'Ipoh' } }],
  })
})

journey('claims the official days of a trip', async ({ page, company }) => {
  await openClaimForm(page, /^Overseas Allowance/)
  await expect(page.getByRole('button', { name: 'Start Date' })).toBeDisabled()
  await press(page, 'Travel Request')
  await press(page, /Kota Kinabalu/)
  // The travel request has filled in the date, and the field stays locked.
  await expect(page.getByRole('button', { name: /^Start Date, \d/ })).toBeDisabled()
  await expect(total(page, 'MYR 600.00')).toBeVisible()
  await press(page, /^Currency/)
  await press(page, /USD/)
  // Before the list has faded.
  await submitClaim(page)
  await press(page, 'OK')
  // The four days made 600.00 at 150.00 each; 133.32 is four times 33.33.
  await expect(page.getByRole('button', { name: /^Overseas Allowance.*USD 133.32.*Pending/ })).toBeVisible()
  expect(company.expenses.claims.at(-1)).toMatchObject({ expenses: [{ total: 13332, fields: { duration: 4 } }] })
})

journey('keeps what was spent in a draft, and sends it after a restart', async ({ page, company }) => {
  await openClaimForm(page, /^Hosting Allowance/)
  await enterPlace(page, 'Kuala Lumpur')
  await enterDate(page, 'Start Date', dayFromNow(-1))
  await enterDate(page, 'End Date', dayFromNow(-1))
  await expect(total(page, 'MYR 200.00')).toBeVisible()
  // The digits count as hundredths: 18550 becomes 185.50, and that is claimed in place of the
  // 200.00.
  await page.getByLabel('Amount').fill('18550')
  await page.getByLabel('Merchant Name').fill('Restoran Seri Melur')
  await press(page, 'Save')
  await press(page, 'Yes')
  await press(page, 'OK')

  // Empties the page's memory, so that the amount and the merchant have to come back from the
  // saved draft.
  await page.reload()
  await signInAgain(page)
  await press(page, 'Expenses')
  await press(page, 'Drafts')
  await press(page, /^Hosting Allowance.*185.50$/)
  await page.getByLabel('Receipt Number').fill('INV-7')
  await press(page, /^Upload Attachment/)
  const chooser = page.waitForEvent('filechooser')
  await press(page, 'Choose From Library')
  await (await chooser).setFiles('server/pages/pictures/medical-card.png')
  await submitClaim(page)
  await press(page, 'OK')
  await expect(page.getByRole('button', { name: /^Hosting Allowance.*MYR 185.50/ })).toBeVisible()
  expect(company.expenses.claims.at(-1)).toMatchObject({
    expenses: [{ total: 18550, merchantName: 'Restoran Seri Melur', fields: { duration: 1 } }],
  })
})
