/*
 * Shows the host of a booked car as a row with name and picture, or nothing if the listing carries
 * no user.
 */
import { HostRow } from 'App/domain/person/HostRow';
import type { Booking } from 'App/services/records';
import type { StyleProp, ViewStyle } from 'react-native';

interface CarHostProps {
  item: Booking;
  style?: StyleProp<ViewStyle>;
}

export function CarHost({ item, style }: CarHostProps) {
  // Missing name parts are dropped before joining, so a first name alone gets no trailing space.
  const host = item.listing.user;
  if (!host) return null;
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
