/*
 * Draws grey blocks in the shape of a wide banner and a pair of tiles below it, with a spinner in
 * the banner.
 */
import { useT } from 'App/base/translations/Translator';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

/** Takes the room of the first sections, so that little moves when they come. */
export function FeedPlaceholder() {
  // The spinner has no visible text, so this label is what a screen reader can announce.
  const label = useT()('loading_label');
  return (
    <View style={styles.area}>
      <View style={[styles.block, styles.banner]}>
        <ActivityIndicator color={Colors.primary} accessibilityLabel={label} />
      </View>
      <View style={styles.row}>
        {['left', 'right'].map((side) => (
          <View key={side} style={[styles.block, styles.tile]} />
        ))}
      </View>
    </View>
  );
}

/**
 * The banner's height follows its width: 343 wide gives 160 high. The tiles split the row evenly
 * through `flex: 1` but have a fixed scaled height.
 */
const styles = StyleSheet.create({
  area: { gap: Metrics.section * 1.5, paddingHorizontal: Metrics.section },
  block: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(12),
    backgroundColor: Colors.lightGreyLight,
  },
  banner: { aspectRatio: 343 / 160, marginTop: scale(36) },
  row: { flexDirection: 'row', gap: Metrics.section * 0.75 },
  tile: { flex: 1, height: scale(260) },
});
