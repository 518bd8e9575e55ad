/** @jest-environment node */

import type { WalletTransaction } from 'App/services/records';
import { DECLINED_CARD, methodsOf } from 'backend/payments/methods';
import { findByEmail } from 'backend/person/members';
import { headersOf, ownServer, send } from 'backend/server/testing';

const server = ownServer();

/** The wallet as the member's phone reads it: the balance, and the rows that have counted for it. */
async function readWallet(headers: Record<string, string>) {
  const { walletBalance } = (await send('GET /wallets/balance', undefined, headers)).body;
  // Without a page the whole history comes, the newest first. So the first row is the latest, and
  // the sum below covers everything.
  const rows: WalletTransaction[] = (await send('GET /wallets/transactions', undefined, headers)).body.data;
  // The same rule by which balanceOf counts, applied here to the rows from outside.
  const counted = rows.filter(({ status }) => status === 'completed');
  return {
    balance: walletBalance,
    newest: rows[0],
    sum: counted.reduce((sum, { amount }) => sum + amount, 0),
  };
}

test('a top-up charges a good card within the limits, and balance and history agree', async () => {
  const aina = await headersOf('aina');
  const { world } = server();
  const member = findByEmail(world, 'aina@korvi.test');
  if (!member) throw new Error('Aina is missing');
  const methods = methodsOf(world, member);
  // Reaches the server because methodsOf gives out the very list that top-ups are looked up in.
  methods.push({ id: 'bad', type: 'card', isPrimary: false, metadata: { last4: DECLINED_CARD } });
  // Relies on the order of Aina's methods: her card first, then the wallet.
  const [card, wallet] = methods;
  const topUp = async (paymentMethodId: unknown, amount: string) =>
    (await send('POST /wallets/top-up', { paymentMethodId, amount }, aina)).status;

  const before = await readWallet(aina);
  // Compared loosely, since adding amounts such as -185.4 and 45.9 can leave tiny fractions, while
  // the server passes its sum through toCents.
  expect(before.sum).toBeCloseTo(before.balance);
  // 9 and 3001 lie just outside the limits of 10 to 3000. The other three are not plain decimals
  // and are read as 0.
  for (const amount of ['9', '3001', '1e2', '-50', '']) expect(await topUp(card?.id, amount)).toBe(422);
  expect([await topUp(wallet?.id, '50'), await topUp('none', '50')]).toEqual([404, 404]);
  expect(await topUp('bad', '50')).toBe(422);
  const declined = await readWallet(aina);
  // The refused charge is the newest row, yet the balance has not moved.
  expect(declined).toMatchObject({ balance: before.balance, newest: { status: 'failed', amount: 50 } });

  expect(await topUp(card?.id, '50')).toBe(201);
  const after = await readWallet(aina);
  expect(after).toMatchObject({ balance: before.balance + 50, newest: { status: 'completed', amount: 50 } });
  expect(after.sum).toBeCloseTo(after.balance);
});

test('the history is the member’s own, and filtered as asked', async () => {
  const aina = await headersOf('aina');
  const { clock } = server().world;
  const read = async (query: Record<string, string>) =>
    (await send(`GET /wallets/transactions?${new URLSearchParams(query)}`, undefined, aina)).body;
  const all = await read({});
  // Rows 3 to 5 make up the second page of three, while the total still counts all rows that fit.
  expect(await read({ page: '2', perPage: '3' })).toEqual({ data: all.data.slice(3, 6), total: all.total });
  // This is the seeded top-up of 100 that failed. A declined charge left over from the test above
  // would make it two.
  expect((await read({ status: 'failed' })).total).toBe(1);
  expect((await read({ type: 'top_up', appName: 'mubla' })).total).toBe(1);
  // Holds just the top-up of 250 from three days ago at half past twelve. Yesterday's row is from
  // the afternoon, after the end of the period.
  const period = { fromTimestamp: clock.at('MY', -3, 0), toTimestamp: clock.at('MY', -1, 0) };
  expect((await read(period)).total).toBe(1);

  const [{ id }] = all.data;
  const openedBy = async (name: string) =>
    (await send(`GET /wallets/transactions/${id}`, undefined, await headersOf(name))).status;
  // Farid gets 404 because a row is looked up in the caller's own history.
  expect([await openedBy('aina'), await openedBy('farid')]).toEqual([200, 404]);
});
