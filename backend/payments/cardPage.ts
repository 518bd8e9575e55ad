import type { CountryCode } from 'App/services/records';
import { randomUUID } from 'node:crypto';
import { found } from 'backend/base/refusal';
import { type Call, escaped, open, type Route } from 'backend/base/route';
import { trialPage } from 'backend/base/trialPage';
import { stateOf } from 'backend/base/world';
import type { Member } from 'backend/person/members';
import { callerOf } from 'backend/person/signIns';
import { addCard, CARDS, methodsOf } from './methods';

const NAMES: Record<CountryCode, string> = { MY: 'Korvi Malaysia', ID: 'Korvi Indonesia' };

const STYLE = `
body{padding:8px 16px 32px}h1{margin:0 0 4px;font-size:24px}p{margin:0 0 20px;color:#666}
.card{display:flex;flex-direction:column;justify-content:space-between;aspect-ratio:1.7;margin-bottom:24px;padding:20px;border-radius:16px;color:#fff;background:linear-gradient(135deg,#8552f2,#5f56be);box-shadow:0 8px 20px #5f56be55}
.chip{width:44px;height:32px;border-radius:6px;background:#f2c230}.number{font-size:20px;letter-spacing:2px}.row{display:flex;justify-content:space-between;font-size:14px}`;

/** Stands in for the card provider's form. `end` is the address to which it reports what was pressed. */
const cardPage = (country: CountryCode, holder: string, end: string) =>
  trialPage({
    title: 'Add a card',
    colour: '#8552f2',
    style: STYLE,
    end,
    body: `<h1>Add a card</h1><p>A trial page: no real card is needed. Choose how it ends.</p>
<div class="card" aria-hidden="true"><span class="chip"></span><span class="number">•••• •••• •••• ••••</span>
<span class="row"><span>${escaped(holder)}</span><span>${NAMES[country]}</span></span></div>
<button value="success">Add a new card</button><button value="error">The bank refuses the card</button>
<button value="duplicate_card">The card is there already</button>`,
    // The app puts its own `postMessage` into the page once it has loaded.
    next: "window.postMessage(told.outcome, '*');",
  });

/** Whose card an open page adds, by the key in its address: the page sends no token when it reports back. */
const cardPages = stateOf(() => new Map<string, { me: Member; country: CountryCode }>());

/** What the page tells the app at the end. */
const OUTCOMES = ['success', 'error', 'duplicate_card'] as const;

function endCardPage({ world, params }: Call<{ key: string; outcome: string }>) {
  const outcome = found(
    OUTCOMES.find((known) => known === params.outcome),
    'Page',
  );
  const { me, country } = found(cardPages(world).get(params.key), 'Page');
  cardPages(world).delete(params.key);
  if (outcome !== 'success') return { outcome };
  const own = methodsOf(world, me);
  const card = CARDS[country].find(([, last4]) => !own.some(({ metadata }) => metadata?.last4 === last4));
  if (!card) return { outcome: 'duplicate_card' };
  addCard(world, me, card);
  return { outcome };
}

export const cardPageRoutes: Route[] = [
  open('GET', '/payment/payment-method/card/add-view', (call) => {
    const { world, country } = call;
    const me = callerOf(call);
    const key = randomUUID();
    cardPages(world).set(key, { me, country });
    return cardPage(country, me.user.displayName ?? '', `/payment/payment-method/card/${key}`);
  }),
  open('POST', '/payment/payment-method/card/:key/:outcome', endCardPage),
];
