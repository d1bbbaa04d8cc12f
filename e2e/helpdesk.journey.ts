/*
 * The journeys here file a case, write comments on it and withdraw it, while the server refuses,
 * delays or loses its answers. Each has its own company, whose cases are the server's live
 * objects: a journey reads them to see what really arrived, and changes them to play somebody
 * else's part. An ending set through the control has to be in place before the press that sends
 * the call. What the user typed must outlast a failure, and nothing may be stored twice.
 */
import { writeFile } from 'node:fs/promises'

import { expect, type Page } from '@playwright/test'

import { CATEGORIES } from '../server/areas/helpdesk/categories'
import { notify } from '../server/areas/inbox/notify'
import { personNamed } from '../server/people'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { signIn, signInAgain } from './signIn'

/**
 * Method and path together name the call whose next ending the control decides.
 */
const CREATE = 'POST v1/cases/create'
const COMMENT = 'POST v1/cases/create-thread'
const WITHDRAW = 'POST v1/cases/delete/:id'

const comment = (page: Page) => page.getByRole('textbox', { name: 'Add comment here' })

/**
 * Adds one file of exactly the given size to the open form and returns when a button bearing its
 * name is visible, so the caller can submit straight away.
 */
async function attach(page: Page, name: string, size: number) {
  await press(page, /^Select attachment type/)
  // Listening starts before the press, as the event would otherwise be missed; the promise is
  // awaited further down, once the file exists.
  const chooser = page.waitForEvent('filechooser')
  await press(page, 'Select Files')
  // A file on the disk, since handing over the bytes of a large one takes long.
  const path = journey.info().outputPath(name)
  await writeFile(path, Buffer.alloc(size, 'x'))
  await (await chooser).setFiles(path)
  await expect(page.getByRole('button', { name, exact: true })).toBeVisible()
}

journey('asks for help, and loses nothing when the answer does not come', async ({ page, company, control }) => {
  const location = page.getByPlaceholder('Enter your location')
  // For answers that leave the form open: it sends, confirms, waits for the text and dismisses it.
  // The form asks for one thing at a time, so the calls below follow its order: type, location,
  // description, attachment.
  async function submit(answer: string) {
    await press(page, 'Submit')
    await press(page, 'Yes')
    await expect(page.getByText(answer)).toBeVisible()
    await press(page, 'OK')
  }
  await openModule(page, 'aina', 'Helpdesk')
  await press(page, 'Add Case')
  await page.getByRole('searchbox').fill('guarantee')
  await expect(page.getByRole('button', { name: 'Payroll' })).toBeHidden()
  await press(page, 'Medical and Insurance')
  // Choosing the subcategory is what fetches the types, so the connection has to fail before that
  // press.
  control.disconnect('GET v1/cases/get-case-types')
  await press(page, 'Guarantee Letter')
  // Without types there is no list of them, which would load for ever.
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
  await expect(page.getByRole('button', { name: /^Type/ })).toBeHidden()
  await press(page, 'Try again')
  await submit('Please choose a case type')
  // The second tap doesn't close the list that the first has opened.
  await page.getByRole('button', { name: /^Type/ }).dblclick()
  await press(page, 'Request')
  await submit('Please input your location')
  await location.fill('Petaling Jaya')
  await submit('Please input your description')
  await page.getByPlaceholder('Enter a description').fill('My knee is operated on Monday.')
  await submit('Attachment is required')
  await attach(page, 'doctor.pdf', 1000)
  // This file is exactly 15,000,000 bytes, and doctor.pdf brings the two to 15,001,000. With 1,000
  // bytes in its place the form gets past the size check.
  await attach(page, 'clinic.pdf', 15_000_000)
  await submit('File size should not be more than 15MB')
  await press(page, 'Remove clinic.pdf')
  await attach(page, 'clinic.pdf', 1000)

  // Only 201 confirms a case.
  control.refuse(CREATE, 'The helpdesk is closed today.', 200)
  await submit('The helpdesk is closed today.')
  // Taken after the refusals and before the attempt that gets through, so that the comparison at
  // the end counts what the lost reply and the second Yes add together.
  const count = company.cases.length
  // An older one says the same.
  Object.assign(
    company.cases.find(({ id }) => id === 1)!,
    {
      subCategory: CATEGORIES.flatMap(({ subCategories }) => subCategories).find(
        ({ name }) => name === 'Guarantee Letter',
      ),
      location: 'Petaling Jaya',
      description: 'My knee is operated on Monday.',
    },
  )
  // Case 1 now has the subcategory, location and description of the form. It must not pass for the
  // case that failed to go out, so the answer has to be that there was no reply.
  control.disconnect(CREATE)
  await submit('No reply')
  await page.keyboard.press('Escape')
  await expect(page.getByText('Your changes will be discarded. Are you sure?')).toBeVisible()
  await press(page, 'No')
  await expect(location).toHaveValue('Petaling Jaya')

  // The list may only be late, so the user decides.
  control.loseReply(CREATE)
  await press(page, 'Submit', 'Yes')
  await expect(page.getByText('It may have been sent before.')).toBeVisible()
  await press(page, 'Yes')
  await expect(page.getByText('Your case has been submitted')).toBeVisible()
  await press(page, 'OK')
  // One more case than before means that confirming again after the lost reply has not filed it
  // twice. The newest stands first, with doctor.pdf and the smaller clinic.pdf.
  expect(company.cases).toHaveLength(count + 1)
  expect(company.cases[0]?.attachments).toHaveLength(2)
  await press(page, /Guarantee Letter/)
  await expect(page.getByText('My knee is operated on Monday.')).toBeVisible()
})

journey('is what the menu leads to, if the home tab shows it', async ({ page, control }) => {
  const home = page.getByRole('button', { name: 'Expenses', exact: true })
  await page.goto('/')
  await signIn(page, 'aina')
  await expect(home).toBeVisible()
  await page.reload()
  // The first sign-in has fetched the list of modules. The second can't, so the tile that is
  // expected next must come from what the application kept over the reload.
  control.disconnect('GET v1/company/module-lists')
  await signInAgain(page)
  await expect(home).toBeVisible()
  await press(page, 'Menu', 'Help & Support')
  await expect(page.getByRole('heading', { name: 'Helpdesk' })).toBeVisible()
})

journey('writes about a case, once', async ({ page, company, control }) => {
  const aina = personNamed(company.people, 'aina')
  // Both arrays belong to the server's case, so pushing a file changes what the page will be told,
  // and the thread grows as comments arrive.
  const { comments: thread, attachments } = company.cases.find(({ id }) => id === 1)!
  attachments.push({ type: 'DOCUMENT', file: '/pages/files/order-form.csv', file_extension: 'csv', thumbnail: null })
  const before = thread.length
  await page.goto('/')
  await signIn(page, 'aina')
  // The message is answered from the case, which opens once.
  const news = { module: 'case_management', title: 'Reply', message: '', link: 'case/1/1', info: { id: 1 } }
  // The message is sent anew until notify returns 1, so the journey doesn't depend on the first
  // one getting through.
  await expect.poll(() => notify(company, aina, news, true)).toBe(1)
  await press(page, 'Comments')
  // The sheet is a dialog, which Escape closes, once it has risen.
  await expect(page.getByRole('dialog').getByRole('link', { name: /^www\./ })).toBeVisible()

  await comment(page).fill('Is it')
  control.refuse(COMMENT, 'Please be patient.')
  await press(page, 'Send')
  await expect(page.getByText('Please be patient.')).toBeVisible()
  await press(page, 'OK')
  const { arrived, release } = control.hold(COMMENT)
  // Nothing is typed again after the refusal, so this press also shows that the refused comment
  // stayed in the field.
  await press(page, 'Send')
  await arrived
  await comment(page).fill('Is it valid in Penang?')
  release()
  // The text grew while the comment was on its way. Only the part that was sent goes: "Is it valid
  // in Penang?" less "Is it" leaves " valid in Penang?", with its leading space.
  await expect(comment(page)).toHaveValue(' valid in Penang?')
  control.loseReply(COMMENT)
  await press(page, 'Send')
  await expect(comment(page)).toHaveValue('')
  // New comments stand at the front. Two were stored, so the slice takes entries 0 and 1, the
  // later one first; a comment repeated after the lost reply would show up as a third.
  expect(thread.slice(0, thread.length - before).map(({ message }) => message.trim())).toEqual([
    'valid in Penang?',
    'Is it',
  ])

  // The invoice lies elsewhere by now.
  await page.route(/invoice.pdf$/, (route) => route.fulfill({ status: 403 }))
  await press(page, 'invoice.pdf')
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
  // The route above matches addresses that end in invoice.pdf, so this one slips past it. Trying
  // again must therefore ask for the case's present address instead of repeating the old one.
  thread.flatMap((entry) => entry.attachments)[0]!.file += '?again'
  await press(page, 'Try again')
  await expect(page.getByRole('region', { name: 'Document' })).toContainText('Invoice')
  await press(page, 'Back')

  // A message about the case doesn't keep a file from whoever is waiting for it.
  const saved = page.waitForEvent('download')
  await page.route('**/order-form.csv', async (route) => {
    // The file is held back until the message has made the page load the case again. Waiting
    // begins before the message is sent, or a quick response could be missed.
    const loadsAnew = page.waitForResponse('**/cases/**')
    notify(company, aina, news)
    await loadsAnew
    await route.continue()
  })
  await press(page, 'order-form.csv')
  await saved
  await press(page, 'Back')
  await expect(page.getByRole('heading', { name: 'Helpdesk' })).toBeVisible()
})

journey('keeps a comment in sight, though the server lists it only later', async ({ page, control }) => {
  control.lag = 60_000
  await openModule(page, 'aina', 'Helpdesk')
  await press(page, 'View All, Recent Case(s)')
  await press(page, /Medical Card/)
  await press(page, 'Comments')
  await comment(page).fill('It works now')
  await press(page, 'Send')
  await expect(comment(page)).toHaveValue('')
  // This response still lacks the new comment because of the lag, so what stays on the screen is
  // the application's own copy.
  await page.waitForResponse('**/cases/show/**')
  await expect(page.getByText('It works now')).toBeVisible()
})

journey('takes a case back', async ({ page, company, control }) => {
  const one = company.cases.find(({ id }) => id === 1)!
  // Opens the question and leaves it there, so that the caller can set the server's answer or look
  // at the remark before saying yes.
  const withdraw = async () => {
    await press(page, 'More actions')
    await press(page, 'Withdraw Case')
  }
  await openModule(page, 'aina', 'Helpdesk')
  await press(page, 'View All, Recent Case(s)')
  await press(page, /Medical Card/)
  await withdraw()
  await page.getByRole('textbox', { name: 'Comments' }).fill('It works now')
  control.refuse(WITHDRAW, 'Somebody is on the way.')
  await press(page, 'Yes')
  await expect(page.getByText('Somebody is on the way.')).toBeVisible()
  await press(page, 'OK')
  expect(one.status).toBe('In Review')

  await withdraw()
  // The remark from the refused attempt is back in the reopened question.
  await expect(page.getByRole('textbox', { name: 'Comments' })).toHaveValue('It works now')
  control.loseReply(WITHDRAW)
  await press(page, 'Yes')
  await expect(page.getByText('Your case has been withdrawn successfully.')).toBeVisible()
  // The list is up to date though the newest cases are still on their way.
  control.hold('GET v1/cases/list')
  await press(page, 'OK', 'View All, Recent Case(s)')
  await page.getByRole('tab', { name: 'Withdrawn' }).click()
  await expect(page.getByRole('button', { name: /Medical Card/ }).filter({ visible: true })).toBeVisible()

  // The server refuses what was withdrawn elsewhere, but that is what the user wants.
  one.status = 'In Review'
  await press(page, /Medical Card/)
  await withdraw()
  await page.getByRole('textbox', { name: 'Comments' }).fill('It works now')
  // The status changes after the question has opened and before Yes: with "Withdrawn" any earlier,
  // the screen might not offer the withdrawal.
  one.status = 'Withdrawn'
  await press(page, 'Yes')
  await expect(page.getByText('Your case has been withdrawn successfully.')).toBeVisible()
  await press(page, 'OK')
  await expect(page.getByRole('heading', { name: 'Helpdesk' })).toBeVisible()
})
