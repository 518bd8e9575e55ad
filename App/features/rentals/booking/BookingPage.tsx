/*
 * Lays out one booking from top to bottom: a header, a scrolling column of details, and a bar with
 * two buttons while the status is `pending_refund`. The page itself keeps no state: the booking
 * goes down to the rows, and the caller hands in the tag and the finished nodes for places,
 * reviews and report. The bar keeps whether its contact modal is open. Its refund button gives the
 * booking to `openRefundChoice`, and its other button leads through the modal to the live chat.
 */
import { initSupportChat } from 'App/context/supportChat';
import { BookedCarRow } from 'App/domain/booking/BookedCarRow';
import { BookingStatusTag } from 'App/domain/booking/BookingStatusTag';
import { BookingTimeline, timelineOf } from 'App/domain/booking/BookingTimeline';
import { FooterBar } from 'App/domain/booking/FooterBar';
import { BookingIdRow } from 'App/domain/payment/BookingIdRow';
import { ContactModal } from 'App/domain/person/ContactModal';
import { useLiveChat } from 'App/domain/person/useLiveChat';
import type { Booking } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { Divider } from 'App/ui/lists/Divider';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openRefundChoice } from '../refund/openRefundChoice';
import { BookingFees } from './BookingFees';
import { BookingHost } from './BookingHost';

interface BookingPageProps {
  booking: Booking;
  /** What `BookingStatusTag` shows. */
  tag: string;
  goBack: () => void;
  /** Below the times of the booking. */
  places?: ReactNode;
  /**
   * Stands between the two padded sections, not inside one, so it gets the full width of the
   * screen and has to bring its own side padding.
   */
  reviews?: ReactNode;
  /** Below the price. */
  report?: ReactNode;
}

/** What guest and host agreed on, and what the booking cost. */
export function BookingPage({ booking, tag, goBack, places, reviews, report }: BookingPageProps) {
  // The top inset pads the whole screen, which keeps the header clear of the status bar.
  const { top } = useSafeAreaInsets();
  // The refund bar is a sibling of the scroll view, not part of its content, so it stays in view
  // however far the guest scrolls.
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} title="booking_details_header" />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.section}>
          <BookingStatusTag status={tag} />
          <BookedCarRow car={booking.listing} />
          <Divider />
          <BookingHost booking={booking} />
          <BookingTimeline data={timelineOf(booking)} />
          {places}
        </View>
        {reviews}
        <BookingIdRow refNo={booking.refNo} />
        <View style={styles.section}>
          <AppText tKey="booking_fee_details_title" accessibilityRole="header" bold title dark />
          <BookingFees booking={booking} />
          {report}
        </View>
      </ScrollView>
      {booking.status === 'pending_refund' && <RefundBar booking={booking} />}
    </View>
  );
}

/** The host has declined the booking: the guest chooses where the money goes. */
function RefundBar({ booking }: { booking: Booking }) {
  // This state lives and dies with the bar: when the booking leaves `pending_refund`, the bar
  // unmounts and an open modal goes with it.
  const [isContactOpen, setContactOpen] = useState(false);
  // The arrow puts the start of the chat off until the hook calls it; a direct call here would run
  // at each render.
  const liveChat = useLiveChat(() => initSupportChat());
  // These two travel as a small object of their own, beside the whole booking.
  const { id, reason } = booking;
  return (
    <FooterBar style={styles.bar}>
      <Button
        small
        primaryReversed
        title="contact_title"
        onPress={() => setContactOpen(true)}
        buttonStyles={styles.button}
      />
      <Button
        small
        secondary
        title="request_refund_btn"
        onPress={() => openRefundChoice(booking, { id, reason }, 'refund')}
        buttonStyles={styles.button}
      />
      <ContactModal
        visible={isContactOpen}
        hideModal={() => setContactOpen(false)}
        contactType="host"
        contactEnable={false}
        onLiveChat={liveChat.open}
      />
    </FooterBar>
  );
}

/**
 * `content` has no side padding, so each section sets its own and the nodes between them can reach
 * the edges. `flex: 1` gives both buttons of the bar the same width.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, paddingBottom: Metrics.section },
  section: { gap: Metrics.section, paddingHorizontal: Metrics.section },
  bar: { flexDirection: 'row', gap: Metrics.section },
  button: { flex: 1 },
});
