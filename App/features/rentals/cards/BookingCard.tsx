/*
 * Picks one of three cards for a booking in a list. A current trip gets the large active card, a
 * rejected booking with a wallet refund gets the highlighted refund card, and the rest share a
 * plain card with tag, car and host. The checks run in that order, and the first that fits
 * decides.
 */
import { BookingStatusTag } from 'App/domain/booking/BookingStatusTag';
import { BOOKING_STATUS } from 'App/domain/booking/bookingStatus';
import { openRoute } from 'App/navigation/openRoute';
import type { Booking } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/buttons/Button';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { profileAction } from '../actions/bookingActions';
import { CarHost } from '../booking/BookingHost';
import { getStatusTag, isOnTrip } from '../bookingStages';
import { ActiveBookingCard } from './ActiveBookingCard';
import { CardCar, CardStyles } from './CardCar';

interface BookingCardProps {
  item: Booking;
  /** The card is in the list of past bookings. */
  history?: boolean;
}

export function BookingCard({ item, history }: BookingCardProps) {
  // Covers `active`, `waiting_for_inspection`, `return_car` and `start_driving`. In the list of
  // past bookings the check is skipped, so no inspection buttons appear there.
  if (!history && isOnTrip(item)) return <ActiveBookingCard item={item} />;
  // Both conditions must hold; a rejected booking without `refundToWalletEnabled` falls through to
  // the plain card. The refund card opens `RentBookingDetailsScreen`, where the plain one opens
  // `RentCarDetailsScreen`.
  if (item.status === BOOKING_STATUS.REJECTED && item.refundToWalletEnabled)
    return <RefundBookingCard item={item} />;
  // The same status can read differently in each list: `processing` gives `pending_payment` among
  // current bookings and no tag among past ones. Without a tag the card starts with the car.
  const tag = getStatusTag(item.status, history);
  // The profile button stands outside the tappable part, so pressing it does not open the booking
  // as well. The host appears only on current bookings.
  return (
    <Card style={CardStyles.card}>
      <Tappable onPress={() => openRoute('RentCarDetailsScreen', { item, history })} style={CardStyles.body}>
        {tag && <BookingStatusTag status={tag} />}
        <CardCar item={item} />
        {!history && <CarHost item={item} />}
      </Tappable>
      {item.status === 'incomplete_profile' && <CompleteProfile />}
    </Card>
  );
}

function CompleteProfile() {
  // Title and disabled state both follow from the user's `kycStatus`, which is undefined as long
  // as there is no user info.
  const { title, disabled } = profileAction(useAppSelector(({ user }) => user.info?.kycStatus));
  return (
    <Button
      small
      secondary
      disabled={disabled}
      title={title}
      onPress={() => openRoute('OnboardingKycScreen', { skipTo: 'RentScreen' })}
      buttonStyles={styles.button}
    />
  );
}

/** For a booking that the host declined while the guest has not yet chosen where the money goes. */
const RefundBookingCard = ({ item }: { item: Booking }) => (
  <Card style={[CardStyles.card, styles.refundCard]}>
    <Tappable onPress={() => openRoute('RentBookingDetailsScreen', { item })} style={CardStyles.body}>
      <BookingStatusTag status="rejected" />
      <CardCar item={item} />
      <CarHost item={item} />
      <View style={styles.notice}>
        <PictureView picture={Images.warningRed} />
        <AppText tKey="rent_refund_notice" caption shrink />
      </View>
    </Tappable>
  </Card>
);

/**
 * `button` needs margins of its own because it lies outside the padded body of the card. `notice`
 * has a minimum height, not a fixed one, so a long translation can make it grow.
 */
const styles = StyleSheet.create({
  button: { marginHorizontal: Metrics.section, marginBottom: Metrics.section },
  refundCard: { backgroundColor: Colors.highlightCritical },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    padding: 10,
    borderRadius: 8,
    backgroundColor: Colors.snow,
  },
});
