import { useCountry } from 'App/context/country';
import type { EWalletOptionsParams } from 'App/domain/payment/params';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { useAppDispatch, useAppSelector } from 'App/state';
import payment from 'App/state/payment';
import { WarningAlert } from 'App/ui/pages/Alerts';
import { useEffect, useState } from 'react';
import { type EWallet, eWalletLogo, listEWallets, MY_EWALLET_OPTIONS } from './ewallets/channels';
import { usePayByWallet } from './ewallets/usePayByWallet';
import { PAYMENT_INSTRUCTIONS, type PaymentInstruction } from './instructions/texts';
import { PayByList, PayByPage } from './PayByPage';

const INSTRUCTIONS: Readonly<Record<string, readonly PaymentInstruction[]>> = PAYMENT_INSTRUCTIONS.e_wallet;

/** All other wallets have "ewallet_phone_warning"; OVO has no note. */
const NOTES: Readonly<Record<string, string>> = { OVO: '', GOPAY: 'ewallet_gopay_notes' };

const amountOf = (params: EWalletOptionsParams) => ('pricing' in params ? params.pricing.totalAmount : 0);

const optionOf = (wallet: EWallet) => ({
  wallet,
  code: wallet.channelCode,
  name: wallet.name,
  logo: eWalletLogo(wallet.channelCode),
  instructions: INSTRUCTIONS[wallet.channelCode],
});

export default function EWalletOptionsScreen({ route: { params } }: ScreenProps<EWalletOptionsParams>) {
  const dispatch = useAppDispatch();
  const isIndonesia = useCountry().code === 'ID';
  const channels = useAppSelector((state) => state.payment.channels);
  const [chosen, setChosen] = useState<EWallet>();
  const { pay, isSending } = usePayByWallet(params);

  useEffect(() => {
    dispatch(payment.paymentChannelsRequest());
    dispatch(payment.paymentListRequest());
  }, [dispatch]);

  const wallets = isIndonesia ? listEWallets(channels) : MY_EWALLET_OPTIONS;
  const note = isIndonesia && !chosen ? '' : (NOTES[chosen?.channelCode ?? ''] ?? 'ewallet_phone_warning');
  return (
    <PayByPage
      title="ewallet_title"
      isLoading={isSending}
      canPay={chosen !== undefined && (!isIndonesia || Boolean(amountOf(params)))}
      onPay={() => chosen && pay(chosen)}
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
