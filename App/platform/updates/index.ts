import { listen, readAnswer, recordCall } from 'App/platform/standIn';
import type { UpdatesPort } from './types';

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
};

export const { watchUpdates, relaunch } = port;
