/** @jest-environment node */

import { headersOf, ownServer, send } from 'backend/server/testing';

ownServer();

test('an address is nobody else’s', async () => {
  const [aina, kavitha] = [await headersOf('aina'), await headersOf('kavitha')];
  const [home] = (await send('GET /core/v1/user/address', undefined, aina)).body;
  const other = await send(`DELETE /core/v1/user/address/${home.id}`, undefined, kavitha);
  expect(other.status).toBe(404);
  expect((await send('GET /core/v1/user/address', undefined, kavitha)).body).toEqual([]);
});
