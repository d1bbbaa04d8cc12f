/*
 * Runs the document routes as an employee's application would: list a folder, sign, turn pages,
 * open custom folders and fetch the files behind the links. The folders are addressed by the
 * numbers that the seed gives them, so the constants below depend on the order of its shelves. One
 * test also reaches into the server's own library to change a stored signature.
 */
import { testServer } from '../../testServer'

const server = testServer()
const { call, signIn } = server

const COMPLIANCE = 1
const INSTRUCTIONS = 3
const HANDBOOK = 5

interface Entry {
  id: number
  name: string
  is_required: number
  is_signed: number
  attachment_link: string
}

const folder = (token: string, id: number, page = 1) =>
  call(`GET v1/company/company-folders/${id}?pagination=${page}`, { token })
const customFolder = async (token: string, id: number) =>
  (await call(`GET v1/company/company-folders?company_folder_id=${id}`, { token })).data
/**
 * The id may be undefined because idOf in a test below finds nothing for an unknown name.
 */
const sign = (token: string, id?: number) =>
  call(`PUT v1/company/sign-off-documents/${id}`, { token, body: { id, sign_off_document_id: id } })

test('a signature counts for the one who gave it, and only once', async () => {
  const [aina, farid] = [await signIn('aina'), await signIn('farid')]
  const first = async (token: string) => (await folder(token, COMPLIANCE)).data[0]
  expect(await first(aina)).toMatchObject({ id: 1, name: 'Travel Policy', is_required: 1, is_signed: 0 })
  expect((await sign(aina, 1)).data).toBe('Thank you. You have signed "Travel Policy".')
  const signed = await first(aina)
  expect(signed).toMatchObject({ is_signed: 1, signed_at: expect.any(String) })
  expect(await first(farid)).toMatchObject({ is_signed: 0, signed_at: null })

  // Both signatures would otherwise fall so close together that an overwritten time could look the
  // same. With an old time in the map, a second signature that replaced the first would show.
  server.company.documents.documents[0]?.signatures.set(server.person('aina'), '2020-01-01 09:00:00')
  expect((await sign(aina, 1)).status).toBe(200)
  expect((await first(aina)).signed_at).toBe('2020-01-01 09:00:00')
})

test('what needs no signature, is kept from the employee or is unknown cannot be signed', async () => {
  const token = await signIn('aina')
  const guides: Entry[] = (await folder(token, 2)).data
  const idOf = (name: string) => guides.find((document) => document.name === name)?.id
  expect((await sign(token, idOf('Office Lease'))).data).toBe('"Office Lease" does not need to be signed.')
  // The hidden document is refused in the same words as number 999, which does not exist, so the
  // reply does not tell the two apart.
  for (const id of [idOf('Bonus Plan'), 999]) {
    expect((await sign(token, id)).data).toBe('This document does not exist any more.')
  }
})

test('a long folder comes in pages', async () => {
  const token = await signIn('aina')
  // The seed writes 13 machines times 5 tasks, 65 documents, which makes pages of 30, 30 and 5.
  const pages = [await folder(token, INSTRUCTIONS), await folder(token, INSTRUCTIONS, 2)]
  pages.push(await folder(token, INSTRUCTIONS, 3))
  expect(pages.map(({ data, pagination }) => [data.length, pagination.has_more])).toEqual([
    [30, 1],
    [30, 1],
    [5, 0],
  ])
  // 65 different ids on three pages mean that no document is repeated or skipped where one page
  // ends and the next begins.
  expect(new Set(pages.flatMap(({ data }) => data.map(({ id }: Entry) => id))).size).toBe(65)
})

test('a custom folder holds folders, and documents with an identifier of their own', async () => {
  const token = await signIn('aina')
  const { folders, documents } = await customFolder(token, HANDBOOK)
  // Only direct children are listed: Night Shift lies inside Shifts and must not turn up here.
  expect(folders.map(({ name, is_custom }: Record<string, unknown>) => [name, is_custom])).toEqual([
    ['Shifts', 1],
    ['Permits', 0],
    ['Audits', 1],
  ])
  // toEqual allows no further keys, so this also proves that the record has no id and no signature
  // fields.
  expect(documents[0]).toEqual({
    folder_document_id: expect.any(Number),
    name: 'Hygiene Rules',
    attachment: 'hygiene-rules.pdf',
    attachment_link: expect.any(String),
  })
  // Permits is not custom itself, so its documents come as full records with is_required, although
  // its parent is custom.
  expect((await customFolder(token, folders[1].id)).documents[0]).toMatchObject({
    name: 'Boiler Permit',
    is_required: 1,
  })
  expect((await call('GET v1/company/company-folders?company_folder_id=99', { token })).status).toBe(404)
})

test('every document can be opened', async () => {
  const token = await signIn('aina')
  const kinds = new Set<string>()
  for (const id of [COMPLIANCE, 2]) {
    for (const { attachment_link } of (await folder(token, id)).data) {
      const file = await fetch(attachment_link)
      expect(file.status).toBe(200)
      kinds.add(file.headers.get('content-type') ?? '')
    }
  }
  expect([...kinds].sort()).toEqual(['application/pdf', 'image/png', 'text/html; charset=utf-8', 'video/mp4'])
})

test('a player gets the piece of a video that it asks for', async () => {
  const address = `${server.address}pages/files/plant-tour.mp4`
  const whole = Buffer.from(await (await fetch(address)).arrayBuffer())
  // The end is exclusive here, as subarray takes it, while Content-Range names the last byte
  // itself: 0 to 2 is sent as "bytes 0-1".
  const pieces: [range: string, start: number, end: number][] = [
    ['bytes=0-1', 0, 2],
    ['bytes=100-', 100, whole.length],
  ]
  for (const [Range, start, end] of pieces) {
    const reply = await fetch(address, { headers: { Range } })
    expect(reply.status).toBe(206)
    expect(reply.headers.get('content-range')).toBe(`bytes ${start}-${end - 1}/${whole.length}`)
    expect(Buffer.from(await reply.arrayBuffer())).toEqual(whole.subarray(start, end))
  }
})
