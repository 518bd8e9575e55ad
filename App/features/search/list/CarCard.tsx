/*
 * Connects a car of a list to its details page and its bookmark button, and leaves the drawing to
 * CarCardLayout.
 */
import { BookmarkButton } from 'App/domain/car/BookmarkButton';
import { isBookmarked, toggleBookmark } from 'App/domain/car/bookmark';
import { CarCardLayout } from 'App/domain/car/CarCardLayout';
import type { VisitOrigin } from 'App/domain/car/visit';
import type { BookingPeriod } from 'App/domain/period/bookingPeriod';
import { openRoute } from 'App/navigation/openRoute';
import type { Listing } from 'App/services/records';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

interface CarCardProps extends Partial<BookingPeriod> {
  item: Listing;
  origin?: VisitOrigin;
}

/**
 * The rest pattern gathers every prop but item and origin, and all of them go into the route. Pass
 * nothing here besides the booking period.
 */
export const CarCard = memo(({ item, origin = 'home', ...period }: CarCardProps) => {
  const open = () =>
    openRoute('CarDetailsScreen', {
      ...period,
      id: item.uuid,
      data: item,
      // Handed over uncalled for later use, whereas isBookmarked below runs at the press and so
      // gives the state of that moment.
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
