import { answer, listen, record } from 'App/platform/standIn';
import type { UpdatesPort } from './types';

const port: UpdatesPort = {
  watchUpdates: (onInstalled) => {
    const update = answer('update');
    if (update) onInstalled(update);
    return listen('updates.installed', onInstalled);
  },
  relaunch: async () => {
    record('updates', 'relaunch');
    window.location.reload();
  },
};

export const { watchUpdates, relaunch } = port;
