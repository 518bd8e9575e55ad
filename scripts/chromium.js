const { existsSync } = require('node:fs');
const path = require('node:path');

const BROWSERS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The browser for tests: the setting CHROMIUM, else the one on PATH. */
function findChromium() {
  const places = (process.env.PATH ?? '').split(path.delimiter);
  const found = BROWSERS.flatMap((name) => places.map((place) => path.join(place, name))).find(existsSync);
  return process.env.CHROMIUM ?? found;
}

module.exports = { findChromium };
