import { expect, type Page } from '@playwright/test'
import dayjs, { type Dayjs } from 'dayjs'

import type { Company } from '../server/company'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { signInAgain } from './signIn'
import { submitInVain } from './submitInVain'

const PICTURE = 'server/pages/pictures/medical-card.png'

/** Early in the next month, so that no year ends before the week is over. */
const thursday = dayjs().add(1, 'month').startOf('month').add(6, 'days').day(4)
const later = (days: number) => thursday.add(days, 'days')
const write = (day: Dayjs) => day.format('YYYY-MM-DD')

/** Nobody is away, and the Monday after is a holiday. */
const clearCalendar = ({ leave }: Company) =>
  Object.assign(leave, { requests: [], holidays: [{ date: write(later(4)), name: 'Founding Day' }] })

async function chooseDays(page: Page, policy: string, first: Dayjs, last: Dayjs) {
  await page.getByTestId('leave_actions_apply').click()
  await expect(page.getByRole('heading', { name: 'My Leaves' })).toBeVisible()
  await page.getByRole('button', { name: policy }).filter({ visible: true }).click()
  await press(page, 'Next month')
  for (const day of [first, last]) await press(page, day.format('dddd D MMMM YYYY'))
  await press(page, 'Next')
}

async function submit(page: Page) {
  await press(page, 'Submit')
  await press(page, 'Yes')
}

journey('applies for leave over a weekend and a holiday', async ({ page, company, control }) => {
  clearCalendar(company)
  await openModule(page, 'aina', 'Leave')
  await chooseDays(page, 'Annual Leave', thursday, later(5))
  await expect(page.getByRole('button', { name: 'Duration 3 days' })).toBeVisible()
  await page.getByRole('radio', { name: 'AM' }).last().click()
  await page.getByLabel('Description').fill('Family visit')

  await submitInVain(page, control, 'POST v1/users/leaves/apply', submit)
  await submit(page)
  await expect(page.getByText('Leave has been submitted for review')).toBeVisible()
  await press(page, 'OK')

  await expect(page.getByRole('heading', { name: 'My Requests' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Annual Leave' }).filter({ hasText: 'Pending' })).toBeVisible()
  expect(company.leave.requests).toMatchObject([
    {
      description: 'Family visit',
      days: [
        { date: write(thursday), part: 0 },
        { date: write(later(1)), part: 0 },
        { date: write(later(5)), part: 1 },
      ],
    },
  ])
})

journey('finds a request whose reply was lost, and its day taken', async ({ page, company, control }) => {
  clearCalendar(company)
  await openModule(page, 'aina', 'Leave')
  await chooseDays(page, 'Annual Leave', thursday, thursday)
  await page.getByLabel('Description').fill('Family visit')
  control.loseReply('POST v1/users/leaves/apply')
  await submit(page)
  await press(page, 'OK')
  await expect(page.getByRole('button', { name: 'Annual Leave' }).filter({ hasText: 'Pending' })).toBeVisible()
  await press(page, 'Back')
  await expect(page.getByLabel('Description')).toHaveValue('Family visit')
  await press(page, /^Edit/)
  const day = thursday.format('dddd D MMMM YYYY')
  await expect(page.getByRole('button', { name: `${day}, already applied for` })).toBeDisabled()
  await expect(page.getByRole('button', { name: 'Next', exact: true })).toBeHidden()
})

journey('keeps a draft with a picture, and sends it after a restart', async ({ page, company }) => {
  clearCalendar(company)
  await openModule(page, 'aina', 'Leave')
  await chooseDays(page, 'Medical Leave', thursday, later(1))
  await page.getByLabel('Description').fill('Fever')
  await page.getByRole('radio', { name: 'PM' }).first().click()
  // The sheet comes back though it hasn't quite gone.
  for (const step of ['Select attachment type', 'Close', 'Select attachment type']) await press(page, step)
  const chooser = page.waitForEvent('filechooser')
  await press(page, 'Choose From Library')
  await (await chooser).setFiles(PICTURE)
  await expect(page.getByRole('button', { name: 'medical-card.png', exact: true })).toBeVisible()
  await press(page, 'Save')
  await press(page, 'Yes')
  await press(page, 'OK')
  await expect(page.getByRole('heading', { name: 'Drafts' })).toBeVisible()

  await page.reload()
  await signInAgain(page)
  await press(page, 'Leave')
  await press(page, 'Drafts')
  await page.getByRole('button', { name: 'Medical Leave' }).filter({ hasText: 'Saved on' }).click()
  await expect(page.getByRole('button', { name: 'medical-card.png', exact: true })).toBeVisible()
  await submit(page)
  await press(page, 'OK')
  await expect(page.getByRole('heading', { name: 'My Requests' })).toBeVisible()
  expect(company.leave.requests).toMatchObject([
    { description: 'Fever', days: [{ part: 2 }, { part: 0 }], attachments: [{}] },
  ])

  await press(page, 'Back')
  await press(page, 'Drafts')
  await expect(page.getByRole('main').getByText('Nothing is here yet')).toBeVisible()
})
