import type { Socket as Client } from 'socket.io-client';
import type { Socket, SocketOptions } from './types';

type Step = (client: Client) => void;

/**
 * The socket library is loaded when the first socket is opened, not with the first screen. Calls wait here until it is
 * loaded. From then on the library itself keeps records until there is a connection.
 */
export function openSocket({ address, query }: SocketOptions): Socket {
  let client: Client | undefined;
  let closed = false;
  const waiting: Step[] = [];
  const whenLoaded = (step: Step) => (client ? step(client) : waiting.push(step));

  async function connect() {
    const { io } = await import('socket.io-client');
    if (closed) return;
    // By itself the library shares one connection among all addresses of a host: whoever signs in after somebody else
    // would listen with that person's token.
    client = io(address, { path: '/socket.io', transports: ['websocket'], query, forceNew: true });
    // The error's details hold the address and with it the token; listeners write the error to the log.
    client.on('connect_error', (error) => {
      Object.assign(error, { description: undefined, context: undefined });
    });
    for (const step of waiting.splice(0)) step(client);
  }
  connect().catch(() => console.log('The socket could not be opened'));

  return {
    get connected() {
      return client?.connected ?? false;
    },
    emit: (topic, record) => void whenLoaded((loaded) => loaded.emit(topic, record)),
    on: (event, listener) => void whenLoaded((loaded) => loaded.on(event, listener)),
    off: (event, listener) => void whenLoaded((loaded) => loaded.off(event, listener)),
    close: () => {
      closed = true;
      client?.close();
    },
  };
}
