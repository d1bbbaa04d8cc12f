/*
 * Checks the early payment of wages and the lookup of countries on a test server. The first test
 * is one story whose steps build on each other: Farid is refused, adds a bank account and is then
 * let in.
 */
import { testServer } from '../testServer'

const server = testServer()
const { call, signIn } = server

const overview = async (token: string) => (await call('GET v1/ewa/overview', { token })).data
const consent = (token: string, ewa_id: number) => call('POST v1/ewa/give-consent', { token, body: { ewa_id } })

test('wages come early to those with a bank account who consent themselves', async () => {
  const [aina, farid, mei] = [await signIn('aina'), await signIn('farid'), await signIn('mei')]
  // Mei has consented already, so her overview holds the address that Farid should get in the end.
  const { redirect_link } = await overview(mei)
  expect(redirect_link).toContain('/pages/ewa/home')

  // The id is set apart for the calls below, and the message is kept to check that consenting is
  // refused for the same reason.
  const { ewa_id, ...refused } = await overview(farid)
  expect(refused).toMatchObject({ is_required_fields_exists: false, message: expect.stringContaining('bank account') })
  expect(await consent(farid, ewa_id)).toMatchObject({
    status: 400,
    data: { message: refused.message },
  })
  // Aina sends Farid's id and is refused, and her overview shows that no consent was noted for her
  // either.
  expect(await consent(aina, ewa_id)).toMatchObject({ status: 403, data: null })
  expect(await overview(aina)).not.toHaveProperty('redirect_link')

  const bank = { account_name: 'Farid', account_number: '514022887310', bank_id: 1 }
  await call('POST v1/users/user-bank-info', { token: farid, body: bank })
  expect(await consent(farid, ewa_id)).toMatchObject({ status: 200, data: { redirect_link } })
  expect(await overview(farid)).toMatchObject({ is_user_consented: true, redirect_link })
})

test.each([
  ['Kuala Lumpur', '3.139,101.687', ['Malaysia']],
  ['Johor Bahru', '1.4927,103.7414', ['Malaysia']],
  ['Kota Kinabalu', '5.9804,116.0735', ['Malaysia']],
  ['Singapore', '1.3521,103.8198', ['Singapore']],
  ['London', '51.5072,-0.1276', ['Another country']],
  ['the sea', '0,0', []],
])('the outside service knows in which country %s lies', async (_, position, countries) => {
  // This address is fetched directly and without a token. A position in no known country gives an
  // empty list, not an error.
  const reply = await fetch(`${server.address}development/geocode?latlng=${position}&result_type=country`)
  const { results } = await reply.json()
  expect(results.map(({ formatted_address }: Record<string, string>) => formatted_address)).toEqual(countries)
})
