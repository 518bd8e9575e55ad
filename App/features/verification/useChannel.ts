import { settings } from 'App/base/settings';
import { openSocket } from 'App/platform/socket';
import type { Socket } from 'App/platform/socket/types';
import { TokenService } from 'App/services/token';
import { useEffect, useRef } from 'react';

/** In milliseconds. */
const CONNECTION_TIMEOUT = 5000;

async function openChannel(): Promise<Socket | null> {
  const token = await TokenService.currentToken();
  return token ? openSocket({ address: settings.API_URL.replace('/v1', ''), query: { token } }) : null;
}

async function isConnected(socket: Socket): Promise<boolean> {
  if (socket.connected) return true;
  let onConnect = () => {};
  const hasConnected = await new Promise<boolean>((resolve) => {
    onConnect = () => resolve(true);
    socket.on('connect', onConnect);
    setTimeout(() => resolve(false), CONNECTION_TIMEOUT);
  });
  socket.off('connect', onConnect);
  return hasConnected;
}

/**
 * Answers with a function that opens the channel for the machine's results. The first screen opens it once for all later
 * steps, and closes it when it closes itself: the steps lie above it and are gone by then. The function answers null when
 * no results would arrive, because the member's token has expired or the channel does not open.
 */
export function useChannel(): () => Promise<Socket | null> {
  const channel = useRef<Promise<Socket | null>>(null);
  useEffect(() => () => void channel.current?.then((socket) => socket?.close()), []);
  return async () => {
    channel.current ??= openChannel();
    const socket = await channel.current;
    if (!socket) channel.current = null;
    return socket && (await isConnected(socket)) ? socket : null;
  };
}
