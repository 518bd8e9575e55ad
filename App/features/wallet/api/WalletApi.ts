import { settings } from 'App/base/settings';
import { list, readAs, type Shape } from 'App/base/shape';
import { createClient } from 'App/platform/http';
import type { HttpClient, HttpResponse } from 'App/platform/http/types';
import { readAnswer, unread } from 'App/services/answer';
import {
  ErrorBody,
  type Id,
  PaymentMethod,
  TopUpLimits,
  WalletBalance,
  WalletTransaction,
  WalletTransactions,
} from 'App/services/records';

/** A bank may take its time, and whoever gives up too early may charge the card twice. */
const PATIENCE_WITH_BANKS = 30_000;

const NEWEST_FIRST = 'createdAt:desc';

/** Values that are missing filter nothing. */
export interface TransactionFilter {
  type?: string | null;
  status?: string | null;
  /** ISO 8601 date-times with their offset from UTC. */
  fromTimestamp?: string | null;
  toTimestamp?: string | null;
  appName?: string | null;
}

type Answer<T> = Promise<HttpResponse<T, ErrorBody>>;

/** Takes an answer with any other status for a failure, also one that sounds like success. */
async function read<T>(shape: Shape<T>, request: Promise<HttpResponse<unknown>>, status = 200): Answer<T> {
  const answer = await request;
  if (!answer.ok || answer.status === status) return readAnswer(shape, answer, 'the wallet');
  const body = readAs(ErrorBody, answer.data);
  return { ok: false, status: answer.status, data: body.ok ? body.data : null, problem: 'ODD_ANSWER' };
}

const below = (host: string, path: string) => host.replace(/\/+$/, '') + path;

/** The wallet's way to its two services: one for money, one for payment methods. */
export class WalletApi {
  private readonly walletInstance: HttpClient;
  private readonly paymentInstance: HttpClient;
  private readonly topUpInstance: HttpClient;

  /** `authorization` is the whole text of that header. */
  constructor(
    authorization: string,
    isProduction = false,
    appHeaders: Record<string, string | undefined> = {},
  ) {
    const { WALLET_PRODUCTION_URL, WALLET_DEVELOPMENT_URL, WALLET_STAGING_PAYMENT_URL } = settings;
    const given = Object.entries({ Authorization: authorization, ...appHeaders });
    const headers = Object.fromEntries(given.flatMap(([name, value]) => (value ? [[name, value]] : [])));
    const wallet = isProduction
      ? below(WALLET_PRODUCTION_URL, '/wallets')
      : below(WALLET_DEVELOPMENT_URL, '/v2/wallets');
    const payments = below(isProduction ? WALLET_PRODUCTION_URL : WALLET_STAGING_PAYMENT_URL, '/payments');
    this.walletInstance = createClient({ baseAddress: wallet, headers });
    this.paymentInstance = createClient({ baseAddress: payments, headers });
    this.topUpInstance = createClient({ baseAddress: wallet, headers, timeout: PATIENCE_WITH_BANKS });
  }

  getPaymentMethods = () => read(list(PaymentMethod), this.paymentInstance.get('payment-method'));

  setDefaultPayment = (id: Id) =>
    read(unread, this.paymentInstance.patch(`payment-method/make-primary/${encodeURIComponent(id)}`));

  deletePaymentMethod = (id: Id) =>
    read(unread, this.paymentInstance.delete(`payment-method/${encodeURIComponent(id)}`));

  getBalance = () => read(WalletBalance, this.walletInstance.get('balance'));

  getTransactions = (page: number, perPage = 15) =>
    read(WalletTransactions, this.walletInstance.get('transactions', { page, perPage, sort: NEWEST_FIRST }));

  getTransactionsFilter = (filter: TransactionFilter) =>
    read(WalletTransactions, this.walletInstance.get('transactions', { ...filter, sort: NEWEST_FIRST }));

  getRefreshTransaction = (id: Id) =>
    read(WalletTransaction, this.walletInstance.get(`transactions/${encodeURIComponent(id)}`));

  /** The latest top-ups, by which to tell what became of one. Waits as long as the top-up itself. */
  getTopUps = () =>
    read(
      WalletTransactions,
      this.topUpInstance.get('transactions', { type: 'top_up', page: 1, perPage: 15, sort: NEWEST_FIRST }),
    );

  /** `amount` goes to the wallet just as the member has typed it. */
  topUpWallet = (paymentMethodId: Id, amount: string) =>
    read(unread, this.topUpInstance.post('top-up', { paymentMethodId, amount }), 201);

  getTrransactionsLimit = () => read(TopUpLimits, this.walletInstance.get('transactions/limit'));
}
