/*
 * Lets the guest ask whether a payment that they approve in the wallet's app has arrived. A press
 * fetches the booking's status, and the answer goes to `settle`, which decides whether there is
 * still something to say. If so, a message appears and the guest can press again. Once `ended` is
 * set, a closing notice takes the place of the page.
 */
import { useT } from 'App/base/translations/Translator';
import type { EWalletPhoneParams } from 'App/domain/payment/params';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { BookingProgress } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { showMessage } from 'App/ui/windows/flashMessage';
import { StyleSheet, View } from 'react-native';
import { PaymentEnded } from '../PaymentEnded';
import { TotalPayable } from '../TotalToPay';
import { describeEnd, useSettlement } from './useSettlement';

/**
 * Picks the variant of the params in which the payment is already under way; `PhonePayment` takes
 * the rest.
 */
type PhoneProcessingProps = Extract<EWalletPhoneParams, { checkPayment: true }>;

function usePaymentCheck(props: PhoneProcessingProps) {
  const t = useT();
  const { settle, ended } = useSettlement(props);
  const showStatus = async (progress: BookingProgress) => {
    // The `await` matters: a promise is truthy, so without it the message would show whatever
    // `settle` decides.
    if (!(await settle(progress))) return;
    const { errorMessage } = progress;
    // `||` and not `??`, so an empty error text also counts as none and gives the neutral waiting
    // message.
    showMessage({ message: errorMessage || t('ewallet_awaiting'), type: errorMessage ? 'danger' : 'info' });
  };
  const { submit, isSending } = useSubmit({
    send: async () => {
      const answer = await api.getBookingStatus(props.booking.id);
      // Only a failure that carries a status gets the text about the unknown booking status. One
      // whose status is null goes on to `useSubmit` unchanged.
      const hasServiceFailed = !answer.ok && answer.status !== null;
      return hasServiceFailed ? { kind: 'failed', message: t('booking_status_unknown') } : answer;
    },
    onDone: showStatus,
  });
  return { submit, isSending, ended };
}

/** The guest approves the payment in the wallet's app, comes back, and presses the button to see whether it has arrived. */
export function PhoneProcessing(props: PhoneProcessingProps) {
  const t = useT();
  const { submit, isSending, ended } = usePaymentCheck(props);
  // Stands below the hooks, which have to run in the same order at each render. The button goes
  // away with the page, so no further check can be started here.
  if (ended) return <PaymentEnded text={describeEnd(t, ended)} trip={props.booking} />;
  // The total is left out only when it is undefined; an amount of 0 still shows.
  return (
    <View style={styles.content}>
      <PictureView picture={Images.walletPendingPayment} width={240} height={200} />
      <AppText tKey="ewallet_processing" display bold primaryColor centered />
      <AppText tKey="ewallet_ovo_payment_guide" centered lh={20} />
      <View style={styles.bottom}>
        {props.pricing.totalAmount !== undefined && <TotalPayable {...props.pricing} />}
        <SendingPlace isSending={isSending} height={scale(48)}>
          <Button secondary title="virtual_account_check_status" onPress={() => void submit()} />
        </SendingPlace>
      </View>
    </View>
  );
}

/**
 * `content` centres its children at their own width, so `bottom` has to stretch for the total and
 * the button to span the page.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Metrics.section },
  bottom: { alignSelf: 'stretch', gap: Metrics.section },
});
