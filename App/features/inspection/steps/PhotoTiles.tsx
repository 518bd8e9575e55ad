/*
 * Lays out the photos of one kind as a row of tiles with a button to add more, a notice on the
 * unsent ones and a viewer for full size. The photo set of the inspection owns the photos; the
 * component itself remembers just which one is being viewed. A new photo goes from the picker into
 * the set under this kind and comes back as a tile on the next render. Pressing a tile opens the
 * viewer at that position, and from there the photo can be removed.
 */
import { useT } from 'App/base/translations/Translator';
import { AddPhotoButton } from 'App/domain/photo/AddPhotoButton';
import { usePhotoPicker } from 'App/domain/photo/usePhotoPicker';
import type { TakenPhoto } from 'App/domain/photo/usePhotoSet';
import type { InspectionMediaKind } from 'App/services/records';
import { RemoveButton } from 'App/ui/buttons/RemoveButton';
import { Tappable } from 'App/ui/buttons/Tappable';
import { InputBoxStyles } from 'App/ui/forms/InputBoxStyles';
import { PhotoViewer } from 'App/ui/photos/PhotoViewer';
import { PictureView } from 'App/ui/photos/Picture';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Inspection } from '../wizard/useInspection';
import { PhotoMark, stateOf, UnsentNotice } from './PhotoStates';

interface PhotoTilesProps {
  kind: InspectionMediaKind;
  inspection: Inspection;
}

/** The photos of one kind, each with what became of it, and a "+" that takes more. */
export function PhotoTiles({ kind, inspection: { photos } }: PhotoTilesProps) {
  const shown = photos.ofKind(kind);
  // Position in `shown` of the photo at which the viewer starts, counted from 0; undefined means
  // that no photo is being viewed.
  const [viewed, setViewed] = useState<number>();
  // The picker gets both ways in: how to use the camera for this kind, and where picked photos go.
  const { isUploading: isPreparing, selectImages } = usePhotoPicker({
    photograph: () => photos.photograph(kind),
    onPicked: (picked) => photos.take(kind, picked),
  });
  // The viewer passes a position, which is looked up in the list of this render; one without a
  // photo removes nothing. The viewer is closed either way, because the positions shift: with
  // three photos, removing position 1 puts the third one there.
  const remove = (index: number) => {
    const photo = shown[index];
    if (photo) photos.remove(photo);
    setViewed(undefined);
  };
  return (
    <View style={styles.area}>
      <View style={styles.row}>
        {shown.map((photo, index) => (
          <PhotoTile key={photo.name} photo={photo} number={index + 1} onPress={() => setViewed(index)} />
        ))}
        <View style={InputBoxStyles.wrapper}>
          <AddPhotoButton isUploading={isPreparing} onPress={selectImages} size={TILE - 2} />
        </View>
      </View>
      <UnsentNotice shown={shown} photos={photos} />
      <PhotoViewer
        photos={shown.map(({ uri }) => uri)}
        start={viewed}
        onClose={() => setViewed(undefined)}
        closeIcon={Images.leftArrowWhite}
        actions={(index) => <RemoveButton onRemove={() => remove(index)} />}
      />
    </View>
  );
}

interface PhotoTileProps {
  photo: TakenPhoto;
  /**
   * Counted from 1, for the spoken label.
   */
  number: number;
  onPress: () => void;
}

/**
 * Uses the small picture if there is one, and otherwise the full photo. The tile is dimmed until
 * the photo has `media`, so also while it is being sent.
 */
function PhotoTile({ photo, number, onPress }: PhotoTileProps) {
  const t = useT();
  // Puts the state into words, as a screen reader can't tell it from the mark or the dimming. The
  // second photo, when arrived, is read as `photo_label` with 2, followed by `shot_arrived`.
  const label = `${t('photo_label', { value: number })}, ${t(stateOf(photo).text)}`;
  return (
    <Tappable onPress={onPress} accessibilityLabel={label}>
      <PictureView
        picture={photo.small ?? photo.uri}
        fallback={Images.missingPhoto}
        size={TILE}
        fit="cover"
        style={[styles.photo, !photo.media && styles.unsent]}
      />
      <PhotoMark photo={photo} />
    </Tappable>
  );
}

/** Five fit beside each other on the smallest phones. */
const TILE = 58;

/**
 * Five tiles of 58 and four gaps of 8 take 5 × 58 + 4 × 8 = 322 points; what doesn't fit wraps to
 * the next line.
 */
const styles = StyleSheet.create({
  area: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  photo: { borderRadius: 4, backgroundColor: Colors.lightGreyLight },
  unsent: { opacity: 0.6 },
});
