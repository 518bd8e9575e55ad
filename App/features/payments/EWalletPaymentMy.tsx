import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { ActivePaymentIntent } from 'App/domain/payment/ActivePaymentIntent';
import type { EWalletPaymentMyParams } from 'App/domain/payment/params';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { useIsHere } from 'App/requests/useIsHere';
import { api } from 'App/services/api';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { showMessage, tellNextScreen } from 'App/ui/windows/flashMessage';
import { PaymentPage } from './ewallets/PaymentPage';
import { type PaymentFinding, useStatusChecks } from './ewallets/statusChecks';

/** Where the guest pays for a chauffeur: on the page of a Malaysian e-wallet. */
export default function EWalletPaymentMy({ route: { params } }: ScreenProps<EWalletPaymentMyParams>) {
  const t = useT();
  const isHere = useIsHere();
  const goBack = useGoBack() ?? (() => {});
  const warn = (key: TextKey) => showMessage({ message: t(key), type: 'danger' });

  /** The payment stays on the device: the banner on the home page leads back to it. */
  const leaveUnpaid = () => {
    if (!isHere()) return;
    tellNextScreen(t('ewallet_not_completed'), 'danger');
    goBack();
  };
  const endPaid = async () => {
    await ActivePaymentIntent.remove();
    openRoute('WheelMateSuccessBookingScreen');
  };
  const readStatus = async (_: boolean, isCurrent: () => boolean): Promise<PaymentFinding> => {
    const { ok, status, data } = await api.getPaymentIntent(params.paymentIntentId);
    if (!isCurrent()) return 'unknown';
    // Some services don't know the payments of drivers: then the wallet's word counts.
    if (status === 404) {
      await endPaid();
      return 'ended';
    }
    if (!ok) {
      warn(status === null ? 'network_error' : 'booking_status_unknown');
      return 'unknown';
    }
    if (data.status === 'pending' || data.status === 'processing') return 'open';
    if (data.status === 'succeeded') await endPaid();
    else leaveUnpaid();
    return 'ended';
  };
  const payment = useStatusChecks(readStatus);
  const onReturn = (isUnpaid: boolean) => {
    if (isUnpaid) leaveUnpaid();
    else if (params.paymentIntentId) payment.start();
    // Some services don't tell by which id to ask about the payment: then, too, the wallet's word counts.
    else endPaid();
  };
  return <PaymentPage address={params.link} payment={payment} onReturn={onReturn} goBack={goBack} />;
}
