/** @jest-environment node */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Server } from 'socket.io';
import { openSocket } from './open';
import type { Socket } from './types';

const http = createServer();
const server = new Server(http);
/**
 * Gathers the sockets of all tests, because afterAll closes them before it stops the server.
 */
const opened: Socket[] = [];
const received: unknown[] = [];
let port = 0;

/**
 * Call it only inside a test: the port is 0 until beforeAll has run. The channel becomes the path
 * of the address, so '/core' joins that namespace and '' the main one.
 */
const open = (token: string, channel = '') => {
  const socket = openSocket({ address: `http://localhost:${port}${channel}`, query: { token } });
  opened.push(socket);
  return socket;
};

/**
 * Asks again every 5 ms and sets no limit, so a condition that never holds ends in Jest's timeout.
 */
const until = async (isDone: () => boolean) => {
  while (!isDone()) await new Promise((resolve) => setTimeout(resolve, 5));
};

beforeAll(async () => {
  server.use((client, next) =>
    next(client.handshake.query.token === 'refused' ? new Error('refused') : undefined),
  );
  for (const channel of ['/', '/core']) {
    server.of(channel).on('connection', (client) => {
      const { token } = client.handshake.query;
      client.onAny((topic, record) => received.push([token, topic, record]));
      client.emit('welcome', token);
    });
  }
  // Port 0 lets the system pick a free port, which is read back below.
  await new Promise<void>((resolve) => http.listen(0, resolve));
  port = (http.address() as AddressInfo).port;
});

// Empties the array in place, because the server's handlers keep pushing into this same one.
beforeEach(() => received.splice(0));

afterAll(async () => {
  for (const socket of opened) socket.close();
  await server.close();
});

test('what is asked before the connection is up happens in order once it is', async () => {
  const socket = open('first');
  const welcome = jest.fn();
  const removed = jest.fn();
  socket.on('welcome', welcome);
  socket.on('welcome', removed);
  socket.off('welcome', removed);
  socket.emit('events', { type: 'a' });
  socket.emit('add_payment_info', 'b');
  // Nothing has been awaited since the socket was opened, so the connection cannot be up yet.
  expect(socket.connected).toBe(false);

  await until(() => received.length === 2);

  expect(received).toEqual([
    ['first', 'events', { type: 'a' }],
    ['first', 'add_payment_info', 'b'],
  ]);
  expect(socket.connected).toBe(true);
  expect(welcome).toHaveBeenCalledWith('first');
  expect(removed).not.toHaveBeenCalled();
});

test('a second socket carries its own token, and one closed at once never connects', async () => {
  const closed = open('closed');
  closed.emit('events', 'lost');
  closed.close();
  open('second', '/core').emit('events', 'kept');
  await until(() => received.length > 0);
  // The match is exact: an event from the closed socket would add an entry.
  expect(received).toEqual([['second', 'events', 'kept']]);
  expect(closed.connected).toBe(false);
});

test('the error of a failed connection does not hold the token', async () => {
  const errors: unknown[] = [];
  const socket = openSocket({ address: 'http://localhost:1', query: { token: 'my-secret' } });
  opened.push(socket);
  socket.on('connect_error', (error) => errors.push(error));
  await until(() => errors.length > 0);
  // Looks eight levels deep, as the token could sit in an object inside the error and not in its
  // message.
  expect(require('node:util').inspect(errors[0], { depth: 8 })).not.toContain('my-secret');
});
