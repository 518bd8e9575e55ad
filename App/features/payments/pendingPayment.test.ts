/*
 * Checks the two steps by which a stored payment is taken up again: `askPayment` asks the service
 * how it stands, and `paymentPage` picks the route that goes on from there. The service is a plain
 * object of async functions, so no network is involved. The two steps are tested apart: the states
 * given to `paymentPage` are written by hand.
 */
import type { HttpResponse } from 'App/platform/http/types';
import type { Booking, PaymentIntent } from 'App/services/records';
import type { StoredPayment } from './ActivePaymentIntent';
import { askPayment, paymentPage } from './pendingPayment';

const intent: PaymentIntent = { uuid: 'p1', status: 'pending', meta: {} };
const booking = { id: 7, refNo: 'KV7', paymentIntent: intent } as Booking;
const good = <T>(data: T): HttpResponse<T> => ({ ok: true, status: 200, data, problem: null });
const answers = {
  getBooking: async () => good(booking),
  // The changed uuid proves that a result came from this answer and not from the stored payment,
  // whose uuid is 'p1'.
  getPaymentIntent: async () => good({ ...intent, uuid: 'asked' }),
};

// The chauffeur's row also has a wallet channel, so it only passes while `paymentIntentDetail` is
// looked at before the wallet code.
test.each<[string, StoredPayment, object]>([
  ['an e-wallet', { entityId: 7, meta: { ewalletType: 'OVO' } }, { kind: 'e-wallet', detail: { booking } }],
  ['a partner', { entityId: 7, paymentMethod: { channel: 'dodi' } }, { kind: 'dodi', detail: { booking } }],
  [
    'a chauffeur',
    { paymentIntentDetail: intent, paymentMethod: { channel: 'dodi' } },
    { kind: 'dodi', isChauffeur: true },
  ],
  [
    'a bank',
    { uuid: 'p1', meta: { bank_code: 'BCA' } },
    { kind: 'virtual-account', detail: { uuid: 'asked' } },
  ],
  ['a card', { uuid: 'p1' }, { kind: 'card', detail: { uuid: 'asked' } }],
])('asks about a payment through %s', async (_, stored, expected) => {
  expect(await askPayment(answers, stored)).toMatchObject(expected);
});

test('a failed question says nothing of the payment', async () => {
  const no = async () => ({ ok: false as const, status: 404, data: null, problem: 'CLIENT_ERROR' as const });
  const failing = { getBooking: no, getPaymentIntent: no };
  // One payment for each branch of `askPayment`: by uuid, by the wallet's booking and by a
  // chauffeur's own detail.
  const stored: StoredPayment[] = [
    { uuid: 'p1' },
    { meta: { ewalletType: 'OVO' } },
    { paymentIntentDetail: intent },
  ];
  expect(await Promise.all(stored.map((payment) => askPayment(failing, payment)))).toEqual([
    null,
    null,
    null,
  ]);
});

const wallet = { paymentMethod: { channel: 'dodi' }, meta: { checkout_url: 'https://pay.test' } };

test.each<[string, Partial<PaymentIntent>, string | undefined]>([
  ['OVO', { meta: { ewallet_type: 'OVO' } }, 'EWalletOVOScreen'],
  ['DANA', { paymentMethod: { metadata: { ewalletType: 'DANA' } } }, 'EWalletPaymentWeb'],
  ['a Malaysian wallet', wallet, 'EWalletPaymentWeb'],
  ['an unknown wallet', { meta: { ewalletType: 'SHELLS' } }, undefined],
  [
    'a bank account',
    { uuid: 'p1', paymentMethod: { channel: 'virtual-account' } },
    'VirtualBankProcessingScreen',
  ],
])('%s goes on at %s', (_, detail, route) => {
  // An unknown wallet gives null instead of a page, which `?.` turns into the undefined that its
  // row expects.
  expect(paymentPage({ detail, kind: '' })?.route).toBe(route);
});

// The same detail leads a guest to 'EWalletPaymentWeb' above; here `isChauffeur` is checked first
// and the link comes from `checkout_url`.
test('a chauffeur is paid on a page of their own', () => {
  const page = paymentPage({ detail: wallet, kind: 'dodi', isChauffeur: true });
  expect(page).toMatchObject({ route: 'EWalletPaymentMy', params: { link: 'https://pay.test' } });
});
