/*
 * Tries the sales kit through the routes of a test server, signed in as Aina. The first test walks
 * the whole tree, the next two look at sharing and at the news in the inbox, and the last sends in
 * forms. They share one server, and the last expects to find no leads, so no test before it may
 * submit a form.
 */
import { SAMPLE_NEWS } from '../inbox/seed'
import { testServer } from '../../testServer'

const server = testServer()
const { call, signIn } = server

const FOLDER = 'v1/saleskits/company-saleskit-folder'
const LINK = 'v1/saleskits/company-saleskit-file/link'

test('every file of every folder can be opened, and be shared', async () => {
  const token = await signIn('aina')
  const seen: string[] = []

  // Checks the files of one folder, then calls itself for each folder inside, and so gets from 1
  // to 4 and on to 5.
  async function visit(path: string) {
    // The answer for the top level has no files, hence the empty list.
    const { folders, files = [] } = (await call(`GET ${path}`, { token })).data
    for (const { company_saleskit_file_id: id, name, title } of files) {
      // The video that lies elsewhere comes with a title in place of a name.
      seen.push(name ?? title)
      const own = (await call(`GET ${LINK}?company_saleskit_file_id=${id}`, { token })).data.link
      const shared = (await call(`GET ${LINK}?company_saleskit_file_id=${id}&is_share`, { token })).data.link
      expect(shared).not.toBe(own)
      for (const link of [own, shared]) expect((await fetch(link)).status).toBe(200)
    }
    for (const folder of folders)
      await visit(`${FOLDER}?company_saleskit_folder_id=${folder.company_saleskit_folder_id}`)
  }

  await visit(FOLDER)
  // As many as FILES has. A file in a folder that cannot be reached from the top would leave the
  // count short.
  expect(seen).toHaveLength(8)
  expect(seen).toContain('Prices 2024/25')
  expect((await call(`GET ${LINK}?company_saleskit_file_id=99`, { token })).status).toBe(404)
})

test('a folder has a public page only for those who want to share it', async () => {
  const token = await signIn('aina')
  const path = `GET ${FOLDER}?company_saleskit_folder_id=1`
  expect((await call(path, { token })).data).not.toHaveProperty('public_link')
  const { public_link } = (await call(`${path}&is_share`, { token })).data
  // Fetched without a token, as a customer would.
  expect(await (await fetch(public_link)).text()).toContain('Product catalogue')
})

test('the news about the catalogue says what its file is', async () => {
  const token = await signIn('aina')
  const info = SAMPLE_NEWS.find(({ module }) => module === 'saleskit')?.info
  const { files } = (await call(`GET ${FOLDER}?company_saleskit_folder_id=1`, { token })).data
  // The news speaks of the first file in the folder, so this depends on the order of FILES.
  const { company_saleskit_file_id: id, attachment, attachment_type } = files[0]
  expect(info).toEqual({ id, attachment, attachment_type })
})

test('a leads form is kept when every field has a value, also where two share a name', async () => {
  const token = await signIn('aina')
  const submit = (id: number, answers: [key: string, value: string][]) =>
    call(`POST v1/saleskits/form/submit/${id}`, {
      token,
      body: { id, fields: answers.map(([key, value]) => ({ key, value })) },
    })
  const first: [string, string][] = [
    ['Café', 'Kopi Kita'],
    ['Phone number', '03-1234'],
  ]
  // Two of the four rows are sent, so the last two fields are missing. They are named although
  // fields of the same names were filled in.
  expect((await submit(2, first)).data).toBe('Please fill in Café, Phone number.')
  // A lone space does not count as an answer.
  expect((await submit(2, [...first, ['Café', 'Roti Bakar'], ['Phone number', ' ']])).data).toBe(
    'Please fill in Phone number.',
  )
  expect((await submit(9, first)).status).toBe(404)
  // None of the three refused forms left a trace.
  expect(server.company.leads).toEqual([])

  expect((await submit(2, [...first, ['Café', 'Roti Bakar'], ['Phone number', '03-5678']])).status).toBe(200)
  // Names would not tell the two cafés apart, so the order of the values is checked.
  expect(server.company.leads[0]?.answers.map(({ value }) => value)).toEqual([
    'Kopi Kita',
    '03-1234',
    'Roti Bakar',
    '03-5678',
  ])
})
