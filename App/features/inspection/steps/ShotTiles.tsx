/*
 * Shows the shots of one kind in a wrapping row, with a button at its end that takes more. The
 * inspection holds the shots, and taking, removing and sending go through it; the component keeps
 * the position being viewed and nothing else. Below the row stand the notice on unsent shots and
 * the viewer that a pressed tile opens.
 */
import { useT } from 'App/base/translations/Translator';
import { usePhotoPicker } from 'App/domain/photo/usePhotoPicker';
import type { InspectionMediaKind } from 'App/services/records';
import { RemoveButton } from 'App/ui/buttons/RemoveButton';
import { Tappable } from 'App/ui/buttons/Tappable';
import { InputBoxStyles } from 'App/ui/forms/InputBoxStyles';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PhotoViewer } from 'App/ui/photos/PhotoViewer';
import { PictureView } from 'App/ui/photos/Picture';
import { Images } from 'App/ui/theme/images';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Inspection } from '../wizard/useInspection';
import { ShotTile, TILE } from './ShotTile';
import { UnsentNotice } from './UnsentNotice';

interface ShotTilesProps {
  kind: InspectionMediaKind;
  inspection: Inspection;
}

/** The photos of one kind, each with what became of it, and a "+" that takes more. */
export function ShotTiles({ kind, inspection }: ShotTilesProps) {
  const t = useT();
  // Tiles, notice and viewer share this one list, so a position means the same shot in each of
  // them.
  const shots = inspection.shotsOf(kind);
  // Undefined while no shot is being viewed. Position 0 is the first shot, so test for undefined
  // and not for a falsy value.
  const [viewed, setViewed] = useState<number>();
  // While the picker is busy, a loading indicator stands in for the button, so a second selection
  // can't be started from here. Picked photos are filed under this `kind`.
  const { isUploading: isPreparing, selectImages } = usePhotoPicker({
    upload: (photos) => inspection.take(kind, photos),
  });
  // Closes the viewer after removing, since later shots move up: of positions 0, 1 and 2, removing
  // 0 leaves the old 1 at 0. A position without a shot is passed over.
  const remove = (index: number) => {
    const shot = shots[index];
    if (shot) inspection.remove(shot);
    setViewed(undefined);
  };
  return (
    <View style={styles.area}>
      <View style={styles.row}>
        {shots.map((shot, index) => (
          <ShotTile key={shot.name} shot={shot} number={index + 1} onPress={() => setViewed(index)} />
        ))}
        <View style={InputBoxStyles.wrapper}>
          {isPreparing ? (
            <View style={styles.tile} accessibilityLabel={t('uploading_label')}>
              <LoadingIndicator type="small" />
            </View>
          ) : (
            <Tappable onPress={selectImages} accessibilityLabel={t('add_photo_label')} style={styles.tile}>
              <PictureView picture={Images.plus} />
            </Tappable>
          )}
        </View>
      </View>
      <UnsentNotice shots={shots} inspection={inspection} />
      <PhotoViewer
        photos={shots.map(({ uri }) => uri)}
        start={viewed}
        onClose={() => setViewed(undefined)}
        closeIcon={Images.leftArrowWhite}
        actions={(index) => <RemoveButton onRemove={() => remove(index)} />}
      />
    </View>
  );
}

/**
 * The box of the button is 58 - 2 = 56 wide and high, and keeps that size when the loading
 * indicator takes its place, so the row doesn't jump.
 */
const styles = StyleSheet.create({
  area: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tile: { width: TILE - 2, height: TILE - 2, alignItems: 'center', justifyContent: 'center' },
});
