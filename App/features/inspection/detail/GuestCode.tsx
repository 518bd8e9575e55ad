/*
 * Shows the guest one action below a pending inspection, and nothing once it is answered. Notes
 * added on this device's side of the booking lead back to the inspection form; without them the
 * button shows the code.
 */
import { showCodeAgain } from 'App/domain/inspection/showCodeAgain';
import { useAddedNotes } from 'App/domain/inspection/useAdditions';
import { openRoute } from 'App/navigation/openRoute';
import type { Booking, BookingInspection } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { AppText } from 'App/ui/text/AppText';
import { StyleSheet } from 'react-native';
import { ActionBar, actionStyle } from './ActionBar';

interface GuestCodeProps {
  booking: Booking;
  inspection: BookingInspection;
}

/** While the host has not answered, the guest can show them the code that leads here. */
export function GuestCode({ booking, inspection }: GuestCodeProps) {
  const { type, status } = inspection;
  // Read before the early return below, because React needs the same hooks in the same order on
  // each render.
  const added = useAddedNotes(booking, type);
  if (status !== 'pending') return null;
  if (added) {
    // A `start` inspection goes back to the pick-up form, any other type to the return form. The
    // whole booking is passed along.
    const opens = type === 'start' ? 'CarInspectionScreen' : 'CarInspectionReturnScreen';
    return (
      <ActionBar>
        <AppText tKey="inspection_kept" caption style={styles.kept} />
        <Button
          small
          title="inspect_car_btn"
          onPress={() => openRoute(opens, { item: booking })}
          buttonStyles={actionStyle}
        />
      </ActionBar>
    );
  }
  return (
    <ActionBar>
      <Button
        small
        title="show_qrcode_btn"
        onPress={() => showCodeAgain(inspection, booking.id)}
        buttonStyles={actionStyle}
      />
    </ActionBar>
  );
}

const styles = StyleSheet.create({ kept: { flex: 1 } });
