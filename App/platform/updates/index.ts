import { listen, readAnswer, recordCall } from 'App/platform/standIn';
import type { UpdatesPort } from './types';

/** Each build gives its first script another name. */
async function isReplaced(): Promise<boolean> {
  const script = document.body.querySelector('script[src]')?.getAttribute('src') ?? '';
  const page = await fetch(window.location.pathname, { cache: 'no-cache' });
  return page.ok && !(await page.text()).includes(script);
}

async function relaunchPage(): Promise<void> {
  recordCall('updates', 'relaunch');
  window.location.reload();
}

const port: UpdatesPort = {
  watchUpdates: (onInstalled) => {
    const update = readAnswer('update');
    if (update) onInstalled(update);
    return listen('updates.installed', onInstalled);
  },
  relaunch: relaunchPage,
  // Without a connection the page stays as it is.
  relaunchIfReplaced: async () => ((await isReplaced().catch(() => false)) ? relaunchPage() : undefined),
};

export const { watchUpdates, relaunch, relaunchIfReplaced } = port;
