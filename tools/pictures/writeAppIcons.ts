/*
 * Writes the favicon as SVG, then renders the app icons to PNG one after another in a single
 * browser page.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from '../../scripts/chromium';
import { appIcons, favicon } from './appIcons';

const root = join(__dirname, '../..');
const STYLE = '<style>body { margin: 0 } svg { display: block; width: 100vw; height: 100vh }</style>';

/** The browser of the tests turns the drawings into PNG files. */
async function writeAppIcons() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  for (const [file, { drawing, size }] of Object.entries(appIcons)) {
    // The style stretches the drawing to the viewport, so this sets the size of the PNG.
    await page.setViewportSize({ width: size, height: size });
    await page.setContent(STYLE + drawing);
    // `omitBackground` keeps empty areas transparent instead of white.
    await page.screenshot({ path: join(root, file), omitBackground: true });
  }
  await browser.close();
}

writeFileSync(join(root, 'public/icon.svg'), `${favicon}\n`);
void writeAppIcons();
