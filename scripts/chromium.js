const { existsSync } = require('node:fs');
const path = require('node:path');

/** Chromium without its windows and menus: the browser tests take half the time in it. */
const HEADLESS = 'chromium-headless-shell';
const BROWSERS = [HEADLESS, 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The browser for tests: the setting CHROMIUM, else the first of these that is on PATH. */
function findChromium(names = BROWSERS) {
  const places = (process.env.PATH ?? '').split(path.delimiter);
  const found = names.flatMap((name) => places.map((place) => path.join(place, name))).find(existsSync);
  return process.env.CHROMIUM ?? found;
}

module.exports = { findChromium, HEADLESS };
