import { expect, type Page } from '@playwright/test'
import dayjs from 'dayjs'

import { PASSWORD } from '../server/people'
import { journey } from './journey'
import { press } from './press'
import { signIn } from './signIn'

const dayFromNow = (days: number) => dayjs().add(days, 'days').format('YYYY-MM-DD')
const duration = (page: Page, days: number) => page.getByText(String(days), { exact: true })
const total = (page: Page, amount: string) => page.getByText(amount, { exact: true })

async function openForm(page: Page, policy: RegExp) {
  await page.goto('/')
  await signIn(page, 'aina')
  await press(page, 'Expenses')
  await press(page, 'Submit Expense')
  await press(page, policy)
}

async function chooseDate(page: Page, field: string | RegExp, date: string) {
  await press(page, field)
  await page.locator('input[type=date]').fill(date)
  await press(page, 'Confirm')
  await expect(page.locator('input[type=date]')).toBeHidden()
}

async function fillPlace(page: Page, place: string) {
  await press(page, 'Travel Location')
  await page.getByRole('searchbox').fill(place)
  await press(page, 'Done')
}

async function submit(page: Page) {
  await press(page, 'Submit Claim')
  await press(page, 'Yes')
}

journey('claims fewer days than it was away', async ({ page, company }) => {
  await openForm(page, /^Meal Allowance/)
  await submit(page)
  for (const fault of ['Travel location', 'start date', 'end date']) {
    await expect(page.getByText(new RegExp(`^Please .*${fault}$`))).toBeVisible()
    await press(page, 'OK')
  }
  await fillPlace(page, 'Ipoh')
  await chooseDate(page, 'Start Date', dayFromNow(-3))
  await chooseDate(page, 'End Date', dayFromNow(-4))
  await expect(page.getByText('End date should not be less than start date')).toBeVisible()
  await press(page, 'OK')
  await chooseDate(page, 'End Date', dayFromNow(-1))
  await expect(total(page, 'MYR 135.00')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Increase' })).toBeDisabled()
  await press(page, 'Decrease')
  await expect(duration(page, 2)).toBeVisible()
  await expect(total(page, 'MYR 90.00')).toBeVisible()
  await submit(page)
  await press(page, 'OK')

  await expect(page.getByRole('button', { name: /^Meal Allowance.*MYR 90.00/ })).toBeVisible()
  expect(company.expenses.claims.at(-1)).toMatchObject({
    expenses: [{ total: 9000, fields: { duration: 2, date_from: dayFromNow(-3), travel_to: 'Ipoh' } }],
  })
})

journey('claims the official days of a trip', async ({ page, company }) => {
  await openForm(page, /^Overseas Allowance/)
  await expect(page.getByRole('button', { name: 'Start Date' })).toBeDisabled()
  await press(page, 'Travel Request')
  await press(page, /Kota Kinabalu/)
  await expect(page.getByRole('button', { name: /^Start Date, \d/ })).toBeDisabled()
  await expect(total(page, 'MYR 600.00')).toBeVisible()
  await press(page, /^Currency/)
  await press(page, /USD/)
  await expect(total(page, 'USD 133.32')).toBeVisible()
  await submit(page)
  await press(page, 'OK')
  await expect(page.getByRole('button', { name: /^Overseas Allowance.*USD 133.32.*Pending/ })).toBeVisible()
  expect(company.expenses.claims.at(-1)).toMatchObject({ expenses: [{ total: 13332, fields: { duration: 4 } }] })
})

journey('keeps what was spent in a draft, and sends it after a restart', async ({ page, company }) => {
  await openForm(page, /^Hosting Allowance/)
  await fillPlace(page, 'Kuala Lumpur')
  await chooseDate(page, 'Start Date', dayFromNow(-1))
  await chooseDate(page, 'End Date', dayFromNow(-1))
  await expect(total(page, 'MYR 200.00')).toBeVisible()
  await page.getByLabel('Amount').fill('18550')
  await page.getByLabel('Merchant Name').fill('Restoran Seri Melur')
  await press(page, 'Save')
  await press(page, 'Yes')
  await press(page, 'OK')

  await page.reload()
  await page.getByTestId('relogin_password_input').fill(PASSWORD)
  await page.getByTestId('relogin_submit_button').click()
  await press(page, 'Expenses')
  await press(page, 'Drafts')
  await press(page, /^Hosting Allowance.*185.50$/)
  await page.getByLabel('Receipt Number').fill('INV-7')
  await press(page, 'Upload Attachment')
  const chooser = page.waitForEvent('filechooser')
  await press(page, 'Choose From Library')
  await (await chooser).setFiles('server/pages/pictures/medical-card.png')
  await submit(page)
  await press(page, 'OK')
  await expect(page.getByRole('button', { name: /^Hosting Allowance.*MYR 185.50/ })).toBeVisible()
  expect(company.expenses.claims.at(-1)).toMatchObject({
    expenses: [{ total: 18550, merchantName: 'Restoran Seri Melur', fields: { duration: 1 } }],
  })
})
