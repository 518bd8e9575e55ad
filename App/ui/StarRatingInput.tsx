/*
 * Draws five stars as a radio group and hands the number of the pressed one to `onChange`. It
 * keeps no state: the new rating shows only once the owner passes it back in.
 */
import { PictureView } from 'App/ui/Picture';
import { RadioGroup } from 'App/ui/RadioGroup';
import { Tappable } from 'App/ui/Tappable';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { StyleSheet } from 'react-native';

interface StarRatingInputProps {
  /** From 0, which is none chosen, to 5. */
  rating: number;
  onChange: (rating: number) => void;
}

/**
 * Stars up to the rating are filled, but only the one equal to it is checked: 3 fills the first
 * three and checks the third.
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
