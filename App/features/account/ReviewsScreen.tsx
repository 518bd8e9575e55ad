import { RatingStars } from 'App/features/carDetails/RatingStars';
import { ReviewItem } from 'App/features/carDetails/ReviewItem';
import { LongList } from 'App/platform/longList';
import type { Listing } from 'App/services/records';
import type { ScreenProps } from 'App/shell/navigation/lazyScreen';
import { goBack } from 'App/shell/navigation/openRoute';
import { AppText } from 'App/ui/AppText';
import { HeaderBar } from 'App/ui/HeaderBar';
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
  const { top } = useSafeAreaInsets();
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
