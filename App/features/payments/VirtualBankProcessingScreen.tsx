/*
 * Guides a guest through a bank transfer to a virtual account. `usePayment` loads the payment by
 * the id from the route and supplies the actions for checking and cancelling it, as well as the
 * result of a check. The payment's status is reduced to a standing, which chooses the view: ended,
 * paid, or still open. The result appears in a modal over whichever view is there.
 */
import type { Trip } from 'App/domain/payment/openRequests';
import type { VirtualBankParams } from 'App/domain/payment/params';
import { standingOf } from 'App/domain/payment/standing';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import type { PaymentIntent } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { FormScope } from 'App/ui/forms/FormScope';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { SuccessAlert } from 'App/ui/pages/Alerts';
import { GradientView } from 'App/ui/pages/GradientView';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { ThreePartHeader } from 'App/ui/pages/ThreePartHeader';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { Modal } from 'App/ui/windows/Modal';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, View } from 'react-native';
import { findBank } from './banks/BankTable';
import { PaymentEnded } from './PaymentEnded';
import { BankHeader } from './virtualAccount/BankHeader';
import { PaymentDetails } from './virtualAccount/PaymentDetails';
import { usePayment } from './virtualAccount/usePayment';

/** Names the account to which the guest has to transfer the money, and shows when it has arrived. */
export default function VirtualBankProcessingScreen({ route }: ScreenProps<VirtualBankParams>) {
  const payment = usePayment(route.params.paymentIntentId);
  // `intent` is tested first below, so a payment already loaded stays visible during a further
  // load. The indicator shows only while there is none yet, and the failure page only when there
  // is none and nothing is loading.
  const { intent, isLoading, load } = payment;
  const goBack = useGoBack();
  return (
    <View style={styles.screen}>
      <View style={styles.strip}>
        <ThreePartHeader leftIcon={Images.leftArrowWhite} leftAction={goBack} />
      </View>
      {intent ? (
        <Payment {...payment} intent={intent} />
      ) : isLoading ? (
        <LoadingIndicator />
      ) : (
        <LoadFailure onRetry={() => void load()} />
      )}
      <PaymentResult of={payment.result} />
    </View>
  );
}

/**
 * Narrows `intent` to a loaded payment, so the parts below need no check for a missing one.
 */
type PaymentProps = ReturnType<typeof usePayment> & { intent: PaymentIntent };

/**
 * Takes `intent` out and passes the rest on, from which `Bottom` uses `check` and `cancel`.
 */
function Payment({ intent, ...actions }: PaymentProps) {
  const standing = standingOf(intent.status);
  // A payment without method or metadata leaves both undefined, and `bankOf` then falls back to
  // its default code.
  const { originalBankCode, isCrossBanking } = intent.paymentMethod?.metadata ?? {};
  // Returns before the account details and the buttons are drawn, so an ended payment shows no
  // account to transfer to and can't be checked or cancelled here.
  if (standing === 'ended') {
    return (
      <ScrollView contentContainerStyle={styles.ended}>
        <PaymentEnded text="virtual_account_ended" trip={tripOf(intent)} />
      </ScrollView>
    );
  }
  // Only the details scroll; the bank and the buttons stay in place. A standing other than `ended`
  // and `paid` counts as open.
  return (
    <>
      <BankHeader bank={bankOf(originalBankCode)} isCrossBanking={isCrossBanking} />
      <ScrollView>
        <PaymentDetails intent={intent} />
      </ScrollView>
      <Bottom {...actions} isPaid={standing === 'paid'} />
    </>
  );
}

/** For a bank that this version of the app doesn't know, the code stands in for the name. */
const bankOf = (code = '') => findBank(code) ?? { name: code, code };

/**
 * `listingUUID` sits inside the booking's listing, so it is lifted to where `Trip` expects it,
 * after the spread so that it wins. Without a booking it is undefined, and `PaymentEnded` then
 * leaves out its button for booking again.
 */
const tripOf = ({ booking }: PaymentIntent): Partial<Trip> => ({
  ...booking,
  listingUUID: booking?.listing.uuid,
});

interface BottomProps extends Pick<PaymentProps, 'check' | 'cancel'> {
  isPaid: boolean;
}

/**
 * The two actions share one `isSubmitting`, true while either is being sent, but each button's
 * `SendingPlace` follows its own action alone. `handleSubmit` is empty because the buttons call
 * their own `submit`. Once paid, the success alert replaces the note and cancelling is no longer
 * offered; checking still is.
 */
function Bottom({ check, cancel, isPaid }: BottomProps) {
  return (
    <FormScope form={{ isSubmitting: check.isSending || cancel.isSending, handleSubmit: () => {} }}>
      <View style={styles.bottom}>
        {isPaid ? (
          <SuccessAlert section="virtual_account_payment_success" />
        ) : (
          <AppText tKey="virtual_account_note" caption centered />
        )}
        <SendingPlace isSending={check.isSending} height={scale(48)}>
          <Button secondary title="virtual_account_check_status" onPress={() => void check.submit()} />
        </SendingPlace>
        {!isPaid && (
          <SendingPlace isSending={cancel.isSending} height={scale(48)}>
            <Button primaryReversed title="cancel_book_btn" onPress={() => void cancel.submit()} />
          </SendingPlace>
        )}
      </View>
    </FormScope>
  );
}

/** Covers the page for a moment after each check. */
function PaymentResult({ of: result }: { of: ReturnType<typeof usePayment>['result'] }) {
  // Only `paid` picks the success pair. `as const` keeps the keys literal, so the key built below
  // is typed too: `virtual_account_payment_fail` gives `virtual_account_payment_fail_description`.
  const [text, picture] =
    result === 'paid'
      ? (['virtual_account_payment_success', Images.paymentSuccess] as const)
      : (['virtual_account_payment_fail', Images.paymentFail] as const);
  // Open as long as there is a result; `usePayment` has to set it back to null for the page to
  // reappear, as nothing in the modal closes it.
  return (
    <Modal visible={result !== null} panelStyle={styles.panel}>
      <GradientView style={styles.page}>
        <StatusBar style="dark" />
        <PictureView picture={picture} size={220} />
        <View accessibilityRole="alert" style={styles.texts}>
          <AppText tKey={text} accessibilityRole="header" bold display white centered />
          <AppText tKey={`${text}_description`} white centered lh={20} />
        </View>
      </GradientView>
    </Modal>
  );
}

/**
 * `panel` and `page` both need `flex: 1`, or the result would not fill the window.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  strip: { justifyContent: 'center', height: Metrics.header, backgroundColor: Colors.primary },
  ended: { padding: Metrics.section },
  bottom: { gap: Metrics.halfSection, padding: Metrics.section },
  panel: { flex: 1 },
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.doubleSection,
    padding: Metrics.doubleSection,
  },
  texts: { gap: Metrics.section },
});
