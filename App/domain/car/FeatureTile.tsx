/*
 * Draws one feature as a bordered tile with its icon, its name and, if selected, a tick. The tile
 * keeps no selection of its own: the caller passes the selected slugs and hears of a press through
 * a callback, so the look changes only when a new list comes in. The same content goes into a
 * plain view or into a pressable checkbox.
 */
import type { Feature } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** By the feature's slug. A feature without an icon here shows its name alone. */
const FEATURE_ICONS: Partial<Record<string, Picture>> = {
  'fuel-p95': Images.petrol,
  'fuel-p97': Images.petrol97,
  'fuel-d': Images.diesel,
  'fuel-hybrid': Images.hybrid,
  'fuel-electric': Images.electronic,
  'seat-6-plus': Images.seater,
  'seat-6': Images.seater,
  'seat-4': Images.seater,
  'seat-2': Images.seater,
  'trans-manual': Images.tranmissionManual,
  'trans-auto': Images.auto,
  'dr-4w': Images.fourWd,
  'dr-2w': Images.twoWd,
  'card-tng': Images.tng,
  'card-smarttag': Images.tag,
  'connect-bt': Images.bluetooth,
  'connect-aux': Images.aux,
  'loc-gps': Images.gps,
  'child-seat': Images.child,
  'pet-fr': Images.pet,
  'no-smoking': Images.smoking,
};

interface FeatureTileProps {
  item: Feature;
  /** The tile only shows the feature; otherwise a press selects it. */
  disable?: boolean;
  /**
   * Gets the feature on each press, selected or not, so the caller decides whether to add or
   * remove it. If it is missing, a press does nothing.
   */
  selectFeature?: (item: Feature) => void;
  /** Slugs of the selected features. */
  selectedItems?: readonly string[];
  customStyle?: StyleProp<ViewStyle>;
}

export function FeatureTile({ item, disable, selectFeature, selectedItems, customStyle }: FeatureTileProps) {
  // Compared by slug, so the feature needn't be the same object as the one once selected. Without
  // a list, nothing is selected.
  const selected = selectedItems?.includes(item.slug) ?? false;
  // Later styles win: the selected colours replace those of the tile, and customStyle can override
  // both.
  const style = [styles.tile, selected && styles.selected, customStyle];
  const content = (
    <>
      <PictureView picture={FEATURE_ICONS[item.slug]} />
      <AppText tKey={item.transKey} caption centered>
        {item.name}
      </AppText>
      {selected && <PictureView picture={Images.tickPrimary} size={16} style={styles.tick} />}
    </>
  );
  // Such a tile can still look selected, but it has neither the checkbox role nor a press handler.
  if (disable) return <View style={style}>{content}</View>;
  return (
    <Tappable
      accessibilityRole="checkbox"
      aria-checked={selected}
      onPress={() => selectFeature?.(item)}
      style={style}
    >
      {content}
    </Tappable>
  );
}

/**
 * Three tiles take 87% of the parent's width and leave 13% for the gaps between them.
 */
const styles = StyleSheet.create({
  tile: {
    width: '29%',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 4,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.lightGrey,
    backgroundColor: Colors.lightGreyLighter,
  },
  selected: { borderColor: Colors.primary, backgroundColor: Colors.highlightPrimary },
  tick: { position: 'absolute', top: 4, right: 4 },
});
