import { RefusedShot } from 'App/features/inspection/steps/RefusedShot';
import { useLateReport } from 'App/features/inspection/wizard/useLateReport';
import { BookingIdRow } from 'App/features/payments/BookingIdRow';
import { api } from 'App/services/api';
import type { Booking, BookingStatus } from 'App/services/records';
import { useCountry } from 'App/shell/country';
import type { ScreenProps } from 'App/shell/navigation/lazyScreen';
import { goBack, openRoute } from 'App/shell/navigation/openRoute';
import { AppText } from 'App/ui/AppText';
import { BookingStatusTag } from 'App/ui/BookingStatusTag';
import { Divider } from 'App/ui/Divider';
import { ErrorAlert } from 'App/ui/ErrorAlert';
import { HeaderBar } from 'App/ui/HeaderBar';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BookingTimeline } from './BookingTimeline';
import { BookedCarRow } from './booking/BookedCarRow';
import { BookingFees } from './booking/BookingFees';
import { BookingHost } from './booking/BookingHost';
import { BookingReviewBox } from './booking/BookingReviewBox';
import { bookingPlaces } from './booking/bookingPlaces';
import { PlaceBlocks } from './booking/PlaceBlocks';
import { RefundBar } from './booking/RefundBar';
import { ReportIssue } from './booking/ReportIssue';
import type { BookingParams } from './params';
import { timelineOf } from './timelineOf';

const WITHOUT_REVIEWS: readonly BookingStatus[] = ['cancelled', 'withdrawn', 'pending_refund', 'requested'];

/** All that was agreed on for one booking, and what it cost. */
export default function RentBookingDetailsScreen({ route: { params } }: ScreenProps<BookingParams>) {
  const { item } = params;
  const { status, listing } = item;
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
          <BookingHost booking={item} />
          <BookingTimeline data={timelineOf(item)} />
          <PlaceBlocks blocks={bookingPlaces(item, code)} />
          <Divider />
        </View>
        {!WITHOUT_REVIEWS.includes(status) && <BookingReviewBox type="renter" bookingData={item} />}
        <BookingIdRow refNo={item.refNo} />
        <View style={styles.section}>
          <AppText tKey="booking_fee_details_title" accessibilityRole="header" bold title dark />
          <BookingFees booking={item} />
          {status !== 'requested' && !isRejected && <GuestReport booking={item} />}
        </View>
      </ScrollView>
      {isRejected && <RefundBar booking={item} />}
    </View>
  );
}

function GuestReport({ booking }: { booking: Booking }) {
  const late = useLateReport(booking);
  return (
    <>
      {late && (late.hasNews || !late.refused) && <ErrorAlert section="inspection_added_late" />}
      {late && late.waiting > 0 && <WaitingPhotos {...late} />}
      <ReportIssue
        subject={late?.subject ?? booking.id}
        known={late?.draft}
        onSent={late?.told}
        send={(report) => api.reportBooking({ ...report, id: booking.id })}
      />
    </>
  );
}

/** They come into the report as they arrive. */
function WaitingPhotos({ waiting, isSending, refused, remove }: ReturnType<typeof useLateReport> & object) {
  if (!refused) {
    return <AppText tKey={isSending ? 'shots_left' : 'shots_not_sent'} value={{ value: waiting }} caption />;
  }
  return <RefusedShot {...refused} onRemove={() => remove(refused.name)} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, paddingBottom: Metrics.section },
  section: { gap: Metrics.section, paddingHorizontal: Metrics.section },
});
