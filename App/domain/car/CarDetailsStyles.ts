import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { Shadows } from 'App/ui/theme/shadows';
import { StyleSheet } from 'react-native';

/** For all pages that show one car. */
export const CarDetailsStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: Colors.background },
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
  reportButton: { color: Colors.error },
  /** Lies over the blurred picture that stands for details which only verified members see. */
  kycContainer: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.section,
    padding: Metrics.section,
    borderRadius: Metrics.borderRadius,
    backgroundColor: `${Colors.primary}D9`,
  },
  imageBackground: { width: '100%', aspectRatio: 2 / 3 },
  /** Below the scrolling page, always in view. */
  bookButtonContainer: {
    padding: Metrics.section,
    borderTopWidth: 1,
    borderTopColor: Colors.lightGrey,
    backgroundColor: Colors.snow,
    boxShadow: Shadows.above,
  },
  bookButtonWrapper: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Metrics.section,
  },
});
