/*
 * Holds the outer margin and inner spacing for a booking card.
 */
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';

export const CardStyles = StyleSheet.create({
  card: { marginVertical: Metrics.halfSection },
  body: { gap: 12, padding: Metrics.section },
});
