/*
 * Shows a list of photos in a modal, with a close button and arrows for turning. `PhotoViewer`
 * translates `start` into open or closed, and `OpenViewer` holds the current index. Swipes and
 * arrows both set that index, so the photo, its label and the arrows on offer stay in step.
 */
import { useT } from 'App/base/translations/Translator';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Modal } from './Modal';
import { PictureView } from './Picture';
import { Tappable } from './Tappable';
import { Colors } from './theme/Colors';
import { Images } from './theme/images';
import { ZoomablePhotos } from './ZoomablePhotos';

interface PhotoViewerProps {
  /** Addresses. */
  photos: readonly string[];
  /** Position of the photo to begin with; without it the viewer is closed. */
  start: number | undefined;
  onClose: () => void;
}

/** Photos over the whole screen, one at a time, to swipe through and to look at closely. */
export function PhotoViewer({ photos, start, onClose }: PhotoViewerProps) {
  // Compared with undefined because 0 is a valid start, the first photo. The `?? 0` only fills in
  // while the viewer is closed.
  return (
    <Modal visible={start !== undefined} hideModal={onClose} panelStyle={styles.panel}>
      <OpenViewer photos={photos} start={start ?? 0} onClose={onClose} />
    </Modal>
  );
}

function OpenViewer({ photos, start, onClose }: PhotoViewerProps & { start: number }) {
  const t = useT();
  // The close button stands at least 40 from the top: an inset of 20 gives 40, one of 59 gives 59.
  const { top } = useSafeAreaInsets();
  // Counts from 0 and takes `start` only on mounting. Of three photos, index 0 is labelled "1 / 3"
  // and offers only "next"; index 2 is "3 / 3" and offers only "previous", so the arrows cannot
  // leave the list.
  const [index, setIndex] = useState(start);
  return (
    <View style={styles.viewer}>
      <ZoomablePhotos
        photos={photos}
        index={index}
        onIndex={setIndex}
        label={`${index + 1} / ${photos.length}`}
      />
      <Tappable
        reach={30}
        accessibilityLabel={t('close_label')}
        onPress={onClose}
        style={[styles.close, { top: Math.max(top, 40) }]}
      >
        <PictureView picture={Images.crossWhite} />
      </Tappable>
      {index > 0 && <Turn to="previous" onPress={() => setIndex(index - 1)} />}
      {index < photos.length - 1 && <Turn to="next" onPress={() => setIndex(index + 1)} />}
    </View>
  );
}

/**
 * The keys are also the translation keys of the spoken labels.
 */
const TURNS = {
  previous: { icon: Images.leftAngle, side: { left: 8 } },
  next: { icon: Images.rightAngle, side: { right: 8 } },
};

/** For those who cannot swipe: mice, keyboards, screen readers. */
function Turn({ to, onPress }: { to: keyof typeof TURNS; onPress: () => void }) {
  const t = useT();
  const { icon, side } = TURNS[to];
  return (
    <Tappable accessibilityLabel={t(to)} onPress={onPress} style={[styles.turn, side]}>
      <PictureView picture={icon} tint={Colors.snow} />
    </Tappable>
  );
}

/**
 * In `turn`, `top` puts the upper edge at half the height; the margin of -22, half of 44, then
 * centres the button.
 */
const styles = StyleSheet.create({
  panel: { flex: 1 },
  viewer: { flex: 1, backgroundColor: 'black' },
  close: { position: 'absolute', left: 16 },
  turn: {
    position: 'absolute',
    top: '50%',
    width: 44,
    height: 44,
    marginTop: -22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
