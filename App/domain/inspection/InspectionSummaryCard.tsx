/*
 * Draws a section with one row for the pick-up and one for the return, as soon as the booking has
 * an inspection of either type. Each row looks up the inspection that stands for its type: with
 * one, the row opens the detail screen; without one, it is disabled and shows another subtitle.
 */
import { openRoute } from 'App/navigation/openRoute';
import type { Booking } from 'App/services/records';
import { OptionCard } from 'App/ui/forms/OptionCard';
import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { standingInspection } from './inspections';

/**
 * `type` serves both as the search key and as the React key, so it must differ from row to row.
 * `until` is the subtitle for as long as nothing stands.
 */
const ROWS = [
  { type: 'start', title: 'pre_inspection_title', until: 'inspection_notes' },
  { type: 'end', title: 'post_inspection_title', until: 'inspection_notes_return' },
] as const;

/** Leads to what was photographed at pick-up and at return. Nothing stands here before the first inspection. */
export function InspectionSummaryCard({ booking }: { booking: Booking }) {
  if (!booking.bookingInspection.length) return null;
  return (
    <View style={styles.section}>
      <Divider />
      <AppText tKey="car_inspection_header" accessibilityRole="header" bold title dark />
      {ROWS.map(({ type, title, until }) => {
        // Undefined where the list has none of this type or only rejected ones: after a single
        // rejected pick-up both rows are drawn, and both are disabled.
        const inspection = standingInspection(booking.bookingInspection, type);
        const open = () =>
          openRoute('CarInspectionDetailScreen', {
            booking,
            bookingInspectionId: inspection?.id,
            title,
          });
        return (
          <OptionCard
            key={type}
            title={title}
            subtitle={inspection ? 'inspection_description' : until}
            disabled={!inspection}
            customIcon={Images.arrowRight}
            onPress={open}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: Metrics.halfSection } });
