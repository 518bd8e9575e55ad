import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import { HEADLESS, lookForChromium } from './chromium.js';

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

/**
 * On Debian as root, installs Chromium without windows, also where one with windows is there. Elsewhere `findChromium` says what
 * to install.
 */
export function installChromium() {
  const isDebian = existsSync('/etc/debian_version') && process.getuid?.() === 0;
  if (!isDebian || lookForChromium([HEADLESS])) return;
  console.log('Installing Chromium for the browser tests …');
  const run = (...words) => spawnSync('apt-get', ['-o', 'Acquire::http::Timeout=10', ...words]);
  run('update');
  run('install', '-y', '--no-install-recommends', HEADLESS);
  if (!lookForChromium()) run('install', '-y', '--no-install-recommends', 'chromium');
}

export const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'));

/** Starts a command. It ends with this process, and so does all that it has started itself. */
export function startChild(command, words, environment) {
  const child = spawn(command, words, {
    cwd: root,
    env: { ...process.env, ...environment },
    detached: true, // in a group of its own, which can be ended as a whole
  });
  const end = () => process.kill(-child.pid);
  process.once('exit', end);
  child.once('exit', () => process.off('exit', end));
  return child;
}

/** Ctrl+C, "kill" and a closed window then end this process by `process.exit`, and with it its children. */
export function endWhenTold(code) {
  const end = () => process.exit(code);
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, end);
  // "kill" on npm ends npm and its shell without a word to this process, which is then handed to another parent.
  const parent = process.ppid;
  if (process.env.npm_lifecycle_event) setInterval(() => process.ppid !== parent && end(), 300).unref();
}

/** Runs a package's command in this window and ends with it. */
export function runAndExit(...words) {
  const { status } = spawnSync('npx', ['--no-install', ...words], { cwd: root, stdio: 'inherit' });
  process.exit(status ?? 1);
}
