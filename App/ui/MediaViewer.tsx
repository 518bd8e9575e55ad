/*
 * Fills a modal with a header, a single item and its buttons. A document goes to `PdfView`; any
 * other item goes to `ZoomablePhotos` as a list of one, which is why the index stays 0 and
 * `onIndex` does nothing. No state is kept here: each press is passed to the owner, who then
 * changes `visible` or `item`.
 */
import { useT } from 'App/base/translations/Translator';
import { PdfView } from 'App/platform/pdfView';
import { addressOf, isDocument, type MediaItem } from 'App/services/photoUpload';
import { StyleSheet, View } from 'react-native';
import { FormButton } from './FormButton';
import { Modal } from './Modal';
import { ThreePartHeader } from './ThreePartHeader';
import { Images } from './theme/images';
import { Metrics } from './theme/Metrics';
import { ZoomablePhotos } from './ZoomablePhotos';

interface MediaViewerProps {
  visible: boolean;
  /**
   * While null, the modal stays hidden even if `visible` is true, so the owner may set the two in
   * either order.
   */
  item: MediaItem | null;
  onClose: () => void;
  onRemove: () => void;
  /**
   * Without it, the button for the cover photo is left out.
   */
  onCover?: () => void;
}

/** One photo or document over the whole screen, with what can be done with it. */
export function MediaViewer({ visible, item, onClose, onRemove, onCover }: MediaViewerProps) {
  const t = useT();
  return (
    <Modal visible={visible && item !== null} hideModal={onClose} panelStyle={styles.panel}>
      <ThreePartHeader leftIcon={Images.leftArrowWhite} leftAction={onClose} style={styles.header} />
      <View style={styles.content}>
        {item && isDocument(item) ? (
          <PdfView
            uri={addressOf(item)}
            title={t('document_label', { value: '' })}
            openText={t('open_document_btn')}
          />
        ) : (
          item && (
            <ZoomablePhotos
              photos={[addressOf(item)]}
              index={0}
              onIndex={() => {}}
              label={t('photo_label', { value: '' })}
            />
          )
        )}
      </View>
      <View style={styles.actions}>
        {onCover && <FormButton type="inset" title="SET AS COVER PHOTO" onPress={onCover} />}
        <FormButton type="inset" title="REMOVE" onPress={onRemove} />
      </View>
    </Modal>
  );
}

/**
 * `content` takes the height that the header and the buttons leave, which keeps the buttons at the
 * lower edge.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: 'black' },
  header: { marginTop: Metrics.navBarHeight },
  content: { flex: 1 },
  actions: { padding: Metrics.section, gap: Metrics.baseMargin },
});
