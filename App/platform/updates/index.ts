import { listen, readAnswer, recordCall } from 'App/platform/standIn';
import type { UpdatesPort } from './types';

/**
 * Asks the server for the start page, which names the main file of the newest build. Whether this page's files are still there tells
 * nothing: a CDN may go on sending some of them. Neither does a page with an error, such as a gateway's while the server restarts.
 */
async function hasOtherBuild(): Promise<boolean> {
  const mainFile =
    document.querySelector('script[defer][src^="/"][src*="/index"]')?.getAttribute('src') ?? '';
  const answer = await fetch('/', { cache: 'no-store' });
  return answer.ok && !(await answer.text()).includes(mainFile);
}

const port: UpdatesPort = {
  watchUpdates: (onInstalled) => {
    const update = readAnswer('update');
    if (update) onInstalled(update);
    return listen('updates.installed', onInstalled);
  },
  relaunch: async () => {
    recordCall('updates', 'relaunch');
    window.location.reload();
  },
  // Without a connection the server can't be asked. Then trying again may still help.
  isReplaced: () => hasOtherBuild().catch(() => false),
  isFromStore: false,
};

export const { watchUpdates, relaunch, isReplaced, isFromStore } = port;
