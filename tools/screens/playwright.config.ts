import { defineConfig } from '@playwright/test';
import tests from '../../e2e/playwright.config';

/** As high as a phone without its status bar, and so that no page ends within a line of text. */
const viewport = { width: 390, height: 812 };

export default defineConfig({
  ...tests,
  testDir: '.',
  testMatch: 'take.ts',
  outputDir: '../../test-results',
  use: { ...tests.use, viewport, deviceScaleFactor: 2 },
});
