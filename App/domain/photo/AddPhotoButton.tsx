import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PictureView } from 'App/ui/photos/Picture';
import { Images } from 'App/ui/theme/images';
import { StyleSheet } from 'react-native';

interface AddPhotoButtonProps {
  isUploading: boolean;
  onPress: () => void;
  /** How wide and high, within its frame. */
  size?: number;
}

/**
 * The "+" after a row of photos, with a spinner in its place during an upload. Both are one button: if it went away, the
 * keyboard's focus would go back to the top of the page.
 */
export function AddPhotoButton({ isUploading, onPress, size = 48 }: AddPhotoButtonProps) {
  const t = useT();
  return (
    <Tappable
      onPress={isUploading ? undefined : onPress}
      accessibilityLabel={t(isUploading ? 'uploading_label' : 'add_photo_label')}
      accessibilityLiveRegion="polite"
      style={[styles.tile, { width: size, height: size }]}
    >
      {isUploading ? <LoadingIndicator type="small" /> : <PictureView picture={Images.plus} />}
    </Tappable>
  );
}

const styles = StyleSheet.create({ tile: { alignItems: 'center', justifyContent: 'center' } });
