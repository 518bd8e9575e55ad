import { paymentPage, returnPage } from '../paymentPage';
import { type Payment, payments, settle } from '../payments';
import { type Call, found, open, type Route } from '../server/route';
import { setting } from '../server/settings';

const paymentAt = ({ world, params }: Pick<Call, 'world' | 'params'>) =>
  found(payments(world).get(params.uuid ?? ''), 'Payment');

/** They say in the address how it went, in the words of the provider behind them; the others only come back. */
const TALKATIVE = ['DANA', 'dodi'];

/** What each button of the page does, and what is said of it. */
const OUTCOMES: Record<string, { end?: (payment: Payment) => void; told?: (uuid: string) => string }> = {
  pay: { end: (payment) => settle(payment), told: (uuid) => `cashierOrderId=${uuid}&usePCI=false` },
  fail: {
    end: (payment) => settle(payment, 'The payment was not completed'),
    told: () => 'errorCode=AE15112168003064',
  },
  leave: {},
};

function end({ world, params, origin }: Call<{ uuid: string; outcome: string }>) {
  const payment = paymentAt({ world, params });
  const { end, told } = found(
    Object.hasOwn(OUTCOMES, params.outcome) ? OUTCOMES[params.outcome] : null,
    'Page',
  );
  end?.(payment);
  const { uuid, paymentMethod } = payment.intent;
  if (told && TALKATIVE.includes(paymentMethod?.metadata?.ewalletType ?? '')) {
    return { url: `${origin}/pay/done?${told(uuid)}` };
  }
  const address = setting('PAYMENT_REDIRECT_URL');
  return { url: address.startsWith('/') ? origin + address : address };
}

/** The wallets' own pages, and where they lead back to. */
export const paymentPageRoutes: Route[] = [
  open('GET', '/pay/return', returnPage),
  open('GET', '/pay/done', returnPage),
  open('GET', '/pay/:uuid', (call) => paymentPage(paymentAt(call))),
  open('POST', '/pay/:uuid/:outcome', end),
];
