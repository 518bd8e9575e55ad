import { settings } from 'App/base/settings';
import { openSocket } from 'App/platform/socket';
import type { Socket } from 'App/platform/socket/types';
import { TokenService } from 'App/services/token';
import { useEffect, useRef } from 'react';

const PATIENCE = 5000;

async function open(): Promise<Socket | null> {
  const token = await TokenService.currentToken();
  return token ? openSocket({ address: settings.API_URL.replace('/v1', ''), query: { token } }) : null;
}

async function isConnected(socket: Socket): Promise<boolean> {
  if (socket.connected) return true;
  let hear = () => {};
  const hasConnected = await new Promise<boolean>((resolve) => {
    hear = () => resolve(true);
    socket.on('connect', hear);
    setTimeout(() => resolve(false), PATIENCE);
  });
  socket.off('connect', hear);
  return hasConnected;
}

/**
 * Opens the channel for the machine's results, once for the whole flow: every later step lies above this screen and is
 * gone before it. Answers null where no results would arrive: the member's token is no longer good, or the channel does
 * not open.
 */
export function useChannel(): () => Promise<Socket | null> {
  const channel = useRef<Promise<Socket | null>>(null);
  useEffect(() => () => void channel.current?.then((socket) => socket?.close()), []);
  return async () => {
    channel.current ??= open();
    const socket = await channel.current;
    if (!socket) channel.current = null;
    return socket && (await isConnected(socket)) ? socket : null;
  };
}
