import { expect, test } from '@playwright/test'

import { createDevelopmentServer } from '../server/developmentServer'
import { serveBuild } from '../server/serveBuild'

type Server = ReturnType<typeof createDevelopmentServer>

interface Fixtures {
  server: Server & { address: string }
  /** What the server knows, free to look at and to change. */
  company: Server['company']
  /** What the application sent, and how its next calls end. */
  control: Server['control']
}

/**
 * What a user does in a browser of their own, with a company of their own:
 *
 *     journey('signs in', async ({ page, company, control }) => { … })
 *
 * It fails on every error that the page reports, but for calls and files that the server refused, and what it can't fetch
 * without a connection.
 */
export const journey = test.extend<Fixtures>({
  server: async ({}, provide) => {
    const server = createDevelopmentServer()
    const { address, close } = await serveBuild('dist/web', server)
    await provide(Object.assign(server, { address }))
    await close()
  },
  company: ({ server }, provide) => provide(server.company),
  control: ({ server }, provide) => provide(server.control),
  baseURL: ({ server }, provide) => provide(server.address),

  page: async ({ page, baseURL }, provide) => {
    const errors: string[] = []
    page.on('pageerror', (error) => errors.push(error.stack || String(error)))
    page.on('console', (message) => {
      const { url } = message.location()
      const isRefusal = ['api/', 'development/messages?', 'pages/files/'].some((refused) =>
        url.startsWith(`${baseURL}/${refused}`),
      )
      const isOffline = message.text().includes('ERR_INTERNET_DISCONNECTED')
      if (message.type() === 'error' && !isRefusal && !isOffline) errors.push(`${message.text()} (${url})`)
    })
    await provide(page)
    // Whatever the application still asks for when a journey ends is no failure.
    if (!page.isClosed()) await page.unrouteAll({ behavior: 'ignoreErrors' })
    expect(errors).toEqual([])
  },
})
