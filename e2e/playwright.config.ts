import { defineConfig } from '@playwright/test';
import { findChromium } from '../scripts/chromium';

process.env.LOCAL_SETTINGS = 'true';

export default defineConfig({
  testDir: '.',
  testMatch: '*.spec.ts',
  fullyParallel: true,
  // One for each core.
  workers: '100%',
  // Only for what hangs: on a busy machine a test may take ten times as long.
  timeout: 180_000,
  expect: { timeout: 20_000 },
  forbidOnly: Boolean(process.env.CI),
  outputDir: '../test-results',
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-MY',
    timezoneId: 'Asia/Kuala_Lumpur',
    trace: 'on-first-retry',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findChromium() },
  },
});
