/*
 * Two runs through the checklist routes of a test server. The first follows one person's ticks and
 * holds them against another's; the second saves a section of the profile and sees its checklist
 * item close without a tick.
 */
import { testServer } from '../testServer'
import { SAVED } from './profile/records'

const { call, signIn, person } = testServer()

const checklists = async (token: string) => (await call('GET v1/company/checklists', { token })).data
const tick = (token: string, company_checklist_id: number, responses: object) =>
  call('POST v1/company/checklists/submit-checklist', { token, body: { company_checklist_id, responses } })

test('ticks count for one person and one checklist', async () => {
  const [token, other] = [await signIn('aina'), await signIn('farid')]
  const before = await checklists(token)
  expect(before.map(({ incomplete_count }: { incomplete_count: number }) => incomplete_count)).toEqual([4, 3, 0])
  // Item 31 belongs to checklist 3, so its 0 is ignored here; 21, 22 and 23 bring the open count
  // from 3 to 0.
  expect((await tick(token, 2, { 21: 1, 22: 1, 23: 1, 31: 0 })).status).toBe(200)
  expect(await checklists(token)).toMatchObject([
    { is_completed: false },
    { is_completed: true, incomplete_count: 0 },
    { is_completed: true },
  ])
  expect(await checklists(other)).toEqual(before)

  // An empty array names no item and leaves the three ticks alone. The next call clears 22 only,
  // so one item is open again.
  await tick(token, 2, [])
  await tick(token, 2, { 22: 0 })
  const [, firstDay] = await checklists(token)
  expect(firstDay).toMatchObject({
    incomplete_count: 1,
    check_lists: [{ response: 1 }, { response: 0 }, { response: 1 }],
  })
  // Checklist 1 is made of profile sections, which are filled in and not ticked.
  expect((await tick(token, 1, { 6: 1 })).status).toBe(404)
})

test('what the checklist asks for can be saved once in a locked profile, and is done then', async () => {
  person('farid').employer.profile.locked.add('my_bank')
  const token = await signIn('farid')
  const bank = { account_name: person('farid').name, account_number: '514022887310', bank_id: 1 }
  const add = async () => (await call('POST v1/users/user-bank-info', { token, body: bank })).data
  expect([await add(), await add()]).toEqual([SAVED, 'Only Human Resources can change this.'])
  const [profile] = await checklists(token)
  expect(profile).toMatchObject({ incomplete_count: 3, check_lists: { 4: { id: 8, response: 1 } } })
})
