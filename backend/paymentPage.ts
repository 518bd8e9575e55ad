import { isOpen, type Payment } from './payments';
import { Content, escaped } from './server/route';

const NAMES: Record<string, string> = {
  DANA: 'DANA',
  LINKAJA: 'LinkAja',
  SHOPEEPAY: 'ShopeePay',
  GOPAY: 'GoPay',
  OVO: 'OVO',
  dodi: "Touch 'n Go",
  grabPay: 'GrabPay',
};

const STYLE = `
*{box-sizing:border-box}body{margin:0 auto;max-width:480px;min-height:100vh;display:flex;flex-direction:column;color:#333;font:16px/1.5 system-ui,sans-serif}
header{padding:20px 16px 64px;color:#fff;background:#1e5aa8;font-size:18px;font-weight:600}
main{flex:1;margin:-40px 16px 0}section{padding:24px 16px;border-radius:16px;background:#fff;box-shadow:0 4px 20px #0002;text-align:center}
h1{margin:4px 0 20px;font-size:34px;line-height:1.2}dl{display:grid;grid-template-columns:auto 1fr;gap:8px 16px;margin:0;padding-top:16px;border-top:1px solid #e4e4e4;text-align:left}
dd{margin:0;text-align:right;font-weight:500;overflow-wrap:anywhere}dt,small,p{color:#666}p{margin:16px 0;text-align:center}
button,a{display:block;width:100%;min-height:48px;margin-top:12px;padding:12px;border:1px solid #1e5aa8;border-radius:24px;color:#1e5aa8;background:#fff;font:500 16px/22px system-ui,sans-serif;text-align:center;text-decoration:none}
button[value=pay]{margin-top:24px;color:#fff;background:#1e5aa8}button[value=leave]{border-color:transparent}button:disabled{opacity:.5}
:focus-visible{outline:3px solid #1e5aa866;outline-offset:2px}[role=alert]{color:#ef0024}`;

const SCRIPT = `
const buttons = [...document.querySelectorAll('button')];
const wait = (busy) => buttons.forEach((button) => (button.disabled = busy));
async function end(outcome) {
  wait(true);
  document.querySelector('[role=alert]').textContent = '';
  try {
    const answer = await fetch(location.pathname + '/' + outcome, { method: 'POST' });
    if (!answer.ok) throw answer;
    location.replace((await answer.json()).url);
  } catch {
    document.querySelector('[role=alert]').textContent = 'That did not work. Please try again.';
    wait(false);
  }
}
for (const button of buttons) button.onclick = () => end(button.value);`;

const page = (title: string, body: string) =>
  new Content(
    'text/html; charset=utf-8',
    `<!doctype html><html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><style>${STYLE}</style></head><body>${body}</body></html>`,
  );

const money = ({ intent: { amount = 0, currency } }: Payment) =>
  currency === 'idr' ? `Rp${amount.toLocaleString('id')}` : `RM${amount.toFixed(2)}`;

const BUTTONS = `<button value="pay">Pay</button><button value="fail">Let the payment fail</button>
<button value="leave">Leave without paying</button>`;
const ENDED =
  '<p>This payment has ended: nothing is left to pay.</p><button value="leave">Back to Korvi</button>';

/** Stands in for a wallet's own page. */
export function paymentPage(payment: Payment): Content {
  const { booking, intent } = payment;
  const name = escaped(NAMES[intent.paymentMethod?.metadata?.ewalletType ?? ''] ?? 'Payment');
  const rows = [
    ['To', 'Korvi'],
    ['For', booking ? `${booking.car.model.brand.name} ${booking.car.model.name}` : 'A driver'],
    ...(booking ? [['Booking', booking.refNo]] : []),
  ];
  const list = rows.map(([term = '', text = '']) => `<dt>${term}</dt><dd>${escaped(text)}</dd>`).join('');
  return page(
    name,
    `<header>${name}</header><main><section><small>Total</small><h1>${money(payment)}</h1><dl>${list}</dl></section>
${isOpen(payment) ? BUTTONS : ENDED}<p role="alert"></p><p><small>A trial page: no money moves.</small></p></main><script>${SCRIPT}</script>`,
  );
}

/** Seen for a moment inside the app; whoever paid in a window of its own stays here. */
export const returnPage = () =>
  page(
    'Back to Korvi',
    '<header>Back to Korvi</header><main><section>You can close this page and go on in the app.</section></main>',
  );
