import { useT } from 'App/base/translations/Translator';
import type { ReportPayment } from 'App/domain/payment/params';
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
import { failedPaymentText, finishPaid } from './settledPayment';

interface PhoneProcessingProps {
  bookingId: Id;
  onPaid?: ReportPayment;
}

function usePaymentCheck({ bookingId, onPaid }: PhoneProcessingProps) {
  const t = useT();
  const say = (message: string, type: FlashMessageType = 'danger') => showMessage({ message, type });
  const showStatus = async (progress: BookingProgress) => {
    const { status, errorMessage } = progress;
    if (status === 'accepted' || status === 'requested') await finishPaid(bookingId, progress, onPaid);
    else if (errorMessage) say(errorMessage);
    else if (status === 'processing') say(t('ewallet_awaiting'), 'info');
    else say(failedPaymentText(t, progress));
  };
  return useSubmit({
    send: async () => {
      const answer = await api.getBookingStatus(bookingId);
      const hasServiceFailed = !answer.ok && answer.status !== null;
      return hasServiceFailed ? { kind: 'failed', message: t('booking_status_unknown') } : answer;
    },
    onDone: showStatus,
  });
}

/** The guest approves the payment in the wallet's app, comes back, and presses the button to see whether it has arrived. */
export function PhoneProcessing(props: PhoneProcessingProps) {
  const { submit, isSending } = usePaymentCheck(props);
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
