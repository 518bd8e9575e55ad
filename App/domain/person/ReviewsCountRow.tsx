import { useT } from 'App/base/translations/Translator';
import { Images } from 'App/ui/theme/images';
import { View } from 'react-native';
import { RatingStars } from './RatingStars';
import { StatRow, StatRowStyles } from './StatRow';

interface ReviewsCountRowProps {
  count: number;
  avg: number;
}

export function ReviewsCountRow({ count, avg }: ReviewsCountRowProps) {
  const t = useT();
  return (
    <View style={StatRowStyles.row}>
      <StatRow image={Images.review} text={t('account_reviews_count', { value: count })} />
      <RatingStars score={avg} counts={count} />
    </View>
  );
}
