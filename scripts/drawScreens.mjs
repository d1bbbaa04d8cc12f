// Draws the picture at the top of the README from the running application:     node scripts/drawScreens.mjs
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'

import { chromium } from '@playwright/test'
import { require as requireTypeScript } from 'tsx/cjs/api'

import { findChromium } from './chromium.mjs'
import { exportWeb } from './exportWeb.mjs'
import { PROJECT } from './run.mjs'
import { smallerPicture } from './smallerPicture.mjs'

const typeScript = (file) => requireTypeScript(file, import.meta.url)
const { createDevelopmentServer } = typeScript('../server/developmentServer')
const { serveBuild } = typeScript('../server/serveBuild')
const { fillLeave } = typeScript('../e2e/fillLeave')
const { press } = typeScript('../e2e/press')
const { signIn } = typeScript('../e2e/signIn')

const folder = join(PROJECT, 'dist/web')
await exportWeb(folder)
const browser = await chromium.launch({ executablePath: findChromium() })

/** How each screen is reached from the main one. */
const ways = [
  async () => {},
  async (page) => {
    await press(page, 'Leave')
    await page.getByTestId('leave_actions_apply').click()
    await fillLeave(page)
  },
  (page) => press(page, 'Calendar'),
  (page) => press(page, 'Time Tracker'),
]

async function photograph(goThere) {
  const { address, close } = await serveBuild(folder, createDevelopmentServer())
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  await page.goto(address)
  await signIn(page, 'aina')
  await goThere(page)
  // By then everything has loaded.
  await page.waitForTimeout(2000)
  const picture = await page.screenshot()
  await close()
  return picture.toString('base64')
}
const screens = await Promise.all(ways.map(photograph))

const page = await browser.newPage({ deviceScaleFactor: 2 })
await page.setContent(`
  <style>
    body { display: inline-flex; gap: 20px; margin: 0; padding: 10px }
    img { width: 220px; border: 1px solid #d0d7de; border-radius: 16px }
  </style>
  ${screens.map((screen) => `<img src="data:image/png;base64,${screen}">`).join('')}`)
const picture = await page.locator('body').screenshot({ omitBackground: true })
await writeFile(join(PROJECT, 'screens.png'), smallerPicture(picture))
await browser.close()
