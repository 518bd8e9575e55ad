/*
 * Shows a booking's state as a small tag with a coloured bar. The shared rules turn the booking
 * into a label, and that label gives both the colour and the translated text.
 */
import type { WheelMateBooking } from 'App/services/records/chauffeur';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { StyleSheet, View } from 'react-native';
import { type StatusLabel, statusLabel } from './tripRules';

/**
 * The Record type demands an entry for each label, so a new label does not compile until it is
 * given one. Undefined leaves the bar without a colour.
 */
const COLOURS: Record<StatusLabel, string | undefined> = {
  wm_status_processing: Colors.statusWarning,
  wm_status_active: Colors.accepted,
  wm_status_upcoming: Colors.statusWarning,
  wm_status_completed: Colors.primary,
  wm_status_cancelled: Colors.lightGreyDarker,
  wm_status_unknown: undefined,
};

/** How a booking of a driver stands. */
export function StatusTag({ status, data }: { status: WheelMateBooking['status']; data: WheelMateBooking }) {
  // The status passed in overrides the one inside data, so a caller can show a newer status beside
  // an older booking.
  const label = statusLabel({ ...data, status });
  return (
    <View style={styles.tag}>
      <View style={[styles.bar, { backgroundColor: COLOURS[label] }]} />
      <AppText tKey={label} small dark style={styles.label} />
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    borderRadius: 4,
  },
  bar: { width: 6 },
  label: { paddingVertical: 4, paddingHorizontal: 8 },
});
