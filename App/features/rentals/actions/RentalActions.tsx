import { initFreshchatBooking } from 'App/context/supportChat';
import { RentDetailsStyles } from 'App/domain/booking/RentDetailsStyles';
import { useLiveChat } from 'App/domain/person/useLiveChat';
import { openRoute } from 'App/navigation/openRoute';
import { logEvent } from 'App/services/analytics';
import type { Booking } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/buttons/Button';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type ActionSheet, ActionSheets } from './ActionSheets';
import { type ActionButton, bookingActions } from './bookingActions';
import { bookAgain, payBooking } from './goOn';

interface ShownBooking {
  booking: Booking;
  /** It was opened among the past bookings. */
  history: boolean;
}

interface RentalActionsProps extends ShownBooking {
  /** Reads it anew, for the page too. */
  readBooking: () => Promise<Booking | null>;
}

/** Stays below the page of a booking: what it costs, and what its guest can do. */
export function RentalActions({ booking, history, readBooking }: RentalActionsProps) {
  const { bottom } = useSafeAreaInsets();
  const [sheet, open] = useState<ActionSheet>();
  const liveChat = useLiveChat(() => {
    logEvent({ key: 'guest_booking_screen_livechat' }, ['firebase']);
    return initFreshchatBooking(booking, 'guest');
  });
  return (
    <View style={[RentDetailsStyles.bookButtonContainer, { marginBottom: bottom }]}>
      <SendingPlace isSending={liveChat.isOpening} height={scale(36)}>
        <AmountAndButtons {...{ booking, history, open }} />
      </SendingPlace>
      <ActionSheets {...{ booking, readBooking, sheet, open }} openLiveChat={liveChat.open} />
    </View>
  );
}

interface AmountAndButtonsProps extends ShownBooking {
  open: (sheet: ActionSheet) => void;
}

function AmountAndButtons({ booking, history, open }: AmountAndButtonsProps) {
  const kycStatus = useAppSelector(({ user }) => user.info?.kycStatus);
  const { listing } = booking;
  const { basePrice, currency } = listing.pricing;
  const amount = formatPrice(history ? basePrice : listing.bookingPrice?.netAmount, currency);
  const buttons = bookingActions(booking, history, kycStatus);
  const deeds = {
    complete: () => openRoute('OnboardingKycScreen', { skipTo: 'RentScreen' }),
    abandon: () => open('question'),
    pay: () => payBooking(booking),
    end: () => open('reason'),
    again: () => bookAgain(listing.uuid),
  };
  const draw = ({ act, title, disabled }: ActionButton) => (
    <Button
      key={act}
      small
      outline={!disabled && (act === 'abandon' || act === 'end')}
      disabled={disabled}
      title={title}
      onPress={deeds[act]}
      buttonStyles={styles.button}
    />
  );
  if (buttons.length > 1) {
    return (
      <View style={styles.row}>
        <AppText bold dark shrink>
          {amount} <AppText tKey="checkout_price_total" caption />
        </AppText>
        <View style={styles.pair}>{buttons.map(draw)}</View>
      </View>
    );
  }
  return (
    <View style={styles.rows}>
      <View style={styles.row}>
        <AppText tKey="total_title" />
        <AppText bold dark>
          {amount}
        </AppText>
      </View>
      <View style={styles.row}>
        <Button
          small
          primaryReversed
          title="contact_title"
          onPress={() => open('contact')}
          buttonStyles={styles.contact}
        />
        {buttons.map(draw)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: Metrics.halfSection },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Metrics.halfSection,
  },
  pair: { flexDirection: 'row', flexBasis: scale(200), gap: Metrics.halfSection },
  contact: { minWidth: scale(100) },
  button: { flex: 1 },
});
