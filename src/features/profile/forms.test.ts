/*
 * Runs the real descriptions of the profile's forms through the functions that a save passes,
 * without drawing anything. The tables cover what a body holds, how an added record is recognised,
 * which values count as the user's own, and what is told before sending. Records and changes are
 * merged as the form merges them, and the lookups are stubs, so no request leaves. Most rows name
 * a form, a record and changes, which makes a new case a matter of one more row.
 */
import { atHand, type Reply } from '../../api/reply'
import { bankForm } from './compensation/bankAccounts'
import { previousIncomeForm } from './compensation/previousIncome'
import { statutoryForm } from './compensation/statutoryInfo'
import { emergencyContactForm } from './contacts/emergencyContacts'
import { personalContactForm } from './contacts/personalContacts'
import { workContactForm } from './contacts/workContact'
import { identificationForm } from './details/identification'
import { personalInfoForm } from './details/personalInfo'
import { beneficiaryForm } from './family/beneficiaries'
import { dependentForm } from './family/dependents'
import { spouseForm } from './family/spouses'
import { hasEntries } from './fields/choice'
import { bodyFrom, ownValues, shownFields, type Values, valuesFrom } from './fields/Field'
import { findFault } from './form/findFault'
import type { FormKind } from './form/FormKind'
import { holds } from './form/useRecordSender'
import type { Contents } from './StoredRecord'

/**
 * The two views that the tests need: one that shows everything and lists nothing, and one that
 * shows only what it lists.
 */
const all = { isVisible: true, showsAll: true, listed: [] }
const only = (...listed: string[]) => ({ isVisible: true, showsAll: false, listed })

/**
 * Lays the changes over the record's values in the same order as `RecordForm` does, so that a
 * change wins.
 */
const valuesOf = ({ fields }: FormKind, record?: Contents, changes: Values = {}): Values => ({
  ...valuesFrom(fields, record),
  ...changes,
})

/**
 * A record as the server hands it out, with the bare id and its name side by side. Some dates and
 * the email are null on purpose, to see that null is sent back as null.
 */
const student = {
  employment_status_id: 2,
  employment_status: 'Student',
  start_date: '2023-03-20',
  end_date: null,
  institution_type_id: 5,
  email: null,
}
/**
 * A choice as the form holds it once the user has picked it: the whole entry, of which only the id
 * 1 reaches the body.
 */
const EMPLOYED = { id: 1, name: 'Employed' }

// Forms can attach files, which these tests don't.
jest.mock('react-native-blob-util', () => ({}))

// Each row gives the end of the test's name, the form, the record, the changes and the part of the
// body that matters. No record means that a new one is added.
test.each<[string, FormKind, Contents | undefined, Values, object]>([
  [
    'values that the company hides',
    statutoryForm,
    { epf_number: '7', zakat_amount: 10 },
    {},
    { epf_number: '7', zakat_amount: 10 },
  ],
  [
    'what is left alone as it came, or as the day that it is',
    spouseForm,
    { relationship_type_id: '2', contact_number: 60123456789, email: '', date_of_birth: '19 Dec 1990' },
    {},
    { relationship_type_id: '2', contact_number: 60123456789, email: '', date_of_birth: '1990-12-19' },
  ],
  [
    'a date that it cannot read as it came',
    identificationForm,
    { type_id: 2, date_of_expiry: 'Dis 2030' },
    {},
    { identification_type_id: 2, date_of_expiry: 'Dis 2030' },
  ],
  ['no word of a tick that is hidden', statutoryForm, {}, {}, { contribute_to_epf: undefined }],
  ['null for what was null', dependentForm, student, {}, { email: null, start_date: '2023-03-20', end_date: null }],
  [
    'no study dates once somebody works',
    dependentForm,
    student,
    { employment_status_id: EMPLOYED },
    { employment_status_id: 1, start_date: null, institution_type_id: 5 },
  ],
  ['nothing of a picture that is left alone', bankForm, { attachment: '/a.png' }, {}, { attachment: undefined }],
  ['an empty picture once it is removed', bankForm, { attachment: '/a.png' }, { attachment: '' }, { attachment: '' }],
  [
    'amounts as numbers, and one that it cannot read as it came',
    previousIncomeForm,
    { total_gross_remuneration: '27,900.50' },
    { total_epf_contribution: '1200.50' },
    {
      total_gross_remuneration: '27,900.50',
      total_epf_contribution: 1200.5,
      total_income_tax_deducted: 0,
      from_date: null,
    },
  ],
  [
    'a national identity card with its number alone',
    identificationForm,
    undefined,
    { id_number: 'A1' },
    { identification_type_id: 1, id_number: 'A1', issued_by: undefined },
  ],
])('a form sends %s', (_, kind, record, changes, body) => {
  // The view lists a single field, one of the statutory form. Most values sent here are thus
  // hidden ones, which must still reach the server, or saving would wipe them.
  const sent = bodyFrom(kind.fields, valuesOf(kind, record, changes), only('my_statutory_epf_number'))
  // Compares just the keys that the row names; further ones in the body don't fail it. A key
  // expected as `undefined` passes whether it is absent or holds `undefined`.
  expect(Object.fromEntries(Object.keys(body).map((key) => [key, Object(sent)[key]]))).toEqual(body)
})

/**
 * The leading zeros matter: "12" must not pass for "0012", as it would if the two were compared as
 * numbers.
 */
const account = { account_name: 'Aina', bank_id: 4, account_number: '0012' }
const picture = { attachment: 'iVBORw0KGgo=', attachment_file_name: 'book.png' }

// Decides whether an account found on the server is the one just sent. A wrong yes would take
// another account for it, and a wrong no would add it twice. A number that is absent from the
// record is no evidence, while one that is null contradicts what was sent.
test.each<[string, boolean, Contents]>([
  ['whose picture the server has stored', true, { ...account, bank_id: '4', attachment: '/a.png' }],
  ['without its number, which the server keeps to itself', true, { account_name: 'Aina', bank_id: 4 }],
  ['at the same bank', false, { ...account, account_number: '12', attachment: '/a.png' }],
  ['without a number', false, { ...account, account_number: null, attachment: '/a.png' }],
])('an account %s is the one that was sent: %s', (_, isIt, record) => {
  // What was sent includes a picture, though the server answers with a path at most. The picture
  // must not count as a difference.
  expect(holds(bankForm, all, { id: 9, ...record }, { ...account, ...picture })).toBe(isIt)
})

// The city goes along with its state and country, since a record read anew may have moved to
// another country in which city 7 doesn't exist.
test.each<[string, Values, Values]>([
  ['a changed city keeps its state and country', { city_id: 7 }, { country_id: 1, state_id: 2, city_id: 7 }],
  ['a changed name keeps nothing else', { name: 'Aina' }, { name: 'Aina' }],
])('%s when the record is read anew', (_, changes, own) => {
  // Stands for the values on screen, with the changes already in them. The postal code is there to
  // show that it isn't kept when only the city was changed.
  const shown = { name: 'A', country_id: 1, state_id: 2, city_id: 3, postal_code: '46000', ...changes }
  expect(ownValues(emergencyContactForm.fields, shown, changes)).toEqual(own)
})

// A refusal with a body is an answer and means that the list is empty. One without a body means
// that nobody answered, so the list may well have entries.
test.each<[boolean, string, Reply<[]>]>([
  [false, 'the server lists nothing', atHand([])],
  [false, 'it refuses to list nothing', { ok: false, body: { status: 404 }, message: '' }],
  [true, 'no answer comes', { ok: false, message: '' }],
])('there may be something to choose: %s, where %s', async (isSo, _, reply) => {
  expect(await hasEntries({ read: async () => reply, known: () => undefined }, 'states')).toBe(isSo)
})

/**
 * Answers every list with the same single entry, so a state or city left empty under a chosen
 * parent counts as missing.
 */
const lookups = { read: async () => atHand([{ id: 1, name: 'One' }]), known: () => undefined }

/**
 * Does what `prepare` does with a form, up to the fault. Whether a record is passed decides if the
 * form is new: `{}` is an existing record without values, `undefined` is none at all.
 */
function faultOf(kind: FormKind, view: typeof all | ReturnType<typeof only>, record?: Contents, changes?: Values) {
  const values = valuesOf(kind, record, changes)
  return findFault({
    fields: shownFields(kind.fields, values, view, !record),
    values,
    record: record && { id: 1, ...record },
    view,
    lookups,
    missingCustomFields: [],
    separator: ',',
  })
}

const CHOSEN = { id: 1, name: 'One' }
/**
 * Complete but for the contact number, which has ten characters and only eight digits. The blanks
 * around it must not help it to a sufficient length; the nine digits of a later row are enough.
 */
const beneficiary: Values = {
  name: 'Irfan',
  relationship_type_id: CHOSEN,
  gender_id: CHOSEN,
  id_number: '7',
  date_of_birth: '1994-06-15',
  email: 'irfan@office.info',
  contact_number: ' 12345678 ',
}

// Each row starts with the words expected, or an empty text where nothing is wrong. "1,000"
// appears twice for a reason: typed anew it is refused as an amount, but as the stored value it
// passes, so that an old record can still be saved.
test.each<[string, FormKind, typeof all | ReturnType<typeof only>, Contents | undefined, Values | undefined]>([
  [
    'Legal Name,Gender is required',
    spouseForm,
    all,
    undefined,
    { relationship_type_id: CHOSEN, date_of_birth: '1994-06-15' },
  ],
  ['Occupation is required', spouseForm, only('spouses_details_occupation'), undefined, { is_employed: true }],
  ['', spouseForm, only('spouses_details_occupation'), undefined, undefined],
  ['Zakat Amount is required', statutoryForm, all, {}, { contribute_to_zakat: true, zakat_amount: '1,000' }],
  ['', statutoryForm, all, { contribute_to_zakat: 1, zakat_amount: '1,000' }, undefined],
  ['EPF Number is required', statutoryForm, only('my_statutory_epf_number'), undefined, undefined],
  [
    '',
    previousIncomeForm,
    only('my_previous_employment_info_total_epf_contribution'),
    { total_epf_contribution: 0 },
    {},
  ],
  ['', statutoryForm, { ...all, listed: ['my_statutory_epf_number'] }, undefined, undefined],
  ['Please enter valid contact number', beneficiaryForm, all, undefined, beneficiary],
  ['', beneficiaryForm, all, undefined, { ...beneficiary, contact_number: '123456789' }],
  [
    'Please enter valid contact number',
    workContactForm,
    all,
    { contact_no: '123456789', email: 'a@b.info' },
    undefined,
  ],
  ['', workContactForm, only('work_contact_contact_number'), { contact_no: '1234567890' }, undefined],
  ['', personalContactForm, all, { contact_no: '123456789', email: 'a@b.info' }, undefined],
  ['', personalInfoForm, only('name'), { name: 'Aina @ Nur' }, undefined],
  [
    'Please enter Expiry Date',
    identificationForm,
    all,
    undefined,
    { type_id: { id: 2, name: 'Passport' }, id_number: 'A1' },
  ],
  ['Please enter valid ID number', identificationForm, all, undefined, { id_number: '-1' }],
])('before a form is sent the user is told "%s"', async (fault, kind, view, record, changes) => {
  // `findFault` yields `undefined` and not an empty text when all is well, hence the conversion.
  expect(await faultOf(kind, view, record, changes)).toBe(fault || undefined)
})

it('asks for an education only where the company lists a part of it', () => {
  // Names the fields that a student's record shows under a view, in the order in which the form
  // draws them.
  const shown = (view: typeof all | ReturnType<typeof only>) =>
    shownFields(dependentForm.fields, valuesOf(dependentForm, student), view, false).map(({ name }) => name)
  expect(shown(all)).not.toContain('education')
  // Only the start date is listed, yet `education` comes with it, ahead of the field that it
  // introduces.
  expect(shown(only('dependents_details_student_start_date'))).toEqual(['education', 'start_date'])
})
