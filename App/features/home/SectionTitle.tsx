/*
 * Draws the heading row of a home section, with a link at its right end if the caller passes
 * onMore.
 */
import type { TextKey } from 'App/base/translations/en';
import { Tappable } from 'App/ui/buttons/Tappable';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

interface SectionTitleProps {
  tKey: TextKey;
  /** Opens the whole list. Without it, the link is missing. */
  onMore?: () => void;
}

export function SectionTitle({ tKey, onMore }: SectionTitleProps) {
  // The heading role is on the title alone. The link is its neighbour, so pressing the title does
  // nothing.
  return (
    <View style={styles.row}>
      <AppText tKey={tKey} accessibilityRole="header" bold title dark shrink />
      {onMore && (
        <Tappable reach={12} onPress={onMore}>
          <AppText tKey="more_btn" caption bold primaryColor />
        </Tappable>
      )}
    </View>
  );
}

/**
 * The space below the heading belongs to this row, so a section doesn't have to add its own.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Metrics.section,
    paddingHorizontal: Metrics.section,
    paddingBottom: Metrics.section * 0.75,
  },
});
