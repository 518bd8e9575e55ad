/*
 * Shows one booking, with its status deciding which sections appear. The booking handed over by
 * navigation goes through useFreshBooking, and everything drawn afterwards reads that result. An
 * accepted booking gains the map preview, the chat row and the fees, while one that is over keeps
 * the fees and gains the help footer. The preview leads to the tracking screen, and the cancel
 * footer is there for bookings that are accepted or still processing.
 */
import { useT } from 'App/base/translations/Translator';
import { initSupportChat } from 'App/context/supportChat';
import { FooterBar } from 'App/domain/booking/FooterBar';
import { PriceRow } from 'App/domain/booking/PriceRows';
import { sayReason } from 'App/domain/booking/reasonTables';
import { BookingIdRow } from 'App/domain/payment/BookingIdRow';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import type { WheelMateBooking } from 'App/services/records/chauffeur';
import { Button } from 'App/ui/buttons/Button';
import { Tappable } from 'App/ui/buttons/Tappable';
import { ErrorAlert, WarningAlert } from 'App/ui/pages/Alerts';
import { MapFrame } from 'App/ui/pages/MapFrame';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CancelDriver } from './CancelDriver';
import { pointOf } from './mapLines';
import type { BookingParams } from './params';
import { StatusTag } from './StatusTag';
import { CarLines, DriverRow, HoursRow, Notes, Section, TripPlaces } from './TripParts';
import { addressText, driverOf, isOver, lineAmount, ringgit, trackingOf } from './tripRules';
import { useFreshBooking } from './useDriverBookings';

/** One booking of a driver. */
export default function WheelMateBookingDetailsScreen({ route: { params } }: ScreenProps<BookingParams>) {
  const t = useT();
  // Read the booking from here and not from params.data, which stays as it was when the screen was
  // opened.
  const booking = useFreshBooking(params.data);
  const { status, car, pickupAddress, dropoffAddress } = booking;
  const isAccepted = status === 'accepted';
  // Wider than isAccepted: a processing booking can be cancelled, but it gets no map preview and
  // no chat row, since those need the accepted status.
  const isOpen = isAccepted || status === 'processing';
  // The sections are tested one by one, so several can show together. For example, an accepted
  // booking without a driver shows the assigned-later warning and still has its map preview, fees,
  // chat row and cancel footer. The status tag sits inside the car section, so a booking without a
  // car shows neither. The cancellation reason goes through sayReason before it is placed in the
  // translated sentence.
  return (
    <TitledPage title="wm_details_title">
      <ScrollView>
        {isAccepted && !driverOf(booking) && (
          <WarningAlert section="wm_assigned_later" customStyles={styles.note} />
        )}
        {car && (
          <Section>
            <StatusTag status={status} data={booking} />
            <CarLines car={car} />
          </Section>
        )}
        <Section>
          <DriverRow booking={booking} isReachable={isAccepted} />
        </Section>
        <Section title="wm_booking_period">
          <HoursRow start={booking.bookingStartAt} end={booking.bookingEndAt} />
        </Section>
        <Section title="wm_places_details">
          <TripPlaces
            pickup={addressText(pickupAddress)}
            dropoff={addressText(dropoffAddress)}
            color={status === 'completed' ? Colors.primary : undefined}
          />
          {status === 'cancelled' && (
            <ErrorAlert section="wm_you_cancelled">
              <AppText caption italic>
                {t('wm_reason_given', { value: sayReason(booking.reason, t) })}
              </AppText>
            </ErrorAlert>
          )}
          <Notes text={pickupAddress.notes} />
          {isAccepted && <AppText tKey="wm_change_places" caption />}
        </Section>
        {isAccepted && <TrackingPreview booking={booking} />}
        {(isAccepted || isOver(booking)) && <Fees booking={booking} />}
        {isAccepted && (
          <Tappable onPress={() => initSupportChat()} style={styles.chat}>
            <PictureView picture={Images.chat} />
            <AppText tKey="live_chat_label" bold />
          </Tappable>
        )}
      </ScrollView>
      {isOpen && (
        <FooterBar>
          <CancelDriver booking={booking} />
        </FooterBar>
      )}
      {isOver(booking) && <Help />}
    </TitledPage>
  );
}

/**
 * Made once outside the component, so each render hands the map marker the same element.
 */
const PIN = <PictureView picture={Images.pickup_point} size={40} />;

/** A small map of where the trip ends. A press opens the one that follows the driver. */
function TrackingPreview({ booking }: { booking: WheelMateBooking }) {
  const t = useT();
  const { dropoffAddress, voskJob } = booking;
  // The empty object stands in for a missing geo, so coordinates become undefined instead of the
  // destructuring throwing.
  const { coordinates } = dropoffAddress.geo ?? {};
  // Without coordinates there is no point to centre on, so the whole preview is left out, its
  // title included. The return must stay below useT, because hooks have to run in the same order
  // on each render.
  if (!coordinates) return null;
  // One point serves twice: it is the centre of the first region and the place of the pin.
  const end = pointOf(coordinates);
  // The inner view takes no pointer events, so a press on the map reaches the Tappable around it
  // and opens the tracking screen instead of moving the map. Without a voskJob the press is
  // disabled, though the map is still drawn.
  return (
    <View>
      <View style={styles.preview}>
        <AppText tKey="wm_location_title" accessibilityRole="header" caption bold dark />
        <AppText tKey="wm_track" caption lighter />
      </View>
      <Tappable
        disabled={!voskJob}
        accessibilityLabel={t('wm_track')}
        onPress={() => openRoute('WheelMateLocationScreen', trackingOf(booking, addressText))}
        style={styles.map}
      >
        <View style={styles.untouched}>
          <MapFrame
            isFixed
            firstRegion={{ ...end, latitudeDelta: 0.02, longitudeDelta: 0.02 }}
            markers={[{ id: 'end', ...end, anchor: 'bottom', view: PIN }]}
          />
        </View>
      </Tappable>
    </View>
  );
}

/**
 * Picks its rows out of the booking by line name through lineAmount, and shows the total from
 * netAmount instead of adding the lines up.
 */
function Fees({ booking }: { booking: WheelMateBooking }) {
  const t = useT();
  // The test further down is against undefined and not for a falsy value, so a discount of 0 would
  // still draw a row reading -RM0. The total follows the same rule: a netAmount of 0 reads RM0,
  // and a missing one leaves the text blank.
  const discount = lineAmount(booking, 'discount-fee');
  return (
    <>
      <BookingIdRow refNo={booking.refNo} />
      <Section title="booking_fee_details_title">
        <View>
          <PriceRow label={t('wm_driver_fee')} amount={ringgit(lineAmount(booking, 'rental-fee'))}>
            <AppText tKey="wm_tax_included" small lighter />
          </PriceRow>
          {discount !== undefined && <PriceRow label={t('wm_promo')} amount={`-RM${discount}`} isReduction />}
          <View style={styles.total}>
            <AppText tKey="total_title" bold dark />
            <AppText bold dark>
              {booking.netAmount === undefined ? '' : `RM${booking.netAmount}`}
            </AppText>
          </View>
        </View>
      </Section>
    </>
  );
}

/**
 * Both buttons open the same support chat and differ only in title and look. The arrow functions
 * keep the press event from being passed to initSupportChat as an argument.
 */
const Help = () => (
  <FooterBar style={styles.help}>
    <AppText tKey="wm_help_title" bold dark />
    <AppText tKey="wm_help_text" caption />
    <View style={styles.buttons}>
      <Button
        primaryReversed
        title="wm_chat_btn"
        onPress={() => initSupportChat()}
        buttonStyles={styles.button}
      />
      <Button
        outline
        title="report_issue_btn"
        onPress={() => initSupportChat()}
        buttonStyles={styles.button}
      />
    </View>
  </FooterBar>
);

/**
 * The map has a fixed height because the untouched view inside it only fills its parent with flex:
 * 1, and its pointerEvents setting is what leaves presses to the Tappable. The two help buttons
 * share their row equally through the same flex value.
 */
const styles = StyleSheet.create({
  note: { borderRadius: 0 },
  preview: { gap: 4, padding: Metrics.section },
  map: { height: 250 },
  untouched: { flex: 1, pointerEvents: 'none' },
  total: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 8 },
  chat: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: Metrics.section,
  },
  help: { gap: 8 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
