/*
 * Lets somebody rate with one to five stars, which act as a group of radio buttons. The rating
 * belongs to the caller, and the stars change when it passes a new one.
 */
import { StyleSheet } from 'react-native';
import { Tappable } from '../buttons/Tappable';
import { PictureView } from '../photos/Picture';
import { Colors } from '../theme/Colors';
import { Images } from '../theme/images';
import { RadioGroup } from './RadioGroup';

interface StarRatingInputProps {
  /** 1 to 5, or 0 before one is chosen. */
  rating: number;
  /**
   * Gets 1 to 5; pressing the chosen star again sends the same number, not 0.
   */
  onChange: (rating: number) => void;
}

/**
 * A rating of 3 fills the first three stars, but only the third counts as checked.
 */
export const StarRatingInput = ({ rating, onChange }: StarRatingInputProps) => (
  <RadioGroup style={styles.row}>
    {[1, 2, 3, 4, 5].map((star) => (
      <Tappable
        key={star}
        accessibilityRole="radio"
        aria-checked={star === rating}
        accessibilityLabel={`${star} / 5`}
        onPress={() => onChange(star)}
        style={styles.star}
      >
        <PictureView
          picture={star <= rating ? Images.ratingFill : Images.ratingEmpty}
          tint={star <= rating ? Colors.primary : Colors.lightGreyDark}
          size={30}
        />
      </Tappable>
    ))}
  </RadioGroup>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  star: { padding: 7 },
});
