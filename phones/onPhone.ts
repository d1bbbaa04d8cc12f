import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'

import { expect, test } from '@playwright/test'

import { createDevelopmentServer } from '../server/developmentServer'
import { Phone } from './Phone'

interface Fixtures {
  platform: Phone['platform']
  server: ReturnType<typeof createDevelopmentServer>
  /** What the server knows, free to look at and to change. */
  company: ReturnType<typeof createDevelopmentServer>['company']
  phone: Phone
}

/**
 * What a user does on a phone of their own, on which the application was just installed and started:
 *
 *     onPhone('signs in', async ({ phone, company }) => { … })
 *
 * It fails on every error that the application reports. `npm test -- phones` makes the releases that it needs; from then on
 * `npx playwright test --config e2e --project ios -g 'signs in'` tries it alone.
 *
 * A library that was added or updated may want native code that has no stand-in yet. The failure names it; `expoModules.ts`
 * and `reactNativeModules.ts` say what native code answers.
 */
export const onPhone = test.extend<Fixtures>({
  platform: ['android', { option: true }],
  server: ({}, provide) => provide(createDevelopmentServer()),
  company: ({ server }, provide) => provide(server.company),

  phone: async ({ platform, server }, provide) => {
    const http = createServer((request, response) => server(request, response, () => response.writeHead(404).end()))
    await once(http.listen(0), 'listening')
    const phone = new Phone(platform, `http://localhost:${(http.address() as AddressInfo).port}`)
    await phone.start()
    await provide(phone)
    phone.end()
    http.closeAllConnections()
    http.close()
    expect(phone.device.takeErrors()).toBe('')
  },
})
