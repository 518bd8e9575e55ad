/*
 * Draws a rounded button with an optional icon and a title. The look picks one row of a fixed
 * colour table, and the chip keeps no state, so the caller must pass another look once its part of
 * the search changes.
 */
import type { KnownKey } from 'App/base/translations/en';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import type { Picture } from 'App/ui/theme/images/picture';
import { scale } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';

/**
 * The filled looks have a border in the colour of their ground. It can't be seen, but it keeps the
 * chip the same size in every look.
 */
const LOOKS = {
  chosen: { ground: Colors.primary, border: Colors.primary, text: Colors.snow },
  tinted: { ground: Colors.highlightPrimary, border: Colors.highlightPrimary, text: Colors.primary },
  outlined: { ground: Colors.snow, border: Colors.lightGreyDark, text: Colors.text },
} as const;

interface SearchChipProps<Title extends string> {
  /** Translation key, or the text itself. */
  title: KnownKey<Title>;
  look: keyof typeof LOOKS;
  icon?: Picture;
  onPress: () => void;
}

/** A button that changes one part of the search. Its colours show whether that part is set. */
export function SearchChip<Title extends string>({ title, look, icon, onPress }: SearchChipProps<Title>) {
  // Only "chosen" also makes the title bold, so a chip can change its width with its look.
  const { ground, border, text } = LOOKS[look];
  return (
    <Tappable
      reach={6}
      onPress={onPress}
      style={[styles.chip, { backgroundColor: ground, borderColor: border }]}
    >
      {icon && <PictureView picture={icon} size={18} />}
      <AppText tKey={title} caption bold={look === 'chosen'} color={text} style={styles.title} />
    </Tappable>
  );
}

/**
 * The radius is half of the height (18 of 36), which makes both ends half circles.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: scale(36),
    paddingHorizontal: scale(14),
    borderWidth: 1,
    borderRadius: scale(18),
  },
  title: { textTransform: 'capitalize' },
});
