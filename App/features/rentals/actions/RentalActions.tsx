/*
 * Draws the footer of a booking page and ties each button to what it does. `bookingActions`
 * decides which buttons there are, and the code here maps each action to a handler. Paying,
 * completing the profile and booking again open other screens, while giving up, cancelling and
 * contacting only set the shared `sheet` state, which `ActionSheets` receives together with its
 * setter.
 */
import { t } from 'App/base/translations/Translator';
import { initFreshchatBooking } from 'App/context/bookingChat';
import { FooterBar } from 'App/domain/booking/FooterBar';
import { paymentPage } from 'App/domain/payment/pendingPayment';
import { useLiveChat } from 'App/domain/person/useLiveChat';
import { openRoute } from 'App/navigation/openRoute';
import { logEvent, streamEvent } from 'App/services/analytics';
import type { Booking } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/buttons/Button';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ActionSheet, ActionSheets } from './ActionSheets';
import { type ActionButton, bookingActions } from './bookingActions';

interface ShownBooking {
  booking: Booking;
  /** The guest opened the booking from the list of past ones. */
  history: boolean;
}

interface RentalActionsProps extends ShownBooking {
  /** Reads the booking again, and updates the page with it. */
  readBooking: () => Promise<Booking | null>;
}

/** The bar below the page of a booking: the price, and what the guest can do. */
export function RentalActions({ booking, history, readBooking }: RentalActionsProps) {
  // Starts as `undefined`: no sheet is asked for until a button names one.
  const [sheet, open] = useState<ActionSheet>();
  // The event is logged before the chat is set up, so an attempt counts even when the chat then
  // fails to start.
  const liveChat = useLiveChat(() => {
    logEvent({ key: 'guest_booking_screen_livechat' }, ['firebase']);
    return initFreshchatBooking(booking, 'guest');
  });
  return (
    <FooterBar>
      <SendingPlace isSending={liveChat.isOpening} height={scale(36)}>
        <AmountAndButtons {...{ booking, history, open }} />
      </SendingPlace>
      <ActionSheets {...{ booking, readBooking, sheet, open }} openLiveChat={liveChat.open} />
    </FooterBar>
  );
}

interface AmountAndButtonsProps extends ShownBooking {
  open: (sheet: ActionSheet) => void;
}

function AmountAndButtons({ booking, history, open }: AmountAndButtonsProps) {
  const kycStatus = useAppSelector(({ user }) => user.info?.kycStatus);
  const { listing } = booking;
  const { basePrice, currency } = listing.pricing;
  // The amount has to match its label below: the base price goes with "per day" for a past
  // booking, the net amount with the total for a current one. Without a `bookingPrice` the amount
  // is `undefined` when it reaches `formatPrice`.
  const amount = formatPrice(history ? basePrice : listing.bookingPrice?.netAmount, currency);
  const buttons = bookingActions(booking, history, kycStatus);
  // `drawButton` looks a handler up by the name of the action, so a new action in `ActionButton`
  // needs an entry here. `abandon` and `cancel` end nothing by themselves; they open the sheet
  // that asks first.
  const handlers = {
    completeProfile: () => openRoute('OnboardingKycScreen', { skipTo: 'RentScreen' }),
    abandon: () => open('question'),
    pay: () => openPayment(booking),
    cancel: () => open('reason'),
    bookAgain: () => bookAgain(listing.uuid),
  };
  // The action can serve as the key because `bookingActions` doesn't return the same one twice.
  // The outline marks the two ways out of a booking, but not while the button is disabled: during
  // a trip, `cancel` is drawn without it.
  const drawButton = ({ action, title, disabled }: ActionButton) => (
    <Button
      key={action}
      small
      outline={!disabled && (action === 'abandon' || action === 'cancel')}
      disabled={disabled}
      title={title}
      onPress={handlers[action]}
      buttonStyles={styles.button}
    />
  );
  // Two buttons come only with the status `processing`: giving up and paying. They share one row
  // with the total, and there is no contact button. A single button gets the layout below, next to
  // contact.
  if (buttons.length > 1) {
    return (
      <View style={styles.row}>
        <AppText bold dark shrink>
          {amount} <AppText tKey="checkout_price_total" caption />
        </AppText>
        <View style={styles.pair}>{buttons.map(drawButton)}</View>
      </View>
    );
  }
  return (
    <View style={styles.rows}>
      <View style={styles.row}>
        <AppText tKey={history ? 'car_card_per_day' : 'total_title'} />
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
        {buttons.map(drawButton)}
      </View>
    </View>
  );
}

/** Opens the payment of this booking. The payment that the device remembers may be for another one. */
function openPayment(booking: Booking): void {
  // Without an intent `paymentPage` isn't called at all, and the guest gets the same message as
  // when it finds no page. `booking` stands after the spread, so it wins over a field of that name
  // in the intent.
  const { paymentIntent: intent } = booking;
  const page = intent && paymentPage({ detail: { ...intent, booking }, kind: '' });
  if (page) openRoute(page.route, { ...page.params });
  else showFlashMessage(t('payment_not_found'), 'danger');
}

/**
 * The event stream isn't awaited, so the guest doesn't wait for it. The tabs are opened before the
 * car, so that the car's page is where the guest ends up.
 */
function bookAgain(uuid: string): void {
  logEvent({ key: 'book_again', data: { uuid } }, ['firebase', 'leanplum']);
  void streamEvent({ data: { type: 'book_again', uuid } });
  openRoute('AppTab');
  openRoute('CarDetailsScreen', { id: uuid });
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
