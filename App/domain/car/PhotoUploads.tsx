import { CustomImagePicker } from 'App/domain/photo/CustomImagePicker';
import type { ListingMedia, Media } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { HintRow } from 'App/ui/lists/HintRow';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PhotoTipsModal } from './PhotoTipsModal';

/** A new photo, or one that the listing has already. */
export type CarPhoto = Media | ListingMedia;

export type PhotoKind = 'exterior' | 'interior';

/** A listing needs so many photos from outside, and as many from inside. */
const FEWEST_PHOTOS = 3;

export const hasEnoughPhotos = ({ exterior, interior }: Record<PhotoKind, readonly unknown[]>): boolean =>
  Math.min(exterior.length, interior.length) >= FEWEST_PHOTOS;

interface PhotoUploadsProps {
  photos: Record<PhotoKind, readonly CarPhoto[]>;
  /** Is given new photos, or with "remove" all that are left. */
  onChange: (kind: PhotoKind, photos: CarPhoto[], mode?: 'remove') => void;
  /** Called when an upload begins and when it ends. */
  onUploading?: (isUploading: boolean) => void;
  /** Lets the host choose the photo that stands for the car. */
  onCover?: (photo: CarPhoto) => void;
}

/** The photos of a car, from outside and from inside. */
export function PhotoUploads({ photos, onChange, onUploading, onCover }: PhotoUploadsProps) {
  const [areTipsShown, setTipsShown] = useState(false);
  const toggleTips = () => setTipsShown(!areTipsShown);
  const section = (kind: PhotoKind) => (
    <View style={styles.section}>
      <AppText tKey={`${kind}_title`} bold />
      <AppText tKey="upload_at_least_three_photos" caption lighter />
      <CustomImagePicker<CarPhoto>
        name={kind}
        items={photos[kind]}
        onUploading={onUploading}
        updateItems={(_, changed, mode) => onChange(kind, changed, mode)}
        coverPhoto={kind === 'exterior' && onCover !== undefined}
        makeFeaturedImage={onCover}
      />
    </View>
  );
  return (
    <>
      <HintRow title="tips" icon={Images.hint} onHintPress={toggleTips} />
      {section('exterior')}
      <Divider />
      {section('interior')}
      <PhotoTipsModal modalVisible={areTipsShown} toggleModal={toggleTips} />
    </>
  );
}

const styles = StyleSheet.create({ section: { gap: 10, marginVertical: Metrics.section } });
