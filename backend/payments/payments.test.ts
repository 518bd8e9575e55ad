/** @jest-environment node */

import type { PaymentMethod } from 'App/services/records';
import { headersOf, ownServer, send } from 'backend/server/testing';

const server = ownServer();

test('a card comes from the page, and all but the primary one can go', async () => {
  const aina = await headersOf('aina');
  const methods = async (): Promise<PaymentMethod[]> =>
    (await send('GET /payment/payment-method', undefined, aina)).body;
  const page = async (headers: Record<string, string>) =>
    fetch(`${server().address}/payment/payment-method/card/add-view`, { headers });
  expect((await page({})).status).toBe(401);
  const end = async (outcome: string) => {
    const [, path] = /data-end="([^"]+)"/.exec(await (await page(aina)).text()) ?? [];
    return [await send(`POST ${path}/${outcome}`), await send(`POST ${path}/${outcome}`)];
  };
  expect((await end('error'))[0]?.body).toEqual({ outcome: 'error' });
  expect(await methods()).toHaveLength(2);
  const [first, again] = await end('success');
  expect([first?.body, again?.status]).toEqual([{ outcome: 'success' }, 404]);

  const [visa, wallet, added] = await methods();
  expect(added?.metadata?.last4).toBe('4444');
  await send(`PATCH /payment/payment-method/make-primary/${added?.id}`, {}, aina);
  const unlink = async (method?: PaymentMethod) =>
    (await send(`DELETE /payment/payment-method/${method?.id}`, undefined, aina)).status;
  expect([await unlink(added), await unlink(visa)]).toEqual([409, 200]);
  expect(await methods()).toEqual([wallet, { ...added, isPrimary: true }]);
});

test('earnings are the host’s, and add up', async () => {
  const [aina, farid] = [await headersOf('aina'), await headersOf('farid')];
  const { totalPayouts, totalEarnings, payouts } = (await send('GET /core/v1/payout', undefined, farid)).body;
  const rows = payouts.flatMap(({ data }: { data: { amount: number }[] }) => data);
  expect(rows).toHaveLength(totalPayouts);
  expect(rows.reduce((sum: number, { amount }: { amount: number }) => sum + amount, 0)).toBe(totalEarnings);
  expect((await send('GET /core/v1/payout', undefined, aina)).body.totalPayouts).toBe(0);
});
