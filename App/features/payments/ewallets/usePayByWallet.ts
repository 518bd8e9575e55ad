import { t } from 'App/base/translations/Translator';
import { ActivePaymentIntent } from 'App/domain/payment/ActivePaymentIntent';
import { AnalyticUtils } from 'App/domain/payment/AnalyticUtils';
import type { EWalletOptionsParams, EWalletPaymentMyParams } from 'App/domain/payment/params';
import { E_WALLET_CODE } from 'App/domain/payment/paymentTypes';
import { paymentItemOf } from 'App/domain/payment/reportBooking';
import { isMalaysian, walletData } from 'App/domain/payment/walletData';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { BookingProgress, Listing } from 'App/services/records';
import { type Outcome, outcomeOf } from 'App/services/refusal';
import { useRef } from 'react';
import type { EWallet } from './channels';
import { requestByWallet, withTrouble } from './requestByWallet';

type CarParams = Extract<EWalletOptionsParams, { screen?: undefined }>;
type ChauffeurParams = Extract<EWalletOptionsParams, { screen: 'WM' }>;

/** These are charged through a phone number, which is asked for on a page of its own. */
const BY_PHONE: readonly string[] = [E_WALLET_CODE.OVO, E_WALLET_CODE.LINKAJA];

const reporter =
  (listing: Listing | null, wallet: string) =>
  ({ netAmount, currency }: BookingProgress) =>
    AnalyticUtils.paymentInfo({
      items: [listing ? paymentItemOf(listing) : {}],
      value: netAmount,
      currency,
      paymentType: isMalaysian(wallet) ? wallet : 'e-wallet',
    });

/** What follows once the booking is made. */
type Next = Outcome<() => void>;

async function payCar({ booking, listing }: CarParams, wallet: string): Promise<Next> {
  const outcome = await requestByWallet(booking, wallet);
  if (outcome.kind !== 'done') return outcome;
  const onAddPaymentAnalyticEvent = reporter(listing, wallet);
  const openPayment = () => {
    openRoute('AppTab');
    openRoute('EWalletPaymentWeb', { booking: outcome.data, onAddPaymentAnalyticEvent });
  };
  return { kind: 'done', data: openPayment };
}

async function requestChauffeur(
  { booking: wish, screen }: ChauffeurParams,
  paymentType: string,
): Promise<Outcome<EWalletPaymentMyParams>> {
  const booking = { ...wish, paymentType };
  const answer = await api.postWMBooking(booking);
  if (!answer.ok) return withTrouble(outcomeOf<never>(answer));
  const { paymentIntentDetail: intent } = answer.data;
  const link = walletData(intent?.meta).checkoutUrl;
  if (!intent || !link) return { kind: 'failed', message: t('checkout_trouble') };
  await ActivePaymentIntent.set({ paymentIntentDetail: intent, paymentMethod: { channel: paymentType } });
  return { kind: 'done', data: { booking, paymentIntentId: intent.uuid, link, screen } };
}

/** Whoever comes back from the payment page and pays again has their booking already, unless its payment failed. */
function usePayChauffeur() {
  const made = useRef<{ wallet: string; page: EWalletPaymentMyParams }>(undefined);
  return async (params: ChauffeurParams, wallet: string): Promise<Next> => {
    const openPayment = (page: EWalletPaymentMyParams) => () => openRoute('EWalletPaymentMy', page);
    if (made.current?.wallet === wallet) {
      const { page } = made.current;
      const answer = await api.getPaymentIntent(page.paymentIntentId);
      if (!answer.ok) return withTrouble(outcomeOf<never>(answer));
      if (answer.data.status !== 'failed') return { kind: 'done', data: openPayment(page) };
    }
    const outcome = await requestChauffeur(params, wallet);
    if (outcome.kind !== 'done') return outcome;
    made.current = { wallet, page: outcome.data };
    return { kind: 'done', data: openPayment(outcome.data) };
  };
}

/** Books what the guest came with, and goes on to the page on which the chosen wallet pays for it. */
export function usePayByWallet(params: EWalletOptionsParams) {
  const payChauffeur = usePayChauffeur();
  const { submit, isSending } = useSubmit({
    send: (wallet: string) =>
      params.screen === 'WM' ? payChauffeur(params, wallet) : payCar(params, wallet),
    onDone: (openPayment) => openPayment(),
  });
  const pay = (wallet: EWallet) => {
    const { channelCode } = wallet;
    if (params.screen === 'WM' || !BY_PHONE.includes(channelCode)) return void submit(channelCode);
    const { booking, listing, pricing } = params;
    const onAddPaymentAnalyticEvent = reporter(listing, channelCode);
    openRoute('EWalletOVOScreen', { wallet, booking, pricing, onAddPaymentAnalyticEvent });
  };
  return { pay, isSending };
}
