/*
 * Draws a percentage as a thin bar with its figure above, and gives the same value to screen
 * readers.
 */
import { useT } from 'App/base/translations/Translator';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { StyleSheet, View } from 'react-native';

/** `progress` is in per cent, and null while nobody knows it. */
export function ProfileStrengthBar({ progress }: { progress: number | null }) {
  const label = useT()('profile_strength_title');
  // Shared by figure and fill, so at 80 the right-aligned "80%" ends where the fill does. Null
  // becomes "0%" for the width alone: the figure is then a space, which keeps the line's height,
  // and aria-valuenow is left out.
  const width = `${progress ?? 0}%` as const;
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={progress ?? undefined}
    >
      <AppText bold fs={9} color={Colors.statusPositive} alignRight style={{ width }}>
        {progress === null ? ' ' : width}
      </AppText>
      <View style={styles.track}>
        <View style={[styles.fill, { width }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 5, marginTop: 2, overflow: 'hidden', borderRadius: 4, backgroundColor: Colors.lightGrey },
  fill: { height: 5, borderRadius: 4, backgroundColor: Colors.statusPositive },
});
