import type { Feature } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { featureIcons } from './featureIcons';

interface FeatureTileProps {
  item: Feature;
  /** Only shows the feature: it can't be chosen. */
  disable?: boolean;
  selectFeature?: (item: Feature) => void;
  /** Slugs. */
  selectedItems?: readonly string[];
  customStyle?: StyleProp<ViewStyle>;
}

export function FeatureTile({ item, disable, selectFeature, selectedItems, customStyle }: FeatureTileProps) {
  const selected = selectedItems?.includes(item.slug) ?? false;
  const style = [styles.tile, selected && styles.selected, customStyle];
  const content = (
    <>
      <PictureView picture={featureIcons[item.slug]} />
      <AppText tKey={item.transKey} caption centered>
        {item.name}
      </AppText>
      {selected && <PictureView picture={Images.tickPrimary} size={16} style={styles.tick} />}
    </>
  );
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
