/*
 * Drives the address book in a browser, while `company` gives the data that the server works with
 * and `control` refuses requests or lists them. The first journey goes from a refused list to
 * finding, saving and writing to a colleague, the second hands favourites from one user to the
 * next, and the third opens what the company recommends. Each step starts on the screen that the
 * step before it left open, so their order matters.
 */
import { expect, type Page } from '@playwright/test'
import { readFileSync } from 'node:fs'

import { personNamed } from '../server/people'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { scrollTo } from './scrollTo'
import { signIn } from './signIn'

const LIST = 'GET v1/address-book/address-lists'

const colleague = (page: Page, name: RegExp) => page.getByRole('button', { name }).filter({ visible: true })

journey('finds a colleague, to call, to write to and to keep', async ({ page, company, control }) => {
  const salmah = personNamed(company.people, 'salmah')
  // Set before the module opens, so that the first request for the list is refused and the one
  // behind "Try again" gets through.
  control.refuse(LIST, 'The directory is being renewed.')
  await openModule(page, 'aina', 'Address Book')
  await expect(page.getByText('The directory is being renewed.')).toBeVisible()
  await press(page, 'Try again')
  await scrollTo(page, colleague(page, /^Yusof/))
  await expect(page.getByRole('heading', { name: 'Y', exact: true })).toBeVisible()
  await expect(page.getByText("That's everything")).toBeVisible()

  // Reads the calls anew at each use and drops those without a search text.
  const searches = () => control.calls.map(({ query }) => query.get('search')).filter(Boolean)
  await press(page, 'Search')
  await page.getByRole('searchbox').pressSequentially('s')
  // A second gives a lone letter time to be sent, and it must not be. The other five follow 30 ms
  // apart, so that "salmah" has to be the only search.
  await page.waitForTimeout(1000)
  await page.getByRole('searchbox').pressSequentially('almah', { delay: 30 })
  await press(page, /^Salmah/)
  expect(searches()).toEqual(['salmah'])

  // Waited for before the tap, since a download that began earlier than the waiting would be
  // missed.
  const card = page.waitForEvent('download')
  await press(page, 'Save to contacts')
  const text = readFileSync(await (await card).path(), 'utf8')
  for (const fact of [salmah.name, salmah.phone, salmah.email]) expect(text).toContain(`:${fact}`)
  const popup = page.waitForEvent('popup')
  await press(page, 'Email')
  await popup

  await press(page, 'Details')
  await expect(page.getByText(salmah.employer.address)).toBeVisible()
  await press(page, 'Back')
  await expect(page.getByRole('heading', { name: 'Directory' })).toBeVisible()
  // Who has no phone can't be called.
  await press(page, 'Search')
  await page.getByRole('searchbox').fill('somebody')
  await press(page, 'Clear')
  // Typed at the keyboard and not into a field: it arrives only if "Clear" has left the search
  // field focused.
  await page.keyboard.type('awang')
  await press(page, /^Awang/)
  await expect(page.getByRole('button', { name: 'Call', exact: true })).toBeDisabled()
})

journey('keeps the favourites of the device, whoever signs in', async ({ page }) => {
  const star = () => press(page, 'Favourite')
  // With a list, toHaveText checks number and order, too, so this must match colleagues and no
  // other button.
  const people = page.getByRole('button', { name: /CEF\d+/ }).filter({ visible: true })
  await openModule(page, 'aina', 'Address Book')
  await press(page, /^Abdul Halim/)
  await star()
  await scrollTo(page, colleague(page, /^Yap/))
  await press(page, /^Yap/)
  await press(page, 'Details')
  await star()
  await press(page, 'Back')

  await page.getByRole('tab', { name: 'Favourites' }).click()
  await expect(people).toHaveText([/^Abdul Halim/, /^Yap/])
  await press(page, 'Search')
  await page.getByRole('searchbox').fill('ya')
  await expect(people).toHaveText([/^Yap/])
  await press(page, 'Cancel')

  await press(page, 'Back')
  await press(page, 'Menu')
  await press(page, 'Log out')
  await press(page, 'Yes')
  await signIn(page, 'farid')
  await press(page, 'Address Book')
  await page.getByRole('tab', { name: 'Favourites' }).click()
  await expect(people).toHaveText([/^Abdul Halim/, /^Yap/])
  await press(page, /^Abdul Halim/)
  // The same button takes away a favourite that the user before had added.
  await star()
  await expect(people).toHaveText([/^Yap/])
})

journey('follows what the company recommends', async ({ page }) => {
  await openModule(page, 'aina', 'Resources')
  const popup = page.waitForEvent('popup')
  await press(page, 'Medical Card')
  await expect((await popup).getByRole('heading')).toBeVisible()
  await expect(page.getByText('Family Day')).toBeHidden()
  await press(page, 'Directory')
  await expect(page.getByRole('link', { name: 'it@cempakaemas.tavlo.example' })).toBeVisible()
})
