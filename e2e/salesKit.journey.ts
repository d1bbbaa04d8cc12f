/*
 * Follows the sales kit from both ends: files and links handed to customers, customers' details
 * sent to the company, and messages that open a file. `control` makes single calls fail so that
 * the wording for each kind of failure can be checked. What counts in the end is the name of the
 * downloaded file, the address shared, or the answers stored in `company`.
 */
import { expect } from '@playwright/test'

import { notify } from '../server/areas/inbox/notify'
import { personNamed } from '../server/people'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { signIn } from './signIn'

const LINK = 'GET v1/saleskits/company-saleskit-file/link'
const SUBMIT = 'POST v1/saleskits/form/submit/:id'

journey('hands customers what they are meant to get, and nothing else', async ({ page, control }) => {
  await openModule(page, 'aina', 'Sales Kit')
  // Capitals on purpose: the search has to find "Festive Season" whatever the case.
  await page.getByRole('searchbox').fill('FEST')
  await expect(page.getByRole('button', { name: 'Trade Fairs' })).toBeHidden()
  await press(page, 'Festive Season')
  await press(page, 'Product catalogue')
  await expect(page.getByRole('heading', { name: 'Product catalogue' })).toBeVisible()
  await press(page, 'Back')

  // Holds for one call: the second press on the same button gets the file.
  control.refuse(LINK, 'This file is being replaced.')
  await press(page, 'Share Prices 2024/25')
  await expect(page.getByText('This file is being replaced.')).toBeVisible()
  await press(page, 'OK')
  // The wait starts before the press, since a download that begins earlier would be missed. It
  // isn't awaited here, or the press would not be reached.
  const download = page.waitForEvent('download')
  await press(page, 'Share Prices 2024/25')
  // The slash in the title "Prices 2024/25" can't stand in a file name and becomes a hyphen.
  expect((await download).suggestedFilename()).toBe('Prices 2024-25.pdf')
  for (const [button, address] of [
    ['Share Our plant in a minute', /plant-tour\?for=customers/],
    ['Share All', /sales-kit\/folders\/1/],
  ] as const) {
    await press(page, button)
    await expect(page.getByRole('alertdialog')).toContainText(address)
    await press(page, 'OK')
  }
})

journey('passes customers on to the company', async ({ page, company, control }) => {
  // Two fields per café, in order: 0 and 1 are name and phone of the first, 2 and 3 those of the
  // second.
  const fields = page.getByRole('textbox')
  const submit = async (answer: string) => {
    await press(page, 'Submit')
    await press(page, 'Yes')
    await expect(page.getByText(answer)).toBeVisible()
    await press(page, 'OK')
  }
  await openModule(page, 'aina', 'Sales Kit')
  await press(page, 'Hotels and Cafés')
  await press(page, 'Recommend two cafés')
  await fields.nth(0).fill('Kopi Lama')
  await fields.nth(1).fill('012-345 6789')
  await submit('Café, Phone number is required')
  await fields.nth(2).fill('Kopi Baru')
  await fields.nth(3).fill('019-876 5432')
  control.refuse(SUBMIT, 'The campaign is over.')
  await submit('The campaign is over.')
  // A plain refusal shows the server's reason. After a 500, as after a broken connection, nobody
  // can tell whether the form was stored, so the user reads that it may have arrived.
  control.refuse(SUBMIT, 'The system is busy.', 500)
  await submit('Your form may have arrived all the same')
  control.disconnect(SUBMIT)
  await submit('Your form may have arrived all the same')
  await submit('Your form has been sent!')
  // Five attempts, one entry: the incomplete form and the three failed calls have left nothing
  // behind.
  expect(company.leads.map(({ answers }) => answers.map(({ value }) => value))).toEqual([
    ['Kopi Lama', '012-345 6789', 'Kopi Baru', '019-876 5432'],
  ])
  await expect(page.getByRole('heading', { name: 'Hotels and Cafés' })).toBeVisible()
})

journey('opens the file that a message speaks of, or all folders when it is gone', async ({ page, company }) => {
  const aina = personNamed(company.people, 'aina')
  const push = (id: number, attachment = 'catalogue.pdf', attachment_type = 2) => {
    const info = { id, attachment, attachment_type }
    return notify(company, aina, { module: 'saleskit', title: '', message: '', link: `saleskit/1/${id}`, info }, true)
  }
  await page.goto('/')
  await signIn(page, 'aina')
  // Sends again until one device has been reached, as the application may not be listening yet
  // right after the sign-in. The later messages can do without this.
  await expect.poll(() => push(1, 'catalogue')).toBe(1)
  await expect(page.getByRole('region', { name: 'Document' })).toContainText('Product catalogue')
  await press(page, 'Back')
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
  push(5, 'order-form.csv', 4)
  await expect(page.getByText('No preview available').first()).toBeVisible()
  const download = page.waitForEvent('download')
  await press(page, 'Download')
  expect((await download).suggestedFilename()).toBe('order-form.csv')
  // No file has this number, so the list of folders opens instead.
  push(99)
  await expect(page.getByRole('heading', { name: 'Sales Kit' })).toBeVisible()
})
