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

test.each([
  [404, false],
  [401, null],
  [429, null],
  [503, null],
  [null, null],
])('after an answer with the status %s the payment is open: %s', async (status, expected) => {
  const data = { message: 'No' };
  const failing = {
    ...answers,
    getPaymentIntent: async () => ({ ok: false as const, status, data, problem: 'CLIENT_ERROR' as const }),
  };
  const state = await askPayment(failing, { uuid: 'p1' });
  expect(state && isOpen(state)).toBe(expected);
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
