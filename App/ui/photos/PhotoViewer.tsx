/*
 * Opens a modal over the app while `start` is a number and closes it when `start` is undefined.
 * Inside, `OpenViewer` keeps the position in view, which the arrows and `ZoomablePhotos` change.
 * That one position picks the photo, the count and the caller's buttons. PDF documents go to
 * `Document`, all other addresses to `ZoomablePhotos`, and both get the same arrows.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { PdfView } from 'App/platform/pdfView';
import { isPdf } from 'App/services/photoUpload';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { Tappable } from '../buttons/Tappable';
import { LoadingIndicator } from '../pages/LoadingIndicator';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import { Images } from '../theme/images';
import { iconLabel } from '../theme/images/iconLabels';
import type { Picture } from '../theme/images/picture';
import { Metrics } from '../theme/Metrics';
import { Modal } from '../windows/Modal';
import { PictureView } from './Picture';
import { ZoomablePhotos } from './ZoomablePhotos';

interface PhotoViewerProps {
  /** Addresses of photos and documents. */
  photos: readonly string[];
  /** Position of the photo to begin with. The viewer is closed while this is undefined. */
  start: number | undefined;
  /**
   * The viewer can't close itself: the cross and the modal call this, and the caller must then
   * make `start` undefined.
   */
  onClose: () => void;
  closeIcon?: Picture;
  /** Shows which photo of how many is in view: "2 / 5". */
  counted?: boolean;
  /** Buttons for the photo in view. */
  actions?: (index: number) => ReactNode;
}

/** Shows photos over the whole screen, one at a time, to swipe through and to enlarge. */
export function PhotoViewer({ start, ...props }: PhotoViewerProps) {
  // The 0 only fills in while the viewer is closed, as `OpenViewer` needs a number.
  return (
    <Modal visible={start !== undefined} hideModal={props.onClose} panelStyle={styles.viewer}>
      <OpenViewer {...props} start={start ?? 0} />
    </Modal>
  );
}

function OpenViewer(props: PhotoViewerProps & { start: number }) {
  const { photos, start, onClose, closeIcon = Images.crossWhite, actions } = props;
  // `start` is read only when this mounts. A later change of it doesn't turn the page.
  const [index, setIndex] = useState(start);
  const photo = photos[index] ?? '';
  // Also the spoken label of the photo in view, so it is needed even without `counted`.
  const place = `${index + 1} / ${photos.length}`;
  // Each arrow is left out where it would lead off the list. Of three photos, the first has only
  // the right arrow, the second both, the last only the left.
  const arrows = (
    <>
      {index > 0 && (
        <RoundButton
          icon={Images.leftAngle}
          label="previous"
          onPress={() => setIndex(index - 1)}
          place={styles.left}
        />
      )}
      {index < photos.length - 1 && (
        <RoundButton
          icon={Images.rightAngle}
          label="next"
          onPress={() => setIndex(index + 1)}
          place={styles.right}
        />
      )}
    </>
  );
  // Later views lie over earlier ones, so the count and the cross must come after the photos. The
  // actions aren't laid over them: they take their own height below.
  return (
    <>
      <View style={styles.photos}>
        {isPdf(photo) ? (
          <>
            <Document address={photo} number={index + 1} />
            {arrows}
          </>
        ) : (
          <ZoomablePhotos photos={photos} index={index} onIndex={setIndex} label={place}>
            {arrows}
          </ZoomablePhotos>
        )}
      </View>
      {props.counted && (
        <AppText white centered style={styles.count}>
          {place}
        </AppText>
      )}
      <RoundButton icon={closeIcon} onPress={onClose} place={styles.close} />
      {actions && <View style={styles.actions}>{actions(index)}</View>}
    </>
  );
}

/**
 * `number` counts from 1 and goes into the title, which tells several documents apart.
 */
function Document({ address, number }: { address: string; number: number }) {
  const t = useT();
  return (
    <View style={styles.document}>
      <PdfView
        uri={address}
        title={t('document_label', { value: number })}
        openText={t('open_document_btn')}
        loadingView={<LoadingIndicator />}
      />
    </View>
  );
}

interface RoundButtonProps {
  icon: Picture;
  /** Translation key. Well-known icons need none. */
  label?: TextKey;
  onPress: () => void;
  place: StyleProp<ViewStyle>;
}

/** A button that can be seen on photos of any colour. */
function RoundButton({ icon, label = iconLabel(icon), onPress, place }: RoundButtonProps) {
  const t = useT();
  return (
    <Tappable accessibilityLabel={label && t(label)} onPress={onPress} style={[styles.round, place]}>
      <PictureView picture={icon} tint={Colors.snow} />
    </Tappable>
  );
}

/**
 * Read once, when the module loads, because the styles below are built then too. Where no insets
 * are known, both count as 0.
 */
const { top = 0, bottom = 0 } = initialWindowMetrics?.insets ?? {};
/**
 * At least 30 from the upper edge: an inset of 0 gives 30, one of 47 gives 47.
 */
const CLOSE_TOP = Math.max(top, 30);
const ROUND = 44;

/**
 * The count is as high as the cross, so both stand on one line, and it lets touches through, since
 * it spans the whole width. A document begins below them: with an inset of 47, at 47 + 44 + 8 =
 * 99. The side arrows start at half the height and move up by 22, half their own size, to be
 * centred.
 */
const styles = StyleSheet.create({
  viewer: { flex: 1, backgroundColor: 'black' },
  photos: { flex: 1 },
  document: { flex: 1, marginTop: CLOSE_TOP + ROUND + 8 },
  count: {
    position: 'absolute',
    top: CLOSE_TOP,
    left: 0,
    right: 0,
    lineHeight: ROUND,
    pointerEvents: 'none',
  },
  actions: { padding: Metrics.section, paddingBottom: Metrics.section + bottom, gap: Metrics.baseMargin },
  round: {
    position: 'absolute',
    width: ROUND,
    height: ROUND,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ROUND / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  close: { top: CLOSE_TOP, left: 8 },
  left: { top: '50%', left: 8, marginTop: -ROUND / 2 },
  right: { top: '50%', right: 8, marginTop: -ROUND / 2 },
});
