import { useT } from 'App/base/translations/Translator';
import { ActivePaymentIntent } from 'App/domain/payment/ActivePaymentIntent';
import type { EWalletPaymentMyParams } from 'App/domain/payment/params';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { useIsHere } from 'App/requests/useIsHere';
import { api } from 'App/services/api';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { showMessage } from 'App/ui/windows/flashMessage';
import { PaymentPage } from './ewallets/PaymentPage';
import type { Finding } from './ewallets/statusChecks';
import { useStatusChecks } from './ewallets/useStatusChecks';

/** A chauffeur's booking is paid on the page of a Malaysian e-wallet. */
export default function EWalletPaymentMy({ route: { params } }: ScreenProps<EWalletPaymentMyParams>) {
  const t = useT();
  const isHere = useIsHere();
  const goBack = useGoBack() ?? (() => {});
  const say = (key: string) => showMessage({ message: t(key), type: 'danger' });

  /** What was begun stays on the device: home leads back to it. */
  const endUnpaid = () => {
    if (!isHere()) return;
    say('ewallet_not_completed');
    goBack();
  };
  const ask = async (_: boolean, isCurrent: () => boolean): Promise<Finding> => {
    const { ok, status, data } = await api.getPaymentIntent(params.paymentIntentId);
    if (!isCurrent()) return 'unknown';
    if (!ok) {
      say(status === null ? 'network_error' : 'booking_status_unknown');
      return 'unknown';
    }
    if (data.status === 'pending' || data.status === 'processing') return 'open';
    if (data.status === 'succeeded') {
      await ActivePaymentIntent.remove();
      openRoute('WheelMateSuccessBookingScreen');
    } else endUnpaid();
    return 'ended';
  };
  const payment = useStatusChecks(ask);
  return (
    <PaymentPage
      address={params.link}
      payment={payment}
      onReturn={(isUnpaid) => (isUnpaid ? endUnpaid() : payment.begin())}
      goBack={goBack}
    />
  );
}
