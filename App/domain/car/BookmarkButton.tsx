import { useT } from 'App/base/translations/Translator';
import { ignoreQuickTap } from 'App/platform/taps';
import type { Listing } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { Images } from 'App/ui/theme/images';
import type { StyleProp, ViewStyle } from 'react-native';
import { toggleBookmark, useBookmark } from './bookmark';
import { carName } from './carCard';

interface BookmarkButtonProps {
  car: Listing;
  /** Called instead of setting or removing the mark. */
  onPress?: () => void;
  reach?: number;
  style?: StyleProp<ViewStyle>;
}

/** Lies on photos: its icon is white. */
export function BookmarkButton({ car, onPress, reach, style }: BookmarkButtonProps) {
  const t = useT();
  const isMarked = useBookmark(car);
  const press = () => {
    // Otherwise the second tap of a double tap would remove the mark again.
    ignoreQuickTap();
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
