import { once } from 'node:events'
import { createServer, type RequestListener } from 'node:http'
import type { AddressInfo } from 'node:net'

import sirv from 'sirv'

type Handler = (...call: [...Parameters<RequestListener>, next: () => void]) => void

/** Files whose name changes with their content never have to be asked for again. */
const HAS_HASH = /[.-][0-9a-f]{32}\./

/** Serves a production web build, and the company that it talks to, from one address. Port 0 takes any free one. */
export async function serveBuild(folder: string, companyServer: Handler, port = 0) {
  const files = sirv(folder, {
    single: true,
    brotli: true,
    gzip: true,
    etag: true,
    setHeaders: (response, path) =>
      response.setHeader('Cache-Control', HAS_HASH.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache'),
  })
  // Photos may be on their way for longer than the five minutes after which a request is given up.
  const server = createServer({ requestTimeout: 0 }, (request, response) =>
    companyServer(request, response, () => files(request, response)),
  ).listen(port)
  await once(server, 'listening')

  async function close() {
    server.closeAllConnections()
    await new Promise((resolve) => server.close(resolve))
  }
  return { address: `http://localhost:${(server.address() as AddressInfo).port}`, close }
}
