/** @jest-environment node */

import { earningsOf } from 'App/domain/car/price';
import type { PaymentMethod, PayoutSummary } from 'App/services/records';
import { LONG_STAYS } from 'backend/car/cars';
import { carNamed } from 'backend/car/seed';
import { addBooking } from 'backend/rentals/bookings';
import { headersOf, ownServer, send } from 'backend/server/testing';

const server = ownServer();

// Aina is seeded with one card, 4242, and the wallet, which is where the counts and the order of
// methods below come from.
test('a card comes from the page, and all but the primary one can go', async () => {
  const aina = await headersOf('aina');
  const methods = async (): Promise<PaymentMethod[]> =>
    (await send('GET /payment/payment-method', undefined, aina)).body;
  const page = async (headers: Record<string, string>) =>
    fetch(`${server().address}/payment/payment-method/card/add-view`, { headers });
  expect((await page({})).status).toBe(401);
  // Loads a fresh page, takes the path from its `data-end` attribute and posts the same outcome
  // twice, so that the second answer shows whether a page can be used again.
  const end = async (outcome: string) => {
    const [, path] = /data-end="([^"]+)"/.exec(await (await page(aina)).text()) ?? [];
    return [await send(`POST ${path}/${outcome}`), await send(`POST ${path}/${outcome}`)];
  };
  expect((await end('error'))[0]?.body).toEqual({ outcome: 'error' });
  expect(await methods()).toHaveLength(2);
  // The first post adds the card. The second gets 404, so one page can't add two cards.
  const [first, again] = await end('success');
  expect([first?.body, again?.status]).toEqual([{ outcome: 'success' }, 404]);

  const [visa, wallet, added] = await methods();
  // She has 4242 already, so she gets the next card of the Malaysian list, 4444.
  expect(added?.metadata?.last4).toBe('4444');
  await send(`PATCH /payment/payment-method/make-primary/${added?.id}`, {}, aina);
  const unlink = async (method?: PaymentMethod) =>
    (await send(`DELETE /payment/payment-method/${method?.id}`, undefined, aina)).status;
  // The order matters: the new card has just become primary and is refused with 409, which leaves
  // the old primary card free to go.
  expect([await unlink(added), await unlink(visa)]).toEqual([409, 200]);
  expect(await methods()).toEqual([wallet, { ...added, isPrimary: true }]);
});

test('earnings are the host’s, and add up', async () => {
  const [aina, farid] = [await headersOf('aina'), await headersOf('farid')];
  const { totalPayouts, totalEarnings, payouts } = (await send('GET /core/v1/payout', undefined, farid)).body;
  const rows = payouts.flatMap(({ data }: { data: { amount: number }[] }) => data);
  expect(rows).toHaveLength(totalPayouts);
  // `toBe` allows no rounding difference. That works because the rows arrive in the order in which
  // the total was added up.
  expect(rows.reduce((sum: number, { amount }: { amount: number }) => sum + amount, 0)).toBe(totalEarnings);
  expect((await send('GET /core/v1/payout', undefined, aina)).body.totalPayouts).toBe(0);
});

// The number is the percentage of the rent that the host keeps, so 60 means a commission of 40%.
test.each([
  ['City', 60],
  ['Innova Zenix', 75],
  ['Brio', 75],
  ['Jazz', 75],
])('a week with a %s earns its host the %i%% that the page of its prices shows', async (name, share) => {
  const { world } = server();
  const car = carNamed(world, name);
  car.pricing.weeklyMonthlyPricing = true;
  const at = (day: number) => world.clock.at(car.country, day, 9);
  // From day -9 to day -2 is seven days, which makes the trip one full week.
  const period = { requestStartAt: at(-9), requestEndAt: at(-2) };
  const { refNo } = addBooking(world, {
    guest: world.member('aina@korvi.test'),
    car,
    status: 'completed',
    ...period,
  });
  // Only the new booking's payout is compared, found by its `refNo`, as the host may have other
  // trips.
  const { payouts } = (await world.as(car.host)('GET /core/v1/payout')) as PayoutSummary;
  const payout = payouts.flatMap(({ data }) => data).find(({ booking }) => booking?.refNo === refNo);
  // Only the first long stay, the week, is needed; the others are dropped.
  const [week] = LONG_STAYS.map((stay) => earningsOf(stay, car.pricing.basePrice, share).perPeriod);
  // Rupiah have no cents: half a rupiah goes to the commission.
  expect(payout?.amount).toBe(car.country === 'ID' ? Math.floor(week ?? 0) : week);
});

// Follows one host through both conditions of a payout: there must be an account, and a day must
// have passed since it was added.
test('earnings wait until their host has an account, and for the bank', async () => {
  const { world } = server();
  const host = world.member('kavitha@korvi.test');
  const read = async () => {
    const { payouts } = (await world.as(host)('GET /core/v1/payout')) as PayoutSummary;
    // The set folds all trips into their distinct statuses. Comparing it with a set of one proves
    // that there is at least one trip and that all of them share that status.
    return new Set(payouts.flatMap(({ data }) => data.map(({ status }) => status)));
  };
  expect(await read()).toEqual(new Set(['pending']));
  const account = { bank: 'Maybank Berhad', bankCode: 'MBBEMYKL', accountNumber: '1640', name: 'Kavitha' };
  await world.as(host)('POST /core/v1/payout/account', account);
  expect(await read()).toEqual(new Set(['pending']));
  // 25 hours is just over the day that the bank takes. The trips' own seven days must be over by
  // then too, or "pending" would remain in the set.
  world.clock.advance(25 * 3_600_000);
  expect(await read()).toEqual(new Set(['paid']));
});
