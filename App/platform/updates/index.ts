import { listen, readAnswer, recordCall } from 'App/platform/standIn';
import type { UpdatesPort } from './types';

/** Looks for the page's own first script, whose name no other build has. */
async function isFirstScriptGone(): Promise<boolean> {
  const address = document.body.querySelector<HTMLScriptElement>('script[src]')?.src ?? '';
  const { ok, status, headers } = await fetch(address, { method: 'HEAD', cache: 'no-store' });
  // Some servers answer with the start page in place of a missing file. A page with an error, such as a gateway's while the
  // server behind it restarts, doesn't say that the file is gone.
  return status === 404 || (ok && /html/.test(headers.get('content-type') ?? ''));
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
  isReplaced: () => isFirstScriptGone().catch(() => false),
  isFromStore: false,
};

export const { watchUpdates, relaunch, isReplaced, isFromStore } = port;
