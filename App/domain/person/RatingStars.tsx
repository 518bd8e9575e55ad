import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images/firstPage';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

interface RatingStarsProps {
  /** From 0 to 5; a part of a star counts as a whole one. */
  score: number;
  counts?: number;
  countStyle?: StyleProp<TextStyle>;
}

export function RatingStars({ score, counts, countStyle }: RatingStarsProps) {
  return (
    <View style={styles.row}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={`${Number(score.toFixed(1))} / 5`}
        style={styles.row}
      >
        {[0, 1, 2, 3, 4].map((star) => (
          <PictureView key={star} picture={star < score ? Images.ratingFill : Images.ratingEmpty} size={14} />
        ))}
      </View>
      {counts ? (
        <AppText small lighter style={[styles.count, countStyle]}>
          {counts}
        </AppText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  count: { marginLeft: 4 },
});
