import { BOOKING_STATUS } from 'App/domain/booking/bookingConstants';
import { ContactModal } from 'App/domain/person/ContactModal';
import type { Booking } from 'App/services/records';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { chooseRefund } from '../booking/chooseRefund';
import { hostContact } from '../booking/hostContact';
import { hasEnded } from './bookingActions';
import { CancelWithdrawModal } from './CancelWithdrawModal';
import { useEnding } from './useEnding';

export type ActionSheet = 'contact' | 'reason' | 'question';

interface ActionSheetsProps {
  booking: Booking;
  readBooking: () => Promise<Booking | null>;
  sheet: ActionSheet | undefined;
  open: (sheet: ActionSheet | undefined) => void;
  openLiveChat: () => void;
}

/** All that opens over the page: one at a time. */
export function ActionSheets({ booking, readBooking, sheet, open, openLiveChat }: ActionSheetsProps) {
  const contact = hostContact(booking);
  const close = () => open(undefined);
  const { ending, abandoning } = useEnding(booking, { read: readBooking, close });
  const closeUnlessSending = () => {
    if (!abandoning.isSending) close();
  };
  const end = async (reason: string) => {
    // What was never paid is not given back.
    const isPaid = booking.status !== BOOKING_STATUS.PAYMENT_FAILED;
    if (booking.refundToWalletEnabled && isPaid) chooseRefund(booking, { id: booking.id, reason }, 'cancel');
    else await ending.submit(reason);
    close();
  };
  return (
    <>
      <ContactModal
        visible={sheet === 'contact'}
        hideModal={close}
        contactType="host"
        contactEnable={Boolean(contact)}
        {...contact}
        onLiveChat={() => {
          close();
          openLiveChat();
        }}
      />
      <CancelWithdrawModal
        visible={sheet === 'reason' && !hasEnded(booking)}
        booking={booking}
        loading={ending.isSending}
        submit={end}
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
