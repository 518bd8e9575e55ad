import { listen, readAnswer, recordCall } from 'App/platform/standIn';
import type { UpdatesPort } from './types';

/**
 * Whether the server has another build of the app by now. Its start page names the main file, and each build gives that file another
 * name. To ask for this build's own files is not enough, as a CDN may still send some of them. An answer with an error doesn't
 * count: the server may just be restarting.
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
