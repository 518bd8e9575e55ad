/*
 * Opens the shared socket and records every message before sending it.
 */
import { recordCall } from 'App/platform/standIn';
import { openSocket as open } from './open';
import type { SocketPort } from './types';

const port: SocketPort = {
  openSocket: (options) => {
    const socket = open(options);
    // Taken out before the replacement below, which would otherwise call itself without end.
    const { emit } = socket;
    return Object.assign(socket, {
      emit: (topic: string, data: unknown) => {
        recordCall('socket', topic, data);
        emit(topic, data);
      },
    });
  },
};

export const { openSocket } = port;
