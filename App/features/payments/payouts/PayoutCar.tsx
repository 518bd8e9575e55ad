/*
 * Shows the car of a payout with its photo, registration number and name, and a period below if
 * one is given. Every part of the booking may be missing, and the row then renders with what is
 * left.
 */
import { carName } from 'App/domain/car/carCard';
import type { Payout } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/**
 * Only the exact word "pending" gets the pending colour. Any other status, even "Pending" or one
 * that is new to the app, gets the accepted one.
 */
export const payoutColour = (status: string) => (status === 'pending' ? Colors.pending : Colors.accepted);

interface PayoutCarProps {
  booking: Payout['booking'];
  /** Shown below the car's name. */
  period?: string;
}

export function PayoutCar({ booking, period }: PayoutCarProps) {
  // With no booking, or a booking without a listing, all three are undefined: the photo is left
  // out and `carName` is asked without a model.
  const { featuredMedia, registrationNo, model } = booking?.listing ?? {};
  return (
    <View style={styles.row}>
      {featuredMedia && <PictureView picture={featuredMedia} size={56} fit="cover" style={styles.photo} />}
      <View style={styles.texts}>
        <AppText small>{registrationNo}</AppText>
        <AppText caption bold dark>
          {carName({ model })}
        </AppText>
        {period && (
          <AppText caption lighter>
            {period}
          </AppText>
        )}
      </View>
    </View>
  );
}

/**
 * `row` fills the width that its neighbour leaves, and `texts` takes what remains beside the
 * photo, so long names wrap.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection },
  photo: { borderRadius: Metrics.borderRadius },
  texts: { flex: 1, gap: 2 },
});
