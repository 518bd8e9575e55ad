/** @jest-environment node */

import { headersOf, ownServer, send } from 'backend/server/testing';

ownServer();

test('an address is nobody else’s', async () => {
  const [aina, kavitha] = [await headersOf('aina'), await headersOf('kavitha')];
  // Relies on the seeded Aina having at least one address; without it, `home.id` throws before
  // anything is checked.
  const [home] = (await send('GET /core/v1/user/address', undefined, aina)).body;
  const other = await send(`DELETE /core/v1/user/address/${home.id}`, undefined, kavitha);
  // The answer is 404, the same as for an id that does not exist, so it does not tell Kavitha that
  // the address is somebody's.
  expect(other.status).toBe(404);
  expect((await send('GET /core/v1/user/address', undefined, kavitha)).body).toEqual([]);
});

test('a place is found in its own country only, unless somebody looks abroad', async () => {
  const me = await headersOf('aina');
  const found = async (country: string, more = '') => {
    const headers = { ...me, 'x-country-code': country };
    const { body } = await send(`GET /core/v1/place/autocomplete?q=airport${more}`, undefined, headers);
    return body.predictions.map(({ mainText }: { mainText: string }) => mainText);
  };
  expect(await found('MY')).toEqual(['Kuala Lumpur International Airport', 'Penang International Airport']);
  expect(await found('ID')).toEqual([
    'Soekarno-Hatta International Airport',
    'Ngurah Rai International Airport',
  ]);
  // The header still says MY: the two Malaysian airports and the two Indonesian ones make four.
  expect(await found('MY', '&abroad=true')).toHaveLength(4);
});
