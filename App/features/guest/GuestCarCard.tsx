/*
 * Draws a car card for guests that opens the details screen by uuid alone, without passing the
 * listing along.
 */
import { CarCardLayout } from 'App/domain/car/CarCardLayout';
import { openRoute } from 'App/navigation/openRoute';
import type { Listing } from 'App/services/records';
import { memo } from 'react';

export const GuestCarCard = memo(({ item }: { item: Listing }) => (
  <CarCardLayout car={item} onPress={() => openRoute('GuestCarDetailsScreen', { uuid: item.uuid })} />
));
