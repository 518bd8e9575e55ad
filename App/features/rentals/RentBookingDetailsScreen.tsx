import { useCountry } from 'App/context/country';
import { BookedCarRow } from 'App/domain/booking/BookedCarRow';
import { BookingReviewBox } from 'App/domain/booking/BookingReviewBox';
import { BookingStatusTag } from 'App/domain/booking/BookingStatusTag';
import { BookingTimeline } from 'App/domain/booking/BookingTimeline';
import { bookingPlaces } from 'App/domain/booking/bookingPlaces';
import { PlaceBlocks } from 'App/domain/booking/PlaceBlocks';
import { timelineOf } from 'App/domain/booking/timelineOf';
import { BookingIdRow } from 'App/domain/payment/BookingIdRow';
import { ReportIssue } from 'App/domain/report/ReportIssue';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack, openRoute } from 'App/navigation/openRoute';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { BookingStatus } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { awaitsAnswer } from './awaitsAnswer';
import { BookingFees } from './booking/BookingFees';
import { BookingHost } from './booking/BookingHost';
import { RefundBar } from './booking/RefundBar';
import type { BookingParams } from './params';

const WITHOUT_REVIEWS: readonly BookingStatus[] = ['cancelled', 'withdrawn', 'pending_refund', 'requested'];

/** All that was agreed on for one booking, and what it cost. */
export default function RentBookingDetailsScreen({ route: { params } }: ScreenProps<BookingParams>) {
  const { data } = useFreshlyLoaded(
    () => api.getBooking(params.item.id),
    (now) => awaitsAnswer(now ?? params.item),
  );
  const booking = data ?? params.item;
  const { status, listing } = booking;
  const { top } = useSafeAreaInsets();
  const { code } = useCountry();
  const isRejected = status === 'pending_refund';
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBar
        leftIcon={Images.leftArrow}
        leftAction={isRejected ? () => openRoute('RentScreen') : goBack}
        title="booking_details_header"
      />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.section}>
          <BookingStatusTag status={isRejected ? 'rejected' : status} />
          <BookedCarRow car={listing} />
          <Divider />
          <BookingHost booking={booking} />
          <BookingTimeline data={timelineOf(booking)} />
          <PlaceBlocks blocks={bookingPlaces(booking, code)} />
          <Divider />
        </View>
        {!WITHOUT_REVIEWS.includes(status) && <BookingReviewBox type="renter" bookingData={booking} />}
        <BookingIdRow refNo={booking.refNo} />
        <View style={styles.section}>
          <AppText tKey="booking_fee_details_title" accessibilityRole="header" bold title dark />
          <BookingFees booking={booking} />
          {status !== 'requested' && !isRejected && (
            <ReportIssue
              subject={booking.id}
              send={(report) => api.reportBooking({ ...report, id: booking.id })}
            />
          )}
        </View>
      </ScrollView>
      {isRejected && <RefundBar booking={booking} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, paddingBottom: Metrics.section },
  section: { gap: Metrics.section, paddingHorizontal: Metrics.section },
});
