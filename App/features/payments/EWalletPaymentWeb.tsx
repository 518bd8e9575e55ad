/*
 * Takes the guest through an e-wallet payment for a booked car. It first needs a checkout address,
 * from the booking it was given or, failing that, from the booking read again from the service.
 * The payment then runs either in the wallet's app, opened at once, or on a web page inside this
 * screen. Both ways share one set of status checks, whose result replaces the payment with its
 * end.
 */
import { APP_INFO } from 'App/base/appInfo';
import { settings } from 'App/base/settings';
import { useT } from 'App/base/translations/Translator';
import type { EWalletPaymentParams } from 'App/domain/payment/params';
import { E_WALLET_CODE } from 'App/domain/payment/paymentTypes';
import { type Checkout, checkoutOf } from 'App/domain/payment/walletData';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openAddress } from 'App/platform/address';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useEffect } from 'react';
import { PaymentPage } from './ewallets/PaymentPage';
import type { useStatusChecks } from './ewallets/statusChecks';
import { useCarPayment } from './ewallets/useCarPayment';
import { describeEnd } from './ewallets/useSettlement';
import { PaymentEnded } from './PaymentEnded';

/**
 * The App Store page on iOS, the Play Store page otherwise.
 */
const goPayStorePage = () =>
  settings[APP_INFO.PLATFORM_OS === 'ios' ? 'GOPAY_APPSTORE_URL' : 'GOPAY_PLAYSTORE_URL'];

/** Opens the payment in the wallet's app; where GoPay's app is missing, its store page. False when neither opened. */
async function openWallet({ address = '', wallet }: Checkout): Promise<boolean> {
  const hasStorePage = wallet !== E_WALLET_CODE.SHOPEEPAY;
  try {
    // A failed opening has two outcomes. ShopeePay's error is thrown on and ends as false; for the
    // others the store page is tried, and the result is false only if that fails as well. An
    // opened store page therefore counts as true, and no message is shown.
    await openAddress(address).catch((error) => {
      if (!hasStorePage) throw error;
      return openAddress(goPayStorePage());
    });
    return true;
  } catch {
    return false;
  }
}

/** Opens the wallet's app at once, and checks the payment each time the guest comes back from there. */
function useWalletApp(checkout: Checkout, { start, check }: ReturnType<typeof useStatusChecks>) {
  const t = useT();
  // Used for the automatic opening and again for the page's button. The status checks start once
  // the attempt is over, whether or not something opened.
  const open = async () => {
    if (!(await openWallet(checkout))) showMessage({ message: t('ewallet_app_missing'), type: 'danger' });
    start();
  };
  // The empty list keeps this to one run per visit. Running it on later renders would send the
  // guest to the wallet's app again and again.
  useEffect(() => {
    if (checkout.isApp) void open();
  }, []);
  // Only payments in an app are checked this way; a web page reports through `onReturn` instead.
  useKeepFresh(() => checkout.isApp && check('return'));
  // Undefined for a web checkout, so the page gets no action for opening an app.
  return checkout.isApp ? open : undefined;
}

interface PaymentProps {
  checkout: Checkout;
  params: EWalletPaymentParams;
}

function Payment({ checkout, params }: PaymentProps) {
  const t = useT();
  const goBack = useGoBack() ?? (() => {});
  // `ended` is taken out because it is shown separately. The rest goes to both the app hook and
  // the page, so the two work on the same checks.
  const { ended, ...payment } = useCarPayment(params);
  const openApp = useWalletApp(checkout, payment);
  return (
    <PaymentPage
      address={checkout.isApp ? undefined : checkout.address}
      payment={payment}
      end={ended && <PaymentEnded text={describeEnd(t, ended)} trip={params.booking} />}
      onReturn={payment.start}
      onOpenApp={openApp}
      goBack={goBack}
    />
  );
}

/** Where the guest pays for a booked car with an e-wallet: on its provider's page, or in its app. */
export default function EWalletPaymentWeb({ route: { params } }: ScreenProps<EWalletPaymentParams>) {
  const given = checkoutOf(params.booking);
  // The key is null when the given booking already has an address. Otherwise the booking is read
  // by its id, as it may have received its address in the meantime.
  const { data, isLoading, load } = useLoaded(
    () => api.getBooking(params.booking.id),
    given.address ? null : String(params.booking.id),
  );
  const checkout = data ? checkoutOf(data) : given;
  // `Payment` is mounted only once there is an address, because its hook tries to open the app on
  // the first render and not again when an address arrives later.
  if (checkout.address) return <Payment checkout={checkout} params={params} />;
  // A booking that was loaded but still has no address also ends here, with the same retry as a
  // failed request.
  return (
    <TitledPage title="ewallet_title">
      {isLoading ? <LoadingIndicator /> : <LoadFailure onRetry={() => void load()} />}
    </TitledPage>
  );
}
