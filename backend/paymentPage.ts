/*
 * Builds the page on which a payer ends a wallet payment, and the short page seen on the way back.
 * The payment's intent gives the wallet's name, colour and sum, and its booking, if there is one,
 * gives the car and reference. The page only reports the button pressed to /pay/ and the intent's
 * uuid, then goes to the url in the answer.
 */
import { isOpen, type Payment } from './payments';
import { escaped } from './server/route';
import { trialPage } from './trialPage';

/**
 * Keyed by the ewalletType in the intent's metadata; for dodi and grabPay that is the way to pay
 * itself.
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
 * Rupiah are grouped the Indonesian way, so 1500000 reads Rp1.500.000, while 180 in another
 * currency reads RM180.00.
 */
const money = ({ intent: { amount = 0, currency } }: Payment) =>
  currency === 'idr' ? `Rp${amount.toLocaleString('id')}` : `RM${amount.toFixed(2)}`;

const BUTTONS = `<button value="pay">Pay</button><button value="fail">Let the payment fail</button>
<button value="leave">Leave without paying</button><p><small>A trial page: no real money moves.</small></p>`;
const ENDED =
  '<p>This payment has ended. There is nothing left to pay.</p><button value="leave">Back to Korvi</button>';

/**
 * Without a booking there is no brand either, and the filter leaves just "A driver" without a
 * stray space.
 */
const carOf = ({ booking }: Payment) => {
  const { brand, name } = booking?.car.model ?? { name: 'A driver' };
  return [brand?.name, name].filter(Boolean).join(' ');
};

/** Stands in for a wallet's own page. */
export function paymentPage(payment: Payment) {
  const { uuid, paymentMethod } = payment.intent;
  const [name, colour] = WALLETS[paymentMethod?.metadata?.ewalletType ?? ''] ?? ['Payment', '#5f56be'];
  // A row without text becomes an empty string, so a payment without a booking shows no Booking
  // row.
  const rows = [
    ['To', 'Korvi'],
    ['For', carOf(payment)],
    ['Booking', payment.booking?.refNo],
  ].map(([term, text]) => (text ? `<dt>${term}</dt><dd>${escaped(text)}</dd>` : ''));
  return trialPage({
    ...{ title: name, colour, style: STYLE, end: `/pay/${uuid}` },
    body: `<header>${name}</header><main><section><small>Total</small><h1>${money(payment)}</h1>
<dl>${rows.join('')}</dl></section>${isOpen(payment) ? BUTTONS : ENDED}</main>`,
    next: 'location.replace(told.url);',
  });
}

/** Seen for a moment inside the app; whoever paid in a window of its own stays here. */
export const returnPage = () =>
  trialPage({
    ...{ title: 'Back to Korvi', colour: '#5f56be', style: STYLE, end: '', next: '' },
    body: '<header>Back to Korvi</header><main><section>You can close this page and go on in the app.</section></main>',
  });
