import { useT } from 'App/base/translations/Translator';
import type { EWalletPaymentParams } from 'App/domain/payment/params';
import { type Checkout, checkoutOf } from 'App/domain/payment/walletData';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useEffect } from 'react';
import { openWallet } from './ewallets/openWallet';
import { PaymentPage } from './ewallets/PaymentPage';
import { useCarPayment } from './ewallets/useCarPayment';

/** Opens the wallet's app at once; each return from there is a reason to ask whether the booking is paid. */
function useWalletApp(checkout: Checkout, { begin, check }: ReturnType<typeof useCarPayment>) {
  const t = useT();
  const open = async () => {
    if (!(await openWallet(checkout))) showMessage({ message: t('ewallet_app_missing'), type: 'danger' });
    begin();
  };
  useEffect(() => {
    if (checkout.isApp) void open();
  }, []);
  useKeepFresh(() => checkout.isApp && check('return'));
  return checkout.isApp ? open : undefined;
}

interface PaymentProps {
  checkout: Checkout;
  params: EWalletPaymentParams;
}

function Payment({ checkout, params }: PaymentProps) {
  const goBack = useGoBack() ?? (() => {});
  const payment = useCarPayment(params, goBack);
  const openApp = useWalletApp(checkout, payment);
  return (
    <PaymentPage
      address={checkout.isApp ? undefined : checkout.address}
      payment={payment}
      onReturn={payment.begin}
      onOpenApp={openApp}
      goBack={goBack}
    />
  );
}

/** A booked car is paid at the provider of the guest's e-wallet: on its page, or in its app. */
export default function EWalletPaymentWeb({ route: { params } }: ScreenProps<EWalletPaymentParams>) {
  const given = checkoutOf(params.booking);
  const { data, isLoading, load } = useLoaded(
    () => api.getBooking(params.booking.id),
    given.address ? null : String(params.booking.id),
  );
  const checkout = data ? checkoutOf(data) : given;
  if (checkout.address) return <Payment checkout={checkout} params={params} />;
  return isLoading ? <LoadingIndicator /> : <LoadFailure onRetry={() => void load()} />;
}
