/*
 * Two journeys through the checklists, one ticking off tasks and one filling in forms that are
 * tasks themselves. Requests go to a server that the journey steers through `control`: a request
 * can be refused, held back or robbed of its reply just before the step that sends it. What the
 * page shows is then compared with the records in `company`. The steps build on one another, since
 * the counts of open tasks depend on what was done before.
 */
import { expect } from '@playwright/test'

import { notify } from '../server/areas/inbox/notify'
import { personNamed } from '../server/people'
import { choose } from './choose'
import { chooseDate } from './chooseDate'
import { choiceField, save } from './formFields'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'

journey('gets checklists done', async ({ page, company, control }) => {
  const aina = personNamed(company.people, 'aina')
  await openModule(page, 'aina', 'Checklist')
  await press(page, /^Complete your profile/)
  await press(page, 'Emergency contact')
  await page.getByRole('textbox').first().fill('Rahman bin Ali')
  await save(page)
  await expect(page.getByText('Success!')).toBeVisible()
  await press(page, 'OK')
  await press(page, 'Emergency contact Done')
  await expect(page.getByRole('heading', { name: 'My Contacts' })).toBeVisible()
  await press(page, 'Back')
  await press(page, 'Back')
  await expect(page.getByRole('button', { name: /^Complete your profile.*3 still open$/ })).toBeVisible()

  // Another one of the same name is done already.
  await press(page, /^Your first day/)
  const buddy = page.getByRole('checkbox', { name: 'Meet your buddy' })
  await expect(buddy).toBeVisible()
  // Nobody who comes back to the application waits until the screen has looked for changes.
  const { arrived, release } = control.hold('GET v1/company/checklists')
  // The request is held before this event, or it could be answered before the click below. The
  // click has to count although the reply with the old state comes after it.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await arrived
  await buddy.click()
  release()
  // The refusal is spent on the first save. The second one succeeds without the box being ticked
  // again, so the failure must leave the tick in place.
  control.refuse('POST v1/company/checklists/submit-checklist', 'Your first day is over.')
  await save(page)
  await expect(page.getByText('Fail to update')).toBeVisible()
  await press(page, 'OK')
  await save(page)
  await expect(page.getByText('Update Success!')).toBeVisible()
  await press(page, 'OK')
  await expect(page.getByRole('button', { name: /^Your first day.*2 still open$/ })).toBeVisible()

  // Nothing is pressed to get to the list: the message itself has to bring it up.
  notify(company, aina, { module: 'checklist', title: '', message: '', link: 'checklist/1/3' }, true)
  // This journey has ticked one box, so the other was done before it began.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2)
  await save(page)
  await expect(page.getByText('Update Success!')).toBeVisible()
})

journey('completes what the company has locked for others', async ({ page, company, control }) => {
  // A function, so that the records are filtered anew after each form has been saved.
  const records = () => company.profile.records.filter(({ person }) => person.username === 'lina')
  await openModule(page, 'lina', 'Checklist')
  await press(page, /^Complete your profile/)
  // Refused as the form opens, yet the fields below can be filled in. The income form further down
  // has to show the refusal instead.
  control.refuse('GET v1/users/user-bank-info', 'Your accounts are under review.')
  await press(page, 'Bank details')
  await page.getByLabel('Name on Account*').fill('Lina')
  await choose(page, choiceField(page, 'Bank Name'), 'Selat Bank')
  await page.getByLabel('Bank Account Number*').fill('0012')
  control.refuse('POST v1/users/user-bank-info', 'Payroll is closed today.')
  await save(page)
  await expect(page.getByText('Payroll is closed today.')).toBeVisible()
  await press(page, 'OK')
  // What has arrived can't be sent again.
  control.loseReply('POST v1/users/user-bank-info')
  await save(page)
  await expect(page.getByText('Success!', { exact: true })).toBeVisible()
  await press(page, 'OK')
  // The account number stays text; as a number, "0012" would lose its zeros.
  expect(records().at(-1)?.values).toMatchObject({ account_name: 'Lina', account_number: '0012' })

  // There is one record at most, so the form says when it can't be read. She has none yet.
  control.refuse('GET v1/users/company-user-employment-income', 'Please come back later.')
  await press(page, 'Previous income')
  await expect(page.getByText('Please come back later.')).toBeVisible()
  await press(page, 'Try again')
  await expect(page.getByText('Please come back later.')).toBeHidden()
  await page.getByLabel(/^Total Gross Remuneration/).fill('1200.50')
  await press(page, 'From Date*')
  await chooseDate(page, '2024-01-01')
  await press(page, 'To Date*')
  await chooseDate(page, '2024-02-29')
  await save(page)
  await press(page, 'OK')
  // The amount typed as "1200.50" is sent as the number 1200.5, and the leap day arrives as the
  // same day.
  expect(records().at(-1)?.values).toMatchObject({ total_gross_remuneration: 1200.5, to_date: '2024-02-29' })

  await press(page, 'Bank details Done')
  await press(page, 'My Bank')
  await expect(page.getByText('0012')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Add, My Bank' })).toBeHidden()
})
