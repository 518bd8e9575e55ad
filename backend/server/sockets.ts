import type { Server as HttpServer } from 'node:http';
import type { Member } from 'backend/person/members';
import { memberOf } from 'backend/person/signIns';
import { Server, type Socket } from 'socket.io';
import type { TestWorld } from './world';

interface Sockets {
  emit(uuid: string, event: string, payload: unknown): void;
  disconnect(): void;
  close(): Promise<void>;
}

/**
 * The app opens sockets under the addresses of several services. All of them lead to this one server, and are open to
 * every signed-in member. What the app sends is kept in `world.stream`.
 */
export function openSockets(http: HttpServer, world: () => TestWorld): Sockets {
  // Sockets under other paths may belong to the app's bundler: without this line the server would close them.
  const io = new Server(http, { path: '/socket.io', cors: { origin: true }, destroyUpgrade: false });
  const open = new Map<Socket, Member>();
  for (const namespace of [io.of('/'), io.of(/^\/.+/)]) {
    namespace.use((socket, next) => {
      const member = memberOf(world(), String(socket.handshake.query.token));
      if (!member) return next(new Error('Sign in first'));
      open.set(socket, member);
      next();
    });
    namespace.on('connection', (socket) => {
      const member = open.get(socket);
      if (!member) return;
      socket.onAny((topic: string, data: unknown) => world().stream.push({ topic, data, member }));
      socket.on('disconnect', () => open.delete(socket));
    });
  }
  return {
    emit: (uuid, event, payload) => {
      for (const [socket, owner] of open) if (owner.user.uuid === uuid) socket.emit(event, payload);
    },
    disconnect: () => {
      for (const socket of open.keys()) socket.disconnect(true);
    },
    close: () => io.close(),
  };
}
