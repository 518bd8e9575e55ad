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
 * In the web build a screen's code may lie in several files, and its address names all of them, the screen's own first, with
 * spaces between: see `scripts/webChunks.js`. The own file runs last: once it has, the screen counts as loaded, and a shared file
 * that did not come would never be asked for again.
 */
if (loadOne)
  loader.__loadBundleAsync = async (addresses) => {
    const [own = '', ...shared] = addresses.split(' ');
    if (shared.length === 0) return loadOne(own);
    fetchAhead(own);
    await Promise.all(shared.map(loadOne));
    // Safari never again asks for an address that it could not fetch ahead.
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
