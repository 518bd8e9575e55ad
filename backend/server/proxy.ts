/*
 * Relays incoming traffic to one target server over Node's `http`. Both returned functions open
 * the outgoing request through `send`, which copies method, path and headers unchanged. `web` then
 * streams an ordinary request and its answer, while `socket` repeats the upgrade handshake and
 * joins the two raw connections.
 */
import { request as forward, type IncomingMessage, type ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';

/** Hands requests and web sockets on to the app's bundler, byte for byte and as they come. */
export function createProxy(target: string) {
  const { hostname, port } = new URL(target);
  const send = ({ method, url: path, headers }: IncomingMessage) =>
    forward({ hostname, port, method, path, headers });

  const web = (request: IncomingMessage, response: ServerResponse) => {
    const onwards = send(request);
    onwards.on('response', (answer) => {
      response.writeHead(answer.statusCode ?? 502, answer.headers);
      answer.pipe(response);
    });
    onwards.on('error', () => {
      // After the headers have gone out, a second `writeHead` would throw, so a late failure only
      // ends the response.
      if (!response.headersSent) response.writeHead(503, { 'retry-after': '1' });
      response.end('The app is still starting');
    });
    response.on('close', () => onwards.destroy());
    request.pipe(onwards);
  };

  const socket = (request: IncomingMessage, near: Duplex, head: Buffer) => {
    const onwards = send(request);
    onwards.on('upgrade', (answer, far, rest) => {
      // `rawHeaders` alternates names and values: ['Upgrade', 'websocket'] becomes "Upgrade:
      // websocket".
      const lines = answer.rawHeaders.flatMap((name, index, all) =>
        index % 2 ? [] : [`${name}: ${all[index + 1]}`],
      );
      near.write(`HTTP/1.1 101 Switching Protocols\r\n${lines.join('\r\n')}\r\n\r\n`);
      near.write(rest);
      far.write(head);
      far.pipe(near).pipe(far);
      far.on('error', () => near.destroy());
      near.on('error', () => far.destroy());
    });
    onwards.on('response', () => near.destroy());
    onwards.on('error', () => near.destroy());
    onwards.end();
  };

  return { web, socket };
}
