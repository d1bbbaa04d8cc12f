import { expect } from '@playwright/test'
import dayjs from 'dayjs'

import { chooseDate, typeDate } from './chooseDate'
import { journey } from './journey'
import { openScene } from './openScene'
import { press } from './press'
import { search } from './search'
import { sendMessage } from './sendMessage'
import { signIn } from './signIn'

journey('asks a colleague to stand in, and withdraws it', async ({ page, company, control }) => {
  const own = () => company.delegations.filter(({ from }) => from.username === 'aina')
  await page.goto('/')
  await signIn(page, 'aina')
  await page.getByRole('tab', { name: 'My Profile' }).click()
  control.refuse('GET v1/outofoffice/get-user-delegation', 'You have no delegation.', 404)
  await press(page, 'Out of Office')
  await expect(page.getByText('You have no delegation.')).toBeVisible()

  // Fills in the form from the switch to the submission, and returns what the server should then
  // hold.
  async function ask() {
    await page.getByRole('switch').click()
    await press(page, 'Select start date')
    const start = await page.getByLabel('Select date').inputValue()
    // Counted from the day the dialog offers, so the end is never before the start; from 28
    // February 2030 it would be 3 March.
    const end = dayjs(start).add(3, 'days').format('YYYY-MM-DD')
    await press(page, 'Confirm')
    // Both dialogs have a field with this label, so the first must be gone before the second is
    // used.
    await expect(page.getByLabel('Select date')).toBeHidden()
    await press(page, 'Select end date')
    await chooseDate(page, end)
    await press(page, 'Select employee')
    await search(page, 'PRIYA', /^Abdul Halim/)
    await press(page, /^Priya/)
    await press(page, 'Submit')
    return { to: { username: 'priya' }, start, end }
  }

  control.refuse('POST v1/outofoffice/create-delegation', 'Your manager must agree first.')
  const asked = await ask()
  await expect(page.getByText('Your manager must agree first.')).toBeVisible()
  await press(page, 'OK')
  // Submits again without filling in anything, which shows that the refusal has left the form as
  // it was.
  await press(page, 'Submit')
  await expect(page.getByText('Pending')).toBeVisible()
  expect(own()).toMatchObject([asked])
  // The server might tell of it only now.
  await page.waitForResponse(/get-user-delegation/)

  // It is taken back elsewhere, which the server tells by a refusal.
  control.refuse('GET v1/outofoffice/get-user-delegation', 'You have no delegation.', 404)
  await sendMessage(company, 'aina', '', false)
  await expect(page.getByText('You have no delegation.')).toBeVisible()
  await press(page, 'Try again')
  await expect(page.getByText('Pending')).toBeVisible()

  control.disconnect('POST v1/outofoffice/delete-delegation')
  await press(page, 'Withdraw Delegation Request')
  await press(page, 'Confirm')
  await expect(page.getByText('Please try again later')).toBeVisible()
  // Set up before the dialog is closed, since closing it starts the reload.
  const reloaded = page.waitForResponse(/get-user-delegation/)
  await press(page, 'OK')
  await reloaded
  // A server that fails twice hasn't said that there is none any more.
  control.refuse('POST v1/outofoffice/delete-delegation', 'The system is busy.', 500)
  control.refuse('GET v1/outofoffice/get-user-delegation', 'The system is busy.', 500)
  await press(page, 'Withdraw Delegation Request', 'Confirm')
  await expect(page.getByRole('alertdialog')).toContainText('The system is busy.')
  await press(page, 'OK')
  // Nor has one that refuses twice: the colleague goes on acting.
  control.refuse('POST v1/outofoffice/delete-delegation', 'It is too late today.')
  control.refuse('GET v1/outofoffice/get-user-delegation', 'Please come back later.', 403)
  // Needed twice, because the delegation is asked for again after the dialog is closed.
  control.refuse('GET v1/outofoffice/get-user-delegation', 'Please come back later.', 403)
  await press(page, 'Withdraw Delegation Request', 'Confirm')
  await expect(page.getByRole('alertdialog')).toContainText('It is too late today.')
  await press(page, 'OK')
  await expect(page.getByText('Please come back later.')).toBeVisible()
  await expect(page.getByText('Pending')).toBeVisible()
  // Once it is confirmed, an older answer doesn't bring it back.
  control.lag = 3000
  // The server now answers with a refusal where there is no delegation, and the page has to take
  // that as none.
  control.refusesEmptyLists = true
  await press(page, 'Withdraw Delegation Request')
  await press(page, 'Confirm')
  await expect(page.getByText('Turn on Out of Office delegation?')).toBeVisible()
  expect(own()).toEqual([])
  control.lag = 0

  // The delegation is made although the page never hears so; it has to show it as pending all the
  // same.
  control.loseReply('POST v1/outofoffice/create-delegation')
  await ask()
  await expect(page.getByText('Pending')).toBeVisible()
  // It has ended elsewhere.
  control.refusesEmptyLists = false
  // The new list is assigned only after the filter has finished, so own() sees the old one
  // throughout.
  company.delegations = company.delegations.filter((one) => !own().includes(one))
  // There is nothing left to withdraw, and the page must end up where a new delegation can be
  // asked for.
  await press(page, 'Withdraw Delegation Request', 'Confirm')
  await expect(page.getByText('Turn on Out of Office delegation?')).toBeVisible()
})

journey('says which typed date it does not take, and changes none', async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'aina')
  // No sign of the main screen is awaited here beyond the sign-in itself.
  await openScene(page, 'OutOfOfficeRequestContainer')
  await press(page, 'Select start date')
  for (const [keys, message] of [
    ['012027', /^The earliest that can be chosen is /],
    ['02312030', 'Please enter a valid date or time'],
  ] as const) {
    // The first entry is too early. The second is 31 February 2030, a day that doesn't exist.
    await typeDate(page, keys)
    await press(page, 'Confirm')
    await expect(page.getByRole('alertdialog', { name: message })).toBeVisible()
    await press(page, 'OK')
  }
  // After two rejected entries the same dialog still takes a valid date.
  await chooseDate(page, '2030-02-28')
  await expect(page.getByRole('button', { name: 'Select start date, 28 Feb 2030' })).toBeVisible()
})
