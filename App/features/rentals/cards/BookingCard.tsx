import { BookingStatusTag } from 'App/domain/booking/BookingStatusTag';
import { BOOKING_STATUS } from 'App/domain/booking/bookingConstants';
import { openRoute } from 'App/navigation/openRoute';
import type { Booking } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/buttons/Button';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';
import { profileAction } from '../actions/bookingActions';
import { CarHost } from '../CarHost';
import { isOnTrip } from '../rentalTabs';
import { ActiveBookingCard } from './ActiveBookingCard';
import { CardCar } from './CardCar';
import { CardStyles } from './CardStyles';
import { RefundBookingCard } from './RefundBookingCard';
import { getStatusTag } from './statusTag';

interface BookingCardProps {
  item: Booking;
  /** Among the past bookings. */
  history?: boolean;
}

export function BookingCard({ item, history }: BookingCardProps) {
  if (!history && isOnTrip(item)) return <ActiveBookingCard item={item} />;
  if (item.status === BOOKING_STATUS.REJECTED && item.refundToWalletEnabled)
    return <RefundBookingCard item={item} />;
  const tag = getStatusTag(item.status, history);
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

const styles = StyleSheet.create({
  button: { marginHorizontal: Metrics.section, marginBottom: Metrics.section },
});
