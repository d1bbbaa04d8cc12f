/*
 * Drives the profile routes through a test server, signed in as one of two people, and compares
 * replies with what later reads give. Some tests also look into `server.company` or change its
 * settings directly. One locks the vehicles and a later one edits them again, so no test may build
 * on what another has left behind.
 */
import { testServer } from '../../testServer'
import { ageOf } from './family'
import { SAVED } from './records'

const server = testServer()
const { call, signIn, person } = server

const USERS = 'v1/users'
/**
 * Just enough for a dependent to be accepted; tests spread it and spoil one field at a time.
 */
const FATHER = {
  name: 'Rahman',
  relationship_type_id: 1,
  gender_id: 1,
  employment_status_id: 5,
  date_of_birth: '1990-02-28',
}

const base64 = (content: string | Buffer) => Buffer.from(content).toString('base64')

/**
 * Gives `data` alone. `is_editable` and `custom_fields` stand beside it in the reply, so tests
 * that need those use `call` themselves.
 */
const read = async (token: string, path: string) => (await call(`GET ${USERS}/${path}`, { token })).data
const add = (token: string, path: string, body: object) => call(`POST ${USERS}/${path}`, { token, body })
const change = (token: string, path: string, body: { id: number }) =>
  call(`PUT ${USERS}/${path}/${body.id}`, { token, body })

test('a new photo changes nothing else, and everybody sees it', async () => {
  const token = await signIn('farid')
  const before = await read(token, 'user-personal-info')
  // The name and birth date are required but not sent: the values already known have to satisfy
  // that check.
  const photo = { id: before.id, attachment: base64('a picture'), attachment_name: `${before.id}.jpg` }
  expect((await change(token, 'user-personal-info', photo)).status).toBe(200)

  const { attachment, ...after } = await read(token, 'user-personal-info')
  // With the old picture put back, any other difference between the two reads fails the test.
  expect({ ...after, attachment: before.attachment }).toEqual(before)
  expect(await (await fetch(attachment)).text()).toBe('a picture')
  const colleagues = (await call('GET v1/address-book/address-lists', { token })).data
  // The picture is a shared field, kept on the person and not just in the record, which is how the
  // address book gets the same link.
  expect(colleagues.find(({ name }: { name: string }) => name === before.name).profile_picture).toBe(attachment)
})

test('what is sent by one key comes back by another', async () => {
  const token = await signIn('farid')
  const { id } = await read(token, 'user-personal-info')
  // State 303 has to belong to country 3, or `settlePlace` would refuse the record before any key
  // could be compared.
  const born = { id, country_id: 3, state_id: 303, city_id: null, nationality_id: 3, preferred_name: "D'Farid" }
  expect(await change(token, 'user-personal-info', born)).toMatchObject({ status: 200, data: expect.any(String) })
  expect(await read(token, 'user-personal-info')).toMatchObject({
    birth_country: 'Indonesia',
    birth_state: 'Riau',
    birth_state_id: 303,
    birth_district: null,
    birth_district_id: null,
    primary_nationality: 'Indonesian',
  })
  // Shared too, so the save must have reached the person.
  expect(person('farid').preferredName).toBe("D'Farid")

  // The empty `id` is ignored when adding, since the record to change is named by the path.
  // `is_disabled` isn't sent either and still comes back as 0, because a flag shows 0 for null.
  await add(token, 'user-dependents', { ...FATHER, id: '', country_of_issuance: 2 })
  expect(await read(token, 'user-dependents')).toMatchObject([
    { relationship_type: 'Parent', country_of_issuance: 'Singapore', country_of_issuance_id: 2, is_disabled: 0 },
  ])
})

test('a refused record says why and is not kept', async () => {
  const token = await signIn('aina')
  const { records } = server.company.profile
  // Turned into text at once: the list is the live one, and saving can change values in place, so
  // a mere reference would change along with it.
  const before = JSON.stringify(records.map(({ values }) => values))
  const passport = { identification_type_id: 2, id_number: 'A1', date_of_expiry: '2031-01-31', issued_by: 'KL' }
  const address = { address_type_id: 1, address: '1 Jalan Raya', country_id: 1, state_id: 111, postal_code: '46000' }
  const bank = { account_name: 'Aina', account_number: '12345', bank_id: 1 }
  // Each body is meant to break one rule, so that the refusal shows which check caught it. The
  // address without a country also shows the order: required fields are checked before places are
  // compared.
  const cases: [path: string, body: object, refusal: string][] = [
    ['user-identification', { ...passport, identification_type_id: 99 }, 'for the identification type'],
    ['user-identification', { ...passport, date_of_expiry: '2031-02-30' }, '"2031-02-30" can\'t be taken'],
    ['user-identification', { ...passport, issued_by: '' }, 'who issued this'],
    ['user-vehicle-info', { type: 1, brand: ' ', model: 'X', registration_number: 'Y' }, 'Please fill in the brand.'],
    ['user-addresses', { ...address, country_id: 2 }, 'Selangor lies in another country.'],
    ['user-addresses', { ...address, city_id: 10000 }, 'Johor Bahru lies in another state.'],
    ['user-addresses', { ...address, country_id: null, state_id: null }, 'Please fill in the country.'],
    ['user-bank-info', { ...bank, account_number: '12-345' }, 'for the account number'],
    ['user-bank-info', { ...bank, attachment: base64(Buffer.alloc(15_000_001)) }, 'larger than 15 MB'],
    ['user-statutory-info', { epf_number: '1' }, 'You have this record already'],
    ['user-dependents', { ...FATHER, date_of_birth: '2999-01-01' }, 'for the date of birth'],
    ['user-dependents', { ...FATHER, email: 'rahman@home' }, 'for the email'],
  ]
  for (const [path, body, refusal] of cases) {
    const { status, data } = await add(token, path, body)
    // The path is compared as well so that a failure tells which case it was.
    expect([path, status, data]).toEqual([path, 400, expect.stringContaining(refusal)])
  }
  const [contact] = await read(token, 'user-work-contacts')
  // A valid address that belongs to somebody else, so it is refused for being taken and not for
  // its form.
  const taken = await change(token, 'user-work-contacts', { ...contact, email: person('farid').email })
  expect(taken.data).toBe('A colleague has this e-mail address.')
  expect(JSON.stringify(records.map(({ values }) => values))).toBe(before)
  // The attachment one byte over the limit must not have been kept before it was refused.
  expect(server.company.uploads).toEqual([])
})

test("nobody changes another person's records, or those of a locked section, but its extra fields", async () => {
  const [aina, farid] = [await signIn('aina'), await signIn('farid')]
  const [vehicle] = await read(aina, 'user-vehicle-info')
  // Records are looked up among the user's own, so another person's id is as good as unknown: 404,
  // not a refusal to edit.
  expect((await change(farid, 'user-vehicle-info', { ...vehicle, brand: 'Mine' })).status).toBe(404)

  // Locked only now, as the 404 above has to come from the ownership of the record and not from
  // the lock.
  server.company.employers.foods.profile.locked.add('vehicle_info')
  const { is_editable, custom_fields } = await call(`GET ${USERS}/user-vehicle-info`, { token: aina })
  expect(is_editable).toBe(0)
  const sticker = { custom_fields: [{ id: custom_fields[0].id, value: 'B9', attachments: [] }] }
  const replies = [
    await change(aina, 'user-vehicle-info', { ...vehicle, brand: 'New' }),
    await add(aina, 'user-vehicle-info', vehicle),
    await call(`PUT ${USERS}/custom-fields`, { token: aina, body: sticker }),
  ]
  const REFUSAL = 'Only Human Resources can change this.'
  // The lock covers changing and adding records, while answers to the company's own fields are
  // still saved.
  expect(replies.map(({ data }) => data)).toEqual([REFUSAL, REFUSAL, SAVED])
  expect((await read(aina, 'user-vehicle-info'))[0]).toEqual(vehicle)
})

test('a field that the company hides may stay empty', async () => {
  // Of the vehicle's fields that depend on settings, this shows the model alone. The brand and
  // registration number may then stay empty; `type` is required whatever the settings say.
  server.company.employers.foods.profile.settings = [
    { config_name: 'vehicle_info', is_visible: 1, is_show_all_fields: 0, fields: ['vehicle_model'] },
  ]
  const token = await signIn('farid')
  expect((await add(token, 'user-vehicle-info', { type: 1, brand: '', model: '' })).data).toContain('model')
  // The registration number isn't even sent, which passes for the same reason as the empty brand.
  expect((await add(token, 'user-vehicle-info', { type: 1, brand: '', model: 'Saga' })).status).toBe(200)
})

test('only one vehicle is the primary one', async () => {
  const token = await signIn('aina')
  const primary = async () =>
    (await read(token, 'user-vehicle-info')).map((vehicle: { is_primary: number }) => vehicle.is_primary)
  const [, motorcycle] = await read(token, 'user-vehicle-info')
  expect(await primary()).toEqual([1, 0])
  // Making the second vehicle primary has to clear the first, though the request doesn't mention
  // it.
  await change(token, 'user-vehicle-info', { ...motorcycle, is_primary: 1 })
  expect(await primary()).toEqual([0, 1])
  // A new record clears the earlier ones too: [0, 1] becomes [0, 0] and the new 1 comes last.
  await add(token, 'user-vehicle-info', { ...motorcycle, is_primary: 1 })
  expect(await primary()).toEqual([0, 0, 1])
})

test("attachments of the company's own fields are kept, deleted and replaced", async () => {
  const token = await signIn('aina')
  const fields = async () => (await call(`GET ${USERS}/user-personal-info`, { token })).custom_fields
  const save = (id: number, value: unknown, attachments: object[]) =>
    call(`PUT ${USERS}/custom-fields`, { token, body: { custom_fields: [{ id, value, attachments }] } })
  const [size, checkUp] = await fields()
  const [stored] = checkUp.attachments

  // A file name without content refers to a file that is already stored, so everything but the
  // value stays equal.
  await save(checkUp.id, '6 Feb 2025', [{ file_name: stored.file_name }])
  expect((await fields())[1]).toEqual({ ...checkUp, value: '6 Feb 2025' })

  // Exactly 15,000,000 bytes, the largest size taken; one byte more is refused in the test above.
  // The space in the name has to survive as well.
  const largest = { file_name: 'a b.png', attachment: base64(Buffer.alloc(15_000_000)) }
  await save(checkUp.id, '6 Feb 2025', [largest])
  const [replaced] = (await fields())[1].attachments
  // The new file comes first because the list that was sent takes the place of the stored one,
  // which it no longer names.
  expect(replaced).toMatchObject({ file_name: 'a b.png', file_type: 1, file_extension: 'png', file_size: 15_000_000 })
  expect((await fetch(replaced.file)).headers.get('Content-Type')).toBe('image/png')

  const { id } = await read(token, 'user-personal-info')
  // The same answers can come along with a section's own record. Null and an empty list clear
  // them.
  const custom_fields = [{ id: checkUp.id, value: null, attachments: [] }]
  await call(`PUT ${USERS}/user-personal-info/${id}`, { token, body: { id, custom_fields } })
  expect((await fields())[1]).toMatchObject({ value: null, attachments: [] })

  const company = (await call('GET v1/company/custom-fields', { token })).data
  const rules = company.find((field: { is_required_attachment: number }) => field.is_required_attachment)
  // The date is taken as "6 Feb 2025" but not as "2025-02-06". "gone.png" has neither content nor
  // a stored file of that name, so it counts as empty.
  const cases: [id: number, value: unknown, attachments: object[], refusal: string][] = [
    [size.id, null, [], 'Please fill in T-Shirt Size.'],
    [size.id, '9', [], '"9" can\'t be taken'],
    [checkUp.id, '2025-02-06', [], '"2025-02-06" can\'t be taken'],
    [checkUp.id, '6 Feb 2025', [{ file_name: 'gone.png' }], 'arrived empty'],
    [rules.id, 'Read', [], 'Please attach a file to House Rules.'],
    [999, 'x', [], 'does not ask for this'],
  ]
  for (const [field, value, attachments, refusal] of cases) {
    expect((await save(field, value, attachments)).data).toContain(refusal)
  }
})

test('people grow older at midnight in Malaysia', () => {
  // Months count from 0, so this is 14 June 2024, 16:30 UTC, which is 00:30 on 15 June in
  // Malaysia. A birthday on the 15th has begun there, one on the 16th has not.
  jest.useFakeTimers({ now: Date.UTC(2024, 5, 14, 16, 30) })
  expect([ageOf('1994-06-15'), ageOf('1994-06-16')]).toEqual([30, 29])
  jest.useRealTimers()
})
