import { defineConfig } from '@playwright/test'

import { findChromium } from '../scripts/chromium.mjs'

// The journeys and their browsers live through the same day.
process.env.TZ = 'Asia/Kuala_Lumpur'

// The phones read app.config.ts: the settings of development, and that Google's file is there.
process.env.EXPO_NO_DOTENV = '1'
process.env.TAVLO_GOOGLE_SERVICES_FILE = 'google-services.json'

export default defineConfig({
  outputDir: '../test-results',
  reporter: 'list',
  forbidOnly: !!process.env.CI,
  fullyParallel: true,
  timeout: 60_000,
  // A phone that looks for its position may take ten seconds.
  expect: { timeout: 15_000 },
  workers: '100%',
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'en-MY',
    timezoneId: process.env.TZ,
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findChromium(), chromiumSandbox: process.getuid?.() !== 0 },
  },
  projects: [
    // Before a change lands, a journey that fails once and then passes is listed as flaky but stops nothing.
    { name: 'journeys', testMatch: '**/*.journey.ts', retries: process.env.CI ? 2 : 0 },
    ...['android', 'ios'].map((platform) => ({
      name: platform,
      testDir: '../phones',
      testMatch: '**/*.phone.ts',
      use: { platform },
    })),
    // A busy machine may spoil one measurement.
    { name: 'speed', testMatch: '**/*.speed.ts', retries: 2, use: { screenshot: 'off' } },
  ],
})
