/*
 * Walks a signed-in user through the profile pages and checks what the page shows against what the
 * company then holds. "company" is the server's data, read and changed in place; "control" spoils
 * a named request by refusing it, cutting it off, losing its reply or holding it back. Such a
 * fault is used up by one request, so a second try goes through, and it has to be set before the
 * press that sends the request. Where the answer needs a body of its own, page.route replies
 * instead.
 */
import { writeFile } from 'node:fs/promises'

import { expect, type Page } from '@playwright/test'

import { personNamed } from '../server/people'
import { choose } from './choose'
import { choiceField, save } from './formFields'
import { journey } from './journey'
import { press } from './press'
import { signIn } from './signIn'

const READ = 'GET v1/users/user-personal-info'
const SAVE = 'PUT v1/users/user-personal-info/:id'
const FIELDS = 'PUT v1/users/custom-fields'

/**
 * Leaves one entry of My Profile open. What the first reads should meet, be it changed data or a
 * fault, has to be arranged before this call.
 */
async function openProfile(page: Page, entry: string) {
  await page.goto('/')
  await signIn(page, 'aina')
  await page.getByRole('tab', { name: 'My Profile' }).click()
  await press(page, entry)
}

/**
 * The size is in bytes. The file lies in the journey's own output folder, so journeys running side
 * by side don't overwrite each other's scan.pdf.
 */
async function attach(page: Page, size: number) {
  const file = journey.info().outputPath('scan.pdf')
  await writeFile(file, Buffer.alloc(size))
  await press(page, /^Upload Attachment, House Rules/)
  // Listened for before the press that opens it and awaited after it; awaited here, it would wait
  // for good.
  const chooser = page.waitForEvent('filechooser')
  await press(page, 'Select Files')
  await (await chooser).setFiles(file)
}

journey.describe('on the other side of the world', () => {
  // Date reads a day without a time as midnight UTC, which is 19:00 of the day before in New York:
  // 1990-03-01 could turn into 28 Feb, on the page or in what is saved.
  journey.use({ timezoneId: 'America/New_York' })

  journey('changes the personal record, and is greeted by the new name', async ({ page, company, control }) => {
    const aina = company.people.find(({ username }) => username === 'aina')
    if (aina) Object.assign(aina, { birthday: '1990-03-01', name: 'Aina @ Nur' })
    await openProfile(page, 'My Details')
    await press(page, 'Personal Info')
    await expect(page.getByText('1 Mar 1990')).toBeVisible()

    control.disconnect(READ)
    await press(page, 'Edit, Personal Info')
    await press(page, 'Try again')
    await page.getByLabel('Preferred Name').fill('Nur')
    await choose(page, choiceField(page, 'Country of Birth'), 'Singapore')
    // Singapore offers no state, and none may be left over from the former country: the request
    // carries country 2 with null for state and city.
    await expect(choiceField(page, 'State of Birth')).toBeDisabled()

    control.refuse(SAVE, 'Your manager must agree.')
    await save(page)
    await expect(page.getByText('Your manager must agree.')).toBeVisible()
    await press(page, 'OK')
    // A refusal shows the server's words, a cut connection "No reply". The form keeps its entries
    // through both, so the third save needs no filling in.
    control.disconnect(SAVE)
    await save(page)
    await expect(page.getByText('No reply')).toBeVisible()
    await press(page, 'OK')
    await save(page)
    await press(page, 'OK')
    expect(aina).toMatchObject({ preferredName: 'Nur', birthday: '1990-03-01', name: 'Aina @ Nur' })
    const { body } = control.calls.findLast(({ method }) => method === 'PUT') ?? {}
    expect(body).toMatchObject({ country_id: 2, state_id: null, city_id: null, date_of_birth: '1990-03-01' })

    await press(page, 'Personal Info')
    await expect(page.getByText('Singapore')).toBeVisible()
    await press(page, 'Back')
    await page.getByRole('tab', { name: 'Home' }).click()
    await expect(page.getByRole('heading', { name: /Nur/ })).toBeVisible()
  })
})

journey("fills in the company's extra fields, with one file each", async ({ page, company, control }) => {
  const sent = () => Object(control.calls.findLast(({ method }) => method === 'PUT')?.body.custom_fields)
  control.refuse('GET v1/users/custom-fields', 'Ask your company.')
  await openProfile(page, 'Others')
  await choose(page, choiceField(page, 'Meals'), 'Vegetarian')
  await press(page, 'Back')
  await expect(page.getByText('Your changes will be discarded. Are you sure?')).toBeVisible()
  await press(page, 'No')

  // The company corrects another one meanwhile.
  const answers = [...company.profile.customValues.get(personNamed(company.people, 'aina'))!]
  // Spreading the map copies its pairs but not the answers in them, so this changes what the
  // company holds. The form was loaded before, yet "Taman Maju" has to be sent: an untouched field
  // may not overwrite the correction.
  answers.find(([{ name }]) => name === 'Bus Stop')![1].value = 'Taman Maju'
  control.refuse(FIELDS, 'The kitchen is closed.')
  await save(page)
  await expect(page.getByText('The kitchen is closed.')).toBeVisible()
  await press(page, 'OK')
  const kept = { value: 'Read and signed', attachments: [{ file_name: 'house-rules.pdf' }] }
  // A refused request is listed among the calls, too. It carries all four fields, untouched ones
  // included; toMatchObject wants the array's length to agree.
  expect(sent()).toMatchObject([{ value: 3 }, { value: 'Taman Maju' }, { value: '12 Mar 2025', attachments: [] }, kept])

  await press(page, 'Remove house-rules.pdf')
  await save(page)
  await expect(page.getByText('House Rules Attachments is required')).toBeVisible()
  await press(page, 'OK')
  // The limit is 15,000,000 bytes, not 15 × 1,048,576 = 15,728,640. One byte more is turned down
  // here; the exact size is taken below, where its Remove button appears.
  await attach(page, 15_000_001)
  await expect(page.getByText('File size should not be more than 15MB')).toBeVisible()
  await press(page, 'OK')
  await attach(page, 15_000_000)
  await press(page, 'Remove scan.pdf')
  // The file holds nothing but zeros, and nine of them are twelve times "A" in base64. The pattern
  // ^AAAA thus rules out a "data:" prefix.
  await attach(page, 9)
  await expect(page.getByRole('button', { name: 'scan.pdf', exact: true })).toBeVisible()
  await save(page)
  await expect(page.getByText('Details updated!')).toBeVisible()
  expect(sent()[3].attachments).toEqual([{ file_name: 'scan.pdf', attachment: expect.stringMatching(/^AAAA/) }])
  await press(page, 'OK')

  // The company asks nothing of this user any more.
  company.profile.customValues.clear()
  await press(page, 'Others')
  await expect(page.getByRole('main').getByText('Nothing is here yet')).toBeVisible()
})

journey(
  'sees as much of the profile as the company shows, and says when it could not be read',
  async ({ page, company, control }) => {
    const { profile } = company.employers.foods
    // Gives the company's own object, so Object.assign changes what the server answers. For an
    // unknown name the empty object would take the change, without effect.
    const setting = (name: string) => profile.settings.find(({ config_name }) => config_name === name)
    Object.assign(setting('employment_info') ?? {}, { is_visible: 0 })
    // With is_show_all_fields at 0 just the listed fields appear: Full Name does, Date of Birth
    // doesn't, and the form leaves out Religion.
    Object.assign(setting('personal_info') ?? {}, { is_show_all_fields: 0, fields: ['name', 'gender'] })
    profile.locked.add('identification_info')
    control.disconnect('GET v1/users/user-vehicle-info')
    await openProfile(page, 'My Details')
    await press(page, 'Personal Info')
    await expect(page.getByText('Full Name')).toBeVisible()
    await expect(page.getByText('Date of Birth')).toBeHidden()
    await expect(page.getByText('Employment Info')).toBeHidden()

    await press(page, 'Identification Info')
    await expect(page.getByText('A50213377')).toBeVisible()
    await expect(page.getByRole('button', { name: 'Add, Identification Info' })).toBeHidden()

    await press(page, 'Vehicle Info')
    // A read that failed is no empty list, so the page may not claim that there are no vehicles.
    await expect(page.getByText('No vehicle information found')).toBeHidden()
    await press(page, 'Try again')
    await expect(page.getByText('WXY 4821')).toBeVisible()

    await press(page, 'Edit, Personal Info')
    await expect(page.getByLabel('Full Name*')).toBeVisible()
    await expect(page.getByText('Religion')).toBeHidden()
    await page.getByLabel('Full Name*').fill('Aina 2')
    await save(page)
    await expect(page.getByText(/^Please enter a valid Full Name/)).toBeVisible()
  },
)

journey('changes the one statutory record, and none outdated or withheld', async ({ page, company, control }) => {
  const records = () =>
    company.profile.records.filter(({ person, kind }) => person.username === 'aina' && kind.section === 'my_statutory')
  await openProfile(page, 'My Compensation')
  await press(page, 'My Statutory')
  const refusal = { status: 400, data: 'It is under review.', is_editable: 1 }
  // The HTTP answer itself succeeds; the refusal lies in the body, with its words in "data"
  // instead of "message". Set after My Statutory was opened, it meets the form's own read, and the
  // next one reaches the server.
  await page.route('**/api/v1/users/user-statutory-info', (route) => route.fulfill({ json: refusal }), { times: 1 })
  await press(page, 'Edit, My Statutory')
  await expect(page.getByText(refusal.data)).toBeVisible()
  await press(page, 'Try again')
  await page.getByLabel('EPF Number').fill('7912')
  await save(page)
  await press(page, 'OK')
  // The change may not add a second record, and the contribution of 11, which was not touched, has
  // to survive.
  expect(records()).toMatchObject([{ values: { epf_number: '7912', contribute_to_epf: 1, epf_contribution: 11 } }])

  const edit = page.getByRole('button', { name: /^Edit, / })
  await press(page, 'My Bank')
  await expect(edit).toHaveCount(3)
  control.disconnect('GET v1/users/user-bank-info')
  // The two faults are met in turn: Refresh is cut off, and "Try again" is held. Until that second
  // read is answered, the outdated accounts offer no Edit.
  const { arrived, release } = control.hold('GET v1/users/user-bank-info')
  await press(page, 'Refresh')
  await press(page, 'Try again')
  await arrived
  await expect(edit).toHaveCount(0)
  release()
  await expect(edit).toHaveCount(3)
  // A return to the application takes no button away.
  const look = control.hold('GET v1/users/user-bank-info')
  // The event alone makes the page read again. Waiting for that read matters, since the buttons
  // would be there as well if none had begun.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await look.arrived
  await expect(edit).toHaveCount(3)
  look.release()

  const accounts = page.getByText('Name on Account')
  control.disconnect('GET v1/users/user-bank-info')
  await press(page, 'Refresh')
  await expect(page.getByText('Please try again later')).toBeVisible()
  // A lost connection leaves the accounts on the page, while a refusal, as below, takes them away.
  await expect(accounts).toHaveCount(2)
  control.refuse('GET v1/users/user-bank-info', 'Your accounts are under review.')
  await press(page, 'Refresh')
  await expect(page.getByText('Your accounts are under review.')).toBeVisible()
  await expect(accounts).toHaveCount(0)
  const again = control.hold('GET v1/users/user-bank-info')
  await press(page, 'Try again')
  await again.arrived
  await expect(page.getByText(/^No bank info found/)).toBeHidden()
  again.release()
  await expect(accounts).toHaveCount(2)
})

journey('sees the addresses that a refusal brings along, or else those of before', async ({ page, control }) => {
  const refusal = { status: 400, message: 'Your numbers are being checked.', is_editable: 0 }
  // Stands before the profile is opened, because the very first read is to be refused. That
  // refusal carries an address of its own.
  await page.route(
    '**/api/v1/users/user-personal-contacts',
    (route) => route.fulfill({ json: { ...refusal, data: { addresses: [{ id: 3, address: '3 Jalan Besar' }] } } }),
    { times: 1 },
  )
  await openProfile(page, 'My Contacts')
  await press(page, 'Contacts')
  await press(page, 'Personal Address')
  await expect(page.getByText('3 Jalan Besar')).toBeVisible()
  await expect(page.getByText(refusal.message)).toBeVisible()

  await press(page, 'Try again')
  const edit = page.getByRole('button', { name: 'Edit, Home' })
  await expect(edit).toBeVisible()
  control.refuse('GET v1/users/user-personal-contacts', 'Please come back later.')
  await press(page, 'Refresh')
  await expect(page.getByText('Please come back later.')).toBeVisible()
  // This refusal brings no addresses, so the former ones stay, without Edit. Bank accounts
  // disappear in the same case.
  await expect(page.getByText(/Jalan Kenanga/)).toBeVisible()
  await expect(edit).toBeHidden()
})

journey('leaves a form about the family unasked, until something was entered', async ({ page }) => {
  await openProfile(page, 'My Family and Beneficiaries')
  await press(page, 'Spouses Details')
  await press(page, 'Add, Spouses Details')
  await expect(page.getByLabel('Legal Name')).toBeVisible()
  await press(page, 'Back')
  await expect(page.getByLabel('Legal Name')).toBeHidden()
  await press(page, 'Add, Spouses Details')
  await page.getByLabel('Legal Name').fill('Irfan')
  await press(page, 'Back')
  await expect(page.getByText('Changes made will be lost. Are you sure?')).toBeVisible()
})

journey('keeps what the company corrects while a form is open', async ({ page, company, control }) => {
  const aina = personNamed(company.people, 'aina')
  const contact = company.profile.records.find(
    ({ person, kind }) => person === aina && kind.section === 'emergency_contact',
  )!
  const edit = page.getByRole('button', { name: /^Edit, Ahmad/ })
  await openProfile(page, 'My Contacts')
  await press(page, 'Emergency Contact')
  await edit.click()
  await choose(page, choiceField(page, 'City'), 'Shah Alam')
  const place = { country_id: contact.values.country_id, state_id: contact.values.state_id }
  // The company changes the number and the country while the user changes the city. Country, state
  // and city count as one choice and the user's wins, as Shah Alam doesn't belong to country 2;
  // the new number stays.
  Object.assign(contact.values, { contact_no: '0123456789', country_id: 2, state_id: null, city_id: null })
  await save(page)
  await press(page, 'OK')
  expect(contact.values).toMatchObject({ ...place, city_id: expect.any(Number), contact_no: '0123456789' })

  // What the server doesn't show stands in no one's way.
  await press(page, 'Emergency Contact')
  await edit.click()
  await page.getByLabel('Contact Number').fill('0198765432')
  // Set once the form is open, so it meets the read that goes before the save. The save has to go
  // on without it.
  control.refuse('GET v1/users/user-emergency-contacts', 'Please come back later.')
  await save(page)
  await press(page, 'OK')
  expect(contact.values).toMatchObject({ ...place, contact_no: '0198765432' })

  await press(page, 'Back', 'My Details', 'Personal Info', 'Edit, Personal Info')
  await page.getByLabel('Full Name').fill('Aina Yusof')
  const answers = [...company.profile.customValues.get(aina)!]
  const [, card] = answers.find(([{ name }]) => name === 'Medical Card')!
  card.value = 'MC 9'
  await save(page)
  await press(page, 'OK', 'Back')
  expect([...company.profile.customValues.get(aina)!.values()]).toContainEqual(card)
  // The helpdesk tells the user's own comments by the name, too.
  await expect(page.getByText('Aina Yusof').last()).toBeVisible()
})

journey('takes no other account for one that never arrived', async ({ page, company }) => {
  const aina = personNamed(company.people, 'aina')
  const accounts = () =>
    company.profile.records.filter(({ person, kind }) => person === aina && kind.section === 'my_bank')
  const others = accounts()
  await openProfile(page, 'My Compensation')
  await press(page, 'My Bank')
  await press(page, 'Add, My Bank')
  await page.getByLabel('Name on Account').fill('Aina')
  await choose(page, choiceField(page, 'Bank Name'), 'Selat Bank')
  await page.getByLabel('Bank Account Number').fill('0012')
  const other = { account_name: 'Aina', bank_id: 4, account_number: '5555' }
  await page.route('**/api/v1/users/user-bank-info', (route) => {
    // The length of the list is this route's memory. The first POST finds it unchanged, adds
    // account 5555 and is cut off; the second finds one more and reaches the server, which then
    // adds 0012.
    if (route.request().method() === 'GET' || accounts().length > others.length) return route.fallback()
    // Another tab is quicker.
    company.profile.records.push({ ...others[0]!, id: 999, values: other })
    return route.abort()
  })
  await save(page)
  await expect(page.getByText('This may have been done all the same.')).toBeVisible()
  await press(page, 'OK')
  await save(page)
  await press(page, 'Yes')
  await expect(page.getByText('Success!')).toBeVisible()
  expect(accounts().map(({ values }) => values.account_number)).toEqual([
    ...others.map(({ values }) => values.account_number),
    '5555',
    '0012',
  ])
})

journey(
  'reads a list again that could not be had, and adds a changed record once',
  async ({ page, company, control }) => {
    const contacts = () =>
      company.profile.records.filter(
        ({ person, kind }) => person.username === 'aina' && kind.section === 'emergency_contact',
      )
    control.disconnect('GET v1/users/types/relationship-types')
    await openProfile(page, 'My Contacts')
    await press(page, 'Emergency Contact')
    await press(page, 'Add, Emergency Contact')
    await page.getByLabel('Name').fill('Rahman')
    await page.getByLabel('Contact Number').fill('0123456789')
    await expect(page.getByText('Please try again later')).toBeVisible()
    await choose(page, choiceField(page, 'Relationship'), 'Father')

    control.loseReply('POST v1/users/user-emergency-contacts')
    // They are read right before one is sent, and refused when it is looked for. That doesn't mean that there are none.
    let reads = 0
    // The order of the conditions lets just a GET raise the count: GET 1 passes, the POST isn't
    // counted, GET 2 is refused, GET 3 passes. Set before the section was opened, it would count
    // wrongly.
    await page.route('**/api/v1/users/user-emergency-contacts', (route) =>
      route.request().method() === 'GET' && ++reads === 2
        ? route.fulfill({ json: { status: 400, message: 'Please come back later.', is_editable: 1 } })
        : route.fallback(),
    )
    await save(page)
    await expect(page.getByText('This may have been done all the same.')).toBeVisible()
    await press(page, 'OK')
    await page.getByLabel('Name').fill('Rahman bin Ali')
    await save(page)
    await expect(page.getByText('Success!')).toBeVisible()
    // The first POST was kept although its reply was lost. The changed name has to end up in that
    // record: two contacts, not three.
    expect(contacts().map(({ values }) => values.name)).toEqual(['Ahmad Farid bin Yunus', 'Rahman bin Ali'])
  },
)
