/*
 * Passes the shared `openSocket` on unchanged; here nothing that is sent gets recorded.
 */
import { openSocket as open } from './open';
import type { SocketPort } from './types';

const port: SocketPort = { openSocket: open };

export const { openSocket } = port;
