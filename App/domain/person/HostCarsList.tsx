import type { BookingPeriod } from 'App/domain/period/bookingPeriod';
import { openRoute } from 'App/navigation/openRoute';
import type { Listing } from 'App/services/records';
import { CarTiles } from './CarTiles';

interface HostCarsListProps {
  list: readonly Listing[];
  /** For which the cars are opened. */
  dateTime?: Partial<BookingPeriod>;
  /** Closes the profile that lies over the page. */
  setVisible: () => void;
}

export function HostCarsList({ list, dateTime, setVisible }: HostCarsListProps) {
  const open = (car: Listing) => {
    openRoute('ProfileCarDetailsScreen', { ...dateTime, id: car.uuid, data: car });
    setVisible();
  };
  return <CarTiles cars={list} open={open} />;
}
