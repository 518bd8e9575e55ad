/*
 * Shows the host of a booked car as a row with name and picture, or nothing if the listing has no
 * user.
 */
import { HostRow } from 'App/features/carDetails/HostRow';
import type { Booking } from 'App/services/records';
import type { StyleProp, ViewStyle } from 'react-native';

interface BookingHostProps {
  item: Booking;
  style?: StyleProp<ViewStyle>;
}

export function BookingHost({ item, style }: BookingHostProps) {
  const host = item.listing.user;
  if (!host) return null;
  // Filtering drops a missing first or last name, so no stray space remains.
  return (
    <HostRow
      user={host}
      ownerName={[host.firstName, host.lastName].filter(Boolean).join(' ')}
      image={host.picture}
      customStyle={style}
      customAvatarStyle={{ borderWidth: 0 }}
    />
  );
}
