/** @jest-environment node */

import type { PaymentMethod, UserPromo } from 'App/services/records';
import { bearer, LOGIN, ownServer, send, signIn } from '../testing/server';

const server = ownServer();

/**
 * Signs in with LOGIN's other values and only the address changed, so the members used here must
 * share its password.
 */
const headersOf = async (name: string) =>
  bearer((await signIn({ ...LOGIN, email: `${name}@korvi.test` })).accessToken);

let aina: Record<string, string>;
beforeEach(async () => {
  aina = await headersOf('aina');
});

const methods = async (): Promise<PaymentMethod[]> =>
  (await send('GET /payment/payment-method', undefined, aina)).body;

// The steps build on each other: two methods at the start, a third one added, made primary, and
// then one of the former two removed.
test('a card comes from the page, and all but the primary one can go', async () => {
  // Fetched directly because the answer is HTML, whose text is searched below for the path to post
  // to.
  const page = async (headers: Record<string, string>) =>
    fetch(`${server().address}/payment/payment-method/card/add-view`, { headers });
  expect((await page({})).status).toBe(401);
  // Opens a new page and posts the same outcome to it twice, so that the second answer shows
  // whether the key was used up. The posts carry no headers: the key in the path stands for the
  // member.
  const end = async (outcome: string) => {
    const [, path] = /data-end="([^"]+)"/.exec(await (await page(aina)).text()) ?? [];
    return [await send(`POST ${path}/${outcome}`), await send(`POST ${path}/${outcome}`)];
  };
  expect((await end('error'))[0]?.body).toEqual({ outcome: 'error' });
  // A page that ended in 'error' must leave the list as it was.
  expect(await methods()).toHaveLength(2);
  const [first, again] = await end('success');
  expect([first?.body, again?.status]).toEqual([{ outcome: 'success' }, 404]);

  // Taken by position: the two methods she starts with, then the new card at the end.
  const [visa, wallet, added] = await methods();
  expect(added?.metadata?.last4).toBe('4444');
  await send(`PATCH /payment/payment-method/make-primary/${added?.id}`, {}, aina);
  const unlink = async (method?: PaymentMethod) =>
    (await send(`DELETE /payment/payment-method/${method?.id}`, undefined, aina)).status;
  // The two run in order. The added card is primary by now and stays with 409, while the former
  // one goes with 204.
  expect([await unlink(added), await unlink(visa)]).toEqual([409, 204]);
  expect(await methods()).toEqual([wallet, { ...added, isPrimary: true }]);
});

// The columns are member, app, code, status and first error. ' genting ' passes because the route
// trims it and puts it in capitals. FIRSTTRIP fails for aina and passes for ravi, so the condition
// depends on the member. GENTING is refused through wheelmate, where GOLFBAG is accepted, so the
// app counts too.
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
  // A successful answer has no errors, so the optional chain gives the undefined of the last
  // column.
  expect([answer.status, answer.body.errors?.[0]]).toEqual([status, error]);
});

test('promos say what they can be used for, and the public ones come by page, each once', async () => {
  const { cars, clock } = server().world;
  // The listing id matters: without one the route calls every promo applicable, and the list
  // expected below would be empty.
  const trip = { listingId: cars[0]?.uuid ?? '', requestStartAt: clock.in(0), requestEndAt: clock.in(1e8) };
  const query = new URLSearchParams(trip);
  const held: UserPromo[] = (await send(`GET /promo/user-promos?${query}`, undefined, aina)).body;
  expect(held.filter(({ applicable }) => !applicable).map(({ code }) => code)).toEqual(['CUTI15']);

  const codes: string[] = [];
  // At ten a page, 24 promos need three pages. The fourth lies past the end, must still report 3
  // as the last page and may add no codes.
  for (const page of [1, 2, 3, 4]) {
    const { body } = await send(`GET /promo/promos?page=${page}&perPage=10`, undefined, aina);
    expect(body.lastPage).toBe(3);
    codes.push(...body.data.map((promo: UserPromo) => promo.code));
  }
  // The length counts repeats and the set does not, so 24 for both means that no promo came twice.
  expect([codes.length, new Set(codes).size]).toEqual([24, 24]);
});

test('an address is nobody else’s, and earnings are the host’s', async () => {
  const farid = await headersOf('farid');
  const [home] = (await send('GET /core/v1/user/address', undefined, aina)).body;
  const other = await send(`DELETE /core/v1/user/address/${home.id}`, undefined, farid);
  // To another member the address looks as if it did not exist: 404.
  expect(other.status).toBe(404);
  expect((await send('GET /core/v1/user/address', undefined, farid)).body).toEqual([]);

  const { totalPayouts, totalEarnings, payouts } = (await send('GET /core/v1/payout', undefined, farid)).body;
  // Payouts come in groups with rows of their own. They are flattened so that both totals can be
  // held against the single rows.
  const rows = payouts.flatMap(({ data }: { data: { amount: number }[] }) => data);
  expect(rows).toHaveLength(totalPayouts);
  expect(rows.reduce((sum: number, { amount }: { amount: number }) => sum + amount, 0)).toBe(totalEarnings);
  expect((await send('GET /core/v1/payout', undefined, aina)).body.totalPayouts).toBe(0);
});
