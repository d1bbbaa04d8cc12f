import { defineConfig } from '@playwright/test'

import { findChromium } from '../scripts/chromium.mjs'

export default defineConfig({
  outputDir: '../test-results',
  reporter: 'list',
  forbidOnly: !!process.env.CI,
  fullyParallel: true,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  workers: '100%',
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'en-MY',
    timezoneId: 'Asia/Kuala_Lumpur',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findChromium(), chromiumSandbox: process.getuid?.() !== 0 },
  },
  projects: [
    { name: 'journeys', testMatch: '**/*.journey.ts' },
    // A busy machine may spoil one measurement.
    { name: 'speed', testMatch: '**/*.speed.ts', retries: 2, use: { screenshot: 'off' } },
  ],
})
