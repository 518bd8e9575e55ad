/*
 * Shows one booking as a card whose parts depend on how far the booking has come. The upper part
 * opens the details, an accepted booking adds the driver, and a known driver adds a bar that opens
 * the tracking screen. For a booking under way, the location history of its job is loaded, and
 * whether it holds any points decides the wording of that bar.
 */
import { local } from 'App/base/time';
import { openRoute } from 'App/navigation/openRoute';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { WheelMateBooking } from 'App/services/records/chauffeur';
import { Tappable } from 'App/ui/buttons/Tappable';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { Shadows } from 'App/ui/theme/shadows';
import { StyleSheet, View } from 'react-native';
import { StatusTag } from './StatusTag';
import { CarLines, DriverRow } from './TripParts';
import { driverOf, joinedAddress, trackingOf } from './tripRules';

/**
 * Gives the days first and the hours after them, as in "3 May - 5 May, 09:00am - 06:30pm". Both
 * days are written even when they are the same.
 */
const periodText = ({ bookingStartAt, bookingEndAt }: WheelMateBooking) => {
  const [start, end] = [local(bookingStartAt), local(bookingEndAt)];
  const days = `${start.format('D MMM')} - ${end.format('D MMM')}`;
  return `${days}, ${start.format('hh:mma')} - ${end.format('hh:mma')}`;
};

interface DriverBookingCardProps {
  booking: WheelMateBooking;
  /** The booking is under way. */
  isActive?: boolean;
}

export function DriverBookingCard({ booking, isActive }: DriverBookingCardProps) {
  const { status, car, voskJob } = booking;
  const isAccepted = status === 'accepted';
  // Null unless the booking is under way and has a job. It doubles as the key of the load below,
  // so the history belongs to this job.
  const jobId = isActive && voskJob ? voskJob.id : null;
  const { data: way } = useLoaded(() => api.getLocationStreamHistory(jobId ?? ''), jobId);
  // False while nothing has loaded as well as for an empty history; both read as not arrived.
  const isOnTheWay = Boolean(way?.data.length);
  // The driver row and the bar stand beside the first pressable area, not inside it, so that a
  // press on a contact button or the bar does not also open the details. The bar asks for a driver
  // as well as acceptance, since an accepted booking may have none yet.
  return (
    <View style={styles.card}>
      <Tappable
        onPress={() => openRoute('WheelMateBookingDetailsScreen', { data: booking })}
        style={styles.content}
      >
        <StatusTag status={status} data={booking} />
        {car && <CarLines car={car} />}
        <AppText caption>{periodText(booking)}</AppText>
      </Tappable>
      {isAccepted && (
        <View style={styles.driver}>
          <DriverRow booking={booking} isReachable />
        </View>
      )}
      {isAccepted && driverOf(booking) && (
        <Tappable
          onPress={() => openRoute('WheelMateLocationScreen', trackingOf(booking, joinedAddress))}
          style={styles.bar}
        >
          <AppText
            tKey={isOnTheWay ? 'wm_on_the_way' : 'wm_not_arrived'}
            caption
            white
            style={styles.progress}
          />
          <AppText tKey="view_details" caption bold white />
        </Tappable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    marginHorizontal: Metrics.section,
    marginTop: Metrics.section,
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.snow,
    boxShadow: Shadows.floating,
  },
  content: { gap: 10, padding: Metrics.section },
  driver: { paddingHorizontal: Metrics.section, paddingBottom: Metrics.section },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: Metrics.section,
    backgroundColor: Colors.statusPositive,
  },
  progress: { flex: 1 },
});
