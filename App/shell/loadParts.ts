// Starts Expo, as `import 'expo'` would. That import adds 30 files for native modules to what a browser loads first.
require('expo/src/Expo.fx');

type Load = (addresses: string) => Promise<unknown>;

const loader = globalThis as { __loadBundleAsync?: Load };
const loadOne = loader.__loadBundleAsync;

function fetchAhead(address: string) {
  document.head.append(
    Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href: address }),
  );
}

/**
 * In the web build, a screen's code may lie in several files: one of its own, and some that it shares with other screens. Its
 * address then names all of them, the own one first, with spaces between (see `scripts/webChunks.js`). The shared files run first:
 * once the screen's own file has run, the screen counts as loaded, and nobody would ask for a missing shared file again.
 */
if (loadOne)
  loader.__loadBundleAsync = async (addresses) => {
    const [own = '', ...shared] = addresses.split(' ');
    if (shared.length === 0) return loadOne(own);
    fetchAhead(own);
    await Promise.all(shared.map(loadOne));
    // If `fetchAhead` has failed, Safari remembers that for this address, and fails again without asking the server. For the address
    // with "?again" it does ask.
    return loadOne(own).catch(() => loadOne(`${own}?again`));
  };

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

async function openAgain(): Promise<void> {
  while (!(await fetch('/').catch(() => null))?.ok) await wait(300);
  location.reload();
}

// The bundler tells an open page of edits through the back end, which starts anew with each edit of its own. Expo doesn't
// connect again after that: the page would show no more edits.
if (__DEV__ && process.env.EXPO_OS === 'web')
  new WebSocket(`${location.origin.replace('http', 'ws')}/hot`).onclose = openAgain;
