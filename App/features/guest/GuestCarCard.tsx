import type { Listing } from 'App/services/records';
import { openRoute } from 'App/shell/navigation/openRoute';
import { memo } from 'react';
import { CarCardLayout } from './CarCardLayout';

export const GuestCarCard = memo(({ item }: { item: Listing }) => (
  <CarCardLayout car={item} onPress={() => openRoute('GuestCarDetailsScreen', { uuid: item.uuid })} />
));
