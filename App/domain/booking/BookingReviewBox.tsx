import { RatingStars } from 'App/domain/person/RatingStars';
import type { Booking, BookingStatus, Review } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { HorizontalTabs } from 'App/ui/pages/HorizontalTabs';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Reviewer, ReviewForm } from './ReviewForm';

const TABS = {
  renter: { key: 'renter', name: 'booking_review_from_guest' },
  host: { key: 'host', name: 'booking_review_from_host' },
} as const;
const OTHER = { renter: 'host', host: 'renter' } as const;
const TEXTS = {
  renter: { prompt: 'booking_review_how_was_host', button: 'review_your_experience' },
  host: { prompt: 'booking_review_how_was_guest', button: 'review_your_guest' },
} as const;

/** Bookings in these states have no trip to review. */
const WITHOUT_REVIEWS: readonly BookingStatus[] = ['cancelled', 'requested', 'pending_refund', 'withdrawn'];

interface BookingReviewBoxProps {
  /** Who reads the page. */
  type: Reviewer;
  bookingData: Pick<Booking, 'id' | 'status' | 'reviews'>;
}

/** The reviews that guest and host gave each other, and a button to write one once the trip is over. */
export function BookingReviewBox({ type, bookingData: { id, status, reviews } }: BookingReviewBoxProps) {
  const other = OTHER[type];
  const [tab, setTab] = useState<Reviewer>(other);
  const [isWriting, setWriting] = useState(false);
  /** The review that the person has just sent, which the booking on the page does not contain yet. */
  const [written, setWritten] = useState<Review>();
  if (WITHOUT_REVIEWS.includes(status)) return null;
  const own = reviews[type] ?? written;
  const shown = tab === type ? own : reviews[other];
  return (
    <View style={styles.box}>
      <HorizontalTabs
        hideCount
        tabs={[TABS[other], TABS[type]]}
        selectedKey={tab}
        onTabPress={(key) => setTab(key as Reviewer)}
      />
      <View style={styles.review}>
        <RatingStars score={shown?.rating ?? 0} />
        {shown?.review ? <AppText>{shown.review}</AppText> : null}
        {status !== 'completed' && <AppText tKey="review_after_booking_ends" caption lighter />}
        {status === 'completed' && !own && (
          <>
            {tab === type && <AppText tKey={TEXTS[type].prompt} caption />}
            <Button
              small
              primaryReversed
              title={TEXTS[type].button}
              onPress={() => setWriting(true)}
              buttonStyles={styles.button}
            />
          </>
        )}
      </View>
      <ReviewForm
        type={type}
        bookingId={id}
        visible={isWriting}
        hideModal={() => setWriting(false)}
        onReviewed={(review) => {
          setWritten(review);
          setWriting(false);
          setTab(type);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12 },
  review: { gap: Metrics.halfSection, paddingHorizontal: Metrics.section },
  button: { alignSelf: 'flex-start', paddingHorizontal: Metrics.section },
});
