import { useT } from 'App/base/translations/Translator';
import { api } from 'App/services/api';
import type { ScreenProps } from 'App/shell/navigation/lazyScreen';
import { openRoute } from 'App/shell/navigation/openRoute';
import { showMessage } from 'App/ui/flashMessage';
import { useGoBack } from 'App/ui/useGoBack';
import { useIsHere } from 'App/ui/useIsHere';
import { ActivePaymentIntent } from './ActivePaymentIntent';
import { PaymentPage } from './ewallets/PaymentPage';
import type { Finding } from './ewallets/statusChecks';
import { useStatusChecks } from './ewallets/useStatusChecks';
import type { EWalletPaymentMyParams } from './params';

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
