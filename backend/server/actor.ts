/*
 * Turns a member into a function that sends real HTTP requests to a running server and answers
 * with the parsed JSON. The token is made once, when `actAs` is called, and each later request
 * carries the same headers. A status of 400 or more rejects the promise, as does a connection that
 * fails.
 */
import { request as send } from 'node:http';
import type { World } from 'backend/base/world';
import type { Member } from 'backend/person/members';
import { giveToken } from 'backend/person/signIns';
import { ACTING } from './serve';
import type { Actor } from './world';

/** Signs the member in once more, as on a second phone, and sends requests from there. */
export function actAs(world: World, member: Member, address: string): Actor {
  const { accessToken } = giveToken(world, member);
  const headers = {
    [ACTING]: 'yes',
    authorization: `Bearer ${accessToken}`,
    'content-type': 'application/json',
    'x-country-code': member.user.country ?? 'MY',
  };
  return (request, body) =>
    new Promise((resolve, reject) => {
      const [method, path] = request.split(' ');
      const sent = send(`${address}${path}`, { method, headers }, async (answer) => {
        let text = '';
        for await (const chunk of answer.setEncoding('utf8')) text += chunk;
        const status = answer.statusCode ?? 0;
        // An empty answer resolves to undefined, because `JSON.parse` throws on an empty text.
        if (status >= 400) reject(new Error(`${request}: ${status} ${text}`));
        else resolve(text ? JSON.parse(text) : undefined);
      });
      sent.on('error', reject);
      sent.end(body && JSON.stringify(body));
    });
}
