const { existsSync } = require('node:fs');
const { homedir } = require('node:os');
const path = require('node:path');

/** Chromium without its windows and menus: the browser tests take half the time in it. */
const HEADLESS = 'chromium-headless-shell';
const BROWSERS = [HEADLESS, 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
/** Macs keep theirs beside the other apps, and not on PATH. */
const MAC_BROWSERS = ['Google Chrome', 'Chromium'].flatMap((name) =>
  ['/', homedir()].map((place) => path.join(place, `Applications/${name}.app/Contents/MacOS/${name}`)),
);

/** The setting CHROMIUM, else the first of these browsers that is there. */
function lookForChromium(names = BROWSERS) {
  const places = (process.env.PATH ?? '').split(path.delimiter);
  const onPath = names.flatMap((name) => places.map((place) => path.join(place, name)));
  return process.env.CHROMIUM ?? [...onPath, ...MAC_BROWSERS].find(existsSync);
}

/** The browser for tests. Where there is none, this says how to get one, and ends the process. */
function findChromium() {
  const found = lookForChromium();
  if (found) return found;
  console.error(
    'The browser tests need Chrome or Chromium. Install one (Debian: sudo apt-get install chromium; macOS: brew install ' +
      '--cask google-chrome), or name one you have: CHROMIUM=/path/to/chrome npm test',
  );
  process.exit(1);
}

module.exports = { findChromium, lookForChromium, HEADLESS };
