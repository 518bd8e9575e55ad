/*
 * Draws the top of the home screen: a greeting for the time of day, the heading, a picture and a
 * bar that looks like a search field but only calls `onSearch`. The safe area's top inset is added
 * to the padding, so the colour reaches behind the status bar while the texts stay below it.
 */
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { Shadows } from 'App/ui/theme/shadows';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Translation key of the greeting at this hour. */
export function timeBasedGreeting(hour = new Date().getHours()) {
  // The night is handled first, so the later tests need only upper limits. Hours 21 to 5 give
  // 'hi', 6 to 12 morning, 13 to 16 afternoon and 17 to 20 evening.
  if (hour < 6 || hour > 20) return 'hi';
  if (hour < 13) return 'good_morning';
  return hour < 17 ? 'good_afternoon' : 'good_evening';
}

/**
 * The hour is read while rendering, so the greeting changes only when the header renders again.
 */
export function HomeHeader({ onSearch }: { onSearch: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top + Metrics.section }]}>
      <View style={styles.top}>
        <View style={styles.texts}>
          <AppText tKey={timeBasedGreeting()} subheader dark />
          <View accessibilityRole="header">
            <AppText tKey="search_for_a_car" bold fs={scale(26)} dark />
            <AppText tKey="near_you" bold fs={scale(26)} primaryColor />
          </View>
        </View>
        <PictureView picture={Images.noBooking} width={scale(132)} height={scale(110)} />
      </View>
      <Tappable onPress={onSearch} style={styles.search}>
        <PictureView picture={Images.searchBlack} />
        <AppText tKey="search_for_a_location" subheader light />
      </Tappable>
    </View>
  );
}

/**
 * Shared by the bar and both margins. Before scaling, a bar of 52 has a bottom margin of -26,
 * which ends the coloured area at its middle, and the header's own margin of 26 keeps the next
 * section clear of the lower half.
 */
const SEARCH_HEIGHT = scale(52);

const styles = StyleSheet.create({
  // The lower half of the search bar hangs below the header's coloured area.
  header: {
    paddingHorizontal: Metrics.section,
    marginBottom: SEARCH_HEIGHT / 2,
    backgroundColor: Colors.highlightPrimary,
  },
  top: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, gap: Metrics.halfSection },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.halfSection,
    height: SEARCH_HEIGHT,
    marginTop: Metrics.section,
    marginBottom: -SEARCH_HEIGHT / 2,
    paddingHorizontal: Metrics.section,
    borderRadius: SEARCH_HEIGHT / 2,
    backgroundColor: Colors.snow,
    boxShadow: Shadows.card,
  },
});
