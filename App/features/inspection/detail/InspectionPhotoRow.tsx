/*
 * Draws an inspection's photos as a wrapping row of small pictures and hands the pressed entry to
 * onPress. The two helpers above the component pick the entries by type and find each picture's
 * address.
 */
import { useT } from 'App/base/translations/Translator';
import type { BookingInspection, InspectionMediaEntry, InspectionMediaKind } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { StyleSheet, View } from 'react-native';

/**
 * Keeps the order of inspectionMedia; called without kinds it gives an empty list.
 */
export const photosOf = (
  { inspectionMedia }: BookingInspection,
  ...kinds: InspectionMediaKind[]
): InspectionMediaEntry[] => inspectionMedia.filter(({ type }) => kinds.includes(type));

/**
 * With || an empty url also falls through to media; undefined when neither has one.
 */
export const addressOf = ({ url, media }: InspectionMediaEntry) => url || media?.url;

interface InspectionPhotoRowProps {
  photos: readonly InspectionMediaEntry[];
  onPress: (photo: InspectionMediaEntry) => void;
}

export function InspectionPhotoRow({ photos, onPress }: InspectionPhotoRowProps) {
  const t = useT();
  // Without photos not even the empty row is drawn.
  if (photos.length === 0) return null;
  return (
    <View style={styles.row}>
      {photos.map((photo, index) => (
        <Tappable
          key={photo.id}
          accessibilityLabel={t('photo_label', { value: index + 1 })}
          onPress={() => onPress(photo)}
          style={styles.photo}
        >
          <PictureView picture={addressOf(photo)} size={48} fit="cover" style={styles.picture} />
        </Tappable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  photo: { margin: 4 },
  picture: { borderRadius: 4 },
});
