import { useT } from 'App/base/translations/Translator';
import { endDoubleTap } from 'App/platform/taps';
import type { Listing } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { Images } from 'App/ui/theme/images';
import type { StyleProp, ViewStyle } from 'react-native';
import { toggleBookmark, useBookmark } from './bookmark';
import { carName } from './carCard';

interface BookmarkButtonProps {
  car: Listing;
  /** In place of marking the car itself. */
  onPress?: () => void;
  reach?: number;
  style?: StyleProp<ViewStyle>;
}

/** White: it lies on the car's photo. */
export function BookmarkButton({ car, onPress, reach, style }: BookmarkButtonProps) {
  const t = useT();
  const isMarked = useBookmark(car);
  const press = () => {
    // The second tap of a hasty double tap would take the mark away again.
    endDoubleTap();
    if (onPress) onPress();
    else void toggleBookmark(car);
  };
  return (
    <Tappable
      reach={reach}
      accessibilityLabel={[t('bookmark_label'), carName(car)].filter(Boolean).join(' ')}
      aria-pressed={isMarked}
      onPress={press}
      style={style}
    >
      <PictureView picture={isMarked ? Images.bookmarked : Images.bookmark} />
    </Tappable>
  );
}
