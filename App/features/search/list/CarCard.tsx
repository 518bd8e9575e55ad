import { useT } from 'App/base/translations/Translator';
import { isBookmarked, toggleBookmark, useBookmark } from 'App/features/carDetails/bookmark';
import { carName } from 'App/features/carDetails/carCard';
import { CarCardLayout } from 'App/features/guest/CarCardLayout';
import type { Listing } from 'App/services/records';
import { openRoute } from 'App/shell/navigation/openRoute';
import { PictureView } from 'App/ui/Picture';
import { Tappable } from 'App/ui/Tappable';
import { Images } from 'App/ui/theme/images';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { BookingPeriod } from '../bookingPeriod';
import type { VisitOrigin } from '../params';

interface CarCardProps extends Partial<BookingPeriod> {
  item: Listing;
  origin?: VisitOrigin;
}

export const CarCard = memo(({ item, origin = 'home', ...period }: CarCardProps) => {
  const open = () =>
    openRoute('CarDetailsScreen', {
      ...period,
      id: item.uuid,
      data: item,
      bookmark: () => toggleBookmark(item),
      isBookmark: isBookmarked(item),
      origin,
    });
  return (
    <CarCardLayout
      car={item}
      onPress={open}
      shieldText="Korvi Shield"
      button={<BookmarkButton car={item} />}
    />
  );
});

function BookmarkButton({ car }: { car: Listing }) {
  const t = useT();
  const isMarked = useBookmark(car);
  return (
    <Tappable
      accessibilityLabel={[t('bookmark_label'), carName(car)].filter(Boolean).join(' ')}
      aria-pressed={isMarked}
      onPress={() => toggleBookmark(car)}
      style={styles.button}
    >
      <PictureView picture={isMarked ? Images.bookmarked : Images.bookmark} />
    </Tappable>
  );
}

const styles = StyleSheet.create({ button: { padding: 12 } });
