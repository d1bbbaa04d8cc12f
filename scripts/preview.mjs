import { join } from 'node:path'
import { require as requireTypeScript } from 'tsx/cjs/api'

import { exportWeb } from './exportWeb.mjs'
import { freePort } from './freePort.mjs'
import { PROJECT } from './run.mjs'

const { createDevelopmentServer } = requireTypeScript('../server/developmentServer', import.meta.url)
const { serveBuild } = requireTypeScript('../server/serveBuild', import.meta.url)

const port = await freePort(8080)
const folder = join(PROJECT, 'dist/web')
console.log('Making the production build. This takes a minute at most.')
await exportWeb(folder)
const { address } = await serveBuild(folder, createDevelopmentServer(), port)
console.log(`Tavlo runs at ${address}`)
