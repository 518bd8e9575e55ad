import type { HttpResponse } from 'App/platform/http/types';
import type { Booking, PaymentIntent } from 'App/services/records';
import type { StoredPayment } from './ActivePaymentIntent';
import { askPayment, isOpen, paymentPage } from './pendingPayment';

const intent: PaymentIntent = { uuid: 'p1', status: 'pending', meta: {} };
const booking = { id: 7, refNo: 'KV7', paymentIntent: intent } as Booking;
const good = <T>(data: T): HttpResponse<T> => ({ ok: true, status: 200, data, problem: null });
const answers = {
  getBooking: async () => good(booking),
  getPaymentIntent: async () => good({ ...intent, uuid: 'asked' }),
};

test.each<[string, StoredPayment, object]>([
  ['an e-wallet', { entityId: 7, meta: { ewalletType: 'OVO' } }, { kind: 'e-wallet', detail: { booking } }],
  ['a partner', { entityId: 7, paymentMethod: { channel: 'dodi' } }, { kind: 'dodi', detail: { booking } }],
  ['a chauffeur', { paymentIntentDetail: intent }, { isChauffeur: true, detail: intent }],
  [
    'a bank',
    { uuid: 'p1', meta: { bank_code: 'BCA' } },
    { kind: 'virtual-account', detail: { uuid: 'asked' } },
  ],
  ['a card', { uuid: 'p1' }, { kind: 'card', detail: { uuid: 'asked' } }],
])('asks about a payment through %s', async (_, stored, expected) => {
  expect(await askPayment(answers, stored)).toMatchObject(expected);
});

test('a refusal ends the payment, a lost connection leaves it open', async () => {
  const failing = (problem: 'CLIENT_ERROR' | 'NETWORK_ERROR') => ({
    ...answers,
    getPaymentIntent: async () => ({ ok: false as const, status: null, data: null, problem }),
  });
  const refused = await askPayment(failing('CLIENT_ERROR'), { uuid: 'p1' });
  expect(refused && isOpen(refused)).toBe(false);
  expect(await askPayment(failing('NETWORK_ERROR'), { uuid: 'p1' })).toBeNull();
});

test.each<[string, Partial<PaymentIntent>, string | undefined]>([
  ['OVO', { meta: { ewalletType: 'OVO' } }, 'EWalletOVOScreen'],
  ['DANA', { paymentMethod: { metadata: { ewalletType: 'DANA' } } }, 'EWalletPaymentWeb'],
  ['an unknown wallet', { meta: { ewalletType: 'SHELLS' } }, undefined],
  ['a bank account', { uuid: 'p1' }, 'VirtualBankProcessingScreen'],
  ['a checkout page', { meta: { checkoutUrl: 'https://pay.test' } }, 'EWalletPaymentMy'],
])('%s goes on at %s', (_, detail, route) => {
  expect(paymentPage(detail)?.route).toBe(route);
});
