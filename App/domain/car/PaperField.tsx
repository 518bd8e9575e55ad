import type { TextKey } from 'App/base/translations/en';
import { CustomImagePicker } from 'App/domain/photo/CustomImagePicker';
import type { Media } from 'App/services/records';
import { HintRow } from 'App/ui/lists/HintRow';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics } from 'App/ui/theme/Metrics';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface PaperFieldProps {
  /** Translation key. */
  title: TextKey;
  papers: readonly Media[] | undefined;
  /** Is given what the host has added, or with "remove" all that is left. */
  onChange: (papers: Media[], mode?: 'remove') => void;
  /** Called when an upload begins and when it ends. */
  onUploading?: (isUploading: boolean) => void;
  /** What such a paper looks like, in a window that the title opens. */
  sample?: { title: TextKey; picture: Picture };
  /** In place of a sample. */
  onHintPress?: () => void;
  /** Only photos, no documents. */
  onlyPhotos?: boolean;
}

/** Asks for photos of one of the car's papers. */
export function PaperField(props: PaperFieldProps) {
  const { title, papers, onChange, onUploading, sample, onHintPress, onlyPhotos } = props;
  const [isSampleShown, setSampleShown] = useState(false);
  const closeSample = () => setSampleShown(false);
  return (
    <View style={styles.field}>
      <HintRow title={title} icon={Images.hint} onHintPress={onHintPress ?? (() => setSampleShown(true))} />
      <CustomImagePicker
        items={papers}
        showDocumentPicker={!onlyPhotos}
        onUploading={onUploading}
        updateItems={(_, changed, mode) => onChange(changed, mode)}
      />
      {sample && (
        <ConfirmDialog
          visible={isSampleShown}
          title={sample.title}
          imageSample={sample.picture}
          btnText="CLOSE"
          onConfirmation={closeSample}
          hideModal={closeSample}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ field: { marginBottom: Metrics.doubleSection } });
