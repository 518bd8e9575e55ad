import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import type { Member } from '../member';
import { memberOf } from '../tokens';
import type { World } from './world';

export interface Sockets {
  emit(member: Member, event: string, payload: unknown): void;
  disconnect(): void;
  close(): Promise<void>;
}

/**
 * One channel for all: the app names it by a service's address, so every namespace is open to whoever has a valid
 * token. What the app sends is kept in order.
 */
export function openSockets(http: HttpServer, world: () => World): Sockets {
  // Other upgrades may belong to the app's bundler.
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
    emit: (member, event, payload) => {
      for (const [socket, owner] of open) if (owner === member) socket.emit(event, payload);
    },
    disconnect: () => {
      for (const socket of open.keys()) socket.disconnect(true);
    },
    close: () => io.close(),
  };
}
