import type { HttpResponse } from 'App/platform/http/types';
import type { Booking, PaymentIntent } from 'App/services/records';
import type { StoredPayment } from './ActivePaymentIntent';
import { askPayment, isOpen, paymentPage } from './pendingPayment';

const intent: PaymentIntent = { uuid: 'p1', status: 'pending', meta: {} };
const good = <T>(data: T): HttpResponse<T> => ({ ok: true, status: 200, data, problem: null });

/** A back end that knows the stored payment, and finds it by the booking's id or by its own uuid. */
const serviceOf = ({ paymentIntentDetail, ...stored }: StoredPayment) => ({
  getBooking: async (id: string | number) =>
    good({ id, refNo: 'KV7', listing: {}, paymentIntent: { ...intent, ...stored } } as Booking),
  getPaymentIntent: async (uuid: string) => good({ ...intent, ...stored, ...paymentIntentDetail, uuid }),
});

const chauffeur = { ...intent, uuid: 'w1', meta: { checkoutUrl: '/pay/w1' } };

test.each<[string, StoredPayment, kind: string, route: string | undefined, params: object]>([
  [
    'OVO',
    { entityId: 7, meta: { ewalletType: 'OVO' } },
    'e-wallet',
    'EWalletOVOScreen',
    { booking: { id: 7 } },
  ],
  [
    'DANA, spelt as the provider does',
    { entityId: 7, meta: { ewallet_type: 'DANA', checkout_url: '/pay/p1' } },
    'e-wallet',
    'EWalletPaymentWeb',
    { booking: { id: 7 }, checkPayment: true },
  ],
  [
    'a Malaysian wallet',
    { entityId: 7, paymentMethod: { channel: 'dodi' }, meta: { checkoutUrl: '/pay/p1' } },
    'dodi',
    'EWalletPaymentWeb',
    { booking: { id: 7 } },
  ],
  ['an unknown wallet', { entityId: 7, meta: { ewalletType: 'SHELLS' } }, 'e-wallet', undefined, {}],
  [
    'a Malaysian wallet for a chauffeur',
    { paymentIntentDetail: chauffeur, paymentMethod: { channel: 'grabPay' } },
    'grabPay',
    'EWalletPaymentMy',
    { paymentIntentId: 'w1', link: '/pay/w1' },
  ],
  [
    'a bank',
    { uuid: 'p1', meta: { bank_code: 'BCA' } },
    'virtual-account',
    'VirtualBankProcessingScreen',
    { paymentIntentId: 'p1' },
  ],
])('a payment through %s is asked about and goes on', async (_, stored, kind, route, params) => {
  const state = await askPayment(serviceOf(stored), stored);
  expect(state?.kind).toBe(kind);
  const page = state && paymentPage(state);
  expect(page?.route).toBe(route);
  expect(page?.params ?? {}).toMatchObject(params);
});

test.each<[PaymentIntent['status'], boolean]>([
  ['pending', true],
  ['processing', true],
  ['succeeded', false],
  ['failed', false],
])('a payment that is %s is open: %s', async (status, expected) => {
  const state = await askPayment(serviceOf({ status }), { uuid: 'p1' });
  expect(state && isOpen(state)).toBe(expected);
});

test.each([404, 401, 503, null])('an answer with the status %s says nothing of a payment', async (status) => {
  const refuse = async () => ({ ok: false as const, status, data: {}, problem: 'CLIENT_ERROR' as const });
  const service = { getBooking: refuse, getPaymentIntent: refuse };
  for (const stored of [{ uuid: 'p1' }, { entityId: 7, meta: { ewalletType: 'DANA' } }]) {
    expect(await askPayment(service, stored)).toBeNull();
  }
});
