import { createRequire } from 'node:module'
import { freePort } from './freePort.mjs'
import { offline } from './run.mjs'

// The application's tools run in this process, and bring the development server along.
const port = await freePort(8081)
Object.assign(process.env, offline)
process.argv.splice(2, Infinity, 'start', '--port', String(port))
console.log(`Tavlo starts at http://localhost:${port}`)
createRequire(import.meta.url)('expo/bin/cli')
