/*
 * Prints the runtime's fetch, the configured address, the device and the headers built from 't',
 * then sends a request to a throwaway local server that echoes the URL and headers.
 */
import http from 'node:http'
import { AppConfig } from '../platform/configuration'
import { device } from '../platform/device'
import { requestHeaders } from './requestHeaders'
it('x', async () => {
  console.log(String(globalThis.fetch).slice(0, 200), AppConfig.API_URL, device, requestHeaders('t'))
  const s = http.createServer((q, r) => { r.end(JSON.stringify({ u: q.url, h: q.headers })) }).listen(0)
  await new Promise((r) => s.on('listening', r))
  const reply = await fetch(`http://localhost:${(s.address() as any).port}/a?{{b}}`)
  console.log(await reply.json())
  s.close()
})
