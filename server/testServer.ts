/*
 * Runs the development server behind a real HTTP port for tests, so that calls pass through
 * routing, headers and JSON as they do for the application. Each test gets a new server and port
 * before it starts, and both are dropped after it. Calling `testServer` registers these hooks, so
 * it belongs where `beforeEach` is allowed, not inside a test.
 */
import { createServer, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'

import { createDevelopmentServer } from './developmentServer'
import { PASSWORD, personNamed } from './people'

interface Options {
  token?: string
  body?: object | string
  headers?: Record<string, string>
}

const HEADERS = {
  'Content-Type': 'application/json',
  Accept: 'application/json',
  Source: 'VELMORA_MOBILE_EMPLOYEE_APP',
  Language: 'en',
  'Accept-Language': 'en',
  dataType: 'json',
  'App-Version': 'android-3.1.0-231116',
  Timezone: 'Asia/Kuala_Lumpur',
  Timestamp: '2026-03-02T07:30:15',
  'X-Header-DeviceID': 'phone',
}

/** A fresh company for each test of a file, with the ways to call it as the application does. */
export function testServer() {
  let server: ReturnType<typeof createDevelopmentServer>
  let http: Server
  let address: string

  beforeEach(async () => {
    server = createDevelopmentServer()
    // On a busy machine a test may pause for longer than connections are usually kept open.
    http = createServer({ keepAliveTimeout: 0 }, (request, response) =>
      server(request, response, () => response.end('next')),
    )
    // Port 0 takes any free port, so test files can run side by side; the port is known only once
    // the server listens.
    await new Promise<void>((resolve) => http.listen(0, resolve))
    address = `http://localhost:${(http.address() as AddressInfo).port}/`
  })

  afterEach(() => {
    // Idle connections have no timeout here, so they are cut before closing.
    http.closeAllConnections()
    http.close()
  })

  async function call(route: string, { token, body, headers }: Options = {}) {
    const [method, path] = route.split(' ')
    // Headers given by a test come last and replace the defaults, even `Authorization`; a string
    // body is sent unchanged.
    const reply = await fetch(`${address}api/${path}`, {
      method,
      headers: { ...HEADERS, Authorization: token ? `Bearer ${token}` : '', ...headers },
      body: typeof body === 'object' ? JSON.stringify(body) : body,
    })
    return { httpStatus: reply.status, ...(await reply.json()) }
  }

  return {
    // A getter, because `server` is unset until `beforeEach` runs and is replaced for each test.
    get company() {
      return server.company
    },
    get control() {
      return server.control
    },
    get address() {
      return address
    },
    call,
    signIn: async (username: string, password = PASSWORD): Promise<string> =>
      (await call('POST auth/login', { body: { username, password } })).data,
    person: (username: string) => personNamed(server.company.people, username),
  }
}
