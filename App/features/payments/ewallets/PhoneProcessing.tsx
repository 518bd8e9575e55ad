import { useT } from 'App/base/translations/Translator';
import type { ReportPayment } from 'App/domain/payment/params';
import { forgetPayment } from 'App/domain/payment/rememberPayment';
import { sayBooked } from 'App/domain/payment/sayBooked';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { BookingProgress, Id } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { type FlashMessageType, showMessage } from 'App/ui/windows/flashMessage';
import { StyleSheet, View } from 'react-native';
import { paymentFailed } from './paymentFailed';

interface PhoneProcessingProps {
  bookingId: Id;
  onPaid?: ReportPayment;
}

function useCheck({ bookingId, onPaid }: PhoneProcessingProps) {
  const t = useT();
  const say = (message: string, type: FlashMessageType = 'danger') => showMessage({ message, type });
  const tell = async (progress: BookingProgress) => {
    const { status, errorMessage } = progress;
    if (status === 'accepted' || status === 'requested') {
      sayBooked(progress);
      onPaid?.(progress);
      if (onPaid) await forgetPayment(bookingId);
      openRoute('RentScreen');
    } else if (errorMessage) say(errorMessage);
    else if (status === 'processing') say(t('ewallet_awaiting'), 'info');
    else say(paymentFailed(t, progress));
  };
  return useSubmit({
    send: async () => {
      const answer = await api.getBookingStatus(bookingId);
      const isNo = !answer.ok && answer.status !== null;
      return isNo ? { kind: 'failed', message: t('booking_status_unknown') } : answer;
    },
    onDone: tell,
  });
}

/** The guest approves the payment in the wallet's app, and comes back to ask whether it has arrived. */
export function PhoneProcessing(props: PhoneProcessingProps) {
  const { submit, isSending } = useCheck(props);
  return (
    <View style={styles.content}>
      <PictureView picture={Images.walletPendingPayment} width={240} height={200} />
      <AppText tKey="ewallet_processing" display bold primaryColor centered />
      <AppText tKey="ewallet_ovo_payment_guide" centered lh={20} />
      <View style={styles.button}>
        <SendingPlace isSending={isSending} height={scale(48)}>
          <Button secondary title="virtual_account_check_status" onPress={() => void submit()} />
        </SendingPlace>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Metrics.section },
  button: { alignSelf: 'stretch' },
});
