/*
 * Draws one car part as a tile that can be ticked, with its picture, its name and a mark when it
 * is selected. It keeps no selection itself: the state comes from selectedItems, and a press
 * reports the part to the parent, which changes the list.
 */
import { useT } from 'App/base/translations/Translator';
import type { CarPart } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { isMarked, partKey, partPicture } from '../carParts';

interface CarPartTileProps {
  item: CarPart;
  selectedItems: readonly CarPart[];
  /**
   * Called on each press, whether the part is selected or not; the caller has to add or remove it.
   */
  selectItem: (item: CarPart) => void;
  customStyle?: StyleProp<ViewStyle>;
}

export function CarPartTile({ item, selectedItems, selectItem, customStyle }: CarPartTileProps) {
  const t = useT();
  // Compared through isMarked, so the rule for when two parts are the same stays in one place.
  const selected = isMarked(selectedItems, item);
  // The label read aloud has its first line break turned into a space. A rear bumper borrows the
  // front bumper's picture, while its name still comes from its own slug.
  return (
    <Tappable
      accessibilityRole="checkbox"
      aria-checked={selected}
      accessibilityLabel={t(partKey(item.slug)).replace('\n', ' ')}
      onPress={() => selectItem(item)}
      style={[styles.tile, selected && styles.selected, customStyle]}
    >
      <PictureView picture={partPicture(item.slug.replace('rear-bumper', 'front-bumper'))} size={44} />
      <AppText tKey={partKey(item.slug)} caption centered>
        {item.label}
      </AppText>
      {selected && <PictureView picture={Images.hintOrange} size={18} style={styles.mark} />}
    </Tappable>
  );
}

/**
 * Three bases of 30% leave 10% for the gaps, and a fourth tile would need 120%, so it wraps. The
 * 32% limit stops a lone tile in the last row from growing across it.
 */
const styles = StyleSheet.create({
  tile: {
    // Three in a row, whatever the width.
    flexBasis: '30%',
    flexGrow: 1,
    maxWidth: '32%',
    minHeight: 92,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.quarterSection,
    padding: 6,
    borderWidth: 1,
    borderColor: Colors.lightGreyLighter,
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.lightGreyLighter,
  },
  selected: { borderColor: Colors.statusWarning, backgroundColor: Colors.highlightWarning },
  mark: { position: 'absolute', top: 4, right: 4 },
});
