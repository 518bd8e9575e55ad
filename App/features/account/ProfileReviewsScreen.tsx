/*
 * Shows the full lists of reviews on two tabbed pages, under a summary with the count and the
 * average. The data comes whole in the route params, and nothing is requested here. Each list
 * becomes a tab with its own ReviewsList, and missing lists or ratings fall back to empty and
 * zero.
 */
import type { TextKey } from 'App/base/translations/en';
import { RatingStars } from 'App/domain/person/RatingStars';
import { ReviewsList } from 'App/domain/person/ReviewsList';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import type { RatingSummary, Review } from 'App/services/records';
import { TabbedPages } from 'App/ui/pages/TabbedPages';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * The lists may be left out, but ratings must be named even when undefined, so a caller cannot
 * forget it unnoticed.
 */
export interface ProfileReviewsParams {
  hostReviews?: readonly Review[];
  guestReviews?: readonly Review[];
  ratings: RatingSummary | undefined;
}

/** All that hosts and guests have said of the member. */
export default function ProfileReviewsScreen({ route: { params } }: ScreenProps<ProfileReviewsParams>) {
  const { hostReviews = [], guestReviews = [], ratings } = params;
  // Goes into the padding of the lists and not of the page, so reviews scroll under the bottom
  // inset and the last one can still be moved clear of it.
  const { bottom } = useSafeAreaInsets();
  // The tab's count is the length of its list, whereas the summary shows ratings.count.
  const tab = (key: string, name: TextKey, reviews: readonly Review[]) => ({
    key,
    name,
    count: reviews.length,
    page: (
      <ReviewsList
        key={key}
        list={reviews}
        contentStyle={{ paddingTop: Metrics.section, paddingBottom: bottom }}
      />
    ),
  });
  return (
    <View style={styles.page}>
      <View style={styles.summary}>
        <AppText tKey="account_reviews_count" value={{ value: ratings?.count ?? 0 }} bold title dark />
        <RatingStars score={ratings?.average ?? 0} counts={ratings?.count} />
      </View>
      <TabbedPages
        tabs={[
          tab('host', 'booking_review_from_host', hostReviews),
          tab('guest', 'booking_review_from_guest', guestReviews),
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  summary: {
    gap: Metrics.halfSection,
    paddingHorizontal: Metrics.section,
    paddingTop: Metrics.halfSection,
    paddingBottom: Metrics.section,
  },
});
