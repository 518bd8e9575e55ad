/*
 * Checks how a stored payment is read from the service and turned into the page where it goes on.
 * A table row's stored payment both fills the fake service and is passed to readPayment, whose
 * state then goes to paymentPage or standingOf. The last test uses a service that refuses, and
 * expects null.
 */
import type { HttpResponse } from 'App/platform/http/types';
import type { Booking, PaymentIntent } from 'App/services/records';
import type { StoredPayment } from './ActivePaymentIntent';
import { paymentPage, readPayment } from './pendingPayment';
import { standingOf } from './standing';

const intent: PaymentIntent = { uuid: 'p1', status: 'pending', meta: {} };
const good = <T>(data: T): HttpResponse<T> => ({ ok: true, status: 200, data, problem: null });

/** Answers with the stored payment, both for the booking's id and for the payment's uuid. */
const serviceOf = ({ paymentIntentDetail, ...stored }: StoredPayment) => ({
  // The stored fields overwrite those of `intent`, so a row's meta or paymentMethod comes back
  // inside the booking, where paymentPage looks up the wallet again.
  getBooking: async (id: string | number) =>
    good({ id, refNo: 'KV7', listing: { uuid: 'myvi' }, paymentIntent: { ...intent, ...stored } } as Booking),
  // A chauffeur's detail wins over the outer payment, so its meta with the checkout path reaches
  // paymentPage. The uuid asked for comes last and wins over both.
  getPaymentIntent: async (uuid: string) => good({ ...intent, ...stored, ...paymentIntentDetail, uuid }),
});

const chauffeur = { ...intent, uuid: 'w1', meta: { checkoutUrl: '/pay/w1' } };

// In the row with SHELLS, readPayment still asks for booking 7 and answers "e-wallet", but
// pageToPay finds the code in no list and gives null: hence the undefined route.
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
    // By the car's uuid the page leads back to the car when the payment has failed.
    { booking: { id: 7, listingUUID: 'myvi' }, checkPayment: true },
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
    'a Malaysian wallet for a chauffeur, without an id to ask by',
    { paymentIntentDetail: { ...chauffeur, uuid: '' }, paymentMethod: { channel: 'grabPay' } },
    'grabPay',
    'EWalletPaymentMy',
    { paymentIntentId: '', link: '/pay/w1' },
  ],
  [
    'a bank',
    { uuid: 'p1', meta: { bank_code: 'BCA' } },
    'virtual-account',
    'VirtualBankProcessingScreen',
    { paymentIntentId: 'p1' },
  ],
])('a payment through %s can be continued where it was left', async (_, stored, kind, route, params) => {
  const state = await readPayment(serviceOf(stored), stored);
  expect(state?.kind).toBe(kind);
  const page = state && paymentPage(state);
  expect(page?.route).toBe(route);
  // Only the listed params are compared, so extra ones such as OVO's `wallet` and `pricing` pass
  // unnoticed.
  expect(page?.params ?? {}).toMatchObject(params);
});

test.each<[PaymentIntent['status'], boolean]>([
  ['pending', true],
  ['processing', true],
  ['succeeded', false],
  ['failed', false],
])('a payment that is %s is still open: %s', async (status, expected) => {
  const state = await readPayment(serviceOf({ status }), { uuid: 'p1' });
  // A null state would make the left side null, not false, so the closed payments can't pass
  // merely because nothing was read.
  expect(state && standingOf(state.detail.status) === 'open').toBe(expected);
});

test.each([404, 401, 503, null])(
  'an answer with the status %s neither ends nor changes a payment',
  async (status) => {
    const refuse = async () => ({ ok: false as const, status, data: {}, problem: 'CLIENT_ERROR' as const });
    const service = { getBooking: refuse, getPaymentIntent: refuse };
    // The first payment is asked about by its uuid, the second by its booking, as it names a
    // wallet.
    for (const stored of [{ uuid: 'p1' }, { entityId: 7, meta: { ewalletType: 'DANA' } }]) {
      expect(await readPayment(service, stored)).toBeNull();
    }
  },
);
