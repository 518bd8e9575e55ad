// Starts Expo, as `import 'expo'` would. That import adds 30 files for native modules to what a browser loads first.
require('expo/src/Expo.fx');

type Load = (addresses: string) => Promise<unknown>;

const loader = globalThis as { __loadBundleAsync?: Load };
const loadOne = loader.__loadBundleAsync;

/**
 * In the web build a screen's code may lie in several files, and its address names all of them, with spaces between: see
 * `scripts/webChunks.js`.
 */
if (loadOne) loader.__loadBundleAsync = (addresses) => Promise.all(addresses.split(' ').map(loadOne));

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

async function openAgain(): Promise<void> {
  while (!(await fetch('/').catch(() => null))?.ok) await wait(300);
  location.reload();
}

// The bundler tells an open page of edits through the back end, which starts anew with each edit of its own. Expo doesn't
// connect again after that: the page would show no more edits.
if (__DEV__ && process.env.EXPO_OS === 'web')
  new WebSocket(`${location.origin.replace('http', 'ws')}/hot`).onclose = openAgain;
