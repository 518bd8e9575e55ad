/*
 * Shows a payer a trial page for a payment that was opened before, and turns the button pressed
 * there into its outcome. A GET finds the payment by uuid and renders its total, its purchase and,
 * as long as it is open, the buttons. A button's value is the last part of the POST route, whose
 * handler settles the payment and answers with the url to go to next. Nothing is kept here: all
 * state is in the shared map of payments, so a page loaded again after the end offers only the way
 * back.
 */
import { found } from 'backend/base/refusal';
import { type Call, escaped, open, type Route } from 'backend/base/route';
import { setting } from 'backend/base/settings';
import { trialPage } from 'backend/base/trialPage';
import { isOpen, type Payment, payments, settle } from './payments';

/**
 * The keys must match, in upper and lower case too, the `ewalletType` that the payment's metadata
 * carries. A wallet without an entry can still be paid with, but its page is headed "Payment".
 */
const WALLETS: Record<string, readonly [name: string, colour: string]> = {
  DANA: ['DANA', '#1373d1'],
  LINKAJA: ['LinkAja', '#d3222a'],
  SHOPEEPAY: ['ShopeePay', '#c83c12'],
  GOPAY: ['GoPay', '#007a94'],
  OVO: ['OVO', '#4c2a86'],
  dodi: ["Touch 'n Go", '#1e5aa8'],
  grabPay: ['GrabPay', '#00803c'],
};

const STYLE = `
header{padding:20px 16px 64px;color:#fff;background:var(--own);font-size:18px;font-weight:600}
main{margin:-40px 16px 0}section{margin-bottom:24px;padding:24px 16px;border-radius:16px;background:#fff;box-shadow:0 4px 20px #0002;text-align:center}
h1{margin:4px 0 20px;font-size:34px;line-height:1.2}dl{display:grid;grid-template-columns:auto 1fr;gap:8px 16px;margin:0;padding-top:16px;border-top:1px solid #e4e4e4;text-align:left}
dd{margin:0;text-align:right;font-weight:500}dt,small,p{color:#666}p{text-align:center}`;

/**
 * Amounts are in whole units, not cents: 150000 in `idr` gives "Rp150.000", and 45.5 in another
 * currency gives "RM45.50".
 */
const money = ({ intent: { amount = 0, currency } }: Payment) =>
  currency === 'idr' ? `Rp${amount.toLocaleString('id')}` : `RM${amount.toFixed(2)}`;

const BUTTONS = `<button value="pay">Pay</button><button value="fail">Let the payment fail</button>
<button value="leave">Leave without paying</button><p><small>A trial page: no real money moves.</small></p>`;
const ENDED =
  '<p>This payment has ended. There is nothing left to pay.</p><button value="leave">Back to Korvi</button>';

function paymentPage(payment: Payment) {
  const { intent, purchase } = payment;
  const { uuid, paymentMethod } = intent;
  const [name, colour] = WALLETS[paymentMethod?.metadata?.ewalletType ?? ''] ?? ['Payment', '#5f56be'];
  // A payment without a purchase reads "A driver", and its booking row becomes an empty string.
  // The texts are escaped because they go straight into the HTML.
  const rows = [
    ['To', 'Korvi'],
    ['For', purchase?.name ?? 'A driver'],
    ['Booking', purchase?.refNo],
  ].map(([term, text]) => (text ? `<dt>${term}</dt><dd>${escaped(text)}</dd>` : ''));
  // `told.url` relies on the `url` field that `leavePage` returns, so rename both together.
  // `location.replace` keeps this page out of the browser's history.
  return trialPage({
    title: name,
    colour,
    style: STYLE,
    end: `/pay/${uuid}`,
    body: `<header>${name}</header><main><section><small>Total</small><h1>${money(payment)}</h1>
<dl>${rows.join('')}</dl></section>${isOpen(payment) ? BUTTONS : ENDED}</main>`,
    next: 'location.replace(told.url);',
  });
}

/** Where the wallets' pages lead back to. The app closes it at once; in a window of its own it stays open. */
const returnPage = () =>
  trialPage({
    title: 'Back to Korvi',
    colour: '#5f56be',
    style: STYLE,
    end: '',
    next: '',
    body: '<header>Back to Korvi</header><main><section>You can close this page and go on in the app.</section></main>',
  });

const paymentAt = ({ world, params }: Pick<Call, 'world' | 'params'>) =>
  found(payments(world).get(params.uuid ?? ''), 'Payment');

/** Wallets that add the outcome to the address to which they return. */
const RETURNS_STATUS_IN_URL = ['DANA', 'dodi'];

/** What each button of the page does to the payment, and how the outcome is worded in that address. */
const BUTTON_EFFECTS: Record<
  string,
  { settle?: (payment: Payment) => void; status?: (uuid: string) => string }
> = {
  pay: { settle: (payment) => settle(payment), status: (uuid) => `cashierOrderId=${uuid}&usePCI=false` },
  fail: {
    // The text is what makes `settle` mark the payment as failed; without a second argument it
    // succeeds.
    settle: (payment) => settle(payment, 'The payment was not completed'),
    status: () => 'errorCode=AE15112168003064',
  },
  leave: {},
};

/**
 * Settling comes first, then the choice of address. `settle` ignores a payment that has ended, so
 * a second press changes nothing and still gets an address. `leave` settles nothing: the payment
 * stays open and can be paid later, until it is overdue.
 */
function leavePage({ world, params, origin }: Call<{ uuid: string; outcome: string }>) {
  const payment = paymentAt({ world, params });
  const { outcome } = params;
  // The outcome comes from the path, so `hasOwn` is needed: a plain lookup of "toString" would
  // find an inherited function.
  const effect = found(Object.hasOwn(BUTTON_EFFECTS, outcome) ? BUTTON_EFFECTS[outcome] : null, 'Page');
  effect.settle?.(payment);
  const { uuid, paymentMethod } = payment.intent;
  // Paying with DANA leads to `/pay/done?cashierOrderId=…`, while LINKAJA gets the address from
  // the settings. So does `leave`, for every wallet, as it has no `status`.
  if (effect.status && RETURNS_STATUS_IN_URL.includes(paymentMethod?.metadata?.ewalletType ?? '')) {
    return { url: `${origin}/pay/done?${effect.status(uuid)}` };
  }
  const address = setting('PAYMENT_REDIRECT_URL');
  return { url: address.startsWith('/') ? origin + address : address };
}

/**
 * Keep the fixed paths ahead of `/pay/:uuid`. That pattern fits them too, and a router that takes
 * the first match would look for a payment called "done".
 */
export const paymentPageRoutes: Route[] = [
  open('GET', '/pay/return', returnPage),
  open('GET', '/pay/done', returnPage),
  open('GET', '/pay/:uuid', (call) => paymentPage(paymentAt(call))),
  open('POST', '/pay/:uuid/:outcome', leavePage),
];
