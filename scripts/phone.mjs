// Builds the application and starts it on a phone:     npm run android
// or as the stores get it:                              npm run android -- --variant release
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { join } from 'node:path'

import { getConfig } from 'expo/config/index.js'
import { createProjectHashAsync } from 'expo/fingerprint.js'

import { expo, PROJECT } from './run.mjs'

const [platform, ...options] = process.argv.slice(2)
const folder = join(PROJECT, platform)
const note = join(folder, 'generated-from')

// A release's settings may stand in .env.local. Whoever goes back to development goes on without them.
if (process.env.TAVLO_VARIANT === 'development') process.env.EXPO_NO_DOTENV = '1'

// This reads the settings for all that follows. One may be missing, which the tools would say among much else.
try {
  getConfig(PROJECT)
} catch ({ message }) {
  console.error(message)
  process.exit(1)
}

// The tools would go on building the native project of earlier settings, such as another variant.
const settings = await createProjectHashAsync(PROJECT, {
  platforms: [platform],
  // They copy native code into the project, which the tools don't look at.
  extraSources: [{ type: 'dir', filePath: 'plugins', reasons: [] }],
})
if (!existsSync(note) || readFileSync(note, 'utf8') !== settings) {
  console.log(`Generating the ${platform} project …`)
  rmSync(folder, { recursive: true, force: true })
  await expo(['prebuild', '--platform', platform, '--no-install'])
  writeFileSync(note, settings)
}

process.argv.splice(2, Infinity, `run:${platform}`, ...options)
createRequire(import.meta.url)('expo/bin/cli')
