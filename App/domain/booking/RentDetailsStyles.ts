import { Colors } from 'App/ui/theme/Colors';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { Shadows } from 'App/ui/theme/shadows';
import { StyleSheet } from 'react-native';

/** Shared by the pages that show one booking, to its guest and to its host. */
export const RentDetailsStyles = StyleSheet.create({
  bookButtonContainer: {
    padding: Metrics.section,
    backgroundColor: Colors.snow,
    boxShadow: Shadows.above,
  },
  communicationView: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  addressContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Metrics.section,
  },
  mapIcon: { width: scale(17), height: scale(17) },
});
