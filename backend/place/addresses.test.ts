/** @jest-environment node */

import { headersOf, ownServer, send } from 'backend/server/testing';

ownServer();

test('an address is nobody else’s', async () => {
  const [aina, farid] = [await headersOf('aina'), await headersOf('farid')];
  const [home] = (await send('GET /core/v1/user/address', undefined, aina)).body;
  const other = await send(`DELETE /core/v1/user/address/${home.id}`, undefined, farid);
  expect(other.status).toBe(404);
  expect((await send('GET /core/v1/user/address', undefined, farid)).body).toEqual([]);
});
