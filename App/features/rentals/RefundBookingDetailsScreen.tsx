import { BookedCarRow } from 'App/domain/booking/BookedCarRow';
import { BookingStatusTag } from 'App/domain/booking/BookingStatusTag';
import { BookingTimeline } from 'App/domain/booking/BookingTimeline';
import { timelineOf } from 'App/domain/booking/timelineOf';
import { BookingIdRow } from 'App/domain/payment/BookingIdRow';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack } from 'App/navigation/openRoute';
import { Divider } from 'App/ui/lists/Divider';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BookingFees } from './booking/BookingFees';
import { BookingHost } from './booking/BookingHost';
import { RefundBar } from './booking/RefundBar';
import type { BookingParams } from './params';

/** A booking that the host turned down, and the money that was paid for it. */
export default function RefundBookingDetailsScreen({ route }: ScreenProps<BookingParams>) {
  const { item } = route.params;
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} title="booking_details_header" />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.section}>
          <BookingStatusTag status="rejected" />
          <BookedCarRow car={item.listing} />
          <Divider />
          <BookingHost booking={item} />
          <BookingTimeline data={timelineOf(item)} />
        </View>
        <BookingIdRow refNo={item.refNo} />
        <View style={styles.section}>
          <AppText tKey="booking_fee_details_title" accessibilityRole="header" bold title dark />
          <BookingFees booking={item} />
        </View>
      </ScrollView>
      {item.status === 'pending_refund' && <RefundBar booking={item} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, paddingBottom: Metrics.section },
  section: { gap: Metrics.section, paddingHorizontal: Metrics.section },
});
