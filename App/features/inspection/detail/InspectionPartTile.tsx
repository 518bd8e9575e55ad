/*
 * Draws one car part as a tile with picture and name, in warning colours if it is damaged. It
 * holds no state and takes no presses.
 */
import { useT } from 'App/base/translations/Translator';
import type { CarPart } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { StyleSheet, View } from 'react-native';
import { partKey } from '../carParts';
import { partPicture } from '../partPicture';

/** To look at: the guest has marked it, or not. */
export function InspectionPartTile({ part, isDamaged }: { part: CarPart; isDamaged: boolean }) {
  const t = useT();
  // May contain a line break to fit the tile, which the spoken label of a damaged part replaces
  // with a space.
  const name = t(partKey(part.slug), {}, part.label);
  // Colour alone would not reach a screen reader, so damage is also put into the label. An
  // unmarked part sets no label of its own.
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={isDamaged ? t('damaged_part_label', { value: name.replace('\n', ' ') }) : undefined}
      style={[styles.tile, isDamaged && styles.damaged]}
    >
      <PictureView picture={partPicture(part.slug)} size={44} />
      <AppText caption centered>
        {name}
      </AppText>
    </View>
  );
}

/**
 * `damaged` comes second in the style array, so its border and background override those of
 * `tile`.
 */
const styles = StyleSheet.create({
  tile: {
    // Three in a row, whatever the width.
    flexBasis: '30%',
    flexGrow: 1,
    maxWidth: '32%',
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    backgroundColor: Colors.lightGreyLighter,
  },
  damaged: { borderColor: Colors.statusWarning, backgroundColor: Colors.highlightWarning },
});
