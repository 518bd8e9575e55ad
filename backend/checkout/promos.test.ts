/** @jest-environment node */

import type { UserPromo } from 'App/services/records';
import type { ListedCar } from 'backend/car/cars';
import { carNamed } from 'backend/car/seed';
import { addBooking } from 'backend/rentals/bookings';
import { headersOf, ownServer, send } from 'backend/server/testing';
import { promosOf, redeem } from './promos';

const server = ownServer();

// The last column is the first error, undefined on success. PUNCAK exists only in the Indonesian
// table. GENTING through the chauffeurs' app fails as unknown, because the app is checked before
// earlier redemptions.
test.each([
  ['aina', 'korvi', ' genting ', 200, undefined],
  ['aina', 'korvi', '', 400, 'invalid_promo_code'],
  ['aina', 'korvi', 'PUNCAK', 400, 'invalid_promo_code'],
  ['aina', 'korvi', 'WEEKEND10', 400, 'promo_code_is_used'],
  ['aina', 'korvi', 'FIRSTTRIP', 400, 'invalid_promo_condition'],
  ['ravi', 'korvi', 'FIRSTTRIP', 200, undefined],
  ['aina', 'wheelmate', 'GENTING', 400, 'invalid_promo_code'],
  ['aina', 'wheelmate', 'GOLFBAG', 200, undefined],
])('%s redeems through %s "%s": %i', async (name, app, code, status, error) => {
  const headers = { ...(await headersOf(name)), 'x-app': app };
  const answer = await send('POST /promo/user-promos', { code }, headers);
  expect([answer.status, answer.body.errors?.[0]]).toEqual([status, error]);
});

test.each([
  ['pending_refund', true],
  ['cancelled', true],
  ['requested', false],
  ['accepted', false],
] as const)('the promo for a first trip after a booking that is %s can be used: %s', (status, isThere) => {
  const { world } = server();
  const { clock } = world;
  const [guest, car] = [world.member('ravi@korvi.test'), carNamed(world, 'City') as ListedCar];
  // Redeemed before the booking is added: afterwards redeem itself would refuse the code for the
  // statuses that count as a booking.
  const { id } = redeem(world, guest, 'MY', 'FIRSTTRIP');
  // The trip starts in about eleven and a half days, so this also shows that a trip to come uses
  // up the first booking.
  addBooking(world, { guest, car, status, requestStartAt: clock.in(1e9), requestEndAt: clock.in(2e9) });
  expect(promosOf(world, guest).some((promo) => promo.id === id)).toBe(isThere);
});

test('promos say what they can be used for, and the public ones come by page, each once', async () => {
  const { world } = server();
  const { clock } = world;
  const trip = {
    listingId: carNamed(world, 'Myvi').uuid,
    requestStartAt: clock.in(0),
    requestEndAt: clock.in(1e8),
  };
  const aina = await headersOf('aina');
  const query = new URLSearchParams(trip);
  const held: UserPromo[] = (await send(`GET /promo/user-promos?${query}`, undefined, aina)).body;
  // The trip lasts 1e8 milliseconds, about 28 hours, which is short of the three days that CUTI15
  // asks for.
  expect(held.filter(({ applicable }) => !applicable).map(({ code }) => code)).toEqual(['CUTI15']);

  const codes: string[] = [];
  // The fourth page lies past the end and has to add nothing, while lastPage stays 3.
  for (const page of [1, 2, 3, 4]) {
    const { body } = await send(`GET /promo/promos?page=${page}&perPage=10`, undefined, aina);
    expect(body.lastPage).toBe(3);
    codes.push(...body.data.map((promo: UserPromo) => promo.code));
  }
  // The 27 Malaysian codes less the three secret ones, over pages of 10, 10 and 4. The set would
  // be smaller if a code came twice.
  expect([codes.length, new Set(codes).size]).toEqual([24, 24]);
});
