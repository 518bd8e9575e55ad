/*
 * Draws the sheet in which a guest picks a reason for ending a booking. The status is turned into
 * an ending once, and that one value picks the title, the button, the tone, the list of reasons
 * and the note on the fee, so these can't disagree. The chosen reason leaves through `submit`;
 * nothing is sent from here.
 */
import { useCountry } from 'App/context/country';
import { LateFee } from 'App/domain/booking/LateFee';
import { ReasonSheet } from 'App/domain/booking/ReasonSheet';
import type { Booking } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { ReportModalStyles } from 'App/ui/windows/ReportModalStyles';
import { StyleSheet, View } from 'react-native';
import { endingOf, endingReasons } from './endingReasons';

interface CancelWithdrawModalProps {
  visible: boolean;
  booking: Pick<Booking, 'id' | 'status'>;
  loading: boolean;
  submit: (reason: string) => void;
  hideModal: () => void;
}

/**
 * The keys are the values that `endingOf` gives, since the sheet spreads `TEXTS[ending]` into its
 * title and button.
 */
const TEXTS = {
  withdraw: { title: 'withdraw_popup_header', button: 'withdraw_book_btn' },
  cancel: { title: 'cancel_popup_header', button: 'cancel_book_btn' },
};

/** Asks a guest why they call a booking off; what becomes of the reason is the caller's business. */
export function CancelWithdrawModal({ booking, ...sheet }: CancelWithdrawModalProps) {
  // The country matters for the list of reasons alone; texts and fee note depend on the ending.
  const { code } = useCountry();
  const ending = endingOf(booking.status);
  return (
    <ReasonSheet
      {...sheet}
      bookingId={booking.id}
      {...TEXTS[ending]}
      isMild={ending === 'withdraw'}
      reasons={endingReasons(ending, code)}
    >
      {ending === 'withdraw' ? <FreeOfCharge /> : <LateFee />}
    </ReasonSheet>
  );
}

const FreeOfCharge = () => (
  <View style={ReportModalStyles.warningBox}>
    <PictureView picture={Images.greenWarning} />
    <AppText tKey="withdraw_free" caption lighter style={styles.text} />
  </View>
);

const styles = StyleSheet.create({ text: { flex: 1, marginLeft: 12 } });
