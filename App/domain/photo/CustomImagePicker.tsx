import { useT } from 'App/base/translations/Translator';
import { addressOf, isDocument, type MediaItem } from 'App/services/photoUpload';
import type { Media } from 'App/services/records';
import { RemoveButton } from 'App/ui/buttons/RemoveButton';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { InputBoxStyles } from 'App/ui/forms/InputBoxStyles';
import { PhotoViewer } from 'App/ui/photos/PhotoViewer';
import { PictureView } from 'App/ui/photos/Picture';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AddPhotoButton } from './AddPhotoButton';
import { type PhotoPickerOptions, usePhotoPicker } from './usePhotoPicker';

interface CustomImagePickerProps<Item extends MediaItem> extends Omit<PhotoPickerOptions, 'onUploaded'> {
  items?: readonly Item[];
  /** Handed back with every change, so that one handler can serve several pickers. */
  name?: string;
  /** For an owner that outlives the picker: what `onUploading` has told it. */
  isUploading?: boolean;
  /** Without a mode the items are new; with "remove" they are all that is left. */
  updateItems?: (name: string | undefined, items: Item[], mode?: 'remove') => void;
  coverPhoto?: boolean;
  makeFeaturedImage?: (item: Item) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The photo that stands for a car. */
const isCover = (item: MediaItem) => 'isFeatured' in item && item.isFeatured === true;

/**
 * Thumbnails of what the owner holds, and a "+" that adds photos and documents. `Item` is what the owner's list holds:
 * the core service's records, or with the destination "common" the files of the storage service.
 */
export function CustomImagePicker<Item extends MediaItem = Media>(props: CustomImagePickerProps<Item>) {
  const { items = [], name, coverPhoto, makeFeaturedImage } = props;
  const t = useT();
  // An upload can outlast many changes of the owner's list: its photos join the list of that moment.
  const owner = useRef(props);
  owner.current = props;
  const [viewed, setViewed] = useState<number>();
  const picker = usePhotoPicker({
    ...props,
    onUploaded: (added) => owner.current.updateItems?.(name, added as Item[]),
  });

  const close = () => setViewed(undefined);
  const remove = (index: number) => {
    // The list of this moment: another photo may have arrived while the person was asked.
    const { items: held = [], updateItems } = owner.current;
    const left = held.filter((_, position) => position !== index);
    updateItems?.(name, left, 'remove');
    close();
  };
  const makeCover = (item: Item | undefined) => {
    if (item) makeFeaturedImage?.(item);
    close();
  };

  return (
    <View style={[styles.row, props.containerStyle]}>
      {items.map((item, index) => {
        const label = t(isDocument(item) ? 'document_label' : 'photo_label', { value: index + 1 });
        return (
          <Tappable
            key={item.id ?? addressOf(item)}
            onPress={() => setViewed(index)}
            accessibilityLabel={label}
          >
            <PictureView
              picture={isDocument(item) ? Images.pdfFile : addressOf(item)}
              fallback={Images.missingPhoto}
              size={48}
              fit="cover"
              style={[styles.thumbnail, coverPhoto && isCover(item) && styles.cover]}
            />
          </Tappable>
        );
      })}
      <View style={[InputBoxStyles.wrapper, styles.tileFrame]}>
        <AddPhotoButton isUploading={props.isUploading ?? picker.isUploading} onPress={picker.selectImages} />
      </View>
      <PhotoViewer
        photos={items.map(addressOf)}
        start={viewed}
        onClose={close}
        closeIcon={Images.leftArrowWhite}
        actions={(index) => (
          <>
            {coverPhoto && (
              <FormButton type="inset" title="SET AS COVER PHOTO" onPress={() => makeCover(items[index])} />
            )}
            <RemoveButton onRemove={() => remove(index)} />
          </>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Fills a row, and keeps its height in a column.
  row: { flexGrow: 1, flexBasis: 'auto', maxWidth: '100%', flexDirection: 'row', flexWrap: 'wrap' },
  thumbnail: { margin: 4, borderRadius: 4 },
  cover: { borderWidth: 2, borderColor: Colors.primary },
  tileFrame: { margin: 4 },
});
