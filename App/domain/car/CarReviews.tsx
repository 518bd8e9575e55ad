/*
 * Renders the review section of a car: one review in full, the average in stars and, if there are
 * more, a link that opens the reviews screen with the whole listing. Without reviews, a line of
 * text takes their place.
 */
import { RatingStars } from 'App/domain/person/RatingStars';
import { ReviewItem } from 'App/domain/person/ReviewItem';
import { openRoute } from 'App/navigation/openRoute';
import type { Listing } from 'App/services/records';
import { TitledSection } from 'App/ui/lists/TitledSection';
import { AppText } from 'App/ui/text/AppText';
import { MoreLink } from 'App/ui/text/MoreLink';
import { StyleSheet, View } from 'react-native';

/** The first review, and a link to all. */
export function CarReviews({ item }: { item: Listing }) {
  const { reviews, ratings } = item;
  // Nothing is sorted here, so the order of the listing decides. An empty array gives undefined
  // and so the text. The link's count includes the review already shown: two reviews read 2.
  const [first] = reviews;
  return (
    <TitledSection title="car_detail_reviews_title">
      {first ? (
        <>
          <ReviewItem item={first} seperator={false} />
          <View style={styles.row}>
            <RatingStars score={ratings?.average ?? 0} />
            {reviews.length > 1 && (
              <MoreLink
                tKey="car_detail_read_all_reviews"
                count={reviews.length}
                onPress={() => openRoute('ReviewsScreen', { item })}
              />
            )}
          </View>
        </>
      ) : (
        <AppText tKey="car_detail_no_reviews_yet" />
      )}
    </TitledSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
});
