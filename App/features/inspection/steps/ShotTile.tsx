/*
 * Draws one photo of an inspection as a tile that can be pressed, with a mark in its corner for
 * its state. Mark, spoken label and dimming all follow from `shot.state`, so the tile keeps no
 * state of its own. `TILE` is shared with the row around it, so that the button for adding photos
 * keeps in step with the tiles.
 */
import { useT } from 'App/base/translations/Translator';
import type { Shot } from 'App/domain/inspection/shots';
import { Tappable } from 'App/ui/buttons/Tappable';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PictureView } from 'App/ui/photos/Picture';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { StyleSheet, View } from 'react-native';

/**
 * The keys are the values of `state` in `Shot`, which is used directly as the index. A state added
 * there needs an entry here. `text` is a translation key.
 */
const STATES = {
  arrived: { text: 'shot_arrived', mark: <PictureView picture={Images.tickCircle} size={18} /> },
  sending: { text: 'shot_sending', mark: <LoadingIndicator type="small" /> },
  waiting: { text: 'shot_waiting', mark: <PictureView picture={Images.warningRed} size={18} /> },
} as const;

/** Whether the photo has arrived, in its corner. */
export const ShotMark = ({ state }: Pick<Shot, 'state'>) => (
  <View style={styles.mark}>{STATES[state].mark}</View>
);

interface ShotTileProps {
  shot: Shot;
  /**
   * Counted from 1; the row passes its index plus one.
   */
  number: number;
  onPress: () => void;
}

export function ShotTile({ shot, number, onPress }: ShotTileProps) {
  const t = useT();
  // Says what the mark shows, for those who can't see it. A third photo that waits gives
  // `photo_label` with 3, then `shot_waiting`.
  const label = `${t('photo_label', { value: number })}, ${t(STATES[shot.state].text)}`;
  // The small picture is preferred to the full photo. Both `sending` and `waiting` dim the tile to
  // 0.6; `arrived` alone shows it in full.
  return (
    <Tappable onPress={onPress} accessibilityLabel={label}>
      <PictureView
        picture={shot.small ?? shot.uri}
        fallback={Images.missingPhoto}
        size={TILE}
        fit="cover"
        style={[styles.photo, shot.state !== 'arrived' && styles.notThere]}
      />
      <ShotMark state={shot.state} />
    </Tappable>
  );
}

/** Five fit beside each other on the smallest phones. */
export const TILE = 58;

const styles = StyleSheet.create({
  photo: { borderRadius: 4, backgroundColor: Colors.lightGreyLight },
  notThere: { opacity: 0.6 },
  mark: {
    position: 'absolute',
    right: 2,
    bottom: 2,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: Colors.snow,
  },
});
