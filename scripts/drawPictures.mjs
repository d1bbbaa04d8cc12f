// Renders the drawings of src/resources/drawings into the pictures of src/resources/assets at one, two and three times
// their size; those in "launcher", which the phone shows outside the application, at their size only.
//
//     node scripts/drawPictures.mjs                            all of them
//     node scripts/drawPictures.mjs leave empty_placeholder    some
//
// Chromium draws them. Where pngquant is installed, it makes the files smaller.
import { spawnSync } from 'node:child_process'
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname, join, parse } from 'node:path'
import { fileURLToPath } from 'node:url'

import { chromium } from '@playwright/test'

import { findChromium } from './chromium.mjs'

const resources = fileURLToPath(new URL('../src/resources/', import.meta.url))
const wanted = process.argv.slice(2)
const drawings = readdirSync(join(resources, 'drawings'), { recursive: true })
  .filter((file) => file.endsWith('.svg'))
  .map((file) => ({ folder: dirname(file), name: parse(file).name, svg: join(resources, 'drawings', file) }))
  .filter(({ name }) => wanted.length === 0 || wanted.includes(name))

const browser = await chromium.launch({ executablePath: findChromium() })
for (const scale of [1, 2, 3]) {
  const page = await browser.newPage({ deviceScaleFactor: scale, viewport: { width: 1100, height: 1100 } })
  for (const { folder, name, svg } of drawings) {
    if (scale > 1 && folder === 'launcher') continue
    await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${readFileSync(svg, 'utf8')}`)
    const picture = await page.locator('svg').screenshot({ omitBackground: true })
    const smaller = spawnSync('pngquant', ['--quality=80-100', '--strip', '--speed=1', '-'], { input: picture })
    mkdirSync(join(resources, 'assets', folder), { recursive: true })
    writeFileSync(
      join(resources, 'assets', folder, `${name}${scale > 1 ? `@${scale}x` : ''}.png`),
      smaller.status === 0 ? smaller.stdout : picture,
    )
  }
}
await browser.close()
