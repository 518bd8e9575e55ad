/*
 * Lets the guest choose an e-wallet, for a chauffeur or for a car. Both cases share one page that
 * holds the choice and hands the chosen wallet to the caller's `onPay`. A chauffeur is booked
 * straight away with the wallet's channel code. For a car, wallets charged by phone lead to a
 * further page, and the others start the pay-later payment here. Only a car brings a quote, which
 * decides the country, the wallets offered and the total.
 */
import type { TextKey } from 'App/base/translations/en';
import { countryOf } from 'App/domain/car/countryOf';
import type { EWalletOptionsParams, PayLaterParams } from 'App/domain/payment/params';
import { E_WALLET_CODE } from 'App/domain/payment/paymentTypes';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { useAppDispatch, useAppSelector } from 'App/state';
import payment from 'App/state/payment';
import { WarningAlert } from 'App/ui/pages/Alerts';
import { useEffect, useState } from 'react';
import {
  type EWallet,
  eWalletLogo,
  listEWallets,
  MY_EWALLET_OPTIONS,
  wayByWallet,
} from './ewallets/channels';
import { type ChauffeurParams, useBookChauffeur } from './ewallets/useBookChauffeur';
import { PAYMENT_INSTRUCTIONS, type PaymentInstruction } from './instructions/texts';
import { PayByList, PayByPage } from './PayByPage';
import { TotalToPay } from './TotalToPay';
import { type PayingLater, usePayLater } from './usePayLater';

export default function EWalletOptionsScreen({ route: { params } }: ScreenProps<EWalletOptionsParams>) {
  // The two cases are separate components because each needs its own hook, and hooks must not be
  // called conditionally within one component.
  return params.screen === 'WM' ? <ChauffeurWallets {...params} /> : <CarWallets {...params} />;
}

function ChauffeurWallets(params: ChauffeurParams) {
  const { submit, isSending } = useBookChauffeur(params);
  return <WalletPage isLoading={isSending} onPay={({ channelCode }) => void submit(channelCode)} />;
}

/** Wallets that are charged by their phone number, for which the next page asks. */
const BY_PHONE: readonly string[] = [E_WALLET_CODE.OVO, E_WALLET_CODE.LINKAJA];

function CarWallets(params: PayLaterParams) {
  const paying = usePayLater(params);
  // For OVO and LinkAja nothing is paid yet: the order and the wallet go along to the page that
  // asks for the number. Any other wallet goes to `payBy` at once.
  const pay = (wallet: EWallet) => {
    const { channelCode } = wallet;
    if (BY_PHONE.includes(channelCode)) openRoute('EWalletOVOScreen', { ...paying.order, wallet });
    else void paying.payBy(wayByWallet(channelCode));
  };
  return <WalletPage isLoading={paying.isPaying} onPay={pay} paying={paying} />;
}

const INSTRUCTIONS: Readonly<Record<string, readonly PaymentInstruction[]>> = PAYMENT_INSTRUCTIONS.e_wallet;

/** All other wallets have "ewallet_phone_warning"; OVO has no note. */
const NOTES: Readonly<Record<string, TextKey | ''>> = { OVO: '', GOPAY: 'ewallet_gopay_notes' };

/**
 * The whole wallet is kept in the option, so that a tap gives back the object `onPay` needs and
 * not just its code.
 */
const optionOf = (wallet: EWallet) => ({
  wallet,
  code: wallet.channelCode,
  name: wallet.name,
  logo: eWalletLogo(wallet.channelCode),
  instructions: INSTRUCTIONS[wallet.channelCode],
});

interface WalletPageProps {
  isLoading: boolean;
  onPay: (wallet: EWallet) => void;
  /** For a car. What a chauffeur costs stood on the page before; there are chauffeurs only in Malaysia. */
  paying?: PayingLater;
}

function WalletPage({ isLoading, onPay, paying }: WalletPageProps) {
  const dispatch = useAppDispatch();
  // False without `paying`, so a chauffeur gets the Malaysian list. The check also guarantees that
  // `paying` is there wherever this is true, on which `canPay` relies.
  const isIndonesia = paying !== undefined && countryOf(paying.quote) === 'ID';
  const channels = useAppSelector((state) => state.payment.channels);
  const [chosen, setChosen] = useState<EWallet>();

  useEffect(() => {
    dispatch(payment.paymentChannelsRequest());
    dispatch(payment.paymentListRequest());
  }, [dispatch]);

  // In Indonesia the wallets come from the channels in the store, so the list follows what the
  // requests above bring in. Elsewhere it is a fixed list.
  const wallets = isIndonesia ? listEWallets(channels) : MY_EWALLET_OPTIONS;
  // Before a choice, Indonesia shows no note, while Malaysia already shows the phone warning.
  // After it, GOPAY gets its own text and a wallet without an entry gets the warning. The `??`
  // matters: with `||`, OVO's blank entry would turn into the warning too.
  const note = isIndonesia && !chosen ? '' : (NOTES[chosen?.channelCode ?? ''] ?? 'ewallet_phone_warning');
  // In Indonesia a chosen wallet is not enough to pay: the quote's total must also be above 0.
  // Elsewhere the choice alone counts.
  return (
    <PayByPage
      title="ewallet_title"
      isLoading={isLoading}
      canPay={chosen !== undefined && (!isIndonesia || paying.quote.totalAmount > 0)}
      onPay={() => chosen && onPay(chosen)}
      total={paying && <TotalToPay {...paying} />}
    >
      <PayByList
        options={wallets.map(optionOf)}
        chosen={chosen?.channelCode}
        onChoose={({ wallet }) => setChosen(wallet)}
      />
      {note !== '' && <WarningAlert section={note} />}
    </PayByPage>
  );
}
