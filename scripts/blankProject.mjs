import { mkdir, rm, writeFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import { join } from 'node:path'

import { PROJECT, run } from './run.mjs'

const FILES = ['App.js', 'index.js', 'app.json', 'package.json'].map((file) => `package/${file}`)

/** Tools look for libraries above the folder by themselves, but read only those that they watch. */
const METRO = `const config = require('expo/metro-config').getDefaultConfig(__dirname)
config.watchFolders = [${JSON.stringify(join(PROJECT, 'node_modules'))}]
module.exports = config
`

/** Makes the application that everybody starts from, upon this project's libraries. Only it needs expo-status-bar. */
export async function createBlankProject(folder) {
  await rm(folder, { recursive: true, force: true })
  await mkdir(folder, { recursive: true })
  const template = createRequire(import.meta.url).resolve('expo/template.tgz')
  await run('tar', ['-xzf', template, '--strip-components=1', ...FILES], { cwd: folder })
  await writeFile(join(folder, 'metro.config.js'), METRO)
}
