import { testServer } from '../../testServer'

const server = testServer()
const { call, signIn } = server

const USERS = 'v1/users'

const PICTURE = Buffer.from('a picture').toString('base64')

test('a new photo changes nothing else, and everybody sees it', async () => {
  const token = await signIn('farid')
  const before = (await call(`GET ${USERS}/user-personal-info`, { token })).data
  const body = { id: before.id, attachment: PICTURE, attachment_name: `${before.id}.jpg` }
  expect((await call(`PUT ${USERS}/user-personal-info/${before.id}`, { token, body })).status).toBe(200)

  const { attachment, ...after } = (await call(`GET ${USERS}/user-personal-info`, { token })).data
  expect({ ...after, attachment: before.attachment }).toEqual(before)
  expect(await (await fetch(attachment)).text()).toBe('a picture')
  const colleagues = (await call('GET v1/address-book/address-lists', { token })).data
  expect(colleagues.find(({ name }: { name: string }) => name === before.name).profile_picture).toBe(attachment)
})

test('only one vehicle is the primary one', async () => {
  const token = await signIn('aina')
  const vehicles = async (): Promise<{ id: number; is_primary: number }[]> =>
    (await call(`GET ${USERS}/user-vehicle-info`, { token })).data
  const [car, motorcycle] = await vehicles()
  expect([car?.is_primary, motorcycle?.is_primary]).toEqual([1, 0])
  await call(`PUT ${USERS}/user-vehicle-info/${motorcycle?.id}`, { token, body: { ...motorcycle, is_primary: 1 } })
  expect((await vehicles()).map(({ is_primary }) => is_primary)).toEqual([0, 1])

  const body = { is_primary: 1, registration_number: 'VAB 12', brand: 'Proton', model: 'Saga', type: 1 }
  await call(`POST ${USERS}/user-vehicle-info`, { token, body })
  expect((await vehicles()).map(({ is_primary }) => is_primary)).toEqual([0, 0, 1])
})
