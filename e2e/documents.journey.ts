/*
 * Follows documents from their folders to reading, downloading and signing, with the emphasis on
 * what must not happen: a signature for a file that didn't load or has changed, or a download that
 * nobody asked for. Most journeys first rewrite a few entries of `company.documents` and then open
 * the module, because the page works with what it has loaded until it asks again. Replies are
 * shaped either through `control` or by routes in the browser. Listeners and held replies are set
 * up before the press that triggers them.
 */
import { expect, type Page } from '@playwright/test'

import { notify } from '../server/areas/inbox/notify'
import { personNamed } from '../server/people'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { scrollTo } from './scrollTo'
import { sendMessage } from './sendMessage'
import { signIn } from './signIn'

/**
 * The last part stands for the id of whichever document is signed, so the same key serves for each
 * of them.
 */
const SIGN = 'PUT v1/company/sign-off-documents/:id'

/**
 * Needs the box to be ticked already, and leaves the outcome to the caller, who may expect a
 * failure.
 */
async function sign(page: Page) {
  await press(page, 'Sign Document')
  await press(page, 'Yes')
}

journey('signs documents, wherever they lie', async ({ page, company, control }) => {
  const aina = personNamed(company.people, 'aina')
  await openModule(page, 'aina', 'Documents')
  await press(page, 'Compliance Sign-Off Documents')
  await press(page, /^Travel Policy/)
  await expect(page.getByRole('button', { name: 'Sign Document' })).toBeDisabled()
  await page.getByRole('checkbox').click()
  // Three attempts follow with one tick of the box: refused, cut off and finally received with the
  // reply lost. The first two must leave the form ready to sign again.
  control.refuse(SIGN, 'The policy is being rewritten.')
  await sign(page)
  await expect(page.getByText('The policy is being rewritten.')).toBeVisible()
  await press(page, 'OK')
  control.disconnect(SIGN)
  await sign(page)
  await expect(page.getByText('No reply')).toBeVisible()
  await press(page, 'OK')
  // The signature has reached the server this time, so she has to be told of success, not of
  // another missing reply.
  control.loseReply(SIGN)
  await sign(page)
  await expect(page.getByText('Success!')).toBeVisible()
  await press(page, 'OK')
  await expect(page.getByRole('button', { name: 'Document Signed' })).toBeDisabled()
  await press(page, 'Back')
  await expect(page.getByRole('button', { name: /^Travel Policy.*Signed on/ })).toBeVisible()

  // In a plain folder inside a custom one.
  await press(page, 'Back')
  await press(page, 'Plant Handbook')
  await press(page, 'Permits')
  // Clicking fails when more than one element matches, and screens opened earlier may still be in
  // the page. The filter keeps to the one that is showing.
  await page
    .getByRole('button', { name: /Required/ })
    .filter({ visible: true })
    .click()
  await page.getByRole('checkbox').click()
  control.lag = 60_000
  await sign(page)
  await press(page, 'OK')
  // The server may tell of it only later.
  await expect(page.getByRole('button', { name: 'Document Signed' }).filter({ visible: true })).toBeDisabled()
  control.lag = 0

  // A message speaks of one on the second page of its folder.
  const info = { document_id: '52', folder_id: 3, is_custom: 0 }
  notify(company, aina, { module: 'document_manager', title: '', message: '', link: 'document/1/52', info }, true)
  await expect(page.getByRole('heading', { name: 'Metal detector: emergencies' })).toBeVisible()
  await page.getByRole('checkbox').filter({ visible: true }).click()
  // The folders are asked for again after signing. Holding that reply leaves time to press Escape,
  // and the success still has to be announced afterwards.
  const { arrived, release } = control.hold('GET v1/company/company-folders')
  await sign(page)
  await arrived
  await page.keyboard.press('Escape')
  release()
  await expect(page.getByText('Success!')).toBeVisible()
})

journey('reads and keeps documents of every kind', async ({ page }) => {
  // As in Safari.
  await page.addInitScript(() => Reflect.deleteProperty(PerformanceResourceTiming.prototype, 'responseStatus'))
  // An init script runs in pages loaded after it was added, so it has to come before this.
  await openModule(page, 'aina', 'Documents')
  await press(page, 'Guides and Forms')
  await press(page, 'Search')
  await page.getByRole('searchbox').fill('salary')
  await press(page, 'Salary Scales')
  await page.getByPlaceholder('Enter Password').fill('durian')
  await page.keyboard.press('Enter')
  await expect(page.getByText('Wrong password used, please enter again')).toBeVisible()
  await press(page, 'OK')
  await page.getByPlaceholder('Enter Password').fill('cempaka')
  await press(page, 'OK')
  await expect(page.getByRole('region', { name: 'Document' })).toContainText('Salary')

  // The document is already on the screen, so this one 404 meets the download. It must be
  // reported, not saved as a file that says "Not found".
  await page.route(/pages\/files/, (route) => route.fulfill({ status: 404, body: 'Not found' }), { times: 1 })
  await press(page, 'Download')
  await expect(page.getByText('Failed to open file')).toBeVisible()
  await press(page, 'OK')
  // Waiting begins before the press, as the download could otherwise start unobserved.
  const download = page.waitForEvent('download')
  await press(page, 'Download')
  expect((await download).suggestedFilename()).toMatch(/\.pdf$/)
  await press(page, 'Back')
  await press(page, 'Cancel')
  await press(page, 'Board Minutes')
  await expect(page.getByRole('heading', { name: 'Board Minutes' })).toBeVisible()
  // The heading above is awaited first: a count of zero would also hold before the document had
  // opened.
  await expect(page.getByRole('button', { name: 'Download' }).filter({ visible: true })).toHaveCount(0)
  await page.keyboard.press('Escape')
  await press(page, 'Back')
  await press(page, 'Compliance Sign-Off Documents')
  await press(page, /^Staying Safe/)
  await expect(page.frameLocator('iframe').last().getByRole('heading').first()).toBeVisible()
  await expect(page.getByRole('checkbox')).toBeEnabled()
})

journey('shows no file that would only be saved, nor has it signed unread', async ({ page, company }) => {
  const [first, second, third] = company.documents.documents
  const address = '/pages/files/order-form.csv'
  // This file and the next have the same address, so the different notices below can't come from
  // what the server sends.
  Object.assign(first!, { name: 'Town Hall', file: 'town-hall.pptx', address, staysOnline: true })
  Object.assign(second!, { name: 'Forms', file: 'forms.zip', address })
  // The empty map means that nobody has signed it yet.
  Object.assign(second!, { needsSignature: true, signatures: new Map() })
  Object.assign(third!, { name: 'Bonus Plan', isHidden: true })
  const saved: string[] = []
  // Listens from the start, so a file saved merely by opening a document would turn up in the
  // list.
  page.on('download', (download) => saved.push(download.suggestedFilename()))

  await openModule(page, 'aina', 'Documents')
  await press(page, 'Compliance Sign-Off Documents', /^Town Hall/)
  await expect(page.getByRole('main').getByText("This document can't be shown on your phone.")).toBeVisible()
  await expect(page.getByRole('checkbox')).toBeDisabled()
  await press(page, 'Back', /^Forms/)
  await expect(page.getByRole('main').getByText('No preview available. Please download the file')).toBeVisible()
  await expect(page.getByRole('checkbox')).toBeDisabled()
  // Both documents have been opened by now, and neither may have been saved by that.
  expect(saved).toEqual([])
  await press(page, 'Download')
  // What can't be shown can be signed once it has been downloaded; before that, the box was
  // disabled.
  await page.getByRole('checkbox').click()
  await expect.poll(() => saved).toEqual(['forms.zip'])
  await sign(page)
  await expect(page.getByText('Success!')).toBeVisible()
  await press(page, 'OK')

  // The document is hidden, so even a message that names its id and folder must not open it.
  const info = { document_id: third!.id, folder_id: third!.folder.id, is_custom: 0 }
  const news = { module: 'document_manager', title: '', message: '', link: 'document/1/3', info }
  notify(company, personNamed(company.people, 'aina'), news, true)
  await expect(page.getByRole('main').getByText('No result found')).toBeVisible()
})

journey('has nobody sign what never came, and asks where it lies now', async ({ page, company }) => {
  const [notice, map] = company.documents.documents
  const address = '/pages/files/notice'
  Object.assign(notice!, { name: 'Notice', file: '', address: `${address}?valid-until=1`, needsSignature: true })
  Object.assign(map!, { name: 'Map', file: 'map.png', address: '/pages/pictures/boarding-pass.png' })
  // An address ending in 1 gets a 403, one ending in 2 gets the page. The body is the same both
  // times, so the status alone tells that the file didn't come.
  await page.route(`**${address}?*`, (route) => {
    const isValid = route.request().url().endsWith('2')
    return route.fulfill({ status: isValid ? 200 : 403, contentType: 'text/html', body: '<h1>Read me</h1>' })
  })

  await openModule(page, 'aina', 'Documents')
  await press(page, 'Compliance Sign-Off Documents', /^Notice/)
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
  await expect(page.getByRole('checkbox')).toBeDisabled()
  notice!.address = `${address}?valid-until=2`
  // Asking for the old address again would be refused again. Trying again has to fetch the
  // document's present address first.
  await press(page, 'Try again')
  await expect(page.frameLocator('iframe').getByText('Read me')).toBeVisible()
  await expect(page.getByRole('checkbox')).toBeEnabled()
  // Somebody puts another file in its place.
  notice!.address = '/pages/files/missing'
  await sendMessage(company, 'aina', 'document/1/1', false)
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
  // Having read the former file doesn't count for the new one, which couldn't be loaded.
  await expect(page.getByRole('checkbox')).toBeDisabled()

  await press(page, 'Back', /^Map/)
  // The picture is the background of an element, and "contain" fits it in whole instead of cutting
  // off its edges.
  await expect(page.getByRole('img', { name: 'Map' }).locator('div')).toHaveCSS('background-size', 'contain')
})

journey('signs only the file that was read', async ({ page, company }) => {
  const [policy] = company.documents.documents
  const aina = personNamed(company.people, 'aina')
  Object.assign(policy!, { name: 'Policy', file: '', address: '/pages/files/old', needsSignature: true })
  policy!.signatures.clear()
  // Answers with the last part of the address as a heading, so /pages/files/old reads "old" and
  // shows which file is on the screen.
  await page.route('**/pages/files/*', (route) =>
    route.fulfill({ contentType: 'text/html', body: `<h1>${route.request().url().split('/').at(-1)}</h1>` }),
  )
  const content = page.frameLocator('iframe')
  const changes = page.getByText('There have been changes.')
  await openModule(page, 'aina', 'Documents')
  await press(page, 'Compliance Sign-Off Documents')
  // The list has to arrive with the old address before it is replaced, or the page would open the
  // new file straight away.
  await expect(page.getByRole('button', { name: /^Policy/ })).toBeVisible()
  policy!.address = '/pages/files/new'
  await press(page, /^Policy/)
  await expect(content.getByText('old')).toBeVisible()
  await page.getByRole('checkbox').click()
  await sign(page)
  // She has read "old" while the server already holds "new". Signing must stop there, load the new
  // file and take back the tick.
  await expect(changes).toBeVisible()
  await press(page, 'OK')
  await expect(content.getByText('new')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Sign Document' })).toBeDisabled()
  expect(policy!.signatures.size).toBe(0)

  // Meanwhile it is signed on another device.
  await page.getByRole('checkbox').click()
  // Entered directly at the server, so the page still offers to sign. It learns of the signature
  // only through its own attempt, and then shows the document as signed.
  policy!.signatures.set(aina, '2026-01-05 09:00:00')
  await sign(page)
  await expect(changes).toBeVisible()
  await press(page, 'OK')
  await expect(page.getByRole('button', { name: 'Document Signed' })).toBeDisabled()
})

journey('opens news that is a file', async ({ page, company, baseURL }) => {
  await page.goto('/')
  await signIn(page, 'aina')
  for (const [file, text] of [
    ['catalogue.pdf', 'Product catalogue'],
    ['order-form.csv', 'No preview available. Please download the file'],
  ]) {
    const info = { url: `${baseURL}/pages/files/${file}`, display_name: 'Prices 2024/25' }
    const news = { module: 'news', title: '', message: '', link: 'news/1/1', info }
    // Sent again until it returns 1, since the page may not be ready for messages right after the
    // sign-in.
    await expect.poll(() => notify(company, personNamed(company.people, 'aina'), news, true)).toBe(1)
    await expect(page.getByRole('main').getByText(text!).last()).toBeVisible()
  }
  const download = page.waitForEvent('download')
  await press(page, 'Download')
  // The slash can't stand in a file name and becomes a hyphen. The ending ".csv" comes from the
  // address, as the display name has none.
  expect((await download).suggestedFilename()).toBe('Prices 2024-25.csv')
})

journey('hands nothing to who has left', async ({ page }) => {
  let leave = () => {}
  // A promise runs its function at once, so `leave` already resolves it by the time it is called
  // below.
  const left = new Promise<void>((resolve) => (leave = resolve))
  const saved: string[] = []
  page.on('download', (download) => saved.push(download.suggestedFilename()))
  await openModule(page, 'aina', 'Documents')
  await press(page, 'Guides and Forms', 'Medical Card Guide')
  await expect(page.getByRole('region', { name: 'Document' })).toContainText('Medical Card')
  // Added after the document has been shown, so that it holds up the download and not the reading.
  await page.route('**/pages/documents/*', (route) => left.then(() => route.continue()))
  const request = page.waitForRequest('**/pages/documents/*')
  await press(page, 'Download')
  await request
  await page.keyboard.press('Escape')
  leave()
  // The late reply has to be in before the next download, or the check below could pass merely
  // because it was still on its way.
  await (await request).response()
  await press(page, 'Evacuation Plan', 'Download')
  // The second download shows that saving works. The first would stand before it in the list if it
  // had been handed over after she left.
  await expect.poll(() => saved).toEqual(['evacuation-plan.png'])
})

journey(
  'finds what lies many pages down, also behind documents that are hidden',
  async ({ page, company, control }) => {
    const { folders, documents } = company.documents
    const folder = folders.find(({ name }) => name === 'Work Instructions')!
    for (let id = 1001; id <= 1130; id++) {
      // Of the 130 documents, 1001 to 1120 are hidden and the ten from 1121 to 1130 are not.
      // "machine 11" fits 1100 to 1130, which leaves exactly those ten to be found.
      const isHidden = id <= 1120
      documents.push({ id, folder, name: `Machine ${id}`, file: 'machine.pdf', isHidden, signatures: new Map() })
    }
    await openModule(page, 'aina', 'Documents')
    await press(page, 'Work Instructions')
    await expect(page.getByRole('button', { name: /^Dough mixer/ })).toHaveCount(5)

    const last = control.hold('GET v1/company/company-folders/:id')
    await press(page, 'Search')
    await page.getByRole('searchbox').fill('machine 11')
    await last.arrived
    // While a page of the folder is still outstanding, the search must not claim that there is
    // nothing.
    await expect(page.getByText('Nothing is here yet')).toBeHidden()
    last.release()
    await expect(page.getByRole('button', { name: /^Machine/ })).toHaveCount(10)
    await page.getByRole('searchbox').fill('toaster')
    // Here the same words are right: no name fits.
    await expect(page.getByRole('main').getByText('Nothing is here yet')).toBeVisible()
    await press(page, 'Cancel')

    await press(page, 'Back', 'Work Instructions')
    // The last document lies far below the first page, so the list has to load more as it is
    // scrolled.
    await scrollTo(page, page.getByRole('button', { name: 'Machine 1130' }))
  },
)
