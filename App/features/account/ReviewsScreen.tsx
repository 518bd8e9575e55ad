/*
 * Shows the reviews of one listing under a summary with their number and the average score. The
 * whole listing arrives through the route's params, so nothing is loaded here. The summary is
 * handed to the list as its header, while the bar with the back arrow stands outside the list.
 */
import { RatingStars } from 'App/domain/person/RatingStars';
import { ReviewItem } from 'App/domain/person/ReviewItem';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack } from 'App/navigation/openRoute';
import { LongList } from 'App/platform/longList';
import type { Listing } from 'App/services/records';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface ReviewsParams {
  item: Listing;
}

/** All that guests have said of a car. */
export default function ReviewsScreen({ route: { params } }: ScreenProps<ReviewsParams>) {
  // The route has no header of its own, so the page itself keeps clear of the status bar.
  const { top } = useSafeAreaInsets();
  // Ratings may be missing: three reviews without ratings show as 3 with a score of 0. A count of
  // 0 is kept, as ?? replaces only null and undefined.
  const { reviews, ratings } = params.item;
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} />
      <LongList
        data={reviews}
        keyOf={(_, index) => String(index)}
        renderRow={(review) => <ReviewItem item={review} />}
        header={
          <View style={styles.summary}>
            <AppText
              tKey="car_reviews_count"
              value={{ value: ratings?.count ?? reviews.length }}
              accessibilityRole="header"
              bold
              title
              dark
            />
            <RatingStars score={ratings?.average ?? 0} />
          </View>
        }
        contentStyle={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  list: { paddingHorizontal: Metrics.section },
  summary: { gap: 4, paddingVertical: Metrics.section },
});
