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
