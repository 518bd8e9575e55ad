import { Content } from './route';

interface TrialPage {
  title: string;
  colour: string;
  style: string;
  body: string;
  /** The address to which the value of the pressed button is sent. */
  end: string;
  /** The script that runs then. `told` is the answer. */
  next: string;
}

const STYLE = `
*{box-sizing:border-box}body{margin:0 auto;max-width:480px;color:#333;font:16px/1.5 system-ui,sans-serif}
button{display:block;width:100%;min-height:48px;margin-bottom:12px;border:1px solid var(--own);border-radius:8px;color:var(--own);background:#fff;font:500 16px system-ui,sans-serif}
button:first-of-type{color:#fff;background:var(--own)}button:disabled{opacity:.5}button:focus-visible{outline:3px solid var(--own);outline-offset:2px}
[role=alert]{color:#ef0024}`;

const script = (next: string) => `
const buttons = [...document.querySelectorAll('button')];
const wait = (busy) => buttons.forEach((button) => (button.disabled = busy));
async function end(outcome) {
  wait(true);
  document.querySelector('[role=alert]').textContent = '';
  try {
    const answer = await fetch(document.body.dataset.end + '/' + outcome, { method: 'POST' });
    if (!answer.ok) throw answer;
    const told = await answer.json();
    ${next}
  } catch {
    document.querySelector('[role=alert]').textContent = 'That did not work. Please go back and open this page again.';
    wait(false);
  }
}
for (const button of buttons) button.onclick = () => end(button.value);`;

/** Plays the page of another company, with buttons for each way in which a visit there can end. Title and body are HTML. */
export const trialPage = ({ title, colour, style, body, end, next }: TrialPage) =>
  new Content(
    'text/html; charset=utf-8',
    `<!doctype html><html lang="en" style="--own:${colour}"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><style>${STYLE}${style}</style></head><body data-end="${end}">${body}<p role="alert"></p><script>${script(next)}</script></body></html>`,
  );
