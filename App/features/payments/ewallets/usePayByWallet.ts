/*
 * Takes the chosen wallet to the page where it pays. A car paid by a wallet that needs a phone
 * number goes to the page asking for it, with nothing booked yet. Any other choice is submitted:
 * the car or chauffeur is booked first, and the result is a function that opens the payment, run
 * only once the submit is done. A chauffeur booking is also remembered, so that a second press can
 * go on with it.
 */
import { t } from 'App/base/translations/Translator';
import { ActivePaymentIntent } from 'App/domain/payment/ActivePaymentIntent';
import { AnalyticUtils, paymentItemOf } from 'App/domain/payment/AnalyticUtils';
import type { EWalletOptionsParams, EWalletPaymentMyParams, ReportPayment } from 'App/domain/payment/params';
import { E_WALLET_CODE } from 'App/domain/payment/paymentTypes';
import { isMalaysianWallet, walletData } from 'App/domain/payment/walletData';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { Listing } from 'App/services/records';
import { type Outcome, outcomeOf } from 'App/services/refusal';
import { useRef } from 'react';
import { addFailureText, requestByWallet } from '../requestBooking';
import type { EWallet } from './channels';

/**
 * `screen` tells the two kinds apart: 'WM' is a chauffeur, none is a car. Comparing it with 'WM'
 * is what lets the compiler narrow the params below.
 */
type CarParams = Extract<EWalletOptionsParams, { screen?: undefined }>;
type ChauffeurParams = Extract<EWalletOptionsParams, { screen: 'WM' }>;

/** Wallets that are charged by their phone number, for which the next page asks. */
const BY_PHONE: readonly string[] = [E_WALLET_CODE.OVO, E_WALLET_CODE.LINKAJA];

/**
 * Binds the listing and wallet now, while amount and currency come later with the payment. A
 * Malaysian wallet is reported under its own code, the others together as 'e-wallet'.
 */
const createReport =
  (listing: Listing | null, wallet: string): ReportPayment =>
  ({ netAmount, currency }) =>
    AnalyticUtils.paymentInfo({
      items: [paymentItemOf(listing)],
      value: netAmount,
      currency,
      paymentType: isMalaysianWallet(wallet) ? wallet : 'e-wallet',
    });

/** When the booking is made: a function that opens its payment. */
type OpenPayment = Outcome<() => void>;

/**
 * No phone is passed on, because `pay` has already sent the wallets that need one to another page.
 */
async function bookCar({ booking, listing }: CarParams, wallet: string): Promise<OpenPayment> {
  const outcome = await requestByWallet(booking, wallet);
  if (outcome.kind !== 'done') return outcome;
  const onAddPaymentAnalyticEvent = createReport(listing, wallet);
  const openPayment = () => {
    // The payment's page has to be opened last, as it is the one the guest must end up on.
    openRoute('AppTab');
    openRoute('EWalletPaymentWeb', { booking: outcome.data, onAddPaymentAnalyticEvent });
  };
  return { kind: 'done', data: openPayment };
}

async function requestChauffeur(
  { booking: request, screen }: ChauffeurParams,
  paymentType: string,
): Promise<Outcome<EWalletPaymentMyParams>> {
  // The same object is sent to the service and handed to the payment's page, so both carry the
  // chosen wallet as `paymentType`.
  const booking = { ...request, paymentType };
  const answer = await api.postWMBooking(booking);
  if (!answer.ok) return addFailureText(outcomeOf<never>(answer));
  const { paymentIntentDetail: intent } = answer.data;
  const link = walletData(intent?.meta).checkoutUrl;
  // An accepted booking without an intent or a link leaves no page to open, so it counts as
  // failed, before anything is stored.
  if (!intent || !link) return { kind: 'failed', message: t('checkout_trouble') };
  // Awaited, so that the intent is stored before the payment's page can open.
  await ActivePaymentIntent.set({ paymentIntentDetail: intent, paymentMethod: { channel: paymentType } });
  return { kind: 'done', data: { booking, paymentIntentId: intent.uuid, link, screen } };
}

/** A guest who comes back from the payment's page and presses PAY again goes on with the same booking, unless it failed. */
function useBookChauffeur() {
  // A ref, since a change needs no new render. It is filled only after a successful request, and
  // lasts as long as the component that uses the hook.
  const made = useRef<{ wallet: string; page: EWalletPaymentMyParams }>(undefined);
  return async (params: ChauffeurParams, wallet: string): Promise<OpenPayment> => {
    const openPayment = (page: EWalletPaymentMyParams) => () => openRoute('EWalletPaymentMy', page);
    // Another wallet skips this branch and makes a new request, as the remembered page belongs to
    // the wallet it was booked with.
    if (made.current?.wallet === wallet) {
      const { page } = made.current;
      const answer = await api.getPaymentIntent(page.paymentIntentId);
      // When the status can't be read, the guest gets the failure and no new booking is made: the
      // earlier one may still be open for payment.
      if (!answer.ok) return addFailureText(outcomeOf<never>(answer));
      if (answer.data.status !== 'failed') return { kind: 'done', data: openPayment(page) };
    }
    // Reached on the first press, after a change of wallet, or when the earlier payment has
    // failed. The new page then replaces the remembered one.
    const outcome = await requestChauffeur(params, wallet);
    if (outcome.kind !== 'done') return outcome;
    made.current = { wallet, page: outcome.data };
    return { kind: 'done', data: openPayment(outcome.data) };
  };
}

/** Books the car or the chauffeur of the params, and opens the page on which the chosen wallet pays for it. */
export function usePayByWallet(params: EWalletOptionsParams) {
  const bookChauffeur = useBookChauffeur();
  const { submit, isSending } = useSubmit({
    send: (wallet: string) =>
      params.screen === 'WM' ? bookChauffeur(params, wallet) : bookCar(params, wallet),
    onDone: (openPayment) => openPayment(),
  });
  const pay = (wallet: EWallet) => {
    const { channelCode } = wallet;
    // The phone page is for cars only: a chauffeur is submitted directly whatever the wallet.
    // `void` drops the result of `submit`, so both ways return nothing.
    if (params.screen === 'WM' || !BY_PHONE.includes(channelCode)) return void submit(channelCode);
    const { booking, listing, pricing } = params;
    // `bookCar` does not run on this way, so the report is made here and travels with the params.
    const onAddPaymentAnalyticEvent = createReport(listing, channelCode);
    openRoute('EWalletOVOScreen', { wallet, booking, pricing, onAddPaymentAnalyticEvent });
  };
  return { pay, isSending };
}
