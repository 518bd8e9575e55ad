/*
 * Holds the windows from which a guest contacts the host, cancels or withdraws with a reason, or
 * answers the question whether to call the booking off. The caller owns which one is open, and
 * each closes by setting that to undefined. The sending is done by useCallOff, whose two actions
 * serve the reason sheet and the question. A cancellation with a refund choice leaves for another
 * page instead of being sent here.
 */
import { useCountry } from 'App/context/country';
import { BOOKING_STATUS } from 'App/domain/booking/bookingStatus';
import { LateFee } from 'App/domain/booking/LateFee';
import { ReasonSheet } from 'App/domain/booking/ReasonSheet';
import { reasonsFor } from 'App/domain/booking/reasonTables';
import { ContactModal } from 'App/domain/person/ContactModal';
import type { Booking } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { ReportModalStyles } from 'App/ui/windows/ReportModalStyles';
import { StyleSheet, View } from 'react-native';
import { hostContact } from '../booking/BookingHost';
import { hasEnded } from '../bookingStages';
import { openRefundChoice } from '../refund/openRefundChoice';
import { cancelOrWithdraw } from './cancelRules';
import { useCallOff } from './useCallOff';

/**
 * A single value instead of three flags, so two windows can't be open together.
 */
export type ActionSheet = 'contact' | 'reason' | 'question';

interface ActionSheetsProps {
  booking: Booking;
  readBooking: () => Promise<Booking | null>;
  sheet: ActionSheet | undefined;
  open: (sheet: ActionSheet | undefined) => void;
  openLiveChat: () => void;
}

/** The windows of a booking's page. Only one is open at a time. */
export function ActionSheets({ booking, readBooking, sheet, open, openLiveChat }: ActionSheetsProps) {
  // May be missing: the contact window still opens then, with contacting the host disabled, and
  // keeps the live chat.
  const contact = hostContact(booking);
  const close = () => open(undefined);
  const { cancelling, abandoning } = useCallOff(booking, { readBooking, closeQuestion: close });
  // Keeps the question open while its answer is on the way, so the guest can't dismiss it before
  // the result.
  const closeUnlessSending = () => {
    if (!abandoning.isSending) close();
  };
  // When wallet refunds are enabled and the payment didn't fail, the reason travels on to the
  // refund choice and nothing is cancelled yet. Otherwise the cancellation is sent first, and the
  // sheet stays open with its loading state until that is over.
  const cancel = async (reason: string) => {
    const isPaid = booking.status !== BOOKING_STATUS.PAYMENT_FAILED;
    if (booking.refundToWalletEnabled && isPaid)
      openRefundChoice(booking, { id: booking.id, reason }, 'cancel');
    else await cancelling.submit(reason);
    close();
  };
  // The reason sheet also hides once the booking has ended, even if the caller still names it as
  // open.
  return (
    <>
      <ContactModal
        visible={sheet === 'contact'}
        hideModal={close}
        contactType="host"
        contactEnable={Boolean(contact)}
        {...contact}
        onLiveChat={openLiveChat}
      />
      <CancelWithdrawModal
        visible={sheet === 'reason' && !hasEnded(booking)}
        booking={booking}
        loading={cancelling.isSending}
        submit={cancel}
        hideModal={close}
      />
      <ConfirmDialog
        visible={sheet === 'question'}
        title="cancel_question"
        subtitle="cancel_question_text"
        btnText="confirm_btn"
        onConfirmation={abandoning.submit}
        noBtn
        noBtnText="cancel_question_back"
        hideModal={closeUnlessSending}
        loading={abandoning.isSending}
      />
    </>
  );
}

interface CancelWithdrawModalProps {
  visible: boolean;
  booking: Pick<Booking, 'id' | 'status'>;
  loading: boolean;
  submit: (reason: string) => void;
  hideModal: () => void;
}

/**
 * The keys match the results of cancelOrWithdraw, which picks the title and the button.
 */
const TEXTS = {
  withdraw: { title: 'withdraw_popup_header', button: 'withdraw_book_btn' },
  cancel: { title: 'cancel_popup_header', button: 'cancel_book_btn' },
} as const;

/** Asks a guest why they cancel the booking or withdraw the request. */
function CancelWithdrawModal({ booking, ...sheet }: CancelWithdrawModalProps) {
  const { code } = useCountry();
  // The status alone decides the kind. The kind then sets the texts, the tone, the reasons (which
  // also depend on the country) and which note about costs appears.
  const kind = cancelOrWithdraw(booking.status);
  return (
    <ReasonSheet
      {...sheet}
      bookingId={booking.id}
      {...TEXTS[kind]}
      isMild={kind === 'withdraw'}
      reasons={reasonsFor(kind, code)}
    >
      {kind === 'withdraw' && <FreeOfCharge />}
      {/* What was never paid costs no fee. */}
      {kind === 'cancel' && booking.status !== BOOKING_STATUS.PAYMENT_FAILED && <LateFee />}
    </ReasonSheet>
  );
}

/**
 * Shown for withdrawals in the place where a cancellation may show the late fee.
 */
const FreeOfCharge = () => (
  <View style={ReportModalStyles.warningBox}>
    <PictureView picture={Images.greenWarning} />
    <AppText tKey="withdraw_free" caption lighter style={styles.text} />
  </View>
);

const styles = StyleSheet.create({ text: { flex: 1, marginLeft: 12 } });
