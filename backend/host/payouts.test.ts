/** @jest-environment node */

import { headersOf, ownServer, send } from 'backend/server/testing';

ownServer();

test('earnings are the host’s, and add up', async () => {
  const [aina, farid] = [await headersOf('aina'), await headersOf('farid')];
  const { totalPayouts, totalEarnings, payouts } = (await send('GET /core/v1/payout', undefined, farid)).body;
  // Payouts come in groups, each with its own rows, and `totalPayouts` counts the rows.
  const rows = payouts.flatMap(({ data }: { data: { amount: number }[] }) => data);
  expect(rows).toHaveLength(totalPayouts);
  // The sum is taken over the same rows, so no group may be left out of the total.
  expect(rows.reduce((sum: number, { amount }: { amount: number }) => sum + amount, 0)).toBe(totalEarnings);
  // Aina has no earnings.
  expect((await send('GET /core/v1/payout', undefined, aina)).body.totalPayouts).toBe(0);
});
