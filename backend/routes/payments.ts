/*
 * Lists, adds and removes a member's payment methods, chooses the primary one and tells the wallet
 * balance. The state lies in the purse that purseOf gives. A card is added through a page: opening
 * it stores member and country under a key, and ending it takes them back by that key, so the
 * closing request needs no sign-in.
 */
import { cardPage } from '../cardPage';
import {
  addCard,
  CARDS,
  closeCardPage,
  currencyOf,
  methodOf,
  openCardPage,
  paymentChannels,
  purseOf,
} from '../paymentMethods';
import { refuse } from '../server/refusal';
import { type Call, callerOf, found, member, open, type Route } from '../server/route';

/** What the page tells the app at the end. */
const OUTCOMES = ['success', 'error', 'duplicate_card'] as const;

/**
 * The outcome is checked before the page is closed, so a misspelt one leaves the page open. A
 * known one uses up the key, and a second post then finds no page.
 */
function endCardPage({ world, params }: Call<{ key: string; outcome: string }>) {
  const outcome = found(
    OUTCOMES.find((known) => known === params.outcome),
    'Page',
  );
  const { me, country } = found(closeCardPage(world, params.key), 'Page');
  if (outcome !== 'success') return { outcome };
  const { methods } = purseOf(world, me);
  // Takes the country's first card whose last four digits the member does not hold yet. Once all
  // are held, the answer is 'duplicate_card' although the page reported success.
  const card = CARDS[country].find(([, last4]) => !methods.some(({ metadata }) => metadata?.last4 === last4));
  if (!card) return { outcome: 'duplicate_card' };
  addCard(world, me, card);
  return { outcome };
}

export const paymentRoutes: Route[] = [
  member('getPayments', 'GET', '/payment/payment-method', ({ world, me }) => purseOf(world, me).methods),
  member('defaultPayment', 'PATCH', '/payment/payment-method/make-primary/:id', ({ world, me, params }) => {
    const chosen = found(methodOf(world, me, params.id), 'Payment method');
    // One pass marks the chosen method and clears the others, so just one stays primary. It
    // compares objects, not ids, so methodOf must return the very object from the list.
    for (const method of purseOf(world, me).methods) method.isPrimary = method === chosen;
  }),
  member('unlinkPayment', 'DELETE', '/payment/payment-method/:id', ({ world, me, params }) => {
    const gone = found(methodOf(world, me, params.id), 'Payment method');
    // Another method has to be made primary first. That way a removal cannot leave the list
    // without a primary one.
    if (gone.isPrimary) throw refuse(409, 'The primary payment method stays', { errors: ['is_primary'] });
    const purse = purseOf(world, me);
    purse.methods = purse.methods.filter((method) => method !== gone);
  }),
  member('getPaymentChannels', 'GET', '/payment/payment-method/xendit/payment-channels', () => ({
    paymentChannels,
  })),
  member('getWalletBalance', 'GET', '/wallet/balance', ({ world, me, country }) => ({
    walletBalance: purseOf(world, me).balances[currencyOf(country)],
    currency: { symbol: country === 'ID' ? 'Rp' : 'RM' },
  })),

  open('GET', '/payment/payment-method/card/add-view', (call) => {
    const { world, country } = call;
    // An open route gets no member, so the caller is looked up here. This comes before
    // openCardPage, so that a caller who is refused leaves no key behind.
    const me = callerOf(call);
    const key = openCardPage(world, { me, country });
    return cardPage(country, me.user.displayName ?? '', `/payment/payment-method/card/${key}`);
  }),
  open('POST', '/payment/payment-method/card/:key/:outcome', endCardPage),
];
