/*
 * Shows a note about delivery on a booking in Indonesia that has a delivery address and no driver.
 * A requested booking gets a heading and a chip, an accepted one a chip with marked words, and
 * other statuses get nothing. The country and the address are checked first, so the status counts
 * only for delivered cars.
 */
import { useCountry } from 'App/context/country';
import { ADDON_TYPES } from 'App/domain/booking/bookingPriceRules';
import type { Reservation } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { MarkedText } from 'App/ui/text/MarkedText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Indonesia: the host brings the car, or asks Korvi for help. */
export function DeliveryNote({ reservation }: { reservation: Reservation }) {
  const { status, deliveryAddress, meta } = reservation;
  const { code } = useCountry();
  // A booking without an add-on counts as delivered too: its slug is undefined, which differs from
  // `WITH_DRIVER`. Without an address the value is falsy whatever the add-on.
  const isDelivered = deliveryAddress && meta?.bookingAddon?.slug !== ADDON_TYPES.WITH_DRIVER;
  // While the country is unknown, `code` is undefined and the note stays away.
  if (code !== 'ID' || !isDelivered) return null;
  if (status === 'requested') {
    return (
      <>
        <AppText tKey="delivery_help" caption bold color={Colors.pending} />
        <Chip>
          <AppText tKey="delivery_requested" caption shrink />
        </Chip>
      </>
    );
  }
  if (status !== 'accepted') return null;
  return (
    <Chip>
      <MarkedText tKey="delivery_unable" caption shrink mark={{ bold: true, color: Colors.green }} />
    </Chip>
  );
}

const Chip = ({ children }: { children: ReactNode }) => (
  <View style={styles.chip}>
    <PictureView picture={Images.delivery} size={20} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.highlightPositive,
  },
});
