/*
 * Shows one review in full with the car's average score below it, or a line saying that there are
 * none. A link to the whole list appears from the second review on: one review gives stars only,
 * two give stars and a link that counts 2.
 */
import type { ListingDetails } from 'App/services/records';
import { openRoute } from 'App/shell/navigation/openRoute';
import { AppText } from 'App/ui/AppText';
import { Tappable } from 'App/ui/Tappable';
import { StyleSheet, View } from 'react-native';
import { RatingStars } from '../RatingStars';
import { ReviewItem } from '../ReviewItem';
import { Section } from './Section';

/** The newest review of a car, its score, and the way to all others. */
export function CarReviews({ car }: { car: ListingDetails }) {
  const { reviews = [], ratings } = car;
  // Takes the first entry without sorting, so the list has to arrive newest first. An empty or
  // absent list gives undefined, which also hides the score.
  const [newest] = reviews;
  return (
    <Section title="car_detail_reviews_title">
      {newest ? <ReviewItem item={newest} seperator={false} /> : <AppText tKey="car_detail_no_reviews_yet" />}
      {newest && (
        <View style={styles.score}>
          <RatingStars score={ratings?.average ?? 0} />
          {reviews.length > 1 && (
            <Tappable reach={14} onPress={() => openRoute('ReviewsScreen', { item: car })}>
              <AppText
                tKey="car_detail_read_all_reviews"
                value={{ value: reviews.length }}
                caption
                bold
                primaryColor
              />
            </Tappable>
          )}
        </View>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  score: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
