/** @jest-environment node */
import { generateKeyPairSync, sign } from 'node:crypto'
import { get } from 'node:http'

import { notify } from './areas/inbox/notify'
import { now } from './clock'
import { PASSWORD } from './people'
import { testServer } from './testServer'

const server = testServer()
const { call, signIn, person } = server

// Calls every route without a token and collects those that don't ask for a sign-in. A new route
// that is open to everybody fails this test until it is added to the list, in the order of
// `control.routes`.
test('only the calls before a sign-in need no token', async () => {
  const open = []
  for (const route of server.control.routes) {
    const { message, data } = await call(route)
    if (![message, data].includes('Please sign in.')) open.push(route)
  }
  expect(open).toEqual([
    'GET v1/settings/force-update-version',
    'POST auth/login',
    'POST auth/login-sso',
    'POST auth/login-biometric',
    'POST auth/password/email',
    'POST auth/password/reset',
    'GET v1/users/validate/:code',
  ])
})

test('a second sign-in ends the first, a logout the second', async () => {
  const first = await signIn('aina')
  const second = await signIn('aina')
  const news = 'GET v1/news/get-news'
  // The first token was valid until the second sign-in replaced it.
  expect(await call(news, { token: first })).toMatchObject({ httpStatus: 401, status: 401, redirectToLogin: true })
  expect(await call(news, { token: second })).toMatchObject({ httpStatus: 200, status: 200 })
  await call('POST auth/logout', { token: second })
  expect(await call(news, { token: second })).toMatchObject({ status: 401 })
  expect(await call('POST auth/login', { body: { username: 'aina', password: 'wrong' } })).toMatchObject({
    status: 401,
    data: 'Wrong username or password.',
  })
})

// An expired password still signs in and yields a token, along with the flag that tells the
// application to ask for a new one.
test('an expired password is changed with the token of its sign-in', async () => {
  const reply = await call('POST auth/login', { body: { username: 'hafiz', password: PASSWORD } })
  expect(reply.is_expired_password).toBe(true)
  const change = (current_password: string, password: string) =>
    call('POST auth/password/change', {
      token: reply.data,
      body: { current_password, password, password_confirmation: password },
    })
  // Neither refused change touches the password: the successful one below still gives `PASSWORD`
  // as the current one.
  expect((await change('wrong', 'Better#2025')).status).toBe(400)
  expect((await change(PASSWORD, 'weakweak')).status).toBe(400)
  // The change answers with a token that works for ordinary calls.
  const token = (await change(PASSWORD, 'Better#2025')).data
  expect((await call('GET v1/news/get-news', { token })).status).toBe(200)
  // `signIn` hands back the reply's data, which is the refusal's text when the sign-in fails.
  expect(await signIn('hafiz', PASSWORD)).toBe('Wrong username or password.')
  expect(await call('POST auth/login', { body: { username: 'hafiz', password: 'Better#2025' } })).toMatchObject({
    status: 200,
    is_expired_password: false,
  })
})

test('biometrics sign in with the registered key alone, over the very text that was signed', async () => {
  const pair = () => generateKeyPairSync('rsa', { modulusLength: 2048 })
  const { publicKey, privateKey } = pair()
  const seconds = now().unix()
  // The signature covers `timestamp`, while the body carries `sent`. They are equal unless a case
  // passes another `sent`, which makes the text differ from what was signed.
  const attempt = (username: string, timestamp: number, key = privateKey, sent = `${timestamp}`) => {
    const body = (time: string) => JSON.stringify({ timestamp: time, username })
    const signature = sign('RSA-SHA256', Buffer.from(body(`${timestamp}`)), key).toString('base64')
    // The body goes out as a string, so that the server receives the same characters that were
    // signed.
    return call('POST auth/login-biometric', { body: body(sent), headers: { 'X-Header-Signature': signature } })
  }
  // No key is registered for Aina yet, so even a well-formed signature is refused.
  expect((await attempt('aina', seconds)).status).toBe(401)

  const token = await signIn('aina')
  const key = publicKey.export({ type: 'spki', format: 'der' }).toString('base64')
  const register = 'POST v1/users/user-devices/update-public-key'
  expect((await call(register, { token, body: { public_key: 'no key' } })).status).toBe(400)
  expect((await call(register, { token, body: { public_key: key } })).status).toBe(200)

  expect(await attempt('aina', seconds)).toMatchObject({ status: 200, user: 'Nur Aina binti Rahman' })
  // In turn: a user without a registered key, a signature by a different key, a timestamp altered
  // after signing, and a correctly signed text that is an hour old.
  expect((await attempt('farid', seconds)).status).toBe(401)
  expect((await attempt('aina', seconds, pair().privateKey)).status).toBe(401)
  expect((await attempt('aina', seconds, privateKey, `${seconds + 1}`)).status).toBe(401)
  expect((await attempt('aina', seconds - 3600)).status).toBe(401)

  // A later sign-in ends an earlier one, so the key is removed with the token of the newest
  // sign-in and not with `token`.
  const latest = (await attempt('aina', seconds)).data
  await call('DELETE v1/users/user-devices/remove-public-key', { token: latest })
  expect((await attempt('aina', seconds)).status).toBe(401)
})

test('an outside account signs in its own user', async () => {
  // Fetched directly, as this address doesn't lie below "/api/", where `call` sends its routes.
  // The test relies on Aina and Farid being the first two accounts.
  const accounts = (await (await fetch(`${server.address}development/accounts`)).json()).data
  const [aina, farid] = accounts
  const attempt = (provider: string, email: string, token: string, more?: object) =>
    call('POST auth/login-sso', { body: { provider, email, token, ...more } })
  const byGoogle = { status: 200, user: aina.name }
  expect(await attempt('google_auth', aina.email, aina.identityToken)).toMatchObject(byGoogle)
  // The identity token belongs to Aina, so it can't sign in Farid.
  expect((await attempt('google_auth', farid.email, aina.identityToken)).status).toBe(401)
  const { microsoftId, identityToken: token } = farid
  const byMicrosoft = { status: 200, user: farid.name }
  // This provider is given the account's id in place of an email, and needs the access token too:
  // the same call without it is refused below.
  expect(await attempt('microsoft_auth', microsoftId, token, { access_token: token })).toMatchObject(byMicrosoft)
  expect((await attempt('microsoft_auth', microsoftId, token)).status).toBe(401)
})

test('the inbox pages by thirty and counts what is unread', async () => {
  const token = await signIn('aina')
  const load = (page: number) =>
    call(`GET v1/inbox-notification/notification-lists?page=${page}&curr_timezone=Asia/Kuala_Lumpur`, { token })
  // 84 notices in all: 30, 30 and 24.
  const pages = [await load(1), await load(2), await load(3)]
  expect(pages.map(({ data, pagination }) => [data.lists.length, pagination.has_more])).toEqual([
    [30, 1],
    [30, 1],
    [24, 0],
  ])
  const { lists, unread_notification_count: unread } = pages[0].data
  // Somebody else's notice, which must survive both the attempt to delete it by its id and Aina's
  // `deleteall`.
  const other = server.company.inbox.find((notice) => notice.person !== person('aina'))
  expect((await call(`POST v1/inbox-notification/delete/${other?.id}`, { token })).status).toBe(404)
  expect(lists[0].is_read).toBe(0)
  await call(`POST v1/inbox-notification/view/${lists[0].id}`, { token })
  await call(`POST v1/inbox-notification/delete/${lists[1].id}`, { token })
  // One notice was read and another, also unread, was deleted, so the count falls by 2. The
  // deletion leaves 83 notices, and so 23 on the third page.
  expect((await load(1)).data).toMatchObject({ unread_notification_count: unread - 2 })
  expect((await load(3)).data.lists).toHaveLength(23)
  await call('POST v1/inbox-notification/markallasunread', { token })
  // A page past the end is an empty list and no error, and the count still covers all 83.
  expect((await load(100)).data).toEqual({ lists: [], unread_notification_count: 83 })
  await call('POST v1/inbox-notification/deleteall', { token })
  expect((await load(1)).data).toEqual({ lists: [], unread_notification_count: 0 })
  expect(server.company.inbox).toContain(other)
})

test('a message reaches the browsers of its user', async () => {
  const token = await signIn('farid')
  const device = { device_id: 'phone', device_type: 'browser', token: 'push-farid' }
  await call('POST v1/users/user-devices', { token, body: device })
  // The stream is opened with the push token registered just above; that shared token is what ties
  // the browser to Farid.
  const stream = await fetch(`${server.address}development/messages?token=push-farid`)
  const news = { module: 'leaves', title: 'New request', message: 'From Aina', link: 'leave/3/9', info: { id: 9 } }
  // `notify` returns how many it reached: none for Aina, who has registered no device here, and
  // one for Farid.
  expect(notify(server.company, person('aina'), news)).toBe(0)
  expect(notify(server.company, person('farid'), news)).toBe(1)
  let received = ''
  const reader = stream.body?.pipeThrough(new TextDecoderStream()).getReader()
  // Text arrives in pieces, so reading goes on until a message has begun.
  while (!received.includes('data:')) received += (await reader?.read())?.value
  // The link comes back as an address that opens the application, and `info` as JSON text, not as
  // an object.
  expect(JSON.parse(received.split('data:')[1] ?? '')).toMatchObject({
    notification: { title: 'New request', body: 'From Aina' },
    data: { url: 'tavloapp://leave/3/9', info: '{"id":9}' },
  })
})

test('a delegate may act for the manager from the first day on, once accepted', async () => {
  const token = await signIn('farid')
  const delegate = person('aina')
  const day = (days: number) => now().add(days, 'days')
  const create = (first: number, last: number) =>
    call('POST v1/outofoffice/create-delegation', {
      token,
      body: {
        delegated_to: delegate.employmentId,
        start_date: day(first).format('DD/MM/YYYY'),
        end_date: day(last).format('DD/MM/YYYY'),
      },
    })
  // The first day is 5 days ahead and the last only 3.
  expect((await create(5, 3)).message).toBe('The last day lies before the first.')
  expect((await create(1, 3)).status).toBe(200)
  // Refused although days 8 to 9 don't overlap days 1 to 3 of the delegation just made.
  expect((await create(8, 9)).status).toBe(400)
  const status = async () => (await call('GET v1/outofoffice/get-user-delegation', { token })).data[0].status
  const reports = async () => {
    const route = `GET v1/users/direct-reports?pa_manager_employment_id=${person('farid').employmentId}`
    return (await call(route, { token: await signIn('aina') })).status
  }
  const delegation = server.company.delegations.find(({ to }) => to === delegate)
  if (!delegation) throw new Error('The delegation was not kept')
  // The status runs from "0", not accepted, through "1", accepted but not begun, to "2", in force.
  // Only the last lets Aina see Farid's reports; until then she gets 403.
  expect([await status(), await reports()]).toEqual(['0', 403])
  delegation.accepted = true
  expect([await status(), await reports()]).toEqual(['1', 403])
  // Moves the first day to today in the server's own data, which spares the test a day of waiting.
  // It is kept as "YYYY-MM-DD", though the call takes "DD/MM/YYYY".
  delegation.start = day(0).format('YYYY-MM-DD')
  expect([await status(), await reports()]).toEqual(['2', 200])
})

test('what callers leave in an address does no harm', async () => {
  const token = await signIn('aina')
  const book = 'v1/address-book/address-lists'
  // A placeholder that was never filled in is ignored, with or without the question mark before
  // it.
  expect((await call(`GET ${book}?{{queryString}}`, { token })).data).toHaveLength(30)
  expect((await call(`GET ${book}{{queryString}}`, { token })).data).toHaveLength(30)
  // The search disregards case: "KUMAR" finds "Kumar".
  expect((await call(`GET ${book}/?&search=KUMAR&page=1`, { token })).data).toMatchObject([
    { name: 'Suresh Kumar a/l Maniam' },
  ])
  expect(await (await fetch(`${server.address}index.bundle?x=1`)).text()).toBe('next')
})

// A port above 65535, a host with a space, an encoded line break and an invalid percent code.
test.each([
  ['/', 'localhost:99999'],
  ['/', 'a b'],
  ['/pages/rostering/sign-in/%0A', 'localhost'],
  ['/api/v1/users/validate/%ZZ', 'localhost'],
])('a request for %j of the host %j is refused', async (path, host) => {
  // A broken connection resolves with the error, which isn't 200 either, so both ways of refusing
  // pass.
  const status = await new Promise((done) =>
    get(server.address, { path, headers: { Host: host } }, (reply) => done(reply.statusCode)).on('error', done),
  )
  expect(status).not.toBe(200)
  // The server must still be running after the malformed request.
  expect(await (await fetch(server.address)).text()).toBe('next')
})

test('a test decides how the next call of a route ends', async () => {
  const token = await signIn('aina')
  const route = 'GET v1/news/get-news'
  const { control } = server
  // 503 is the status within the reply, 500 that of HTTP. A plan is used up by one call, so each
  // of the following steps makes its own.
  control.refuse(route, 'Closed', 503, 500)
  expect(await call(route, { token })).toMatchObject({ httpStatus: 500, status: 503, message: 'Closed' })
  control.disconnect(route)
  await expect(call(route, { token })).rejects.toThrow()

  const { arrived, release } = control.hold(route)
  let answered = false
  const held = call(route, { token }).finally(() => (answered = true))
  // Without this wait the second call could arrive first and be held in place of `held`.
  await arrived
  expect((await call(route, { token })).status).toBe(200)
  expect(answered).toBe(false)
  release()
  expect((await held).status).toBe(200)

  // Only a full route name can be planned for, so a misspelled one fails at once.
  expect(() => control.hold('GET v1/news')).toThrow('no route')
  expect(control.calls.at(-1)).toMatchObject({ method: 'GET', path: 'v1/news/get-news' })
})

test('it can answer as another server may: an empty list is refused, and a change is seen only later', async () => {
  Object.assign(server.control, { refusesEmptyLists: true, lag: 150 })
  const token = await signIn('aina')
  // Gives the number of delegations, or the status when the list is refused.
  const count = async () => {
    const { status, data } = await call('GET v1/outofoffice/get-user-delegation', { token })
    return status === 200 ? data.length : status
  }
  // This call also matters for what follows: the server remembers its answer, and that is what it
  // repeats during the lag.
  expect(await count()).toBe(404)
  const colleague = person('hafiz').employmentId
  const days = { start_date: '05/01/2099', end_date: '06/01/2099' }
  await call('POST v1/outofoffice/create-delegation', { token, body: { delegated_to: colleague, ...days } })
  // The delegation exists by now, but less than 150 ms have passed since the change, so the
  // remembered 404 is told again.
  expect(await count()).toBe(404)
  // 200 ms outlast the lag of 150, so the next answer is a current one.
  await new Promise((resolve) => setTimeout(resolve, 200))
  expect(await count()).toBe(1)
})
