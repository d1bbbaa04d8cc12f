import { expect } from '@playwright/test'
import dayjs from 'dayjs'

import { journey } from './journey'
import { signIn } from './signIn'

journey('asks a colleague to stand in, and withdraws it', async ({ page, company, control }) => {
  const press = (name: string) => page.getByRole('button', { name }).click()
  const own = () => company.delegations.filter(({ from }) => from.username === 'aina')
  await page.goto('/')
  await signIn(page, 'aina')
  await page.getByRole('tab', { name: 'My Profile' }).click()
  await press('Out of Office')

  async function ask() {
    await page.getByRole('switch').click()
    await press('Select start date')
    const start = await page.getByLabel('Select date').inputValue()
    const end = dayjs(start).add(3, 'days').format('YYYY-MM-DD')
    await press('Confirm')
    await expect(page.getByLabel('Select date')).toBeHidden()
    await press('Select end date')
    await page.getByLabel('Select date').fill(end)
    await press('Confirm')
    await press('Select employee')
    await page.getByRole('searchbox').fill('JOSHUA')
    await press('Joshua Lee Jun Hao')
    await press('Submit')
    return { to: { username: 'joshua' }, start, end }
  }

  control.refuse('POST v1/outofoffice/create-delegation', 'Your manager must agree first.')
  const asked = await ask()
  await expect(page.getByText('Your manager must agree first.')).toBeVisible()
  await press('OK')
  await press('Submit')
  await expect(page.getByText('Pending')).toBeVisible()
  expect(own()).toMatchObject([asked])

  control.disconnect('POST v1/outofoffice/delete-delegation')
  await press('Withdraw Delegation Request')
  await press('Confirm')
  await expect(page.getByText('Please try again later')).toBeVisible()
  await press('OK')
  await press('Withdraw Delegation Request')
  await press('Confirm')
  await expect(page.getByText('Turn on Out of Office delegation?')).toBeVisible()
  expect(own()).toEqual([])

  control.loseReply('POST v1/outofoffice/create-delegation')
  await ask()
  await press('OK')
  await press('Back')
  await expect(page.getByText('Pending')).toBeVisible()
})
