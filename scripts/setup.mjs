import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import { findChromium, HEADLESS } from './chromium.js';

export const root = path.join(path.dirname(fileURLToPath(import.meta.url)), '..');

const OLDEST_NODE = '20.19.4';

export function stop(message) {
  console.error(`\n${message}\n`);
  process.exit(1);
}

export function checkNode(version = process.versions.node) {
  if (version.localeCompare(OLDEST_NODE, 'en', { numeric: true }) >= 0) return;
  stop(`Korvi needs Node.js ${OLDEST_NODE} or newer; this is ${version}. Get a newer one and try again.`);
}

/** Installs the packages when there are none, or when the lock file has changed since. */
export function installPackages() {
  const lock = path.join(root, 'package-lock.json');
  const installed = path.join(root, 'node_modules', '.package-lock.json');
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync(lock).mtimeMs) return;
  console.log('Installing packages (a minute or two, only now) …');
  const { status, stdout, stderr } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    encoding: 'utf8',
    shell: process.platform === 'win32',
  });
  if (status === 0) return;
  const output = `${stdout}${stderr}`;
  if (/ENOTFOUND|ECONNREFUSED|ETIMEDOUT|EAI_AGAIN|network/i.test(output)) {
    stop(
      'The packages could not be fetched: no connection to the npm registry. Check the network and try again.',
    );
  }
  stop(`The packages could not be installed:\n${output.trim().split('\n').slice(-15).join('\n')}`);
}

/** Also beside a Chromium with windows, where the system's packages have one without. */
export function installChromium() {
  if (findChromium([HEADLESS])) return;
  const isDebian = existsSync('/etc/debian_version') && process.getuid?.() === 0;
  if (isDebian) {
    console.log('Installing Chromium for the browser tests …');
    const run = (...words) => spawnSync('apt-get', ['-o', 'Acquire::http::Timeout=10', ...words]);
    run('update');
    run('install', '-y', '--no-install-recommends', HEADLESS);
    if (!findChromium()) run('install', '-y', '--no-install-recommends', 'chromium');
  }
  if (findChromium()) return;
  stop(
    'The browser tests need Chromium. Install it (Debian: sudo apt-get install chromium; macOS: brew install --cask ' +
      'chromium), or name one you have: CHROMIUM=/path/to/chrome npm test',
  );
}

export const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'));
/** Runs a package's command in this window and ends with it. */
export function runAndExit(...words) {
  const { status } = spawnSync('npx', ['--no-install', ...words], { cwd: root, stdio: 'inherit' });
  process.exit(status ?? 1);
}
