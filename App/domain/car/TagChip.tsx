/*
 * Draws a single label, bold and centred, inside a thin rounded frame, passing the same string to
 * `AppText` both as the key and as the child.
 */
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { StyleSheet, View } from 'react-native';

/** `label` is a translation key, or the text itself. */
export function TagChip({ label }: { label: string }) {
  return (
    <View style={styles.chip}>
      <AppText tKey={label} small bold primaryColor centered>
        {label}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.primary,
  },
});
