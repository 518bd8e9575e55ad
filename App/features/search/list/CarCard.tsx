import { BookmarkButton } from 'App/features/carDetails/BookmarkButton';
import { isBookmarked, toggleBookmark } from 'App/features/carDetails/bookmark';
import { CarCardLayout } from 'App/features/guest/CarCardLayout';
import type { Listing } from 'App/services/records';
import { openRoute } from 'App/shell/navigation/openRoute';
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
      button={<BookmarkButton car={item} style={styles.button} />}
    />
  );
});

const styles = StyleSheet.create({ button: { padding: 12 } });
