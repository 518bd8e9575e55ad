/*
 * Draws one menu tile with a picture and an optional title and subtitle, at a width that depends
 * on how many tiles share the menu. The tile for what is still to come is faded and cannot be
 * pressed.
 */
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useColumnWidth } from 'App/ui/theme/useColumnWidth';
import { StyleSheet } from 'react-native';
import type { HomeMenuItem } from './homeMenuItems';

interface HomeMenuTileProps extends Omit<HomeMenuItem, 'key'> {
  id: HomeMenuItem['key'];
  /** How many tiles the menu has: four share a row, or three. */
  count: number;
  onPress: () => void;
}

export function HomeMenuTile({ id, title, subtitle, image, count, onPress }: HomeMenuTileProps) {
  const isComing = id === 'coming_soon';
  // Six tiles leave a remainder of 2 and take 0.29 of the column each, eight leave none and take
  // 0.2.
  const share = count % 4 === 0 ? 0.2 : 0.29;
  const width = useColumnWidth() * share + Metrics.quarterSection;
  // A subtitle without a title takes over the title's top margin, so the gap below the picture
  // stays.
  return (
    <Tappable
      disabled={isComing}
      onPress={onPress}
      style={[styles.tile, { width }, isComing && styles.coming]}
    >
      <PictureView picture={Images[image]} size={Metrics.images.medium} />
      {title ? (
        <AppText tKey={title} small centered style={styles.title}>
          {title}
        </AppText>
      ) : null}
      {subtitle ? (
        <AppText tKey={subtitle} caption fw700 dark centered style={title ? null : styles.title}>
          {subtitle}
        </AppText>
      ) : null}
    </Tappable>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center' },
  title: { marginTop: Metrics.halfSection },
  coming: { opacity: 0.4 },
});
