import { useT } from 'App/base/translations/Translator';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { StyleSheet, View } from 'react-native';
import { RatingStars } from './RatingStars';

interface StatRowProps {
  image: Picture;
  /** Shown as it is, not looked up. */
  text: string;
}

export const StatRow = ({ image, text }: StatRowProps) => (
  <View style={styles.row}>
    <PictureView picture={image} />
    <AppText shrink>{text}</AppText>
  </View>
);

interface ReviewsCountRowProps {
  count: number;
  avg: number;
}

export function ReviewsCountRow({ count, avg }: ReviewsCountRowProps) {
  const t = useT();
  return (
    <View style={styles.row}>
      <StatRow image={Images.review} text={t('account_reviews_count', { value: count })} />
      <RatingStars score={avg} counts={count} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
});
