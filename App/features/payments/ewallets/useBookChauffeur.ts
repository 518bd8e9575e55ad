import { t } from 'App/base/translations/Translator';
import { ActivePaymentIntent } from 'App/domain/payment/ActivePaymentIntent';
import type { EWalletOptionsParams, EWalletPaymentMyParams } from 'App/domain/payment/params';
import { walletData } from 'App/domain/payment/walletData';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import { type Outcome, outcomeOf } from 'App/services/refusal';
import { useRef } from 'react';

export type ChauffeurParams = Extract<EWalletOptionsParams, { screen: 'WM' }>;

/** Without a message, the member would read that there is no connection, although the service has answered. */
const addFailureText = <T>(outcome: Outcome<T>): Outcome<T> =>
  outcome.kind === 'failed' && !outcome.isLost
    ? { kind: 'failed', message: outcome.message || t('checkout_trouble') }
    : outcome;

async function requestChauffeur(
  { booking: request, screen }: ChauffeurParams,
  paymentType: string,
): Promise<Outcome<EWalletPaymentMyParams>> {
  const booking = { ...request, paymentType };
  const answer = await api.postWMBooking(booking);
  if (!answer.ok) return addFailureText(outcomeOf<never>(answer));
  const { id, paymentIntentDetail: intent } = answer.data;
  const link = walletData(intent?.meta).checkoutUrl;
  if (!intent || !link) return { kind: 'failed', message: t('checkout_trouble') };
  await ActivePaymentIntent.set({
    paymentIntentDetail: { ...intent, entityId: id },
    paymentMethod: { channel: paymentType },
  });
  return { kind: 'done', data: { booking, paymentIntentId: intent.uuid, link, screen } };
}

/**
 * Books the chauffeur, and opens the page on which a wallet pays for the ride. Somebody who comes back from there and presses
 * PAY again goes on with the same booking, unless its payment has failed: to the wallet's page, or past it once they have
 * paid.
 */
export function useBookChauffeur(params: ChauffeurParams) {
  const made = useRef<{ wallet: string; page: EWalletPaymentMyParams }>(undefined);
  return useSubmit({
    send: async (wallet: string): Promise<Outcome<EWalletPaymentMyParams | null>> => {
      if (made.current?.wallet === wallet) {
        const { page } = made.current;
        if (!page.paymentIntentId) return { kind: 'done', data: page };
        const answer = await api.getPaymentIntent(page.paymentIntentId);
        if (answer.status === 404) return { kind: 'done', data: page };
        if (!answer.ok) return addFailureText(outcomeOf<never>(answer));
        const { status } = answer.data;
        if (status !== 'failed') return { kind: 'done', data: status === 'succeeded' ? null : page };
      }
      const outcome = await requestChauffeur(params, wallet);
      if (outcome.kind === 'done') made.current = { wallet, page: outcome.data };
      return outcome;
    },
    onDone: (page) => {
      if (page) openRoute('EWalletPaymentMy', page);
      else openRoute('WheelMateSuccessBookingScreen');
    },
  });
}
