import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';

/** Shared by all pages that show a car. */
export const CarDetailsStyles = StyleSheet.create({
  carHeaderTopContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Metrics.section,
  },
  carHeaderButtonContainer: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: Metrics.halfSection,
    paddingHorizontal: Metrics.section,
    paddingBottom: Metrics.halfSection,
  },
  imageCountContainer: {
    minWidth: 28,
    height: 28,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.snow,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  carDetailContent: { padding: 0, marginTop: Metrics.section, marginHorizontal: Metrics.section },
  featureContainer: { flexDirection: 'row', flexWrap: 'wrap' },
  otherFeatureContainer: { flexDirection: 'row', flexWrap: 'wrap' },
  viewMoreContainer: { alignSelf: 'flex-end', marginTop: Metrics.halfSection },
  imageBackground: { width: '100%', aspectRatio: 2 / 3 },
});
