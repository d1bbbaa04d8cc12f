/*
 * Checks the two things at the top of the profile tab, the photo and the QR code, through refusals
 * and lost connections. Changing the photo reads the personal record first and then saves it, so a
 * fault can strike at either step, and the old photo stays until the save is answered. The code is
 * judged by decoding its image, on the screen and in the shared file.
 */
import { readFile } from 'node:fs/promises'

import { expect, type Page } from '@playwright/test'

import { journey } from './journey'
import { press } from './press'
import { readCode } from './readCode'
import { signIn, signInAgain } from './signIn'

const READ = 'GET v1/users/user-personal-info'
const SAVE = 'PUT v1/users/user-personal-info/:id'
const CODE = 'GET v1/company/profile-qr'

const openProfile = (page: Page) => page.getByRole('tab', { name: 'My Profile' }).click()

const changeButton = (page: Page) => page.getByRole('button', { name: 'Change profile picture' })
const photo = (page: Page) => changeButton(page).locator('..').locator('img')

/**
 * The path of the picture is relative to the folder that Playwright is started from.
 */
async function choosePhoto(page: Page) {
  await changeButton(page).click()
  const chooser = page.waitForEvent('filechooser')
  await press(page, 'Choose From Library')
  await (await chooser).setFiles('server/pages/pictures/medical-card.png')
}

journey('changes the photo once the company has taken it', async ({ page, company, control }) => {
  const sent = () => control.calls.filter(({ method }) => method === 'PUT')
  control.refuse(READ, 'The records are locked.')
  await page.goto('/')
  await signIn(page, 'aina')
  await openProfile(page)
  await expect(photo(page)).toHaveAttribute('src', /placeholder/)

  control.refuse(READ, 'The records are still locked.')
  await choosePhoto(page)
  await expect(page.getByText('The records are still locked.')).toBeVisible()
  await press(page, 'OK')
  // The record could not be read, so nothing may be sent: a save without it could not know the
  // other values.
  expect(sent()).toEqual([])

  control.refuse(SAVE, 'Your face must be seen.')
  await choosePhoto(page)
  await expect(page.getByText('Your face must be seen.')).toBeVisible()
  await press(page, 'OK')
  await expect(photo(page)).toHaveAttribute('src', /person-aina/)

  control.disconnect(SAVE)
  await choosePhoto(page)
  await expect(page.getByText('Please try again later')).toBeVisible()
  await press(page, 'OK')
  await expect(photo(page)).toHaveAttribute('src', /person-aina/)
  await expect(changeButton(page)).toBeFocused()

  const { arrived, release } = control.hold(SAVE)
  await choosePhoto(page)
  await arrived
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible()
  // Forced, because the button may be disabled or covered while the photo is being saved. Even
  // such a click may not open the menu.
  await changeButton(page).click({ force: true })
  await expect(page.getByText('Choose From Library')).toBeHidden()
  release()
  await expect(photo(page)).toHaveAttribute('src', /^data:image\/png/)

  await page.reload()
  await signInAgain(page)
  await openProfile(page)
  // Before the reload the page showed the chosen picture itself as a data URL; now it has to come
  // from the server.
  await expect(photo(page)).toHaveAttribute('src', /\/pages\/uploads\//)
  expect(await photo(page).evaluate((image: HTMLImageElement) => [image.naturalWidth, image.naturalHeight])).toEqual([
    300, 400,
  ])
  expect(company.uploads).toHaveLength(1)
})

journey('shows the QR code to a colleague, enlarges it and shares it', async ({ page, control }) => {
  const code = page.getByRole('button', { name: 'Your QR Code' })
  const share = page.getByRole('button', { name: 'Share My Code' })
  await page.goto('/')
  await signIn(page, 'aina')
  await openProfile(page)
  control.refuse(CODE, 'Your badge has expired.')
  await press(page, 'Show My QR')
  await expect(page.getByText('Your badge has expired.')).toBeVisible()
  await expect(code).toBeHidden()
  await expect(share).toBeDisabled()
  await press(page, 'Try again')

  await code.click()
  await expect(share).toBeHidden()
  const text = expect.stringContaining('FN:Nur Aina binti Rahman')
  // Repeated until the screenshot holds one readable code, as the enlarged one may not be drawn
  // yet.
  await expect.poll(async () => readCode(await page.screenshot())).toEqual([text])
  await press(page, 'Back')

  const download = page.waitForEvent('download')
  await share.click()
  const file = await download
  expect(file.suggestedFilename()).toBe('qr-code.png')
  expect(await readCode(await readFile(await file.path()))).toEqual([text])
})
