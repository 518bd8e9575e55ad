import type { CountryCode } from 'App/services/records';
import { Content, escaped } from './server/route';

const NAMES: Record<CountryCode, string> = { MY: 'Korvi Malaysia', ID: 'Korvi Indonesia' };

const STYLE = `
*{box-sizing:border-box}body{margin:0 auto;padding:8px 16px 32px;max-width:480px;color:#333;font:16px/1.5 system-ui,sans-serif}
h1{margin:0 0 4px;font-size:24px}p{margin:0 0 20px;color:#666}
.card{display:flex;flex-direction:column;justify-content:space-between;aspect-ratio:1.7;margin-bottom:24px;padding:20px;border-radius:16px;color:#fff;background:linear-gradient(135deg,#8552f2,#5f56be);box-shadow:0 8px 20px #5f56be55}
.chip{width:44px;height:32px;border-radius:6px;background:#f2c230}.number{font-size:20px;letter-spacing:2px}.row{display:flex;justify-content:space-between;font-size:14px}
button{display:block;width:100%;min-height:48px;margin-bottom:12px;border:1px solid #8552f2;border-radius:8px;color:#8552f2;background:#fff;font:500 16px system-ui,sans-serif}
button:first-of-type{color:#fff;background:#8552f2}button:disabled{opacity:.5}button:focus-visible{outline:3px solid #5f56be66;outline-offset:2px}
[role=alert]{color:#ef0024}`;

/** `postMessage` is the app's, put there once the page has loaded. */
const SCRIPT = `
const buttons = [...document.querySelectorAll('button')];
const wait = (busy) => buttons.forEach((button) => (button.disabled = busy));
async function end(outcome) {
  wait(true);
  document.querySelector('[role=alert]').textContent = '';
  try {
    const answer = await fetch(document.body.dataset.end + '/' + outcome, { method: 'POST' });
    if (!answer.ok) throw answer;
    window.postMessage((await answer.json()).outcome, '*');
  } catch {
    document.querySelector('[role=alert]').textContent = 'That did not work. Please go back and open this page again.';
    wait(false);
  }
}
for (const button of buttons) button.onclick = () => end(button.value);`;

/** Stands in for the card provider's form. `end` is where it says how it went. */
export const cardPage = (country: CountryCode, holder: string, end: string) =>
  new Content(
    'text/html; charset=utf-8',
    `<!doctype html><html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Add a card</title><style>${STYLE}</style></head><body data-end="${end}">
<h1>Add a card</h1><p>A trial page: no real card is needed. Choose how it ends.</p>
<div class="card" aria-hidden="true"><span class="chip"></span><span class="number">•••• •••• •••• ••••</span>
<span class="row"><span>${escaped(holder)}</span><span>${NAMES[country]}</span></span></div>
<button value="success">Add a new card</button><button value="error">The bank refuses the card</button>
<button value="duplicate_card">The card is there already</button><p role="alert"></p>
<script>${SCRIPT}</script></body></html>`,
  );
