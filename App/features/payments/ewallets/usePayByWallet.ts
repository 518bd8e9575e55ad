import { t } from 'App/base/translations/Translator';
import { AnalyticUtils } from 'App/features/checkout/AnalyticUtils';
import { E_WALLET_CODE } from 'App/features/checkout/paymentTypes';
import { api } from 'App/services/api';
import type { BookingProgress, Listing } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';
import { openRoute } from 'App/shell/navigation/openRoute';
import { useSubmit } from 'App/ui/useSubmit';
import { ActivePaymentIntent } from '../ActivePaymentIntent';
import type { EWalletOptionsParams } from '../params';
import type { EWallet } from './channels';
import { outcomeOfFailure, requestWithCheckout } from './requestBooking';
import { isMalaysian, walletData } from './walletData';

type CarParams = Extract<EWalletOptionsParams, { screen?: undefined }>;
type ChauffeurParams = Extract<EWalletOptionsParams, { screen: 'WM' }>;

/** These are charged through a phone number, which is asked for on a page of its own. */
const BY_PHONE: readonly string[] = [E_WALLET_CODE.OVO, E_WALLET_CODE.LINKAJA];

const reporter =
  (listing: Listing | null, wallet: string) =>
  ({ netAmount, currency }: BookingProgress) =>
    AnalyticUtils.paymentInfo({
      items: [
        {
          item_id: listing?.uuid,
          item_brand: listing?.model.brand.name,
          item_name: listing?.model.name,
          item_category: listing?.model.type,
        },
      ],
      value: netAmount,
      currency,
      paymentType: isMalaysian(wallet) ? wallet : 'e-wallet',
    });

/** What follows once the booking is made. */
type Next = Outcome<() => void>;

async function payCar({ booking, listing }: CarParams, wallet: string): Promise<Next> {
  const outcome = await requestWithCheckout(booking, wallet);
  if (outcome.kind !== 'done') return outcome;
  const onAddPaymentAnalyticEvent = reporter(listing, wallet);
  const openPayment = () => {
    openRoute('AppTab');
    openRoute('EWalletPaymentWeb', { booking: outcome.data, onAddPaymentAnalyticEvent });
  };
  return { kind: 'done', data: openPayment };
}

async function payChauffeur({ booking, screen }: ChauffeurParams, paymentType: string): Promise<Next> {
  const request = { ...booking, paymentType };
  const answer = await api.postWMBooking(request);
  if (!answer.ok) return outcomeOfFailure(answer);
  const { paymentIntentDetail: intent } = answer.data;
  const link = walletData(intent?.meta).checkoutUrl;
  if (!intent || !link) return { kind: 'failed', message: t('booking_request_failed') };
  await ActivePaymentIntent.set({ paymentIntentDetail: intent, paymentMethod: { channel: paymentType } });
  const openPayment = () =>
    openRoute('EWalletPaymentMy', { booking: request, paymentIntentId: intent.uuid, link, screen });
  return { kind: 'done', data: openPayment };
}

/** Books what the guest came with, and goes on to the page on which the chosen wallet pays for it. */
export function usePayByWallet(params: EWalletOptionsParams) {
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
