// Renders the drawings of src/resources/drawings into the pictures of src/resources/assets. They are drawn at three times
// the size at which screens show them, which is sharp everywhere; those in "launcher", which the phone shows outside the
// application, at their own.
//
//     node scripts/drawPictures.mjs                            all of them
//     node scripts/drawPictures.mjs leave empty_placeholder    some
//
// Chromium draws them.
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname, join, parse } from 'node:path'
import { fileURLToPath } from 'node:url'

import { chromium } from '@playwright/test'

import { findChromium } from './chromium.mjs'
import { smallerPicture } from './smallerPicture.mjs'

const resources = fileURLToPath(new URL('../src/resources/', import.meta.url))
const wanted = process.argv.slice(2)
const drawings = readdirSync(join(resources, 'drawings'), { recursive: true })
  .filter((file) => file.endsWith('.svg'))
  .map((file) => ({ folder: dirname(file), name: parse(file).name, svg: join(resources, 'drawings', file) }))
  .filter(({ name }) => wanted.length === 0 || wanted.includes(name))

const browser = await chromium.launch({ executablePath: findChromium() })
for (const { folder, name, svg } of drawings) {
  const scale = folder === 'launcher' ? 1 : 3
  const page = await browser.newPage({ deviceScaleFactor: scale, viewport: { width: 1100, height: 1100 } })
  await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${readFileSync(svg, 'utf8')}`)
  const picture = await page.locator('svg').screenshot({ omitBackground: true })
  mkdirSync(join(resources, 'assets', folder), { recursive: true })
  writeFileSync(join(resources, 'assets', folder, `${name}.png`), smallerPicture(picture))
  await page.close()
}
await browser.close()
