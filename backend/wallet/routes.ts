/*
 * Serves the wallet: its balance, its history with filters and pages, the limits and the top-up by
 * card. The handlers keep no state here but go through balanceIn, transactionsOf and
 * changeBalance, so the balance and the history rest on the same rows. The routes are written once
 * for /wallet and then offered under further prefixes, along with those for payments.
 */
import type {
  CountryCode,
  Id,
  TopUpLimits,
  WalletTransaction,
  WalletTransactions,
} from 'App/services/records';
import { found, refuse } from 'backend/base/refusal';
import { alsoBelow, Created, open, type Route } from 'backend/base/route';
import { DECLINED_CARD, methodOf, offerWallet } from 'backend/payments/methods';
import { paymentsRoutes } from 'backend/payments/routes';
import { callerOf, type MemberCall, member } from 'backend/person/signIns';
import { balanceIn, changeBalance, symbolOf, transactionsOf } from './wallet';

/**
 * Both bounds are inclusive: for MY, 10 and 3000 pass while 9 and 3001 are refused.
 */
const LIMITS: Record<CountryCode, TopUpLimits> = {
  MY: { min: 10, dailyLimit: 3000 },
  ID: { min: 10_000, dailyLimit: 10_000_000 },
};

/** For requests of the wallet's own client, which no operation of `api` sends. */
const owner = (method: Route['method'], path: string, handler: (call: MemberCall) => unknown): Route =>
  open(method, path, (call) => handler({ ...call, me: callerOf(call) }));

/**
 * A filter that is absent lets the row pass. The period includes its start and excludes its end,
 * so two adjoining periods share no row. Without fromTimestamp the row's time is compared with
 * itself. The app name has to come in lower case: mubla finds Mubla.
 */
function fits({ type, status, app, createdAt }: WalletTransaction, query: MemberCall['query']): boolean {
  const { fromTimestamp = createdAt, toTimestamp } = query;
  return (
    (!query.type || query.type === type) &&
    (!query.status || query.status === status) &&
    (!query.appName || query.appName === app?.name?.toLowerCase()) &&
    Date.parse(createdAt) >= Date.parse(fromTimestamp) &&
    (!toTimestamp || Date.parse(createdAt) < Date.parse(toTimestamp))
  );
}

/** Without a page, all rows at once. */
function listTransactions({ world, me, country, query }: MemberCall): WalletTransactions {
  const rows = transactionsOf(world, me, country).filter((row) => fits(row, query));
  const size = Number(query.perPage) || rows.length;
  // Page 2 with 3 per page starts at (2 - 1) * 3 = 3. A missing, zero, negative or unreadable page
  // counts as the first.
  const start = (Math.max(1, Number(query.page) || 1) - 1) * size;
  return { data: rows.slice(start, start + size), total: rows.length };
}

/** Charges a card. What its bank refuses stands in the history as well, and changes no balance. */
function topUp({ world, me, country, body }: MemberCall): Created {
  const method = methodOf(world, me, body.paymentMethodId as Id | undefined);
  // A method that is no card, such as the wallet itself, is treated like one that does not exist.
  const { metadata } = found(method?.type === 'card' ? method : undefined, 'Payment method');
  const written = String(body.amount);
  // Takes plain digits with at most two decimals. Anything else, such as 1e2 or -50, becomes 0,
  // which lies below both minimums and is refused by the range check.
  const amount = /^\d+(\.\d{1,2})?$/.test(written) ? Number(written) : 0;
  const { min, dailyLimit } = LIMITS[country];
  if (amount < min || amount > dailyLimit) throw refuse(422, 'This amount cannot be topped up');
  const isDeclined = metadata?.last4 === DECLINED_CARD;
  const about = { type: 'top_up', entity: 'topUp', status: isDeclined ? 'failed' : 'completed' } as const;
  // Has to come before the refusal below, or the failed charge would leave no row. The balance
  // stays as it was because balanceOf adds up completed rows only.
  const transaction = changeBalance(world, me, amount, about, country === 'ID' ? 'idr' : 'myr');
  if (isDeclined) throw refuse(422, 'Card declined');
  offerWallet(world, me);
  return new Created(transaction);
}

const service: Route[] = [
  member('getWalletBalance', 'GET', '/wallet/balance', ({ world, me, country }) => ({
    walletBalance: balanceIn(world, me, country),
    currency: { symbol: symbolOf(country) },
  })),
  owner('GET', '/wallet/transactions', listTransactions),
  owner('GET', '/wallet/transactions/limit', ({ country }) => LIMITS[country]),
  owner('GET', '/wallet/transactions/:id', ({ world, me, country, params }) =>
    found(
      transactionsOf(world, me, country).find(({ id }) => id === params.id),
      'Transaction',
    ),
  ),
  owner('POST', '/wallet/top-up', topUp),
];

export const walletRoutes: Route[] = [
  ...service,
  ...alsoBelow('/wallet', '/wallets', service),
  ...alsoBelow('/wallet', '/v2/wallets', service),
  ...alsoBelow('/payment', '/payments', paymentsRoutes),
];
