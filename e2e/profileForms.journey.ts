/*
 * Turns a table of forms into one journey each: sign in, open the form's scene without data, fill
 * it in and save it against a refusal and then a lost reply. Afterwards the company must hold
 * exactly one new record with the expected values. A row says how to fill its form and what to
 * expect, while the loop at the end does the opening, saving and checking. One journey outside the
 * table corrects an existing address.
 */
import { expect, type Page } from '@playwright/test'

import type { SceneKey } from '../src/platform/navigation'
import { choose } from './choose'
import { chooseDate } from './chooseDate'
import { choiceField, save } from './formFields'
import { journey } from './journey'
import { openScene } from './openScene'
import { press } from './press'
import { signIn } from './signIn'

const pick = (page: Page, heading: string, choice: string) => choose(page, choiceField(page, heading), choice)
/**
 * The label has to match as a whole, with or without the asterisk of a required field, so "Name"
 * doesn't find "Name on Account". The heading becomes part of a pattern: brackets in it have to be
 * escaped, as in "\\(Year-to-date\\)".
 */
const type = (page: Page, heading: string, text: string) => page.getByLabel(new RegExp(`^${heading}\\*?$`)).fill(text)

async function pickDate(page: Page, hint: string, date: string) {
  await press(page, hint)
  await chooseDate(page, date)
}

interface Form {
  scene: SceneKey
  /** Below "v1/users/". */
  path: string
  /** Who has no such record, or may have more. */
  username?: string
  /**
   * Leaves the form filled in but not saved; the loop below saves it.
   */
  fill: (page: Page) => Promise<void>
  /** Part of what is kept then. */
  record: object
  /** What a new one is sent with. */
  id?: ''
}

/** Every form that adds a record, opened as a checklist opens it: with nothing. */
const forms: Form[] = [
  {
    scene: 'ProfileVehicleInfoContainer',
    path: 'user-vehicle-info',
    // What is chosen by name is kept as a number, Motorcycle as 2, and a ticked box as 1.
    async fill(page) {
      await pick(page, 'Vehicle Type', 'Motorcycle')
      await type(page, 'Vehicle Brand', 'Layang')
      await type(page, 'Vehicle Model', 'Angin')
      await type(page, 'Registration Number', 'PKR 7')
      await page.getByRole('checkbox', { name: 'Is this your primary vehicle?' }).click()
    },
    record: { type: 2, brand: 'Layang', registration_number: 'PKR 7', is_primary: 1 },
  },
  {
    scene: 'ProfileEditIdentification',
    path: 'user-identification',
    // The day has to be kept as it was picked. Midnight of 1 March in Kuala Lumpur is 16:00 UTC of
    // 28 February, so a detour through UTC would keep 2099-02-28.
    async fill(page) {
      await pick(page, 'Type', 'Passport')
      await type(page, 'ID Number', 'K1234567')
      await pickDate(page, 'Select Date of Expiry', '2099-03-01')
      await type(page, 'Issued By', 'Ipoh')
    },
    record: { identification_type_id: 2, id_number: 'K1234567', date_of_expiry: '2099-03-01', issued_by: 'Ipoh' },
  },
  {
    scene: 'MyContactsPersonalEditContainer',
    path: 'user-personal-contacts',
    async fill(page) {
      await pick(page, 'Type', 'Home')
      await type(page, 'Contact Number', '031234567')
      await type(page, 'Email', 'name@office.info')
    },
    record: { contact_type_id: 2, contact_no: '031234567', email: 'name@office.info' },
  },
  {
    scene: 'MyContactsPersonalAddressEditContainer',
    path: 'user-addresses',
    // Goes from Country to State, and the city follows from the state. Waiting for it at the end
    // matters, as a save that came sooner could miss it.
    async fill(page) {
      await pick(page, 'Type', 'Hometown')
      await type(page, 'Address', '3 Jalan Besar')
      await pick(page, 'Country', 'Malaysia')
      await pick(page, 'State', 'Kuala Lumpur')
      await type(page, 'Postcode', '50000')
      // The only one chooses itself.
      await expect(choiceField(page, 'City').filter({ hasText: 'Kuala Lumpur' })).toBeVisible()
    },
    record: { address: '3 Jalan Besar', state_id: 113, city_id: 11300, postal_code: '50000' },
  },
  {
    scene: 'MyContactsEmergencyEditContainer',
    path: 'user-emergency-contacts',
    // Leaves the contact number empty: a name and a relationship are enough here.
    async fill(page) {
      await type(page, 'Name', 'Rahman')
      await pick(page, 'Relationship', 'Father')
    },
    record: { name: 'Rahman', contact_relationship_id: 2 },
  },
  {
    scene: 'BankDetailsEditContainer',
    path: 'user-bank-info',
    async fill(page) {
      await type(page, 'Name on Account', 'Aina')
      await pick(page, 'Bank Name', 'Selat Bank')
      await expect(page.getByText('SLB')).toBeVisible()
      await type(page, 'Bank Account Number', '0012')
    },
    record: { account_name: 'Aina', bank_id: 4, account_number: '0012' },
  },
  {
    scene: 'StatutoryInformationEditContainer',
    path: 'user-statutory-info',
    username: 'farid',
    // Filled in as farid, since aina has her one statutory record already. The contribution is
    // typed as "11" and kept as the number 11.
    async fill(page) {
      await page.getByRole('checkbox', { name: 'EPF Contribution' }).click()
      await type(page, 'EPF Number', '7912')
      await type(page, 'EPF Contribution', '11')
      await pick(page, 'Income Tax Branch', 'Ipoh')
    },
    record: { contribute_to_epf: 1, epf_number: '7912', epf_contribution: 11, income_tax_branch_id: 2 },
  },
  {
    scene: 'PrevEmploymentIncomeEdit',
    path: 'company-user-employment-income',
    username: 'farid',
    // Typed key by key, "1,200" has to stay as it is. The second entry replaces it, and there the
    // comma before two digits is a decimal one: "1200,50" is kept as 1200.5.
    async fill(page) {
      const gross = page.getByLabel(/^Total Gross Remuneration/)
      await gross.pressSequentially('1,200')
      await expect(gross).toHaveValue('1,200')
      await gross.fill('1200,50')
      await type(page, 'Total EPF Contribution \\(Year-to-date\\)', '0')
      await type(page, 'Total Income Tax Deducted', '3')
      await pickDate(page, 'From Date', '2024-01-01')
      await pickDate(page, 'To Date', '2024-02-29')
    },
    record: { total_gross_remuneration: 1200.5, from_date: '2024-01-01', to_date: '2024-02-29' },
  },
  {
    scene: 'MySpouseEditContainer',
    path: 'user-spouses',
    id: '',
    async fill(page) {
      await type(page, 'Legal Name', 'Irfan')
      await pick(page, 'Relationship', 'Husband')
      await pick(page, 'Gender', 'Male')
      await pickDate(page, 'Select Date of Birth', '1994-06-15')
      await page.getByRole('checkbox', { name: 'Is Employed?' }).click()
      for (const heading of ['Employer Name', 'Designation', 'Occupation']) await type(page, heading, 'Dentist')
    },
    record: { name: 'Irfan', date_of_birth: '1994-06-15', is_employed: 1, occupation: 'Dentist' },
  },
  {
    scene: 'MyDependentEditContainer',
    path: 'user-dependents',
    id: '',
    async fill(page) {
      await type(page, 'Legal Name', 'Hana')
      await pick(page, 'Relationship', 'Child')
      await pick(page, 'Gender', 'Female')
      await pickDate(page, 'Select Date of Birth', '2016-11-03')
      await pick(page, 'Employment Status', 'Student')
    },
    record: { name: 'Hana', relationship_type_id: 2, employment_status_id: 2 },
  },
  {
    scene: 'MyBeneficiaryEditContainer',
    path: 'user-beneficiaries',
    id: '',
    // The number is kept under contact_number, where the contact forms say contact_no.
    async fill(page) {
      await type(page, 'Legal Name', 'Irfan')
      await pick(page, 'Relationship', 'Spouse')
      await pick(page, 'Gender', 'Male')
      await type(page, 'National ID', '940615')
      await pickDate(page, 'Select Date of Birth', '1994-06-15')
      await type(page, 'Email', 'irfan@surat.example')
      await type(page, 'Contact Number', '0176629043')
    },
    record: { name: 'Irfan', relationship_type_id: 1, contact_number: '0176629043' },
  },
]

// The scene is part of the title because Playwright refuses two tests of the same title in one
// file.
for (const { scene, path, username = 'aina', fill, record, id } of forms) {
  journey(`${scene} adds one record, refused at first and then unheard`, async ({ page, company, control }) => {
    const records = () =>
      company.profile.records.filter(({ person, kind }) => person.username === username && kind.path === path)
    // New records stand at the end of the list. With two there before, slice(2) leaves what was
    // added: one record, none from the refused save and none twice after the lost reply.
    const before = records().length
    await page.goto('/')
    await signIn(page, username)
    await page.getByRole('tab', { name: 'My Profile' }).click()
    await openScene(page, scene, {})
    await fill(page)

    control.refuse(`POST v1/users/${path}`, 'The records are closed today.')
    await save(page)
    await expect(page.getByText('The records are closed today.')).toBeVisible()
    await press(page, 'OK')

    // The record is kept, but its reply doesn't arrive. The page has to find that out and report
    // success without another save by the user.
    control.loseReply(`POST v1/users/${path}`)
    await save(page)
    await expect(page.getByText('Success!', { exact: true })).toBeVisible()
    expect(records().slice(before)).toMatchObject([{ values: record }])
    expect(control.calls.findLast(({ method }) => method === 'POST')?.body.id).toBe(id)
    await press(page, 'OK')
    await expect(page.getByRole('tab', { name: 'My Profile' })).toBeVisible()
  })
}

journey('an address keeps its lines when it is corrected', async ({ page }) => {
  const data = { id: 1, address: '3 Jalan Besar\nTaman Maju' }
  await page.goto('/')
  await signIn(page, 'aina')
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
  await openScene(page, 'MyContactsPersonalAddressEditContainer', { update_type: 'edit', data })
  const address = page.getByRole('textbox', { name: /^Address/ })
  // Goes to the end of the whole text, past the line break. The result has to be "3 Jalan Besar",
  // a line break and "Taman Maju 2"; a field of a single line would drop the break.
  await address.press('Control+End')
  await page.keyboard.type(' 2')
  await expect(address).toHaveValue(`${data.address} 2`)
})
