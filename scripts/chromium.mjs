import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

import { run } from './run.mjs'

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome']
const MAC = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'

/** The browser that TAVLO_CHROMIUM names, else the first one on this machine. */
export function findChromium() {
  if (process.env.TAVLO_CHROMIUM) return process.env.TAVLO_CHROMIUM
  const folders = (process.env.PATH ?? '').split(delimiter)
  return [...folders.flatMap((folder) => NAMES.map((name) => join(folder, name))), MAC].find(existsSync)
}

/** Brings Debian's Chromium where there is none and the user may install it. */
export async function installChromium() {
  try {
    await run('apt-get', ['update'])
    await run('apt-get', ['install', '--yes', '--no-install-recommends', 'chromium'])
  } catch {
    throw new Error(
      'The journeys need Chromium: install it (Debian: apt-get install chromium) or name it in TAVLO_CHROMIUM.',
    )
  }
}
