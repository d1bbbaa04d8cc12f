/*
 * Checks the helpdesk through its calls, as the application would use it: sending a case,
 * commenting, withdrawing, and keeping out colleagues. The helpers at the top wrap one call each.
 * The tests lean on the sample cases, and refusals are followed by another look at the data to see
 * that nothing changed.
 */
import { testServer } from '../../testServer'

const server = testServer()
const { call, signIn } = server

/**
 * The ids follow the order of the samples, where the medical card comes first and the fax machine
 * second.
 */
const CARD = 1
const FAX = 2

const base64 = (content: string | Buffer) => Buffer.from(content).toString('base64')

const list = async (token: string) => (await call('GET v1/cases/list', { token })).data.cases
const show = async (token: string, id: number) =>
  (await call(`GET v1/cases/show/${id}`, { token })).data.userCaseRequest
const create = (token: string, body: object) => call('POST v1/cases/create', { token, body })
const comment = (token: string, body: object) => call('POST v1/cases/create-thread', { token, body })
const withdraw = (token: string, id: number, message: string) =>
  call(`POST v1/cases/delete/${id}`, { token, body: { id, message } })

/**
 * A case that is accepted as it stands. Its subcategory requires a file, so that leaving out the
 * attachments is enough for a refusal.
 */
const letter = {
  case_category_id: 1,
  case_subcategory_id: 12,
  case_type_id: 2,
  location: 'Level 3',
  description: 'Operation in May',
  attachments: [{ name: 'from the doctor.pdf', content: base64('A letter') }],
}

test('a new case comes first, with its files', async () => {
  const token = await signIn('aina')
  expect(await create(token, letter)).toMatchObject({ status: 201 })
  const [newest] = await list(token)
  expect(newest).toMatchObject({
    category_name: 'Medical and Insurance',
    sub_category_name: 'Guarantee Letter',
    status_display: 'In Review',
  })
  const { attachments, ...shown } = await show(token, newest.id)
  expect(shown).toMatchObject({ case_type: 'Request', location: 'Level 3', description: 'Operation in May' })
  expect(attachments).toMatchObject([
    { type: 'DOCUMENT', file_extension: 'pdf', file_name: 'from the doctor.pdf', thumbnail: null },
  ])
  // Follows the address in the record, which shows that the content was stored and can be read
  // again.
  expect(await (await fetch(attachments[0].file)).text()).toBe('A letter')
})

test('a refused case says why and is not kept', async () => {
  const token = await signIn('aina')
  const count = (await list(token)).length
  // Each file is below the limit, but together they have 15,000,001 bytes, one more than 15 MB. So
  // the limit has to count the sum.
  const halves = [7_500_000, 7_500_001].map((size) => ({ name: 'a.pdf', content: base64(Buffer.alloc(size)) }))
  // Every entry spoils the good case in one respect. The first two name a subcategory of another
  // category and a retired one.
  const cases: [changes: object, refusal: string][] = [
    [{ case_category_id: 2 }, 'another category'],
    [{ case_category_id: 3, case_subcategory_id: 31 }, 'another category'],
    [{ case_type_id: '' }, 'case type'],
    [{ location: '' }, 'where'],
    [{ description: '' }, 'describe'],
    [{ attachments: [] }, 'attach'],
    [{ attachments: halves }, '15 MB'],
  ]
  for (const [changes, refusal] of cases) {
    expect(await create(token, { ...letter, ...changes })).toMatchObject({
      status: 400,
      message: expect.stringContaining(refusal),
    })
  }
  expect(await list(token)).toHaveLength(count)
})

test('a comment is answered with the whole thread, also when the case is closed', async () => {
  const token = await signIn('aina')
  const { threads, status_display } = await show(token, FAX)
  expect(status_display).toBe('Closed')
  // Comments send their files under other names than new cases do: the content is in `file_url`.
  const picture = { file_name: 'quiet.png', file_url: base64('A picture') }
  const reply = await comment(token, { user_case_request_id: FAX, message: '', attachments: [picture] })
  // The new comment stands before the ones read earlier, and a file alone is enough without a
  // message.
  expect(reply).toMatchObject({ status: 201, data: { threads: [{ message: '' }, ...threads] } })
  const [own] = reply.data.threads
  expect(own).toMatchObject({ user_name: 'Nur Aina binti Rahman', attachments: [{ file_name: 'quiet.png' }] })
  expect(await (await fetch(own.attachments[0].thumbnail)).text()).toBe('A picture')

  expect((await comment(token, { user_case_request_id: FAX, message: '', attachments: [] })).status).toBe(400)
  // The refused comment left no trace in the thread.
  expect((await show(token, FAX)).threads).toEqual(reply.data.threads)
})

test('a case is withdrawn once, with a reason, while it is in review', async () => {
  const token = await signIn('aina')
  expect((await withdraw(token, CARD, '')).status).toBe(400)
  expect((await show(token, CARD)).status_display).toBe('In Review')
  expect((await withdraw(token, CARD, 'It works')).status).toBe(200)
  // The key 0 looks at the newest comment only; an array here would also have to match the length
  // of the thread.
  expect(await show(token, CARD)).toMatchObject({
    status_display: 'Withdrawn',
    threads: { 0: { message: 'It works' } },
  })
  // The case is withdrawn by now, so a good reason doesn't help any more.
  expect((await withdraw(token, CARD, 'Again')).status).toBe(400)
  expect((await withdraw(token, FAX, 'Too late')).status).toBe(400)
  expect((await show(token, FAX)).status_display).toBe('Closed')
})

test("nobody reaches a colleague's case", async () => {
  const token = await signIn('farid')
  // All sample cases belong to Aina, which leaves this list empty.
  expect(await list(token)).toEqual([])
  // The answer is the same as for a case that doesn't exist, so it doesn't give away that there is
  // one.
  expect((await call(`GET v1/cases/show/${CARD}`, { token })).status).toBe(404)
  expect((await comment(token, { user_case_request_id: CARD, message: 'Hello' })).status).toBe(404)
  expect((await withdraw(token, CARD, 'Not mine')).status).toBe(404)
})
